import type { Samples } from '../sample';
import { buttons } from './buttons';
import { fields } from './fields';
import { frames } from './frames';
import { kit } from './kit';
import { modals } from './modals';

export const samples: Samples = {
  ...kit,
  ...buttons,
  ...fields,
  ...frames,
  ...modals,
};
