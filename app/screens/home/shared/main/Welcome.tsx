import { observer } from 'mobx-react-lite';
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { AdsBanner, Colors, Constants, Fonts, Intro, Text } from '@/components';
import { t } from '@/i18n';
import { DataStore, MainHomeStore, UserStore } from '@/stores';

export const ReferralAdverts = observer(function ReferralAdverts() {
  return (
    <>
      {MainHomeStore.referralAdverts.map((advert, index) => (
        <AdsBanner key={index} type="referral" ad={advert} />
      ))}
    </>
  );
});

/** A picture over the whole screen, if one is due. For an `observer`. */
export function takeOverAdvert() {
  const { takeOver, closedTakeOvers, closeTakeOver } = MainHomeStore;
  if (!takeOver) return null;
  return <AdsBanner key={closedTakeOvers.length} type="over" ad={takeOver} onClose={() => closeTakeOver(takeOver)} />;
}

type Props = PropsWithChildren<Pick<ComponentProps<typeof Intro>, 'subtitle' | 'onSubtitleClick'>>;

/** The notice and the adverts. Without a header advert, a greeting follows the children. */
export const Welcome = observer(function Welcome({ children, ...subtitle }: Props) {
  const { name } = UserStore.account;
  const notice = DataStore.notification_message;
  const adverts = DataStore.ad_banners.filter(({ kind }) => kind === 'header');
  return (
    <>
      {!!notice && <Text style={styles.notice}>{notice}</Text>}
      <ReferralAdverts />
      {adverts.length > 0 && <AdsBanner adsArray={adverts} />}
      {children}
      {adverts.length === 0 && (
        <Intro title={`${t('home.title')}${name ? ` ${name}` : ''}!`} {...subtitle} style={styles.greeting} />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  notice: {
    minHeight: 25,
    paddingHorizontal: 15,
    paddingVertical: 6,
    fontSize: Fonts.xs,
    color: Colors.light,
    textAlign: 'center',
    backgroundColor: Colors.positive,
  },
  /** As high as the adverts, or what lies below would move away from under a finger when they arrive. */
  greeting: { minHeight: (Constants.width / 1350) * 540, justifyContent: 'center', paddingHorizontal: 15 },
});
