export const hasArabic = (text: string | null | undefined) => /[ء-ي]/.test(text ?? '');

/** The items that there are, with the comma of their script. Bare numbers have none, so their caller says which. */
export const listText = (items: readonly (string | null | undefined)[], isArabic = items.some(hasArabic)): string =>
  items.filter(Boolean).join(isArabic ? '، ' : ', ');
