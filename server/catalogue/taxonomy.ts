/*
 * Places activities in ages, areas and categories, and lists the areas and categories of a city.
 * An activity stores just its scene; the scene leads to a sub-category, whose categoryId leads to
 * the category. The category lists are built from the scenes present in the city, so they change
 * with its activities.
 */
import type { Area, Category, ParentCategory } from '../../app/types/activity';
import { areas } from '../data/catalogue/areas';
import { categories, parentCategories, subCategories } from '../data/catalogue/categories';
import type { ActivitySeed } from '../data/catalogue/types';
import { scenes } from '../pictures';
import { found } from '../support/http';
import { activitiesIn, pictureOf, type View } from './view';

/**
 * Ages above 12 share the single entry 99, so a range has to reach 99 to include it.
 */
export const ALL_AGES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 99];
/**
 * Compared with the category's id, not its position, so ids 1 to 4 are the popular ones.
 */
const POPULAR_CATEGORIES = 4;

/**
 * Both ends are included: [4, 10] gives 4 to 10, and [8, 99] gives 8 to 12 and then 99.
 */
export const agesOf = ({ ages: [from, till] }: ActivitySeed) => ALL_AGES.filter((age) => age >= from && age <= till);

/**
 * For example, 'beach' has sub-category 12, whose categoryId is 1, which is 'Water fun'.
 */
export const categoryOf = ({ scene }: ActivitySeed) =>
  found(
    categories.find(({ id }) => id === subCategories[scene].categoryId),
    'Category',
  );

export const areaOf = ({ areaId }: ActivitySeed) =>
  found(
    areas.find(({ id }) => id === areaId),
    'Area',
  );

/**
 * Unlike the categories, areas are listed even when nothing takes place in them.
 */
export const areasOf = ({ cityId, locale }: View): Area[] =>
  areas.filter((area) => area.cityId === cityId).map(({ id, name }) => ({ id, name: name[locale] }));

/** Only what the city has activities of. */
export function categoriesOf(view: View, parentId?: number): Category[] {
  // A set, since the scenes are tested again for each category below.
  const present = new Set(activitiesIn(view).map(({ scene }) => scene));
  // Without a parentId the categories of all parents are kept. Categories left with no
  // sub-category are dropped at the end, after the scenes of the city have been applied.
  // Sub-categories come in the order of scenes, not of their ids.
  return categories
    .filter((category) => parentId === undefined || category.parentId === parentId)
    .map(({ id, name, scene }) => ({
      id,
      name: name[view.locale],
      avatar_url: pictureOf(view, scene, id),
      popular: id <= POPULAR_CATEGORIES,
      sub_categories: scenes
        .filter((own) => present.has(own) && subCategories[own].categoryId === id)
        .map((own) => {
          const sub = subCategories[own];
          return { id: sub.id, name: sub.name[view.locale], image: pictureOf(view, own, sub.id) };
        }),
    }))
    .filter((category) => category.sub_categories.length > 0);
}

/**
 * A parent whose categories are all empty in this city disappears as well.
 */
export const parentCategoriesOf = (view: View): ParentCategory[] =>
  parentCategories
    .map(({ id, name }) => ({ id, name: name[view.locale], categories: categoriesOf(view, id) }))
    .filter((parent) => parent.categories.length > 0);
