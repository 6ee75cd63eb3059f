// The catalogue: screens take the shared components and the theme from here. Components import each other's files
// directly, never this one. `npm run gallery` shows every name.
// All of it is part of the start's script: what one area alone needs stays in that area's folder, and a part loads a
// heavy library or table with `import()`, as `Flag` does. `npm test` fails when that script passes 800 KB.

export {
  Animations,
  Colors,
  Constants,
  env,
  Flags,
  FontFamily,
  Fonts,
  Icons,
  Images,
  NormalizeFont,
  type Picture,
} from '@/theme';

export { Animation } from './kit/Animation';
export { CellButton, CellContent, CellGroup, CellHeader, CellHeaderSimple, CellPayment, CellRow } from './kit/cells';
export { Flag } from './kit/Flag';
export { FoldedText } from './kit/FoldedText';
export { Glyph, type GlyphName } from './kit/Glyph';
export { Icon, iconNamed } from './kit/Icon';
export { RemoteImage } from './kit/RemoteImage';
export { Spoken } from './kit/Spoken';
export { Text } from './kit/Text';
export { TapArea, Touchable, type TouchableProps } from './kit/Touchable';
export { ExtraSmallText, GreySectionText, LinkText, SmallGreyText } from './kit/captions';
export { List } from './kit/List';
export { AnimatedScroller, Scroller } from './kit/Scroller';
export { useClearance } from './kit/clearance';
export { Pager, type PagerHandle } from './kit/Pager';
export { ProgressRing } from './kit/ProgressRing';
export { ReadMoreText } from './kit/ReadMoreText';
export { Stars } from './kit/Stars';
export { Video } from './kit/Video';

export { ButtonCta } from './buttons/ButtonCta';
export { BookButton, OptionPrice } from './buttons/BookButton';
export { FBButton } from './buttons/FBButton';
export {
  BackButton,
  CloseButton,
  HeaderButton,
  IconButton,
  IconTopButton,
  LinkButton,
  RoundButton,
} from './buttons/iconButtons';
export { ApplePayButton, SingleLineButton } from './buttons/SingleLineButton';
export { RoundButton as StepperButton } from './buttons/StepperButton';
export {
  Button,
  ButtonGroup,
  DoubleLineButton,
  DoubleSquareButton,
  FilterButton,
  NewButtonGroup,
  SecondaryButton,
} from './buttons/textButtons';

export { ActionSheet } from './modals/ActionSheet';
export { ImageModal, PartialModal } from './modals/cards';
export { Dialog, TavoModalTransparent } from './modals/Dialog';
export { Backdrop, Overlay } from './modals/Overlay';
export { AwesomeAlert, Prompt } from './modals/dialogs';
export { ModernModal, useOwnDrags } from './modals/ModernModal';
export { OptionModal } from './modals/OptionModal';
export { ModalContent, Sheet } from './modals/Sheet';
export { useFocusOnShow } from './modals/useFocusOnShow';

export { BlankHeader, Page } from './frames/Page';
export { Footer } from './frames/Footer';
export { Author } from './frames/Author';
export { GradientView, Main, MainProfile, SearchContainer, SolidView, Timage } from './frames/containers';
export { ImgIntro } from './frames/ImgIntro';
export { Intro } from './frames/Intro';
export { PriceBlock } from './frames/PriceBlock';
export { Loader, StatusView } from './frames/StatusView';
export { useLoad } from './useLoad';
export { useBusy } from './useBusy';
export { useSend } from './useSend';
export { useHoldBack } from './useHoldBack';
export { useIsAwaited } from './useIsAwaited';
export { useUpdateGate } from './useUpdateGate';
export { useWaitForFront } from './useWaitForFront';

export { Header } from './headers/Header';
export { NewHeader } from './headers/NewHeader';
export { SectionTitle } from './headers/SectionTitle';

export { AgePad } from './forms/AgePad';
export { Checkbox, CheckboxNew, Radio } from './forms/choices';
export { IconInput, IconInputButton, NewRegistrationInput } from './forms/iconInputs';
export { Input, type InputProps } from './forms/Input';
export { Label } from './forms/Label';
export { PickerBlock } from './forms/PickerBlock';
export { SearchInput } from './forms/SearchInput';
export { Stepper } from './forms/Stepper';
export { DeliveryAddressModal } from './forms/DeliveryAddressModal';
export { TextArea, TextInputBlock } from './forms/TextInputBlock';

export { HtmlView } from './html/HtmlView';
export { VideoFrame } from './html/VideoFrame';
export { WebPage } from './html/WebPage';

export { ChoosePhotos, type FormPhotos } from './photos/ChoosePhotos';
export { CustomCachedImage } from './photos/CustomCachedImage';
export { SquareButton, TileGrid } from './photos/SquareButton';

export { NoResults } from './search/NoResults';
export { QueryInput, ReviewSearch, SearchField } from './search/SearchField';

export { LocationCrumblePath } from './activity/LocationCrumblePath';
export { ShareActivity } from './activity/ShareActivity';
export { WhatsappIcon } from './buttons/WhatsappIcon';
export { DropDown } from './forms/DropDown';
export { HorizontalList } from './kit/HorizontalList';
export { useIsInFront } from './kit/useIsInFront';
export { leftToRight } from './kit/leftToRight';
export { BouncingDots } from './kit/BouncingDots';
export { TabBar } from './tabs/TabBar';

