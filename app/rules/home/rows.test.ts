/*
 * Checks where banners land inside the buckets and where personal rows land between them, both
 * with places that shift as earlier insertions are made.
 */
import { withExtraRows, withSliderBanners } from './rows';

const slider = (bucket?: number, position?: number) => ({ id: 77, kind: 'slider', bucket, position });

// The digits are the banners' new ids, counted from 0 in place of 77. Position 3 is taken after
// the first banner is in, which gives 0 a 1 b c. Skipped banners use up no id, so the last case
// still shows 0.
test.each([
  ['an earlier banner counts for the next one', [slider(2, 1), slider(2, 3)], ['x', '0 a 1 b c']],
  ['without a position it goes first', [slider(2)], ['x', '0 a b c']],
  ['a position past the end appends', [slider(1, 9)], ['x 0', 'a b c']],
  ['only sliders are placed', [{ ...slider(1, 1), kind: 'header' }], ['x', 'a b c']],
  [
    'no bucket, a missing one or one of vendors is skipped',
    [slider(), slider(undefined, 1), slider(9, 1), slider(3, 1), slider(2, 2)],
    ['x', 'a 0 b c'],
  ],
])('banners: %s', (_, banners, expected) => {
  const buckets = [{ activities: ['x'] }, { activities: ['a', 'b', 'c'] }, {}];
  const shown = withSliderBanners(buckets, banners).map(({ activities }) =>
    activities?.map((item) => (typeof item === 'string' ? item : item.isBanner && item.id)).join(' '),
  );
  expect(shown).toEqual([...expected, undefined]);
  // Banners are spliced into copies, so the server's lists keep their length and can be placed
  // again without doubling.
  expect(buckets[1]?.activities).toHaveLength(3);
});

// Rows go in by a fixed order of names, not by their places: recommended first, trending last. At
// place 0 the later one therefore pushes the earlier back.
test.each([
  [
    'of two rows for one place the later stands first',
    {
      recommended_activities: ['r1', 'r2'],
      recommended_activities_order: 0,
      trending_activities: ['t'],
      trending_activities_order: 0,
    },
    't r1 r2 a b',
  ],
  [
    'a place counts the rows inserted before',
    {
      nearby_activities: ['n'],
      nearby_activities_order: 1,
      recently_viewd_activities: ['v'],
      recently_viewd_activities_order: 2,
    },
    'a n v b',
  ],
  ['a place past the end appends', { nearby_activities: ['n'], nearby_activities_order: 9 }, 'a b n'],
  ['no place means the front', { nearby_activities: ['n'], trending_activities: null }, 'n a b'],
])('rows: %s', (_, reply, expected) => {
  expect(withExtraRows(['a', 'b'], reply).join(' ')).toBe(expected);
});
