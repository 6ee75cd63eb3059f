/*
 * Supplies the frames that forms are laid out in, with a few simple wrappers and a background
 * picture. The two page views differ in their backdrop and hand all their props to one shared
 * scroller, which pads the content and reports the keyboard's hiding.
 */
import { useEffect, type PropsWithChildren } from 'react';
import { Image, Keyboard, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { device } from '@/platform/device';
import { Colors, Constants, Icons, Images } from '@/theme';

import { Icon } from '../kit/Icon';
import { Scroller } from '../kit/Scroller';

type FormProps = PropsWithChildren<{
  style?: StyleProp<ViewStyle>;
  /** Keeps the content clear of the status bar. */
  withoutheader?: boolean;
  extraScrollHeight?: number;
  onKeyboardWillHide?: () => void;
}>;

// Android doesn't announce it beforehand.
const KEYBOARD_HIDES = device.os === 'ios' ? 'keyboardWillHide' : 'keyboardDidHide';

function FormScroller({ style, withoutheader, extraScrollHeight, onKeyboardWillHide, children }: FormProps) {
  const { top } = useSafeAreaInsets();
  // A handler with a new identity removes the old listener and adds another, so an inline function
  // subscribes anew after every render of its owner. Without a handler nothing is subscribed.
  useEffect(() => {
    const listener = onKeyboardWillHide && Keyboard.addListener(KEYBOARD_HIDES, onKeyboardWillHide);
    return () => listener?.remove();
  }, [onKeyboardWillHide]);
  // The caller's `style` comes last and can override the padding. With an inset of 47,
  // `withoutheader` gives 47 + 15 = 62 at the top.
  return (
    <Scroller
      extraScrollHeight={extraScrollHeight}
      contentContainerStyle={[styles.main, withoutheader && { paddingTop: top + MARGIN }, style]}
    >
      {children}
    </Scroller>
  );
}

/** The white page of a form. `style` goes to both the page and its content. */
export function GradientView(props: FormProps) {
  return (
    <View style={[styles.white, props.style]}>
      <FormScroller {...props} />
    </View>
  );
}

/** The starry page of a form, in the brand colour. */
export function SolidView(props: FormProps) {
  // The stars come before the scroller so that they lie behind it. Here `style` reaches only the
  // content.
  return (
    <View style={styles.solid}>
      <Image aria-hidden source={Icons.stars.src} resizeMode="cover" style={styles.stars} />
      <FormScroller {...props} />
    </View>
  );
}

export const Main = ({ children }: PropsWithChildren) => <View style={styles.main}>{children}</View>;

export const MainProfile = ({ children }: PropsWithChildren) => <View style={styles.profile}>{children}</View>;

export const SearchContainer = ({ children }: PropsWithChildren) => <View>{children}</View>;

export const Timage = () => <Icon icon={Images.bg} style={styles.background} />;

/**
 * `FormScroller` reads this only when it renders, but `styles` reads it while the module loads, so
 * it must stay above them.
 */
const MARGIN = 15;
/**
 * Wider than the screen by 6% on either side: at 400 it is 448 wide and starts at -24.
 */
const backgroundWidth = 1.12 * Constants.width;

const styles = StyleSheet.create({
  white: { flex: 1, backgroundColor: Colors.light },
  solid: { flex: 1, backgroundColor: Colors.positive },
  stars: { position: 'absolute', top: 0, width: '100%', height: 179, opacity: 0.5 },
  main: { flexGrow: 1, justifyContent: 'center', padding: MARGIN },
  profile: { padding: MARGIN, overflow: 'hidden' },
  background: {
    position: 'absolute',
    top: -20,
    start: -0.06 * Constants.width,
    width: backgroundWidth,
    height: (backgroundWidth * Images.bg.h) / Images.bg.w,
  },
});
