import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { Icons, isIconName, type IconName, type Picture } from '@/theme';

import { mirrored } from './mirror';

type Props = {
  /** A name of `Icons`, or an entry of `Icons` or `Images`. */
  icon: IconName | Picture;
  /** The side of a square to fit into; the entry's own size without it. */
  size?: number;
  tint?: string;
  /** Turns it round in Arabic. The chevrons of `Icons` do that by themselves. */
  mirror?: boolean;
  style?: StyleProp<ImageStyle>;
};

/** The entry of a name that `Icons` may lack. */
export const iconNamed = (name?: string | null) => (name && isIconName(name) ? Icons[name] : undefined);

/** A decorative picture of the app: screen readers pass it by. */
export function Icon({ icon, size, tint, mirror, style }: Props) {
  const { src, w, h }: Picture = typeof icon === 'string' ? Icons[icon] : icon;
  return (
    <Image
      aria-hidden
      source={src}
      resizeMode="contain"
      tintColor={tint}
      fadeDuration={0}
      style={[{ width: size ?? w, height: size ?? h }, mirror && mirrored, style]}
    />
  );
}
