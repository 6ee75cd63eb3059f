/*
 * Draws the app's cards, labels and banners from a small set of made-up activities. Two activities
 * carry most of it: a free one with few fields, and one built on top of it with a price, a deal,
 * cashback and more. Sets of ready props are then built from these and spread into the cards,
 * where props written after a spread win over it. The shared data calls say once, when the module
 * loads, while texts written inside a sample are looked up at each drawing.
 */
import { View } from 'react-native';

import {
  ActivityResult,
  AdsBanner,
  AUHLabel,
  BookCard,
  BookCardNew,
  BuyNowButton,
  ClaimLine,
  Claimpopup,
  Colors,
  IconLabel,
  Images,
  LargeCard,
  LocationCard,
  RatingLabel,
  ReservationCard,
  SearchActivityCard,
  SearchCard,
  SearchCardCompany,
  SmallCard,
  Start,
  TavoAdsBanner,
  TavoDealLabel,
  TavoDealPriceLabel,
  TextLabel,
  VideoModal,
} from '@/components';
import type { Activity } from '@/types/activity';

import { Holding, nothing, Opened, Row, say, Stack, type Samples } from '../sample';

// From the server: the cards add a size to the address.
const picture = '/pictures/art/1.svg';

/**
 * The sparse case: a free activity with no price, rating, deal or promo code. Other data below
 * copies its name, place and picture, so a change here shows up in many samples.
 */
const plain: Activity = {
  id: 1,
  name: say('Splash Bay Water Park and Lazy River', 'حديقة خليج الرذاذ المائية والنهر الهادئ'),
  location_name: say('Blue Lagoon Parks', 'حدائق البحيرة الزرقاء'),
  area_name: say('Jumeirah', 'جميرا'),
  attachment: picture,
  ages: [0, 1, 2, 3],
  categories: [say('Water fun', 'ألعاب مائية')],
  free_activity: true,
};

/**
 * Starts from plain and overrides it, so the order of the spreads matters: free_activity is true
 * in plain and must be set to false afterwards for the price to make sense. The price of 900
 * against 1200 is a cut of 300, or 25%.
 */
const full: Activity = {
  ...plain,
  ...{ free_activity: false, new_activity: true, city: 'abu_dhabi', show_reviews: true, average_rating: 3.5 },
  ...{ book_now: 'tavo', has_deal: true, price: 900, original_price: 1200, percentage: true },
  ...{ cashback: 12.5, promo_code: { code: 'KIDS10' }, annex_pdf_url: '/menu.pdf' },
};

/**
 * The props many cards have in common. It holds no activity, so samples that need one add it
 * themselves.
 */
const card = { source: plain.attachment, title: plain.name, location: plain.location_name, onPress: nothing };
/**
 * The as const keeps position as the literal 'right'; without it the type would widen to string
 * and no longer fit a prop that takes only certain words.
 */
const marked = { ...card, activity: full, rating: 4, new: true, auh: { visible: true, position: 'right' } } as const;
/**
 * The title comes after the spread, so it replaces the activity name from card with the name of
 * the place. The long excerpt gives the card several lines of text to deal with.
 */
const vendor = {
  ...card,
  activity: plain,
  title: plain.location_name,
  excerpt: say(
    'Pools, slides and a lazy river for all ages, with shaded lawns, lifeguards at every pool and a café that knows what children like to eat.',
    'مسابح وزحاليق ونهر هادئ لكل الأعمار، مع مساحات خضراء مظللة ومنقذين عند كل مسبح ومقهى يعرف ما يحب الأطفال.',
  ),
};
/**
 * Has no status, because each reservation sample adds its own.
 */
const booking = { id: 1, activity: plain, reservation_date: '2027-03-05', persons: 3 };
const advert = { id: 1, image: picture };
/**
 * One element used by both the ClaimLine and the Claimpopup sample. React elements are never
 * changed after they are made, so sharing it is fine.
 */
const line = <ClaimLine before={say('You have got', 'حصلت على')} coin bold="5" />;

