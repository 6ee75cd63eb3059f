/*
 * Lists the benefits of tracking on a full page with a single button. Pressing it hands the
 * store's tracking request to send, with the move to the home screen as the next step. The sizes
 * come from the window, so the layout scales with the device.
 */
import { Image, StyleSheet, View } from 'react-native';

import {
  byScreenWidth,
  Colors,
  Constants,
  Fonts,
  Icon,
  Images,
  Page,
  Scroller,
  SingleLineButton,
  Text,
  useSend,
} from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { MainHomeStore } from '@/stores';

/**
 * Each pair is an icon name and its text. The const assertion keeps the names as literal types
 * rather than plain strings, and the name is also the row's key, so no icon may appear twice.
 */
const BENEFITS = [
  ['trackingHeart', 'Special offers and \npromotions just for you'],
  ['trackingTouch', 'Suggestions that match \nyour interests'],
  ['trackingStats', 'An improved personalized \nexperience over time'],
] as const;

/** Explains advertiser tracking before the system asks for it. */
export default function TrackingPrompt() {
  const { open } = useNav();
  const [, send] = useSend();

  // The request is passed as a bare function, so askForTracking must work without being called on
  // MainHomeStore. Opening Home belongs in next and not after the send call, where it would not
  // wait for the request.
  const proceed = () =>
    send(MainHomeStore.askForTracking, { next: () => open('BetweenNavigator', { screen: 'Home' }) });

  return (
    <Page header={null}>
      <Scroller>
        <Image aria-hidden source={Images.trackingGirl.src} resizeMode="cover" style={styles.picture} />
        <View style={styles.column}>
          <View style={styles.row}>
            <Text role="heading" style={[styles.text, styles.title]}>
              {'Allow tracking on \nThe next screen for:'}
            </Text>
            <Icon icon={Images.logo} />
          </View>
          {BENEFITS.map(([icon, text]) => (
            <View key={icon} style={styles.row}>
              <Icon icon={icon} size={50} />
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
          <SingleLineButton
            title={t('shared.continue')}
            onPress={proceed}
            style={styles.button}
            textStyle={styles.buttonText}
          />
          <Text style={styles.note}>{'You can change this option later \nin the settings'}</Text>
        </View>
      </Scroller>
    </Page>
  );
}

/**
 * Read once when the module loads, so the styles below do not follow a later change of window
 * size. For a window of 400 by 800 the picture is 240 high, the column has side padding of 40 and
 * gaps of 28.8, and a row has gaps of 24.
 */
const { width, height } = Constants;

const styles = StyleSheet.create({
  picture: { width, height: 0.3 * height },
  column: { gap: 0.036 * height, paddingHorizontal: 0.1 * width, paddingVertical: 0.04 * height },
  row: { flexDirection: 'row', alignItems: 'center', gap: 0.06 * width },
  text: { flex: 1, fontSize: byScreenWidth(Fonts.xl, Fonts.m), lineHeight: 25, color: Colors.mediumBlack },
  title: { fontSize: byScreenWidth(20, Fonts.l), lineHeight: 28, fontWeight: '500' },
  button: { borderRadius: 30, backgroundColor: Colors.positive },
  buttonText: { fontSize: Fonts.xl, fontWeight: 'bold' },
  note: { fontSize: Fonts.l, lineHeight: 25, color: Colors.royal, textAlign: 'center' },
});
