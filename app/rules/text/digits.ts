/** Arabic keyboards type digits of their own. */
export const latinDigits = (text: string) => text.replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) % 16));

export const digitsOf = (text: string) => latinDigits(text).replace(/\D/g, '');
