/*
 * Runs one activity through `viewedOf` and then `customViewOf`, once for each form of the content.
 */
import { customViewOf, viewedOf, type ViewForm } from './contentView';

const activity = { id: 7, name: 'Sun & sand & sea', categories: ['Water'], ages: [3, 4] };
const content = { activity_id: 7, activity_name: 'Sun and sand & sea', vendor_name: '', ages: [3, 4], source: 'home' };

// The strict comparison also counts keys that hold undefined, so neither `categories` nor, in the
// listed form, `fb_currency` may be left behind as one.
test.each<[ViewForm, object]>([
  [{ content: 'plain' }, { fb_content: [content], fb_currency: '', _valueToSum: 0 }],
  [
    { content: 'keyed', currency: 'AED' },
    { fb_content: [{ 0: content }], fb_currency: 'AED', _valueToSum: 0 },
  ],
  [{ content: 'listed' }, { fb_content: [[content]], fb_content_id: 7 }],
])('a view in the form %j has no categories and spells out the first "&"', (form, parameters) => {
  expect(customViewOf({ ...viewedOf(activity), source: 'home' }, form)).toStrictEqual({
    fb_content_type: 'activity',
    ...parameters,
  });
});