export { HomeCategoryFilters, HorizontailHomeCategoryFilters } from './search/quickFilters';
export { HomeSearch1, TavoHomeSearch, TavoSearch } from './search/searchBars';
export { HeaderSearch } from './headers/HeaderSearch';
export { PhotoGrid } from './photos/PhotoGrid';
export { askForPhoto } from './photos/askForPhoto';
export { NewPhoneInputField, PhoneInputField } from './forms/phoneFields';
export { useFieldOrder } from './forms/useFieldOrder';
export { field } from './forms/field';
export { Header1, Header2, TavoHeader, TavoHomeHeader, TavoHorizontalHomeHeader } from './headers/homeHeaders';

export { ActivityResult, cardOf } from './cards/ActivityResult';
export { BookCard, BookCardNew } from './cards/BookCard';
export { BuyNowButton, TavoDealLabel } from './cards/buttons';
export { AUHLabel, IconLabel, RatingLabel, Star as Start, TextLabel } from './cards/labels';
export { LargeCard } from './cards/LargeCard';
export { TavoDealPriceLabel } from './cards/offers';
export { askToLogInFor, mayBook, openBooking } from './cards/openBooking';
export { SearchCard } from './cards/SearchCard';
export { SearchActivityCard } from './cards/SearchActivityCard';
export { SearchCardCompany } from './cards/SearchCardCompany';
export { SmallCard } from './cards/SmallCard';
export { LocationCard } from './cards/LocationCard';
export { ReservationCard } from './cards/ReservationCard';

export { DealsCard, DealsCardB, DealsCardHome } from './promotions/dealCards';
export { DealsCardWide, TopSales, TopSalesB } from './promotions/photoCards';
export { TavoReviews } from './promotions/TavoReviews';

export { ActionButtons } from './activity/ActionButtons';
export { Details } from './activity/Details';
export { DownloadButton } from './activity/DownloadButton';
export { Film } from './activity/Film';
export { Headline } from './activity/Headline';
export { Notes } from './activity/Notes';
export { PicturePage } from './activity/PicturePage';
export { FoldedTerms, TermsText } from './activity/terms';
export { RatingRow } from './activity/RatingRow';
export { useFavorite } from './activity/useFavorite';
export { byScreenWidth } from './buttons/look';
export { ShareButton } from './buttons/ShareButton';
export { BucketHeader } from './headers/BucketHeader';

export { AdsBanner } from './feed/AdsBanner';
export { TavoAdsBanner } from './feed/AdvertSwiper';
export { ClaimLine, Claimpopup } from './feed/Claimpopup';
export { openAdvert } from './feed/followAdvert';
export { VideoModal } from './feed/VideoModal';

export { ActivityHeaderAnimation, HeaderAnimation, PackageHeaderAnimation } from './activity/HeaderAnimation';
export { ActivitySliderAnimation, PackageSliderAnimation, SliderAnimation } from './activity/SliderAnimation';
export { MEDIA_HEIGHT, useFadingBar } from './activity/sizes';

export { BookingResult, ResultBox } from './tickets/BookingResult';
export { ContactFields, ContactInputs, TermsRow } from './tickets/buyerParts';
export { DayAndTime, DayField } from './tickets/DayAndTime';
export { DeliveryChoice } from './tickets/DeliveryChoice';
export { LoyaltyBlock } from './tickets/loyalty/LoyaltyBlock';
export { AlrajhiLoyalty, QitafLoyalty } from './tickets/loyalty/RedeemDialog';
export { OrderAddress } from './tickets/OrderAddress';
export { orderLook } from './tickets/orderLook';
export { BuyRow, OrderActivity, OrderSection } from './tickets/orderParts';
export { PostingVeil } from './tickets/PostingVeil';
export { OrderOptions, PriceLines, TotalRow, WalletRow } from './tickets/priceParts';
export { PromoBox } from './tickets/PromoBox';
export { RaynaTicketOption } from './tickets/RaynaTicketOption';
export { RelatedActivities } from './tickets/RelatedActivities';
export { TicketOptionNew } from './tickets/TicketOptionNew';
export { TimeChips } from './tickets/TimeChips';

export { LoginForm } from './account/LoginForm';
export { AccountPage, RoundedButton, Wordmark } from './account/AccountPage';
export { childName } from './account/childName';
export { hints, PasswordField } from './account/fields';
export { LinkLine, SignUpLine, TermsLine } from './account/links';
export { ProviderButtons } from './account/ProviderButtons';
export { passwordLogin } from './account/passwordLogin';
export { providerLogin, providerSession } from './account/providerLogin';
export { SimilarActivities } from './cards/SimilarActivities';
export { ReviewCard } from './reviews/ReviewCard';
export { StreamActions } from './reviews/StreamActions';
export { StreamComment } from './reviews/StreamComment';
export { StreamPhoto, StreamPhotoRow } from './reviews/StreamPhoto';
export { StreamActivity, StreamItem, StreamPhotos, StreamReview } from './reviews/StreamItem';
export { Avatar, Byline } from './reviews/Byline';
