/*
 * Offers to enter a coupon or to skip it, on the way to the Third screen. An activated coupon and
 * the skip button share proceed, while closing the prompt just hides it and stays here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Colors, GradientView, Intro, Page, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';

import { CouponPrompt } from './shared/CouponPrompt';

export default function Promo() {
  const nav = useNav();
  const [promptVisible, setPromptVisible] = useState(false);
  // The check keeps Third from being opened again by a second tap, or by an activation that
  // arrives after another screen has come to the front.
  const proceed = () => nav.isInFront() && nav.open('Third');

  return (
    <Page>
      <GradientView>
        <Intro title={t('promo.title')} subtitle={t('promo.subtitle')} />
        <SingleLineButton title={t('promo.enter')} onPress={() => setPromptVisible(true)} />
        <SingleLineButton title={t('promo.skip')} color={Colors.assertive} onPress={proceed} style={styles.outlined} />
      </GradientView>
      <CouponPrompt visible={promptVisible} close={() => setPromptVisible(false)} onActivated={proceed} />
    </Page>
  );
}

const styles = StyleSheet.create({
  outlined: { marginTop: 12, borderWidth: 1.5, borderColor: Colors.assertive, backgroundColor: Colors.light },
});
