// What the menus of members and guests have in common.
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import {
  CellGroup,
  CellRow,
  Colors,
  Constants,
  Fonts,
  Icons,
  leftToRight,
  LinkButton,
  Text,
  Touchable,
} from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { direction } from '@/platform/direction';
import { UserStore } from '@/stores';
import { settings } from '@/theme/settings';

import { logOut } from '../shared/logOut';

/**
 * The stars are placed absolutely and come first, so they take no room and lie behind the
 * children. The block clips them where it is shorter than the picture.
 */
export const StarryBlock = ({ children }: PropsWithChildren) => (
  <View style={styles.block}>
    <Image
      aria-hidden
      source={Icons.stars_large.src}
      resizeMode="cover"
      tintColor={Colors.positive10}
      style={styles.stars}
    />
    {children}
  </View>
);

/**
 * Without onPress the row is plain text; value may be missing and then leaves its side blank.
 */
type ValueRowProps = { label: string; value?: string | null; onPress?: () => void; last?: boolean };

export function ValueRow({ label, value, onPress, last }: ValueRowProps) {
  // Built once for both branches below, so a row looks the same whether it can be pressed or not.
  const texts = (
    <>
      <Text numberOfLines={1} style={styles.label}>
        {label}
      </Text>
      <Text numberOfLines={1} style={styles.value}>
        {value}
      </Text>
    </>
  );
  // A row without a handler gets a plain View, so it does not present itself as a control that
  // does nothing.
  return (
    <CellRow last={last}>
      {onPress ? (
        <Touchable onPress={onPress} style={styles.row}>
          {texts}
        </Touchable>
      ) : (
        <View style={styles.row}>{texts}</View>
      )}
    </CellRow>
  );
}

/**
 * The three rows share one handler, and the caller decides where it leads: registration for
 * guests, the editor for members.
 */
export const DetailRows = observer(function DetailRows({ onPress }: { onPress: () => void }) {
  const { name, email, phone } = UserStore.account;
  // The check on phone passes a missing or empty number straight through, so leftToRight only sees
  // real text. It keeps the digits and a leading plus in order in right-to-left languages.
  return (
    <>
      <ValueRow label={t('first.label_name')} value={name} onPress={onPress} />
      <ValueRow label={t('first.label_email')} value={email} onPress={onPress} />
      <ValueRow label={t('register.new.step2.phone_label')} value={phone && leftToRight(phone)} onPress={onPress} />
    </>
  );
});

/**
 * Carries the last flag, so it has to be placed at the end of its group.
 */
export const VersionRow = () => <ValueRow label={t('profile.version')} value={Constants.currentVersion} last />;

/** The children come first. */
export function CommunityGroup({ children }: PropsWithChildren) {
  const nav = useNav();
  // Returns a handler instead of navigating: page('about') runs while rendering, and the inner
  // function opens the address on the press. The key type limits names to the configured site
  // pages.
  const page = (name: keyof typeof settings.sitePages) => () =>
    nav.open('ActivityFlow', { screen: 'WebBrowseGeneral', params: { source: settings.sitePages[name] } });
  // The privacy link closes the group, so rows passed as children should not set last.
  // UserStore.rate is handed over without its object and must work that way.
  return (
    <CellGroup title={t('profile.community')}>
      {children}
      <LinkButton icon="about" title={t('profile.about')} onPress={page('about')} />
      <LinkButton icon="plus_circle" title={t('profile.leave_a_review')} onPress={UserStore.rate} />
      <LinkButton icon="email" title={t('profile.contact')} onPress={() => nav.open('ContactUs')} />
      <LinkButton icon="file" title={t('profile.tc')} onPress={page('terms')} />
      <LinkButton icon="file" title={t('profile.privacy')} onPress={page('privacy')} last />
    </CellGroup>
  );
}

export function FAQGroup() {
  const nav = useNav();
  return (
    <CellGroup title={t('profile.FAQ')}>
      <LinkButton icon="faq" title={t('profile.FAQ')} onPress={() => nav.open('FAQScreen')} last />
    </CellGroup>
  );
}

/**
 * logOut is itself the press handler, so this group needs neither navigation nor store.
 */
export const LogOutGroup = () => (
  <CellGroup title={t('profile.logout')}>
    <LinkButton icon="logout" title={t('profile.logout')} onPress={logOut} last />
  </CellGroup>
);

/**
 * The label takes at most 60% of the row, which leaves a long value room to be cut off on one line
 * instead of being pushed out.
 */
const styles = StyleSheet.create({
  block: { gap: 10, padding: 15, overflow: 'hidden' },
  stars: { position: 'absolute', top: 0, start: 0, width: Constants.width, height: 310 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 48 },
  label: { maxWidth: '60%', fontSize: Fonts.m, color: Colors.dark },
  value: { flex: 1, fontSize: Fonts.m, color: Colors.positive, textAlign: direction.textEnd },
});
