/** Arabic keyboards type digits of their own, and what is copied from a text may bring its invisible direction marks. */
export const latinDigits = (text: string) =>
  text
    .replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '')
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));

export const digitsOf = (text: string) => latinDigits(text).replace(/\D/g, '');
