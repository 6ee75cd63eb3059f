import { direction } from '@/platform/direction';

/** Keeps a sign before its number, and "PM" behind its time, in the Arabic layout. */
export const leftToRight = (text: string) => (direction.isRTL ? `\u200e${text}` : text);
