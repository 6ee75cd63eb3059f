/*
 * Lays a card over a full-screen backdrop, either with a remote picture on top or with a tint over
 * a pattern. Neither layout holds state or hides itself: a press on the close button calls
 * `close`, and the owner does the rest. The card sits in a scroller and the close button comes
 * after that scroller, so the button stays put and on top while a tall card moves beneath it.
 */
import type { PropsWithChildren } from 'react';
import { Image, ScrollView, StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '@/i18n';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { Colors, Images } from '@/theme';

import { Icon } from '../kit/Icon';
import { RemoteImage } from '../kit/RemoteImage';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

function CloseIcon({ close, testID }: { close: () => void; testID?: string }) {
  // The inset moves the button below a status bar or notch: an inset of 47 puts it at 55, and none
  // puts it at 8.
  const { top } = useSafeAreaInsets();
  return (
    <Touchable
      aria-label={t('a11y.close')}
      testID={testID}
      hitSlop={58}
      onPress={close}
      style={[styles.close, { top: top + 8 }]}
    >
      <Icon icon="closeLight" />
    </Touchable>
  );
}

type ImageModalProps = PropsWithChildren<{ image?: string | null; close: () => void; testID?: string }>;

/** A card under a picture on a dark screen, for a transparent route. */
export function ImageModal({ image, close, testID, children }: ImageModalProps) {
  return (
    <View testID={testID} style={styles.backdrop}>
      <ScrollView contentContainerStyle={styles.centring}>
        <View style={styles.card}>
          <RemoteImage uri={image} style={styles.picture} />
          {children}
        </View>
      </ScrollView>
      <CloseIcon close={close} testID="CloseModal" />
    </View>
  );
}

/**
 * The keys are the values that `color` accepts, so a new entry extends the prop as well. The alpha
 * of 0.9 lets a little of the pattern beneath show through.
 */
const BODY_COLORS = {
  green: 'rgba(75, 191, 186, 0.9)',
  red: 'rgba(245, 72, 72, 0.9)',
  blue: 'rgba(67, 141, 254, 0.9)',
  white: 'rgba(255, 255, 255, 0.9)',
};

type PartialModalProps = PropsWithChildren<{
  title?: string;
  color?: keyof typeof BODY_COLORS;
  modalTitleStyle?: StyleProp<TextStyle>;
  /**
   * Without it no close button is drawn, and the way out is left to the children or the route.
   */
  close?: () => void;
}>;

/** A coloured card on a dark screen, for a transparent route. */
export function PartialModal({ title, color = 'green', modalTitleStyle, close, children }: PartialModalProps) {
  // The pattern precedes the body in order to lie beneath it, and being absolute it adds no
  // height: the body alone sets the card's size. `!!title` turns an empty string into false, as a
  // bare string may not stand inside a `View`.
  return (
    <View style={styles.backdrop}>
      <KeyboardAwareScrollView contentContainerStyle={styles.centring}>
        <View style={styles.card}>
          <Image aria-hidden source={Images.modalBg.src} resizeMode="cover" style={styles.pattern} />
          <View style={[styles.body, { backgroundColor: BODY_COLORS[color] }]}>
            {!!title && (
              <Text role="heading" style={[styles.title, modalTitleStyle]}>
                {title}
              </Text>
            )}
            {children}
          </View>
        </View>
      </KeyboardAwareScrollView>
      {close && <CloseIcon close={close} />}
    </View>
  );
}

/**
 * `flexGrow` in `centring` centres a short card yet lets a tall one outgrow the screen and scroll.
 * The card's `overflow` clips picture and pattern to its round corners.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: Colors.modalBg },
  centring: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 20, paddingVertical: 70 },
  close: { position: 'absolute', end: 8, padding: 12 },
  card: { borderRadius: 14, overflow: 'hidden', backgroundColor: Colors.light },
  picture: { width: '100%', height: 200 },
  pattern: { position: 'absolute', width: '100%', height: '100%' },
  body: { padding: 20 },
  title: { marginBottom: 12, fontSize: 20, fontWeight: 'bold', color: Colors.light, textAlign: 'center' },
});
