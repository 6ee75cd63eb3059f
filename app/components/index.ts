// The catalogue: screens take the shared components and the theme from here. Components import each other's files
// directly, never this one. `npm run gallery` shows every name.

export { Animations, Colors, Constants, env, Flags, Fonts, Icons, Images } from '@/theme';

export { CellButton, CellContent, CellGroup, CellHeader, CellHeaderSimple, CellPayment, CellRow } from './kit/cells';
export { Flag } from './kit/Flag';
export { Glyph, type GlyphName } from './kit/Glyph';
export { Icon } from './kit/Icon';
export { RemoteImage } from './kit/RemoteImage';
export { Text } from './kit/Text';
export { Touchable } from './kit/Touchable';

export { ButtonCta } from './buttons/ButtonCta';
export { CloseButton, HeaderButton, IconButton, IconTopButton, LinkButton, RoundButton } from './buttons/iconButtons';
export { ApplePayButton, SingleLineButton } from './buttons/SingleLineButton';
export {
  Button,
  ButtonGroup,
  DoubleLineButton,
  DoubleSquareButton,
  FilterButton,
  NewButtonGroup,
} from './buttons/textButtons';

export { ActionSheet } from './modals/ActionSheet';
export { ImageModal, PartialModal } from './modals/cards';
export { Dialog, TavoModalTransparent } from './modals/Dialog';
export { Overlay } from './modals/Overlay';
export { ModalContent, Sheet } from './modals/Sheet';

export { Footer } from './frames/Footer';

export { HtmlView } from './html/HtmlView';
export { VideoFrame } from './html/VideoFrame';

export { ChoosePhotos } from './photos/ChoosePhotos';
export { CustomCachedImage } from './photos/CustomCachedImage';
export { SquareButton, TileGrid } from './photos/SquareButton';

export { NoResults } from './search/NoResults';
export { ReviewSearch } from './search/SearchField';

export { LocationCrumblePath } from './activity/LocationCrumblePath';
export { ShareActivity } from './activity/ShareActivity';
export { WhatsappIcon } from './buttons/WhatsappIcon';
export { DropDown } from './forms/DropDown';
export { HorizontalList } from './kit/HorizontalList';
export { TabBar } from './tabs/TabBar';

export { HomeCategoryFilters, HorizontailHomeCategoryFilters } from './search/quickFilters';
export { HomeSearch1, TavoHomeSearch, TavoSearch } from './search/searchBars';
export { HeaderSearch } from './headers/HeaderSearch';
export { PhotoGrid } from './photos/PhotoGrid';
export { NewPhoneInputField, PhoneInputField } from './forms/phoneFields';
export { Header1, Header2, TavoHeader, TavoHomeHeader, TavoHorizontalHomeHeader } from './headers/homeHeaders';
