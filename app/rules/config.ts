/** The configuration's switch comes as a flag or as a text. */
export const isSwitchedOn = (value: unknown) => !!value && value !== 'false';
