/** Suppliers' terms come with empty paragraphs and long runs of blanks. */
export const tidyTerms = (html: string) =>
  html
    .replace(/<p><\/p>/gi, '')
    .replace(/\s{2,}/g, ' ')
    .trim();
