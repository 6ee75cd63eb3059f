/*
 * Shows a card with a share button and a close button. A press on share asks the server for a code
 * for this account and activity, then hands the activity to `Actions`, with the code if there is
 * one. The request runs through `run`, whose busy flag sets the button's loading state.
 */
import { StyleSheet, View } from 'react-native';

import { t } from '@/i18n';
import { Actions } from '@/services/actions';
import { Api } from '@/services/api';
import { log } from '@/services/log';
import { UserStore } from '@/stores';
import { Colors, Constants, Fonts } from '@/theme';
import type { Activity } from '@/types/activity';

import { CloseButton } from '../buttons/iconButtons';
import { SingleLineButton } from '../buttons/SingleLineButton';
import { Text } from '../kit/Text';
import { useBusy } from '../useBusy';
import { useIsAwaited } from '../useIsAwaited';

type Props = { activity: Pick<Activity, 'id' | 'name' | 'location_name'>; onClose: () => void };

/** The card of a modal that shares an activity with the user's referral code. */
export function ShareActivity({ activity, onClose }: Props) {
  const isAwaited = useIsAwaited();
  const [busy, run] = useBusy();

  async function share() {
    try {
      const { account_essentials, account } = UserStore;
      const { data } = await Api.getShareActivityCode(account_essentials, account.tenant.id, activity.id);
      // Asked after the request, since the answer can come when nobody waits for it any more; it
      // is then dropped and no share opens.
      if (!isAwaited()) return;
      const code = data?.referral_code;
      // An answer without a code still leads to a share, just a plain one. Neither call is
      // awaited, so `share` ends once the activity has been handed over.
      void (code ? Actions.shareActivityReferral(activity, code) : Actions.share(activity));
    } catch (error) {
      log('Share code error:', error);
      // Only a failure closes the card from here; after a share it stays until it is closed.
      onClose();
    }
  }

  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {t('shareActivity.shareTitle')}
      </Text>
      <Text style={styles.greeting}>{t('shareActivity.shareSubTitle')}</Text>
      <Text style={styles.text}>{t('shareActivity.shareText')}</Text>
      <SingleLineButton title={t('shareActivity.shareButton')} loading={busy} onPress={() => run(share)} />
      <CloseButton underlayColor={Colors.royal} onPress={onClose} style={styles.close} />
    </View>
  );
}

/**
 * The card takes 90% of the screen's width but no more than its parent's, and the auto margins
 * centre it vertically.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: Constants.width * 0.9,
    maxWidth: '100%',
    marginVertical: 'auto',
    padding: 20,
    borderRadius: 14,
    backgroundColor: Colors.light,
  },
  close: { position: 'absolute', top: 4, end: 4 },
  title: { fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.royal, textAlign: 'center' },
  greeting: { marginTop: 4, fontSize: Fonts.s, color: Colors.royalLight, textAlign: 'center' },
  text: { marginVertical: 22, fontSize: Fonts.m, lineHeight: 22, color: Colors.dark, textAlign: 'center' },
});
