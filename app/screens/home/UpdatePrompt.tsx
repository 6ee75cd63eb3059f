import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Icon, Images, SingleLineButton, Text } from '@/components';
import { device } from '@/platform/device';
import { openOutside } from '@/services/openOutside';

function openStore() {
  const page = device.os === 'ios' ? Constants.appStorePageUrl : Constants.playStorePageUrl;
  openOutside(page);
}

/** The app's only screen while the server demands an update. */
export default function UpdatePrompt() {
  return (
    <View style={styles.page}>
      <Icon icon={Images.trackingGirl} style={styles.picture} />
      <Text style={styles.text}>There is a new version of the app on store.</Text>
      <SingleLineButton title="Update Now" onPress={openStore} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 28,
    padding: 20,
    backgroundColor: Colors.light,
  },
  picture: { maxWidth: '100%' },
  text: { fontSize: Fonts.l, color: Colors.lightBlack, textAlign: 'center', writingDirection: 'ltr' },
  button: { minWidth: 220 },
});
