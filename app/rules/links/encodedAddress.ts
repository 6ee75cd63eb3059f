/**
 * iOS 16 takes no address with blanks, Arabic letters, a "%" of its own or two "#". What is encoded already stays, and half
 * a character, which can't be encoded, is replaced as browsers do.
 */
export const encodedAddress = (url: string) =>
  encodeURI(url.replace(/\s/g, ' ').replace(/[\uD800-\uDFFF]/gu, '\uFFFD'))
    .replace(/%25(?=[\da-f]{2})/gi, '%')
    .replace(/#.*/, (fragment) => `#${fragment.slice(1).replaceAll('#', '%23')}`);
