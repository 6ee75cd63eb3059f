import { accessibility } from './accessibility';
import { account } from './account';
import { activity } from './activity';
import { booking } from './booking';
import { community } from './community';
import { discovery } from './discovery';
import { game } from './game';
import { general } from './general';
import { payment } from './payment';
import { profile } from './profile';

// This table gives the type of all keys. Blanks at either end of a text are meant: callers join texts as they are.
export const en = {
  ...general,
  ...account,
  ...discovery,
  ...activity,
  ...community,
  ...profile,
  ...booking,
  ...payment,
  ...game,
  ...accessibility,
};
