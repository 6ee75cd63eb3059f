/*
 * Supplies the sixteen sample activities 601 to 616, spread over the companies 201 to 205 and the
 * areas 21 to 24. Each row gives `listing` its fixed facts and texts, and a last object for
 * whatever should differ from the computed defaults. The fourth fact is the scene and the fifth
 * the booking, which is why 604 has the word `restaurant` twice. An unknown area makes `listing`
 * throw, and then no row is returned. Among the bookings, `restaurant`, `link` and `none` lead to
 * no ticket offer, so 604, 609, 613 and 615 have none.
 */
import { listing, WEEKEND } from './listing';
import { text } from './types';

/**
 * Some values lie outside the computed ranges on purpose of order: the favorites of 601 and 602
 * exceed the computed maximum of 199, and 610 was added 2 days ago where the computed minimum is
 * 3. The position offset repeats every 17 ids, so these sixteen all differ, while a 618 in area 22
 * would land exactly on 601. The offer of 601 is written out by hand in the offers, so a new price
 * here must be repeated there. 603 shows the computed kind: entry 15, a duo at 24, and no date,
 * because 603 divides by 3.
 */
export const riyadh = () => [
  listing(
    [601, 201, 22, 'themepark', 'tavo', 50],
    text('Starlight Fun Park', 'ملاهي ضوء النجوم'),
    text(
      'Carousels, a family coaster and fireworks at the weekend.',
      'ألعاب دوّارة وقطار عائلي وألعاب نارية في نهاية الأسبوع.',
    ),
    { originalPrice: 70, hours: ['15:00', '23:00'], cashback: 5, hasDocument: true, favorites: 400 },
  ),
  listing(
    [602, 202, 23, 'desert', 'rayna', 210],
    text('Red Sands Family Trip', 'رحلة الرمال الحمراء العائلية'),
    text('Sandboarding, a camp fire and stories after dark.', 'تزلج على الرمال ونار مخيم وحكايات بعد الغروب.'),
    { originalPrice: 250, ages: [5, 99], hours: ['14:00', '21:00'], favorites: 430 },
  ),
  listing(
    [603, 201, 21, 'playground', 'booking_platform', 15],
    text('Cloud Nine Play Park', 'حديقة ألعاب فوق الغيوم'),
    text('Three floors of nets, tunnels and slides.', 'ثلاثة طوابق من الشباك والأنفاق والزحاليق.'),
    { ages: [1, 10] },
  ),
  listing(
    [604, 205, 21, 'restaurant', 'restaurant', 95],
    text('Dinner at Saffron Courtyard', 'عشاء في فناء الزعفران'),
    text('Najdi dishes to share, and a storyteller for the children.', 'أطباق نجدية للمشاركة وحكواتي للأطفال.'),
    { ages: [0, 99], hours: ['13:00', '23:00'] },
  ),
  listing(
    [605, 203, 21, 'science', 'tavo', 65],
    text('Planet Dome', 'قبة الكواكب'),
    text('Lie back and travel from the Moon to Saturn.', 'استلقِ وسافر من القمر إلى زحل.'),
    { originalPrice: 85, ages: [4, 99], featured: true, hasVideo: true },
  ),
  listing(
    [606, 204, 24, 'zoo', 'tavo', 30],
    text('Palm Valley Zoo', 'حديقة حيوان وادي النخيل'),
    text('Lions, flamingos and a keeper’s talk every hour.', 'أسود وطيور فلامنغو وحديث مع المربّي كل ساعة.'),
    { ages: [0, 99], hours: ['09:00', '17:00'] },
  ),
  listing(
    [607, 201, 22, 'snow', 'tavo', 120],
    text('Frost Mountain', 'جبل الصقيع'),
    text('Snow slides and an ice maze in the middle of summer.', 'زحاليق ثلجية ومتاهة جليدية في عز الصيف.'),
    { originalPrice: 150, promoCode: 'KIDS10' },
  ),
  listing(
    [608, 203, 23, 'art', 'tavo', 80],
    text('First Steps in Calligraphy', 'خطوات أولى في الخط العربي'),
    text('Write your name with a reed pen and frame it.', 'اكتب اسمك بقلم القصب وضعه في إطار.'),
    { kind: 'class', ages: [7, 99], hours: ['16:00', '18:00'], weekdays: [0, 2, 6] },
  ),
  listing(
    [609, 202, 23, 'city', 'none', 0],
    text('Mud-Brick Treasure Hunt', 'البحث عن الكنز في بيوت الطين'),
    text('Follow the riddles through the old lanes.', 'اتبعوا الألغاز عبر الأزقة القديمة.'),
    { kind: 'event', runs: [0, 30], ages: [5, 12], hours: ['16:00', '20:00'], weekdays: WEEKEND },
  ),
  listing(
    [610, 204, 23, 'farm', 'tavo', 45],
    text('Date Farm Morning', 'صباح في مزرعة النخيل'),
    text('Pick dates, feed the goats and bake bread on the fire.', 'اقطفوا التمر وأطعموا الماعز واخبزوا على النار.'),
    { ages: [1, 10], hours: ['07:30', '11:30'], addedDaysAgo: 2 },
  ),
  listing(
    [611, 201, 24, 'waterpark', 'tavo', 110],
    text('Wadi Waves', 'أمواج الوادي'),
    text('A wave pool, racing slides and family cabanas.', 'مسبح أمواج وزحاليق سباق وأكواخ عائلية.'),
    { originalPrice: 140, cashback: 10 },
  ),
  listing(
    [612, 205, 21, 'cooking', 'tavo', 90],
    text('Little Bakers', 'الخبازون الصغار'),
    text('Fill, press and bake a box of maamoul.', 'احشُ المعمول وانقشه واخبز علبة كاملة.'),
    { kind: 'class', ages: [4, 10], hours: ['10:00', '12:00'], weekdays: WEEKEND },
  ),
  listing(
    [613, 203, 24, 'museum', 'none', 0],
    text('Caravan Museum', 'متحف القوافل'),
    text('Load a camel and trade spices along the old routes.', 'حمّل الجمل وتاجر بالتوابل على الطرق القديمة.'),
    { ages: [4, 99], hours: ['09:00', '19:00'] },
  ),
  listing(
    [614, 202, 22, 'sport', 'tavo', 100],
    text('Pony Riding School', 'مدرسة ركوب المهور'),
    text('Calm ponies and one instructor for every rider.', 'مهور هادئة ومدرب لكل فارس.'),
    { kind: 'class', ages: [4, 12], hours: ['15:00', '19:00'] },
  ),
  listing(
    [615, 203, 21, 'cinema', 'link', 60],
    text('Sindbad on Stage', 'سندباد على المسرح'),
    text('A musical voyage with songs the whole hall joins in.', 'رحلة غنائية يشارك فيها الجمهور كله.'),
    { kind: 'event', runs: [5, 25], hours: ['18:00', '21:00'] },
  ),
  listing(
    [616, 204, 22, 'aquarium', 'tavo', 75],
    text('River and Reef', 'النهر والشعاب'),
    text(
      'Otters, jellyfish and a pool where you may touch the starfish.',
      'ثعالب ماء وقناديل وحوض تلمس فيه نجوم البحر.',
    ),
    { originalPrice: 95, ages: [0, 99] },
  ),
];
