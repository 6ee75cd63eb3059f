/*
 * Presents the referral offer in three steps, with the code to pass on and a button that starts
 * sharing. The code comes from the route or else from the account, and being an observer, the
 * screen shows the account's code as soon as the store has it. The button leaves the work to the
 * stores and keeps no state here.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';

import {
  BackButton,
  Colors,
  Fonts,
  Glyph,
  Header,
  Images,
  Page,
  Scroller,
  SingleLineButton,
  Text,
  Wordmark,
} from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Actions, UserStore } from '@/stores';

/**
 * Each entry pairs a glyph with the letter used in the translation keys: 'A' leads to
 * friendReferral.sectionAtitle and friendReferral.sectionAdescription. The constant assertion
 * keeps glyphs and letters as literal types, where plain arrays would widen them to string.
 */
const STEPS = [
  ['share-2', 'A'],
  ['tag', 'B'],
  ['gift', 'C'],
] as const;

/**
 * The account is marked before the referral action starts, and that action is not awaited.
 */
function enrollReferral() {
  UserStore.editAccount({ isReferral: true });
  void Actions.tavoReferral();
}

export default observer(function InviteFriend({ route }: ScreenProps<'InviteFriend'>) {
  const nav = useNav();
  // An empty code in the route also falls back to the account's, which is why this is || and not
  // ??. If both are missing the code box is left out, and the !! there keeps an empty string from
  // being rendered outside a Text.
  const code = route.params?.code || UserStore.account.referral_code;
  // The page's own header is switched off so that the one below can lie over the background
  // picture, which is drawn first. Its back button opens Profile, wherever the user came from.
  return (
    <Page header={null}>
      <Image aria-hidden source={Images.registerBg.src} resizeMode="stretch" style={styles.background} />
      <Header
        title={t('profile.invite')}
        left={<BackButton onPress={() => nav.open('Profile')} />}
        style={styles.bar}
      />
      <Scroller contentContainerStyle={styles.content}>
        <Wordmark />
        <Text role="heading" style={styles.heading}>
          {t('friendReferral.title')}
        </Text>
        {STEPS.map(([glyph, section]) => (
          <View key={section} style={styles.step}>
            <Glyph name={glyph} size={16} color={Colors.positivedarker} style={styles.glyph} />
            <View style={styles.texts}>
              <Text style={styles.title}>{t(`friendReferral.section${section}title`)}</Text>
              <Text style={styles.description}>{t(`friendReferral.section${section}description`)}</Text>
            </View>
          </View>
        ))}
        <View style={styles.foot}>
          {!!code && (
            <View style={styles.codeBox}>
              <Text style={styles.codeLabel}>{t('friendReferral.yourCode')}</Text>
              <Text selectable style={styles.code}>
                {code}
              </Text>
            </View>
          )}
          <SingleLineButton title={t('friendReferral.shareCode')} onPress={enrollReferral} style={styles.share} />
        </View>
      </Scroller>
    </Page>
  );
});

/**
 * The automatic top margin of foot moves the code and the button to the bottom when there is
 * height to spare.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', width: '100%', height: '100%' },
  bar: { borderBottomWidth: 0 },
  content: { gap: 22, paddingTop: 12, paddingBottom: 16, paddingHorizontal: 24 },
  heading: { marginTop: 28, fontSize: Fonts.xl, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  step: { flexDirection: 'row', gap: 14 },
  glyph: { width: 38, height: 38, borderRadius: 19, backgroundColor: Colors.positivelight },
  texts: { flex: 1, gap: 3 },
  title: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  description: { fontSize: Fonts.s, lineHeight: 20, color: Colors.royal },
  foot: { gap: 12, marginTop: 'auto' },
  codeBox: { alignItems: 'center', gap: 2, padding: 12, borderRadius: 10, backgroundColor: Colors.titleText },
  codeLabel: { fontSize: Fonts.s, color: Colors.positive10 },
  code: { fontSize: Fonts.xl, fontWeight: 'bold', letterSpacing: 2, color: Colors.light },
  share: { backgroundColor: Colors.positive },
});