export const cards: Samples = {
  Start: () => (
    <Row>
      <Start star_style="fill" size="large" />
      <Start star_style="outline" />
    </Row>
  ),
  RatingLabel: () => (
    <Row>
      <RatingLabel stars={3} />
      <RatingLabel stars={5} size="large" />
    </Row>
  ),
  // The undefined entry draws the label with no type given. The index is the key because undefined
  // could not serve as one.
  TextLabel: () => (
    <Row>
      {([undefined, 'good', 'average', 'company', 'deal', 'buy'] as const).map((type, index) => (
        <TextLabel key={index} type={type} title={say('Label', 'وسم')} />
      ))}
    </Row>
  ),
  // Inside a quoted JSX attribute the < is an ordinary character and needs no escape.
  IconLabel: () => (
    <Row>
      <IconLabel type="age" title="<1-3" />
    </Row>
  ),
  // The box has a fixed height and a background of its own, so its size does not depend on the two
  // labels in it.
  AUHLabel: () => (
    <View style={{ height: 60, margin: 15, backgroundColor: Colors.stable }}>
      <AUHLabel position="left" />
      <AUHLabel position="right" />
    </View>
  ),
  BuyNowButton: () => (
    <Row>
      <BuyNowButton onPress={nothing} />
    </Row>
  ),
  TavoDealLabel: () => <TavoDealLabel activity={full} />,
  // The old price is ready-made text, while the new one is passed both as a number and as the text
  // to show. They must be kept in step by hand: 900 and '900', down from '1,200'.
  TavoDealPriceLabel: () => (
    <Row>
      <TavoDealPriceLabel data={{ old: '1,200', new: 900, show: '900', percentage: true }} />
    </Row>
  ),
  // Runs from rich to sparse data, then adds a single field to each activity: isFeature to the
  // plain one and distance to the full one. Only the last entry sets a mode.
  ActivityResult: () => (
    <>
      <ActivityResult activity={full} />
      <ActivityResult activity={plain} />
      <ActivityResult activity={{ ...plain, isFeature: true }} />
      <ActivityResult activity={{ ...full, distance: 3 }} mode="packages" last />
    </>
  ),
  SearchCard: () => <SearchCard {...card} rating={4} excerpt={plain.name} last />,
  // In the third card the activity prop follows the spread, so full takes the place of the plain
  // activity held in vendor. That card also turns on the deal, cluster, share and favorite parts
  // together.
  SearchCardCompany: () => (
    <>
      <SearchCardCompany {...vendor} new rating={4} locations={3} />
      <SearchCardCompany {...vendor} locations={1} />
      <SearchCardCompany
        {...vendor}
        activity={full}
        deal={say('DEAL', 'عرض')}
        locations={2}
        cluster
        sharePress={nothing}
        favoritePress={nothing}
        last
      />
    </>
  ),
  // The second activity has just an id, a name and a price, to show the card without a picture or
  // a place.
  SearchActivityCard: () => (
    <>
      <SearchActivityCard activity={full} />
      <SearchActivityCard activity={{ id: 2, name: plain.location_name, price: 60 }} />
    </>
  ),
  SmallCard: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', padding: 10 }}>
      <SmallCard source={picture} title={plain.categories?.[0]} subtitle={plain.area_name} />
      <SmallCard source={picture} transparant />
      <SmallCard source={picture} title={plain.location_name} fullWidth />
    </View>
  ),
  LocationCard: () => (
    <Stack>
      <LocationCard source={picture} title={plain.area_name} company={{ id: 1 }} onPress={nothing} />
      <LocationCard
        {...card}
        company={{ id: 1 }}
        new
        label={say('FREE', 'مجاني')}
        extended
        phone="+971 4 000 0000"
        website="https://example.test"
      />
    </Stack>
  ),
  ReservationCard: () => (
    <>
      <ReservationCard data={{ ...booking, status: 'manual_support', price: 1250, time: '10:00 AM' }} />
      <ReservationCard data={{ ...booking, status: 'confirmed' }} past />
    </>
  ),
  // Holding keeps the favorite flag, which starts as false. A press calls set with the opposite
  // value, and the card is drawn again with true. The second card has no part in that state and
  // shows the border and a category label instead.
  LargeCard: () => (
    <Holding first={false}>
      {(favorite, set) => (
        <Row>
          <LargeCard
            {...marked}
            deal={say('DEAL', 'عرض')}
            favorite={favorite}
            favoritePress={() => set(!favorite)}
            sharePress={nothing}
          />
          <LargeCard {...card} labels={[{ type: 'category', name: plain.categories?.[0] }]} border />
        </Row>
      )}
    </Holding>
  ),
  BookCard: () => (
    <Row>
      <BookCard {...marked} />
      <BookCard {...card} activity={plain} label={say('FREE', 'مجاني')} />
    </Row>
  ),
  BookCardNew: () => (
    <Row>
      <BookCardNew {...card} activity={plain} />
    </Row>
  ),
  // The same advert appears twice in the array, so both slides carry id 1.
  AdsBanner: () => (
    <>
      <AdsBanner adsArray={[advert, advert]} />
      <AdsBanner type="referral" ad={advert} />
      <AdsBanner type="card" ad={advert} />
    </>
  ),
  // This banner reads image_url where AdsBanner is given image, so the advert is reshaped here.
  TavoAdsBanner: () => <TavoAdsBanner adsArray={[{ image_url: advert.image }, { image_url: advert.image }]} />,
  // Opened supplies the visible flag and the function that ends it. The url is null while the
  // modal should be closed, so the address doubles as the open switch. The page's own origin is
  // used to make the address absolute.
  VideoModal: () => (
    <Opened>
      {(visible, close) => (
        <VideoModal url={visible ? `${location.origin}/partners/videos/501` : null} onClose={close} />
      )}
    </Opened>
  ),
  ClaimLine: () => <Stack>{line}</Stack>,
  Claimpopup: () => (
    <Claimpopup
      text={line}
      image={Images.gameTreasure}
      popUpOpenLocation="coinsPopup"
      onClose={nothing}
      onPressRedeem={nothing}
    />
  ),
};
