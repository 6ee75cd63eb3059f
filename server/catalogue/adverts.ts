import type { PackageSeed } from '../data/catalogue/curated';
import { type ActivitySeed, text } from '../data/catalogue/types';
import type { Advert, AdvertShape } from '../pictures/adverts';
import type { Locale } from '../support/http';
import type { World } from '../world';
import { activityById, cityRecordOf } from './summary';
import type { View } from './view';

/** The language is part of the address, since pictures are fetched without the app's parameters. */
export const advertPictureOf = ({ origin, locale }: View, shape: AdvertShape, { id }: { id: number }) =>
  `${origin}/pictures/adverts/${locale}/${shape}/${id}.svg`;

/** What the picture says: a strip invites friends, the others show the activity's deal. */
export function advertFor(seed: ActivitySeed, shape: AdvertShape, locale: Locale): Advert {
  const { id, scene, name, price, originalPrice } = seed;
  const saving = Math.round((1 - price / (originalPrice ?? price)) * 100);
  const { subject, offer, action } =
    shape === 'strip'
      ? {
          subject: text('Days out are better together', 'النزهة أحلى مع الأصدقاء'),
          offer: text('Invite a friend', 'ادعُ صديقك'),
          action: text('Join in', 'شارك الآن'),
        }
      : // A picture's line is set from the left, so the figure comes first in Arabic too.
        { subject: name, offer: text(`${saving}% OFF`, `${saving}% خصم`), action: text('Book now', 'احجز الآن') };
  return {
    scene,
    seed: id + 1,
    subject: subject[locale],
    offer: offer[locale],
    action: action[locale],
    rightToLeft: locale === 'ar',
  };
}

/** A bundle shows the last of its activities, since the first one's card often stands below. */
export function packageAdvertFor({ id, activityIds, name, price }: PackageSeed, world: World, locale: Locale): Advert {
  const shown = activityById(world, activityIds.at(-1));
  return {
    scene: shown.scene,
    seed: id,
    subject: name[locale],
    offer: `${cityRecordOf(shown).currency} ${Number.isInteger(price) ? price : price.toFixed(2)}`,
    action: '',
    rightToLeft: locale === 'ar',
  };
}
