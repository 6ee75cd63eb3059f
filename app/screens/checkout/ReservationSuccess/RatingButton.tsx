/*
 * Offers a button for rating the app, depending on a 'rated' entry in storage. The entry is read
 * at mount and written after a press, so the two halves meet only on a later visit. Errors on
 * either path are logged and not shown.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, Fonts, Icon, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { storeReview } from '@/platform/storeReview';
import { log } from '@/services/log';
import { rateApp } from '@/services/rating';

const failed = (error: unknown) => log('Store rating error:', error);

async function openTavoReview() {
  const hasOpened = await rateApp();
  // Writing the entry leaves `isOffered` alone, so the button stays until the component mounts
  // again.
  if (hasOpened && device.os === 'android') await storage.set('rated', 'true');
}

/** On Android it is gone from the visit after a rating. iOS asks on every visit, and the system decides. */
export function RatingButton() {
  // Starts hidden so that the button does not flash up while storage is being read. A failed read
  // leaves it hidden.
  const [isOffered, setOffered] = useState(false);
  useEffect(() => {
    storage.get('rated').then((rated) => setOffered(!rated), failed);
    if (device.os === 'ios') void storeReview.request();
  }, []);

  if (!isOffered) return null;
  return (
    <Touchable onPress={() => openTavoReview().catch(failed)} style={styles.button}>
      <Icon icon="smallStar" size={20} />
      <Text style={styles.label}>{t('reservationSuccess.review')}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: Colors.energized,
  },
  label: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.dark },
});
