import { useState } from 'react';

import { everyAgeOrNone } from '@/rules/search/ages';
import { toggledNumber } from '@/rules/search/choices';
import { DataStore } from '@/stores';

/** The properties of an `AgePad` whose choice stays on the screen until it is saved. */
export function useAgeChoice(start: number[]) {
  const [ages, setAges] = useState(start);
  return {
    ages,
    toggleAge: (age: number) => setAges(toggledNumber(ages, age)),
    toggleAllAges: () => setAges(everyAgeOrNone(ages, DataStore.ages.length)),
  };
}
