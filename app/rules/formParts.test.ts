/*
 * Checks the names, values and order of the form parts built for suggestions and reviews.
 */
import { reviewParts, suggestionParts } from './formParts';

/**
 * The first name holds HEIC twice and only the first is replaced, which gives the JPG.HEIC below.
 * The second photo has no name and gets the default.
 */
const photos = [{ uri: 'a', fileName: 'HEIC.HEIC' }, { uri: 'b' }];
const files = [
  { uri: 'a', name: 'JPG.HEIC', type: 'image/jpeg' },
  { uri: 'b', name: 'photo.jpg', type: 'image/jpeg' },
];

// The null phone is left out, whereas an area of 0 is a value and is sent.
test('a suggestion sends its filled fields, its photos and the token', () => {
  expect(suggestionParts({ name: 'Sara', ages: [3, 99], phone: null, area_id: 0 }, photos, 'T')).toEqual([
    ['suggestion[name]', 'Sara'],
    ['suggestion[ages]', '3,99'],
    ['suggestion[area_id]', '0'],
    ['suggestion[suggestion_attachments_attributes[0]][attachment_attributes][image]', files[0]],
    ['suggestion[suggestion_attachments_attributes[1]][attachment_attributes][image]', files[1]],
    ['user[authentication_token]', 'T'],
  ]);
});

test("a review's photo parts keep their open bracket", () => {
  // Arrays are compared place by place, so this also fixes the order: photos, token, then the
  // texts.
  expect(reviewParts('Lovely', 5, photos.slice(0, 1), 'T')).toEqual([
    ['review[review_attachments_attributes[0][attachment_attributes][image]', files[0]],
    ['user[authentication_token]', 'T'],
    ['review[content]', 'Lovely'],
    ['review[stars]', '5'],
  ]);
});
