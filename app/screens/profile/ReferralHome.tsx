/*
 * Shows a referral campaign as a full page that a member can close or join. Both ways out first
 * record the choice as isReferral on the account and then navigate. Joining also sends the
 * member's details with the campaign's id.
 */
import { Image, StyleSheet } from 'react-native';

import {
  Colors,
  Constants,
  Fonts,
  Header,
  Icon,
  Images,
  Page,
  Scroller,
  SingleLineButton,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { openOutside } from '@/services/openOutside';
import { Actions, UserStore } from '@/stores';
import { settings } from '@/theme/settings';

export default function ReferralHome({ route }: ScreenProps<'ReferralHome'>) {
  const nav = useNav();
  // Despite its plural name, campaigns is a single object here. The route must be opened with it,
  // because the destructuring throws without one.
  const { id, campaignText } = route.params.campaigns;

  // Declining is written to the account before the page goes, then the member returns to the
  // previous screen.
  function close() {
    UserStore.editAccount({ isReferral: false });
    nav.goBack();
  }

  function enrollReferral() {
    // Read at the press, so the invitation carries the details the account holds at that moment.
    const { name, email, phone } = UserStore.account;
    UserStore.editAccount({ isReferral: true });
    // Nothing waits for this call, so the navigation below goes ahead whatever comes of it.
    Actions.ReferralsInvite(name, email, phone, id);
    // Or the profile tab would keep showing the campaign.
    nav.startOver('Profile');
    // Comes after the restart of the profile tab, so that home is the screen the member ends up
    // on.
    nav.open('BetweenNavigator', { screen: 'Home' });
  }

  const cross = (
    <Touchable aria-label={t('a11y.close')} onPress={close} style={styles.close}>
      <Icon icon="closeLight" />
    </Touchable>
  );
  // The page's own header is switched off, and a Header is placed inside instead, after the
  // picture, so that it is drawn over it. The picture fills the page behind everything else.
  return (
    <Page header={null}>
      <Image aria-hidden source={Images.inviteRef.src} resizeMode="cover" style={styles.background} />
      <Header statusbar="light" right={cross} style={styles.bar} />
      <Scroller contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {campaignText}
        </Text>
        <SingleLineButton title="Enroll Program" onPress={enrollReferral} />
        <Text style={styles.terms}>
          {`${t('register.new.step1.terms_before')} `}
          <Text role="link" onPress={() => openOutside(settings.referralPrivacyUrl)} style={styles.link}>
            {t('profile.privacy').toLowerCase()}
          </Text>
          {' InviteReferrals'}
        </Text>
      </Scroller>
    </Page>
  );
}

/**
 * The title's side margin depends on the screen: 20 above a width of 320, and 0 at 320 or less,
 * where the words need the room.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', width: '100%', height: '100%' },
  bar: { borderBottomWidth: 0 },
  close: { padding: 16 },
  content: { gap: 12, paddingTop: 40, paddingBottom: 12, paddingHorizontal: 20 },
  title: {
    flexGrow: 1,
    marginHorizontal: Constants.width > 320 ? 20 : 0,
    fontSize: Fonts.xxl,
    lineHeight: 32,
    fontWeight: 'bold',
    color: Colors.light,
    textAlign: 'center',
  },
  terms: { fontSize: Fonts.xs, lineHeight: 18, color: Colors.light, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
