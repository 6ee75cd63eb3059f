import { direction } from '@/platform/direction';

/** The style of a picture that points along the line: turned round in Arabic. */
export const mirrored = direction.isRTL ? { transform: [{ scaleX: -1 }] } : undefined;
