/*
 * Defines three levels: parent categories, categories, and one sub-category for each scene. Links
 * point upwards, from a sub-category to its category by categoryId and from a category to its
 * parent by parentId. Activities refer to a scene alone, so moving a scene here moves its
 * activities with it.
 */
import type { Scene } from '../../pictures';
import type { Translated } from '../../support/http';
import { text } from './types';

/**
 * Listed in the order in which visitors get them.
 */
export const parentCategories = [
  { id: 1, name: text('Days out', 'نزهات') },
  { id: 2, name: text('Learn', 'تعلّم') },
  { id: 3, name: text('Around town', 'في المدينة') },
];

/**
 * The id and the parent's id come first, in that order; the scene serves for the category's
 * picture.
 */
const category = (id: number, parentId: number, scene: Scene, en: string, ar: string) => ({
  id,
  parentId,
  scene,
  name: text(en, ar),
});

/**
 * Unlike sub-category ids, these say nothing about the parent: 6 belongs to parent 1, although 4
 * and 5 belong to parent 2. Ids 1 to 4 are marked as popular elsewhere, so renumbering changes
 * more than the links.
 */
export const categories = [
  category(1, 1, 'waterpark', 'Water fun', 'ألعاب مائية'),
  category(2, 1, 'themepark', 'Parks and play', 'ملاهٍ وألعاب'),
  category(3, 1, 'zoo', 'Animals', 'حيوانات'),
  category(4, 2, 'science', 'Museums', 'متاحف'),
  category(5, 2, 'art', 'Classes', 'دورات'),
  category(6, 1, 'desert', 'Sport and adventure', 'رياضة ومغامرة'),
  category(7, 3, 'cinema', 'Shows and tours', 'مسرح وجولات'),
  category(8, 3, 'restaurant', 'Food and markets', 'مطاعم وأسواق'),
];

/**
 * The environment is what the indoor and outdoor collections select by.
 */
type SubCategorySeed = { id: number; categoryId: number; environment: 'indoor' | 'outdoor'; name: Translated };

/**
 * Dropping the last digit gives the category: 42 / 10 rounds down to 4, 'Museums'. That leaves
 * room for ten sub-categories in a category, and a wrong first digit would silently move the scene
 * to another one.
 */
const sub = (id: number, environment: SubCategorySeed['environment'], en: string, ar: string): SubCategorySeed => ({
  id,
  categoryId: Math.floor(id / 10),
  environment,
  name: text(en, ar),
});

/** Each scene is a sub-category; its id begins with its category's. */
export const subCategories: Record<Scene, SubCategorySeed> = {
  waterpark: sub(11, 'outdoor', 'Water parks', 'حدائق مائية'),
  beach: sub(12, 'outdoor', 'Beaches', 'شواطئ'),
  themepark: sub(21, 'outdoor', 'Theme parks', 'مدن ملاهٍ'),
  playground: sub(22, 'outdoor', 'Playgrounds', 'ساحات لعب'),
  snow: sub(23, 'indoor', 'Snow and ice', 'ثلج وجليد'),
  zoo: sub(31, 'outdoor', 'Zoos', 'حدائق حيوان'),
  farm: sub(32, 'outdoor', 'Farms', 'مزارع'),
  aquarium: sub(33, 'indoor', 'Aquariums', 'أحواض أسماك'),
  museum: sub(41, 'indoor', 'History', 'تاريخ'),
  science: sub(42, 'indoor', 'Science', 'علوم'),
  art: sub(51, 'indoor', 'Art', 'فنون'),
  cooking: sub(52, 'indoor', 'Cooking', 'طبخ'),
  music: sub(53, 'indoor', 'Music', 'موسيقى'),
  sport: sub(61, 'outdoor', 'Sport', 'رياضة'),
  desert: sub(62, 'outdoor', 'Desert', 'صحراء'),
  cinema: sub(71, 'indoor', 'Cinema and theatre', 'سينما ومسرح'),
  city: sub(72, 'outdoor', 'Tours', 'جولات'),
  restaurant: sub(81, 'indoor', 'Restaurants', 'مطاعم'),
  shop: sub(82, 'indoor', 'Markets', 'أسواق'),
};
