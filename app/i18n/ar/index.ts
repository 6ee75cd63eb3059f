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

// One word each: حجز booking, تذكرة ticket, محفظة wallet, نقاط points, نشاط activity, مدينة city, تقييم review,
// جوال phone, عملات coins. Verbal nouns and يرجى stand in for imperatives, which would have to pick a gender.
export const ar = {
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
