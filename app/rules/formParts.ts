/**
 * Builds the parts of the forms for suggestions, reviews and messages as ordered pairs of a name
 * and a value. A value is either text or the description of a photo file. The three builders share
 * `tokenPart`, and the two that take photos share `photoPart`, so the field names that differ are
 * written in the builders themselves.
 */
export type FormPhoto = { uri: string; fileName?: string | null };
export type FormPart = [name: string, value: string | { uri: string; name: string; type: string }];
export type SuggestionFields = Record<string, string | number | readonly (string | number)[] | null | undefined>;

/**
 * An empty file name falls back to the default just as a missing one does. The replacement is
 * case-sensitive and touches the first match only.
 */
const photoPart = (name: string, { uri, fileName }: FormPhoto): FormPart => [
  name,
  { uri, name: (fileName || 'photo.jpg').replace('HEIC', 'JPG'), type: 'image/jpeg' },
];

const tokenPart = (token: string | null): FormPart => ['user[authentication_token]', String(token)];

/**
 * Drops null and undefined fields but keeps 0 and empty texts. An array becomes one part with its
 * items joined by commas, so the ages 3 and 99 are sent as "3,99". The index in a photo's name,
 * counted from 0, keeps the photos apart.
 */
export function suggestionParts(
  fields: SuggestionFields,
  photos: readonly FormPhoto[],
  token: string | null,
): FormPart[] {
  return [
    ...Object.entries(fields)
      .filter(([, value]) => value != null)
      .map(([key, value]): FormPart => [`suggestion[${key}]`, String(value)]),
    ...photos.map((photo, index) =>
      photoPart(`suggestion[suggestion_attachments_attributes[${index}]][attachment_attributes][image]`, photo),
    ),
    tokenPart(token),
  ];
}

export function reviewParts(
  content: string,
  stars: number,
  photos: readonly FormPhoto[],
  token: string | null,
): FormPart[] {
  return [
    // One bracket stays open: this is the name that the server reads.
    ...photos.map((photo, index) =>
      photoPart(`review[review_attachments_attributes[${index}][attachment_attributes][image]`, photo),
    ),
    tokenPart(token),
    ['review[content]', content],
    ['review[stars]', String(stars)],
  ];
}

export const messageParts = (message: string, token: string | null): FormPart[] => [
  ['message', message],
  tokenPart(token),
];
