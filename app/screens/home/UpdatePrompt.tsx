/*
 * Tells the user that a new version exists and offers one button, which opens the store page for
 * the device's platform. The page has a blank header and no navigation of its own, so nothing here
 * leads back into the app.
 */
import { StyleSheet } from 'react-native';

import {
  BlankHeader,
  Colors,
  Constants,
  Fonts,
  Icon,
  Images,
  Page,
  Scroller,
  SingleLineButton,
  Text,
} from '@/components';
import { device } from '@/platform/device';
import { openOutside } from '@/services/openOutside';

function openStore() {
  // Only iOS gets the App Store page; any other value of device.os falls through to the Play
  // Store.
  const page = device.os === 'ios' ? Constants.appStorePageUrl : Constants.playStorePageUrl;
  openOutside(page);
}

/** The app's only screen while the server demands an update. */
export default function UpdatePrompt() {
  return (
    <Page header={<BlankHeader />}>
      <Scroller contentContainerStyle={styles.content}>
        <Icon icon={Images.trackingGirl} style={styles.picture} />
        <Text style={styles.text}>There is a new version of the app on store.</Text>
        <SingleLineButton title="Update Now" onPress={openStore} style={styles.button} />
      </Scroller>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 28, padding: 20 },
  picture: { maxWidth: '100%' },
  text: { fontSize: Fonts.l, color: Colors.lightBlack, textAlign: 'center', writingDirection: 'ltr' },
  button: { minWidth: 220 },
});
