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
// جوال phone, عملات coins. A button or prompt that invites to something is an imperative (ادفع الآن); titles and
// the phone's stock controls are nouns (حفظ، إلغاء). A confirmation asks هل تريد, a request says يرجى.
// A plural that follows its figure has no dual: the figure says "two".
// \u2066…\u2069 keep an amount and its currency's code in order, and a sign before its figure.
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
