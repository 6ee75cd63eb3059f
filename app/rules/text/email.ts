/** The whole text is one address of letters, digits, "_", "." and "-". No part can match in two ways, so it never hangs. */
export const isEmail = (text: string | null | undefined): boolean =>
  /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w\w+$/.test(text ?? '');

/** The lenient test: something like an address stands somewhere in the text. */
export const containsEmail = (text: string | null | undefined): boolean => /\S@\S+\.\S/.test(text ?? '');
