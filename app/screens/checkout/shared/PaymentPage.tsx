import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { CloseButton, Colors, Header, Page, useHoldBack, WebPage } from '@/components';
import { t } from '@/i18n';
import { PageAboveKeyboard } from '@/platform/keyboard';
import { useNav } from '@/services/navigation';
import { tell } from '@/services/tell';
import { watchPaymentPage } from '@/stores';
import type { PaymentPageEnd, PaymentPageParams } from '@/types/payment';

type Props = {
  params: PaymentPageParams;
  /** Whether our server's return address ends the page. */
  watchesAddress?: boolean;
  /** Called once, when the page has closed. */
  onEnd: (end: PaymentPageEnd) => void;
};

/** The bank's or the instalment provider's page. Closing it asks the server what became of the payment. */
export const PaymentPage = observer(function PaymentPage({ params, watchesAddress, onEnd }: Props) {
  const nav = useNav();
  const [page] = useState(() =>
    watchPaymentPage(params, (end) => {
      nav.goBack();
      onEnd(end);
    }),
  );
  useEffect(() => page.abandon, [page]);
  useHoldBack(true, page.close);

  const closer = page.checking ? (
    <ActivityIndicator accessibilityLabel={t('a11y.loading')} color={Colors.positive} style={styles.spinner} />
  ) : (
    <CloseButton onPress={page.close} />
  );
  return (
    <PageAboveKeyboard>
      <Page header={<Header right={closer} />}>
        <WebPage
          url={params.url}
          label={t('a11y.paymentStep')}
          withoutAcceleration
          onAddressChange={watchesAddress ? page.addressChanged : page.addressPassed}
          onMessage={page.messageReceived}
          payment={{
            onBreak: page.brokeOff,
            onLost: page.lost,
            onUnopened: () => tell('', t('payment.linkUnopened')),
          }}
        />
      </Page>
    </PageAboveKeyboard>
  );
});

const styles = StyleSheet.create({
  spinner: { width: 49 },
});
