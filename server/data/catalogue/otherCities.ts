/*
 * Supplies 22 sample activities in four id blocks (701 to 706, 721 to 725, 741 to 746, 761 to
 * 765), each with its own two companies and two areas. A row hands `listing` six facts, then the
 * name and excerpt, then the fields that differ from the defaults. `listing` takes the city from
 * the area, so no row states one, and it throws on an unknown area, which makes the whole call
 * fail. Reviews and ticket offers are computed from the ids too, so renumbering a row changes more
 * than its label.
 */
import { listing, WEEKEND } from './listing';
import { text } from './types';

/**
 * Each call builds new rows; only the WEEKEND array is shared between them. In these rows a `none`
 * booking has price 0, an original price is above the price, and an event sets its own `runs` in
 * place of the default 60 days back to 300 ahead. Traced for 701: favorites are 20 + 25937 % 180 =
 * 37, it was added 3 + 37153 % 120 = 76 days ago, and 701 % 5 = 1 gives its offer a date and
 * terms, with a family pass at 735 instead of 840. 702 gets no reviews, as (702 + 2) % 4 is 0.
 */
export const otherCities = () => [
  listing(
    [701, 901, 91, 'themepark', 'tavo', 210],
    text('Falcon Island Rides', 'ألعاب جزيرة الصقر'),
    text(
      'Gentle rides for the small, and one very fast one for the brave.',
      'ألعاب هادئة للصغار ولعبة سريعة جدًا للشجعان.',
    ),
    { originalPrice: 280, cashback: 15 },
  ),
  listing(
    [702, 902, 92, 'beach', 'rayna', 130],
    text('Mangrove Kayak Tour', 'جولة كاياك بين أشجار القرم'),
    text('Paddle quiet channels and look for herons and crabs.', 'جدّفوا في قنوات هادئة وابحثوا عن البلشون والسرطانات.'),
    { ages: [6, 99], hours: ['07:00', '17:00'] },
  ),
  listing(
    [703, 901, 91, 'waterpark', 'tavo', 150],
    text('Pearl Rapids', 'منحدرات اللؤلؤ'),
    text('Rafts for four and a fortress that tips buckets.', 'قوارب لأربعة أشخاص وقلعة تسكب دلاء الماء.'),
    { originalPrice: 190 },
  ),
  listing(
    [704, 902, 92, 'museum', 'none', 0],
    text('Children’s House of History', 'بيت التاريخ للأطفال'),
    text('A museum where everything may be touched.', 'متحف يُسمح فيه بلمس كل شيء.'),
    { ages: [3, 10] },
  ),
  listing(
    [705, 902, 92, 'art', 'tavo', 60],
    text('Paint the Sea', 'ارسم البحر'),
    text('Watercolours on a terrace by the shore.', 'ألوان مائية على شرفة بجانب الشاطئ.'),
    { kind: 'class', ages: [5, 12], weekdays: WEEKEND },
  ),
  listing(
    [706, 901, 91, 'zoo', 'tavo', 45],
    text('Meet the Falcons', 'لقاء مع الصقور'),
    text('Watch them fly, then hold one on your glove.', 'شاهدها تحلّق ثم احمل أحدها على قفازك.'),
    { ages: [4, 99], hours: ['09:00', '13:00'] },
  ),
  listing(
    [721, 401, 41, 'playground', 'none', 0],
    text('Lagoon Splash Garden', 'حديقة رذاذ البحيرة'),
    text('Fountains to run through and lawns for a picnic.', 'نوافير للركض ومروج للنزهات.'),
    { ages: [0, 9] },
  ),
  listing(
    [722, 402, 42, 'art', 'tavo', 50],
    text('Make a Picture Book', 'اصنع كتابًا مصورًا'),
    text('Write, draw and bind a story in one afternoon.', 'اكتب قصة وارسمها وجلّدها في عصر واحد.'),
    { kind: 'class', originalPrice: 65, ages: [6, 12], hours: ['14:00', '17:00'] },
  ),
  listing(
    [723, 401, 41, 'aquarium', 'tavo', 25],
    text('Seahorse House', 'بيت فرس البحر'),
    text('Small tanks at a child’s height, full of local sea life.', 'أحواض صغيرة بمستوى نظر الطفل تعج بكائنات بحرنا.'),
    { ages: [0, 12] },
  ),
  listing(
    [724, 401, 42, 'farm', 'tavo', 20],
    text('Strawberry Picking', 'قطف الفراولة'),
    text('Fill a basket and taste as you go.', 'املأ سلتك وتذوّق وأنت تقطف.'),
    { kind: 'event', runs: [-5, 40], originalPrice: 30, hours: ['08:00', '12:00'] },
  ),
  listing(
    [725, 402, 42, 'music', 'link', 40],
    text('Drum Circle', 'حلقة الطبول'),
    text('One drum each, and no experience needed.', 'طبل لكل مشارك ولا حاجة إلى خبرة.'),
    { hours: ['18:00', '20:00'], weekdays: WEEKEND },
  ),
  listing(
    [741, 301, 31, 'aquarium', 'tavo', 70],
    text('Red Sea Wonders', 'عجائب البحر الأحمر'),
    text('Turtles, clownfish and a living coral wall.', 'سلاحف وأسماك المهرج وجدار مرجان حي.'),
    { originalPrice: 90, ages: [0, 99], cashback: 5 },
  ),
  listing(
    [742, 301, 31, 'beach', 'rayna', 160],
    text('Glass-Bottom Boat', 'القارب الزجاجي'),
    text('See the reef without getting wet.', 'شاهدوا الشعاب دون أن تبتلّوا.'),
    { hours: ['09:00', '16:00'] },
  ),
  listing(
    [743, 302, 32, 'city', 'none', 0],
    text('Old Town Story Walk', 'جولة حكايات البلد'),
    text(
      'Wooden balconies, spice shops and a tale at every corner.',
      'رواشين خشبية ودكاكين توابل وحكاية عند كل زاوية.',
    ),
    { ages: [5, 99], hours: ['17:00', '21:00'] },
  ),
  listing(
    [744, 302, 32, 'cooking', 'tavo', 85],
    text('Hijazi Kitchen for Kids', 'المطبخ الحجازي للصغار'),
    text('Fold samboosa the way grandmothers do.', 'لفّ السمبوسة على طريقة الجدات.'),
    { kind: 'class', ages: [6, 12], weekdays: WEEKEND },
  ),
  listing(
    [745, 301, 31, 'themepark', 'tavo', 95],
    text('Corniche Wheel and Rides', 'عجلة الكورنيش وألعابه'),
    text('Sea views from the top and bumper cars below.', 'إطلالة على البحر من الأعلى وسيارات تصادم في الأسفل.'),
    { originalPrice: 120, hours: ['16:00', '23:30'] },
  ),
  listing(
    [746, 302, 32, 'shop', 'none', 0],
    text('Lantern Night Market', 'سوق الفوانيس الليلي'),
    text('Crafts, sweets and shadow plays.', 'حرف يدوية وحلويات ومسرح ظل.'),
    { kind: 'event', runs: [0, 25], hours: ['18:00', '23:00'] },
  ),
  listing(
    [761, 601, 61, 'waterpark', 'tavo', 80],
    text('Pearl Bay Slides', 'زحاليق خليج اللؤلؤ'),
    text('Warm pools and slides for every height.', 'مسابح دافئة وزحاليق لكل الأطوال.'),
    { originalPrice: 100 },
  ),
  listing(
    [762, 602, 62, 'science', 'tavo', 40],
    text('Energy Workshop', 'ورشة الطاقة'),
    text('Light a whole town with pedals, wind and sun.', 'أضئ مدينة كاملة بالدواسات والرياح والشمس.'),
    { ages: [6, 99] },
  ),
  listing(
    [763, 601, 61, 'sport', 'none', 0],
    text('Family Bike Ride', 'جولة دراجات عائلية'),
    text('Five flat kilometres along the water, free of cars.', 'خمسة كيلومترات مستوية بمحاذاة البحر بلا سيارات.'),
    { kind: 'event', runs: [0, 60], hours: ['07:00', '10:00'], weekdays: WEEKEND },
  ),
  listing(
    [764, 602, 62, 'cinema', 'tavo', 35],
    text('Cartoon Mornings', 'صباحات الكرتون'),
    text('Short films with the lights low and the sound soft.', 'أفلام قصيرة بإضاءة خافتة وصوت هادئ.'),
    { originalPrice: 45, ages: [2, 7], hours: ['10:00', '12:00'] },
  ),
  listing(
    [765, 601, 61, 'playground', 'tavo', 30],
    text('Pirate Ship Playground', 'ملعب سفينة القراصنة'),
    text('Climb the mast and dig for treasure.', 'تسلّق الصاري واحفر بحثًا عن الكنز.'),
    { ages: [2, 10] },
  ),
];
