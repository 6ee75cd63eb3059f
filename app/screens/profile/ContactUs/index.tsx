/*
 * Gathers the ways to reach support: phone, mail, a message form and social links, under a header
 * with a picture behind it. Whether the account's city belongs to one group decides the chat
 * number, the mail address and the Facebook link; the phone numbers are the same for both. As an
 * observer it picks again when the tenant in the store changes.
 */
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import {
  BackButton,
  Colors,
  Fonts,
  Header,
  Icon,
  Icons,
  Images,
  Page,
  Scroller,
  Text,
  Touchable,
  type Picture,
} from '@/components';
import { t } from '@/i18n';
import { isCityIn } from '@/rules/cityGroups';
import { chatLink } from '@/rules/links/whatsApp';
import { callNumber } from '@/services/callNumber';
import { openOutside } from '@/services/openOutside';
import { UserStore } from '@/stores';
import { settings } from '@/theme/settings';

import { ContactForm } from './ContactForm';

export default observer(function ContactUs() {
  const inEmirates = isCityIn('emiratesContactNumber', UserStore.account.tenant.id);
  const chatNumber = inEmirates ? settings.uaeWhatsappNumber : settings.saudiWhatsappNumber;
  // The picture is positioned absolutely and comes first, so the Header is drawn over it and alone
  // gives this View its height. The bottom margin of 56 in styles.bar counts towards that height
  // and leaves a strip of picture below the bar.
  const header = (
    <View>
      <Image aria-hidden source={Images.TavoHeader.src} resizeMode="cover" style={styles.skyline} />
      <Header
        title={t('contactUs.contactUs')}
        color={Colors.light}
        statusbar="light"
        left={<BackButton light />}
        style={styles.bar}
      />
    </View>
  );
  // A press on the first number dials settings.supportPhoneNumber, while its text shows
  // settings.contact.phone1, so the two settings have to be kept in step. The second number and
  // the mail address can only be selected.
  return (
    <Page header={header}>
      <Scroller contentContainerStyle={styles.content}>
        <Detail icon={Icons.contactPhone} title={t('contactUs.phone')}>
          <Touchable hitSlop={10} onPress={() => void callNumber(settings.supportPhoneNumber)}>
            <Text style={[styles.value, styles.dialable]}>
              {t('contactUs.phone1', { phone: settings.contact.phone1 })}
            </Text>
          </Touchable>
          <Text selectable style={styles.value}>
            {t('contactUs.phone2', { phone: settings.contact.phone2 })}
          </Text>
        </Detail>
        <Detail icon={Icons.contactMail} title={t('contactUs.email')}>
          <Text selectable style={styles.value}>
            {settings.bookingEmails[inEmirates ? 'uae' : 'saudi']}
          </Text>
        </Detail>
        <ContactForm />
        <View style={styles.links}>
          {inEmirates && <Link icon={Icons.social.facebook} label={t('a11y.facebook')} to={settings.facebookPageUrl} />}
          <Link icon={Icons.social.instagram} label={t('a11y.instagram')} to={settings.instagramPageUrl} />
          <Link icon={Images.whatsapp} label={t('a11y.whatsApp')} to={chatLink(chatNumber)} />
        </View>
      </Scroller>
    </Page>
  );
});

/**
 * The children stand under the title in one column, which lets the phone entry hold two numbers.
 * The column aligns them to its start, so a touchable is only as wide as its text.
 */
function Detail({ icon, title, children }: PropsWithChildren<{ icon: Picture; title: string }>) {
  return (
    <View style={styles.detail}>
      <Icon icon={icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {children}
      </View>
    </View>
  );
}

/**
 * There is no visible text, so the label is all that a screen reader has to announce.
 */
function Link({ icon, label, to }: { icon: Picture; label: string; to: string }) {
  return (
    <Touchable role="link" aria-label={label} onPress={() => openOutside(to)} style={styles.link}>
      <Icon icon={icon} size={40} />
    </Touchable>
  );
}

/**
 * The automatic top margin of links takes up any spare height, which pushes the icons to the
 * bottom when the content is short.
 */
const styles = StyleSheet.create({
  skyline: { position: 'absolute', width: '100%', height: '100%' },
  bar: { marginBottom: 56, borderBottomWidth: 0 },
  content: { gap: 22, paddingTop: 26, paddingBottom: 12, paddingHorizontal: '10%' },
  detail: { flexDirection: 'row', gap: 14 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  title: { fontSize: Fonts.l, fontWeight: 'bold', color: Colors.dark },
  value: { fontSize: Fonts.m, color: Colors.royal },
  dialable: { color: Colors.positivedarker },
  links: { flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 'auto' },
  link: { padding: 4 },
});
