/*
 * Each partner has a title, a colour and a logo; `as const` keeps titles and logos as literal
 * types.
 */
import { Colors } from '@/components';

export const PARTNERS = [
  { title: 'loyalty.qitaf.STC', color: Colors.qitaf, logo: 'qitaf_logo' },
  { title: 'loyalty.alrajhi.Mokafaa', color: Colors.alrajhi, logo: 'mokfaa_logo' },
  { title: 'loyalty.mobily.Mobily', color: Colors.mobily, logo: 'mobily_logo' },
] as const;
