/*
 * Checks which parts a suggestion's form has and in which order, running the field builders
 * through `suggestionParts`.
 */
import { suggestionParts } from '../formParts';
import { editFields, photoFields } from './suggestions';

const sara = { name: 'Sara', email: 's@a.test' };
const notes = { phone: '', description: 'Fun', ages: '4', activityName: 'Zoo', areaId: 7 };
const opening = 'name=Sara email=s@a.test phone= description=Fun';

// An undefined area leaves its part out, while the empty title and website are still sent.
test.each([
  ['an edit', editFields(sara, notes, 501), `${opening} kind=edit_activity ages=4 activity_id=501`],
  [
    'a new activity',
    editFields(sara, notes),
    `${opening} kind=add_activity ages=4 area_id=7 activity_name=Zoo title= website=`,
  ],
  [
    'a new activity without an area',
    editFields(sara, { ...notes, areaId: undefined }),
    `${opening} kind=add_activity ages=4 activity_name=Zoo title= website=`,
  ],
  ['photos', photoFields(sara, 501), 'name=Sara email=s@a.test kind=user_photos activity_id=501'],
])('the parts of %s go in their order', (_, fields, expected) => {
  // The last part is cut off and not compared.
  const parts = suggestionParts(fields, [], null).slice(0, -1);
  // Takes the word in square brackets out of each part's name.
  expect(parts.map(([name, value]) => `${/\[(\w+)\]/.exec(name)?.[1]}=${value}`).join(' ')).toBe(expected);
});
