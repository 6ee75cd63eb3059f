export { Animations, type Animation, type AnimationDocument, type AnimationName } from './animations';
export { Colors, type ColorName } from './colors';
export { Constants, env } from './constants';
export { FontFamily, fontFiles, Fonts, NormalizeFont } from './fonts';
export { Icons, isIconName, type IconName } from './icons';
export { Flags, Images, type ImageName } from './images';
export type { Picture, PictureSource, SizedPicture } from './picture';
export { settings } from './settings';
