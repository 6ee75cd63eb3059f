import type { Points } from '@/stores';
import type { IconName } from '@/theme';

import { PROGRAMME_COLORS } from '../../kit/HorizontalList';

type Program = { title: string; logo: IconName; color: string };

/** The titles are the programmes' marks, the same in both languages. */
export const PROGRAMS = {
  Qitaf: { title: 'Qitaf by STC', logo: 'qitaf_logo', color: PROGRAMME_COLORS.Qitaf },
  Alrajhi: { title: 'Mokafaa by Alrajhi', logo: 'mokfaa_logo', color: PROGRAMME_COLORS.Alrajhi },
  Mobily: { title: 'Neqaty by Mobily', logo: 'mobily_logo', color: PROGRAMME_COLORS.Mobily },
} satisfies Record<string, Program>;

/** What the block and its dialogs use of a purchase's points. */
export type ShownPoints = Pick<
  Points,
  | 'programs'
  | 'program'
  | 'panel'
  | 'dialog'
  | 'total'
  | 'redemption'
  | 'isRequestingCode'
  | 'choose'
  | 'earn'
  | 'openDialog'
  | 'requestCode'
  | 'enter'
  | 'cancelDialog'
>;
