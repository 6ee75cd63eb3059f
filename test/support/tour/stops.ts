// Every route, and how a test gets there. The browser's journey and the phones' test both walk this table.
import type { Guide, Stop, Stops } from './types';

/**
 * The same activity that `loadSamples` fetches as `activity`.
 */
const WATER_PARK = 501;
/**
 * `setScene` changes nothing about this activity, so the local server's own data must make its
 * order lead to DeliveryAddress.
 */
const ASKS_FOR_ADDRESS = 515;
/** `setScene` makes it so. */
export const ASKS_FOR_NAMES = 510;

/**
 * Buys one ticket and stops wherever the app leads next, which depends on the activity: from
 * 'Tickets', 515 ends at DeliveryAddress and 510 at PaymentInformation, while 501 from
 * 'NewTickets' ends at NewPayment. Only the id and `book_now` are passed, not a loaded record. The
 * ticket is added before buying, and each tap acts on the screen that the step before it left
 * open.
 */
async function orderOneTicket(guide: Guide, screen: 'Tickets' | 'NewTickets', id: number) {
  await guide.open('ActivityFlow', { screen, params: { activity: { id, book_now: 'tavo' } } });
  await guide.tap('a11y.increase');
  // The two ticket screens label their buy buttons with different text keys.
  await guide.tap(screen === 'Tickets' ? 'tickets.buy_voucher' : 'activity.buy');
}

/**
 * Serves both Game stops. What differs between them is the scene: `setScene` gives the game the
 * type 'milestones' for 'game' and 'milestones_tasks' for 'tasks'. The tutorial is skipped so that
 * the visit ends on the game itself.
 */
async function openGame(guide: Guide) {
  await guide.open('Game');
  await guide.tap('game.tutorial.skipButton');
}

/**
 * These shared beginnings are spread into the entries below, and whatever an entry adds after the
 * spread wins. `as const` keeps each navigator's name a literal type instead of a plain string.
 */
const modal = { in: 'ModalNavigator' } as const;
const flow = { in: 'ActivityFlow' } as const;
/**
 * Profile is a tab, so `visitOf` opens the tab's own first screen and then the route, which leaves
 * a screen beneath for the back button to return to.
 */
const profile = { in: 'Profile' } as const;
/**
 * The visitor scene starts the app without a member, which a stop without a scene would have.
 */
const signUp = { in: 'Register', scene: 'visitor' } as const;
const visitorModal = { ...modal, scene: 'visitor' } as const;

/**
 * Shared by three payment routes. The page belongs to the payment that `setScene` adds with a null
 * status under the key OPEN_PAYMENT, so the two must keep using the same key.
 */
const paymentPage: Stop<'TavoPayment'> = {
  ...modal,
  params: ({ bankPage }) => ({ url: bankPage }),
};

/**
 * An entry needs only what differs from the defaults in `visitOf`: the member scene, both
 * generations, arriving at the route itself, and leaving by 'a11y.back' or 'a11y.close'. A `back`
 * of null means that no exit is expected, and a text key names the only one. A list gives several
 * visits to one route, told apart by `as`, so Home yields "Home", "Home-vertical" and
 * "Home-horizontal". The order matters too: `legsOf` fills legs of up to 16 visits per scene in
 * this order, so a new entry can move later ones into another leg.
 */
