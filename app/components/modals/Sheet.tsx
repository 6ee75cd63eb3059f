import { useEffect, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Animated, Easing, ScrollView, StyleSheet, View, type DimensionValue } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { Colors, Fonts } from '@/theme';

import { Clearance } from '../kit/clearance';
import { Icon } from '../kit/Icon';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import { ZoomScroller } from '../kit/ZoomScroller';
import { Backdrop, Overlay } from './Overlay';

type ContentProps = PropsWithChildren<{
  title?: string;
  buttons?: { title: string; action: () => void }[];
  close: () => void;
  maximumZoomScale?: number;
  /** False for a body that is a list of its own: the sheet then takes its full height. */
  scrolls?: boolean;
  /** In place of the body's own height, or the full one. */
  height?: DimensionValue;
  /** Stays in view under the body. The sheet itself keeps clear of the home indicator. */
  footer?: ReactNode;
}>;

/** A sheet at the bottom of a dimmed screen, for the inside of an `Overlay` or of a transparent route. */
export function ModalContent({
  title,
  buttons,
  close,
  maximumZoomScale = 1,
  scrolls = true,
  height,
  footer,
  children,
}: ContentProps) {
  const { top, bottom } = useSafeAreaInsets();
  const Body = maximumZoomScale > 1 ? ZoomScroller : ScrollView;
  const [translateY] = useState(() => new Animated.Value(60));
  useEffect(() => {
    Animated.timing(translateY, {
      toValue: 0,
      duration: 220,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start();
  }, [translateY]);

  return (
    <View style={[styles.screen, { paddingTop: Math.max(top, 44) }]}>
      <Backdrop onPress={close} />
      <Animated.View
        style={[
          styles.sheet,
          height ? { height } : !scrolls && styles.full,
          { paddingBottom: bottom, transform: [{ translateY }] },
        ]}
      >
        <View style={styles.header}>
          {!!title && (
            <Text role="heading" numberOfLines={2} style={styles.title}>
              {title}
            </Text>
          )}
          {buttons?.map((button) => (
            <Touchable key={button.title} hitSlop={8} onPress={button.action} style={styles.button}>
              <Text style={styles.buttonTitle}>{button.title}</Text>
            </Touchable>
          ))}
          <Touchable aria-label={t('a11y.close')} onPress={close} style={styles.close}>
            <Icon icon="close" size={20} />
          </Touchable>
        </View>
        <Clearance value={0}>
          {scrolls ? (
            <Body maximumZoomScale={maximumZoomScale} keyboardShouldPersistTaps="handled">
              {children}
            </Body>
          ) : (
            children
          )}
          {footer}
        </Clearance>
      </Animated.View>
    </View>
  );
}

/** The complete bottom sheet: the icon, the backdrop and the back button close it. */
export function Sheet({ visible, onShow, ...content }: ContentProps & { visible: boolean; onShow?: () => void }) {
  return (
    <Overlay visible={visible} onRequestClose={content.close} onShow={onShow}>
      <ModalContent {...content} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    flexShrink: 1,
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    overflow: 'hidden',
    backgroundColor: Colors.light,
  },
  full: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.stabledark,
  },
  title: { flexShrink: 1, fontSize: Fonts.l, fontWeight: 'bold', color: Colors.royal },
  button: { paddingHorizontal: 10, paddingVertical: 6, borderRadius: 6, backgroundColor: Colors.stable },
  buttonTitle: { fontSize: Fonts.xxs, color: Colors.royal },
  close: { marginStart: 'auto', padding: 16 },
});
