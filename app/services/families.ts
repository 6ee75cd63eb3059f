type NoneOf<Taken> = { [Name in keyof Taken]?: 'Another family has an operation of this name.' };

type Families<All> = {
  all: All;
  and: <Family extends object>(family: Family & NoneOf<All>) => Families<All & Family>;
};

/** Joins families of calls as a spread would, but the compiler refuses a name that would replace an earlier one. */
export function families<All extends object>(all: All): Families<All> {
  return { all, and: (family) => families({ ...all, ...family }) };
}