export const stops: Stops = {
  Home: [
    { in: 'Home', back: null },
    { in: 'Home', back: null, scene: 'vertical', only: 'newer', as: 'vertical' },
    { in: 'Home', back: null, scene: 'horizontal', only: 'newer', as: 'horizontal' },
  ],
  DrawerNavigator: { in: 'Home', reaches: 'Home', back: null },
  AppUpdate: { scene: 'update', way: async () => {}, back: null },
  Track: { ...modal, back: null },
  Bucket: { ...flow, params: () => ({ id: 1001 }) },
  Explore: { ...flow, params: () => ({ id: 1901 }) },
  DealModal: { in: 'DealNavigator', params: ({ deal }) => ({ deal }) },
  TakeOverAd: { in: 'DealNavigator', params: ({ advert }) => ({ data: advert }) },
  ReviewModal: { in: 'ReviewNavigator' },

  Search: { way: (guide) => guide.open('Search'), back: { classic: 'a11y.back', newer: null } },
  SubCategorySearch: { in: 'Home', params: () => ({ category_id: 1 }) },
  categories: { in: 'BetweenNavigator', only: 'newer', back: null },
  Datepicker: modal,
  Filters: modal,
  AgesFilters: modal,
  Categories: modal,
  Areas: modal,
  Maps: { ...modal, params: ({ activity }) => ({ activity }) },

  Activity: { ...flow, params: ({ activity }) => ({ activity }) },
  Reservation: { ...flow, params: () => ({ id: WATER_PARK }), reaches: 'NewTickets' },
  Schedule: { ...flow, params: ({ activity, term }) => ({ term, available_days: activity.available_days }) },
  Hours: { ...flow, params: ({ activity }) => ({ hours: activity.available_days ?? [] }) },
  Pdf: { ...flow, params: ({ activity }) => ({ url: activity.annex_pdf_url ?? '' }) },
  PDFTicket: { ...flow, params: ({ ticket }) => ticket },
  Reviews: { ...flow, params: ({ activity }) => ({ activity }) },
  Vendor: { ...flow, params: () => ({ company: { id: 101 } }) },

  NewTickets: { ...flow, params: ({ activity }) => ({ activity }) },
  Tickets: { ...flow, params: ({ activity }) => ({ activity }) },
  ReserveOut: { ...flow, params: ({ restaurant }) => ({ activity: restaurant }) },
  DeliveryAddress: { way: (guide) => orderOneTicket(guide, 'Tickets', ASKS_FOR_ADDRESS) },
  PaymentInformation: { way: (guide) => orderOneTicket(guide, 'Tickets', ASKS_FOR_NAMES) },
  PersonalDetails: {
    async way(guide) {
      // Ordering ends at PaymentInformation, and the two taps go on from there. This relies on the
      // `ask_for_child_details` override that `setScene` puts on activity 510.
      await orderOneTicket(guide, 'Tickets', ASKS_FOR_NAMES);
      await guide.tap('payment.child');
      await guide.tap('reservation.add_manually');
    },
  },

  NewPayment: { way: (guide) => orderOneTicket(guide, 'NewTickets', WATER_PARK) },
  PackageCheckout: {
    async way(guide, { activity, byOption }) {
      // Opens the same screen with the same data as the SimplePackgeTicket stop, then buys one
      // ticket to get past it.
      await guide.open('ActivityFlow', { screen: 'SimplePackgeTicket', params: { activity, packageData: byOption } });
      await guide.tap('a11y.increase');
      await guide.tap('activity.buy');
    },
  },
  TavoPayment: paymentPage,
  TavoPaymentNew: paymentPage,
  TamaraPayment: paymentPage,
  RaynaTerms: { ...modal, params: ({ byOption }) => ({ terms: byOption.terms_and_conditions ?? '' }) },
  ReservationSuccess: {
    ...flow,
    // The copy carries the restaurant as its only related activity and leaves the shared
    // `activity` sample unchanged for the other stops.
    params: ({ activity, restaurant }) => ({ activity: { ...activity, relatedActivities: [restaurant] } }),
    back: 'reservationSuccess.home',
  },

  Package: { ...flow, params: () => ({ id: 802 }) },
  PackagesScreen: { ...flow, params: () => ({ id: 801 }) },
  SimplePackageDetails: { ...flow, params: ({ byOption }) => ({ package: { data: byOption } }) },
  SimplePackgeTicket: { ...flow, params: ({ activity, byOption }) => ({ activity, packageData: byOption }) },
  TicketsPackages: { ...flow, params: ({ bundle }) => bundle },
  SummaryPackages: {
    async way(guide, { bundle, activity }) {
      // `activities` comes after the spread, so the single full record of activity 501 replaces
      // the bundle's own list.
      await guide.open('ActivityFlow', { screen: 'TicketsPackages', params: { ...bundle, activities: [activity] } });
      await guide.tap('a11y.increase');
      await guide.tap('tickets.buyFirst');
    },
  },

  CitySettings: modal,
  City: visitorModal,
  Ages: visitorModal,
  LoginModal: { in: 'LoginNavigator', scene: 'visitor' },
  NewLogin: visitorModal,
  NewForgot: { ...visitorModal, back: 'forgot.backto_login' },
  Login: { ...visitorModal, params: () => ({ showback: true }) },
  Forgot: visitorModal,
  GetAccessModal: { ...visitorModal, params: ({ activity }) => ({ activity }) },
  Register: signUp,
  RegisterPersonal: signUp,
  RegisterKids: { ...signUp, back: 'shared.cancel' },
  RegisterKidsOlder: { ...signUp, params: () => ({ profile: true }), back: 'shared.cancel' },
  RegisterNationalities: { ...signUp, params: () => ({ welcome: true }) },
  RegisterCategories: { ...signUp, back: null },
  RegisterFinish: { ...signUp, back: 'register.new.step4.start' },
  GuestRegisteration: { ...flow, scene: 'visitor', back: 'shared.go_back' },
  First: { ...visitorModal, back: null },
  Second: { ...visitorModal, back: 'second.back' },
  Third: { ...visitorModal, back: 'second.back' },
  Fourth: { ...visitorModal, back: 'fourth.start' },
  Promo: visitorModal,
  Cone: { ...visitorModal, back: null },
  Ctwo: { ...visitorModal, back: null },
  Cthree: { ...visitorModal, back: null },
  Done: { ...visitorModal, back: null },
  EditProfile: modal,
  ProfileKids: { ...modal, params: () => ({ profile: true }), back: 'shared.cancel' },
  Nationalities: { ...modal, params: () => ({ profile: true }) },

  Profile: [
    { ...profile, back: null },
    { ...profile, back: null, scene: 'visitor', as: 'visitor' },
  ],
  Bookings: { in: 'Bookings', back: null },
  Points: profile,
  Explanation: profile,
  Wallet: profile,
  WalletScreen: { in: 'Home' },
  Partners: profile,
  PartnersOlder: profile,
  MembershipGold: flow,
  ReferralHome: { ...profile, params: ({ advert }) => ({ campaigns: { id: '7', campaignText: advert.title } }) },
  InviteFriend: { ...profile, params: () => ({ code: 'SARA501' }) },
  ContactUs: profile,
  FAQScreen: profile,
  DeleteAccount: profile,
  WebBrowseGeneral: { ...flow, params: ({ origin }) => ({ source: `${origin}/about` }) },

  Feed: { only: 'classic', way: (guide) => guide.open(guide.text('tab.review'), { screen: 'Feed' }), back: null },
  Comments: {
    only: 'classic',
    // The navigator goes by the tab's label, so its name is looked up through the guide instead of
    // being written out. `loadSamples` has already made sure that this review has comments.
    way: (guide, { review }) =>
      guide.open(guide.text('tab.review'), { screen: 'Comments', params: { comments: review.comments } }),
  },
  Stream: flow,
  Comment: { ...modal, params: ({ review }) => ({ review }) },
  Review: { ...modal, params: ({ activity }) => ({ activity, stars: 4 }) },
  ReviewDetails: { ...flow, params: ({ activity, review }) => ({ activity, data: review }) },
  AddPhoto: { ...modal, params: ({ activity }) => ({ activity }) },
  Edit: { ...modal, params: ({ activity }) => ({ activity }) },
  Claim: { ...modal, params: ({ activity }) => ({ activity }) },
  SimpleLocationSearch: modal,
  Favorites: profile,
  BlogPosts: flow,
  BlogDetails: {
    ...flow,
    // Built on the local server's origin, so the post is asked of the same server that supplied
    // the samples.
    params: ({ origin }) => ({ item: { url: `${origin}/partners/blog/posts/first-water-park` } }),
  },

  Game: [
    { way: openGame, scene: 'game' },
    { way: openGame, scene: 'tasks', only: 'newer', as: 'tasks' },
  ],
  WheelModal: { in: 'WheelNavigator' },
  MatchingGame: { in: 'Home' },
};
