/*
 * Lists the sample activities of Dubai as calls to listing, each with a tuple of identifying
 * values, a name, an excerpt and the details that are particular to it. The tuple ties an activity
 * to the rest of the catalogue: its company, area and scene have to exist in the other lists, and
 * the scene decides its category. Nothing is computed here; summaries, vendors, locations and
 * categories are worked out from these entries when a request needs them. Packages and blog posts
 * refer to some of the ids, among them 501, 502 and 505.
 */
import { listing, WEEKEND } from './listing';
import { text } from './types';

/**
 * Each call makes the list anew. The tuple gives id, company, area, scene, kind of booking and
 * price, so [501, 101, 11, 'waterpark', 'tavo', 60] is a water park of company 101 in area 11.
 * Order matters where several entries share a company and an area: 506 and 519 are both of company
 * 107 in area 16, and the earlier one gives that location its name and picture. An originalPrice
 * puts an activity among the best deals, and a price of 0 among the free ones, as with 508, 519
 * and 520.
 */
export const dubai = () => [
  listing(
    [501, 101, 11, 'waterpark', 'tavo', 60],
    text('Splash Bay Water Park', 'حديقة خليج الرذاذ المائية'),
    text(
      'Twenty slides, a lazy river and a shaded pool for the smallest swimmers.',
      'عشرون زحليقة ونهر هادئ ومسبح مظلل لأصغر السبّاحين.',
    ),
    { originalPrice: 80, cashback: 5, hasDocument: true, hasVideo: true, favorites: 420 },
  ),
  listing(
    [502, 102, 16, 'desert', 'rayna', 185.5],
    text('Evening Desert Safari', 'رحلة سفاري مسائية'),
    text(
      'Dunes at sunset, a camel ride and dinner under the stars.',
      'كثبان عند الغروب وركوب الجمال وعشاء تحت النجوم.',
    ),
    { originalPrice: 220, ages: [4, 99], hours: ['16:00', '22:00'], favorites: 380 },
  ),
  listing(
    [503, 103, 13, 'playground', 'booking_platform', 15],
    text('Hop Town Trampolines', 'ترامبولين مدينة القفز'),
    text(
      'Wall-to-wall trampolines, foam pits and a corner for toddlers.',
      'ترامبولين من الجدار إلى الجدار وحفر إسفنجية وركن للصغار.',
    ),
    { ages: [2, 12], favorites: 440 },
  ),
  listing(
    [504, 104, 11, 'restaurant', 'restaurant', 85],
    text('Family Brunch at the Lemon Tree', 'فطور عائلي في مطعم شجرة الليمون'),
    text(
      'A long, easy brunch with a play corner you can see from your table.',
      'فطور متأخر وهادئ مع ركن ألعاب تراه من طاولتك.',
    ),
    { ages: [0, 99], hours: ['09:00', '22:00'], hasDocument: true },
  ),
  listing(
    [505, 106, 12, 'aquarium', 'tavo', 95],
    text('Deep Blue Aquarium', 'أكواريوم الأزرق العميق'),
    text(
      'Walk through a glass tunnel while rays and sharks glide overhead.',
      'امشوا في نفق زجاجي بينما تسبح أسماك الراي والقرش فوقكم.',
    ),
    { originalPrice: 120, ages: [0, 99], featured: true, cashback: 10 },
  ),
  listing(
    [506, 107, 16, 'snow', 'tavo', 140],
    text('Penguin Peak Snow Park', 'حديقة قمة البطريق الثلجية'),
    text(
      'Real snow, sledges and hot chocolate. Jackets and boots are included.',
      'ثلج حقيقي وزلاجات وشوكولاتة ساخنة، مع المعاطف والأحذية.',
    ),
    { originalPrice: 175, promoCode: 'KIDS10', hasVideo: true },
  ),
  listing(
    [507, 105, 13, 'art', 'tavo', 75],
    text('Pottery for Small Hands', 'فخار للأيدي الصغيرة'),
    text('Shape, paint and take home a bowl of your own.', 'شكّل وعاءك ولوّنه وخذه معك إلى البيت.'),
    { kind: 'class', ages: [4, 10], hours: ['09:30', '11:30'], weekdays: WEEKEND, hasDocument: true },
  ),
  listing(
    [508, 109, 11, 'beach', 'none', 0],
    text('Kite Morning on the Beach', 'صباح الطائرات الورقية'),
    text(
      'Bring a kite or borrow one, and fill the sky together.',
      'أحضروا طائرة ورقية أو استعيروا واحدة واملؤوا السماء معًا.',
    ),
    { kind: 'event', runs: [0, 20], hours: ['07:00', '11:00'], weekdays: WEEKEND },
  ),
  listing(
    [509, 106, 15, 'zoo', 'rayna', 55],
    text('Wild Oasis Safari Park', 'حديقة سفاري الواحة البرية'),
    text(
      'Feed the giraffes and meet the oryx on a shaded train ride.',
      'أطعموا الزرافات وتعرّفوا على المها في جولة بقطار مظلل.',
    ),
    { ages: [0, 99], hours: ['09:00', '17:00'] },
  ),
  listing(
    [510, 108, 12, 'science', 'tavo', 45],
    text('Rocket Lab', 'مختبر الصواريخ'),
    text('Build a rocket, launch it and find out why it flies.', 'اصنع صاروخًا وأطلقه واكتشف لماذا يطير.'),
    { originalPrice: 60, ages: [6, 12], addedDaysAgo: 2 },
  ),
  listing(
    [511, 107, 14, 'themepark', 'tavo', 195],
    text('Lantern Land Theme Park', 'مدينة ملاهي أرض الفوانيس'),
    text('Thirty rides, a big wheel and a parade every evening.', 'ثلاثون لعبة وعجلة كبيرة واستعراض كل مساء.'),
    { originalPrice: 260, hours: ['12:00', '23:00'], cashback: 15 },
  ),
  listing(
    [512, 104, 11, 'cooking', 'tavo', 110],
    text('Junior Chefs: Pizza Day', 'الطهاة الصغار: يوم البيتزا'),
    text('Knead, top and bake your lunch with a real chef.', 'اعجن غداءك وزيّنه واخبزه مع طاهٍ حقيقي.'),
    { kind: 'class', ages: [5, 12], hours: ['12:00', '14:00'], weekdays: [2, 4, 6] },
  ),
  listing(
    [513, 106, 15, 'farm', 'tavo', 35],
    text('Little Hooves Petting Farm', 'مزرعة الحوافر الصغيرة'),
    text('Brush a pony, collect eggs and cuddle the rabbits.', 'مشّط المهر واجمع البيض وداعب الأرانب.'),
    { ages: [0, 8], hours: ['08:00', '12:00'] },
  ),
  listing(
    [514, 107, 12, 'cinema', 'link', 50],
    text('The Moon Thief: A Puppet Show', 'سارق القمر: عرض دمى'),
    text('A gentle fifty-minute story told with giant puppets.', 'حكاية لطيفة في خمسين دقيقة ترويها دمى عملاقة.'),
    { kind: 'event', runs: [3, 17], ages: [3, 9], hours: ['17:00', '19:00'], addedDaysAgo: 1 },
  ),
  listing(
    [515, 109, 14, 'sport', 'tavo', 70],
    text('Football Stars Academy', 'أكاديمية نجوم كرة القدم'),
    text(
      'Small teams, patient coaches and a match at the end of each session.',
      'فرق صغيرة ومدربون صبورون ومباراة في نهاية كل حصة.',
    ),
    { kind: 'class', ages: [5, 99], hours: ['16:00', '19:00'], weekdays: [1, 3] },
  ),
  listing(
    [516, 102, 14, 'city', 'rayna', 65],
    text('Marina Dhow Cruise', 'جولة بالسفينة الشراعية في المرسى'),
    text('An hour on a wooden boat between the towers.', 'ساعة على متن سفينة خشبية بين الأبراج.'),
    { originalPrice: 90, ages: [0, 99], hours: ['17:00', '22:00'] },
  ),
  listing(
    [517, 108, 12, 'museum', 'tavo', 30],
    text('Pearl Divers Museum', 'متحف غواصي اللؤلؤ'),
    text('Try on a diver’s gear and open an oyster yourself.', 'جرّب عدّة الغواص وافتح محارة بنفسك.'),
    { ages: [4, 99], hours: ['09:00', '18:00'] },
  ),
  listing(
    [518, 105, 13, 'music', 'tavo', 55],
    text('Baby Beats', 'إيقاعات الصغار'),
    text('Songs, shakers and drums for babies and their grown-ups.', 'أغانٍ وخشخيشات وطبول للرضّع وذويهم.'),
    { kind: 'class', ages: [0, 3], hours: ['09:00', '11:00'], weekdays: [1, 3, 6] },
  ),
  listing(
    [519, 107, 16, 'shop', 'none', 0],
    text('Young Traders’ Market', 'سوق التجار الصغار'),
    text(
      'Children run the stalls: books, toys and homemade lemonade.',
      'الأطفال يديرون الأكشاك: كتب وألعاب وعصير ليمون منزلي.',
    ),
    { kind: 'event', runs: [0, 45], hours: ['15:00', '21:00'], weekdays: WEEKEND },
  ),
  listing(
    [520, 103, 15, 'playground', 'none', 0],
    text('Ghaf Tree Playground', 'ملعب شجرة الغاف'),
    text('Rope bridges and sand pits in the shade of old trees.', 'جسور حبال وأحواض رمل في ظل أشجار معمّرة.'),
    { ages: [1, 10], hours: ['08:00', '22:00'] },
  ),
  listing(
    [521, 101, 14, 'beach', 'tavo', 40],
    text('Floating Fun Course', 'مسار المرح العائم'),
    text('Climb, slip and splash across an inflatable island.', 'تسلّق وانزلق واقفز في الماء على جزيرة هوائية.'),
    { originalPrice: 55, ages: [7, 99], hours: ['09:00', '17:00'] },
  ),
  listing(
    [522, 108, 13, 'science', 'link', 120],
    text('Robot Builders’ Camp', 'مخيم بناة الروبوتات'),
    text(
      'Five mornings of motors, sensors and first lines of code.',
      'خمسة صباحات مع المحركات والحساسات وأول أسطر البرمجة.',
    ),
    { kind: 'class', runs: [10, 14], ages: [8, 99], hours: ['09:00', '12:00'] },
  ),
];
