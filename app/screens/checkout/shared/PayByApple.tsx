import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';

import { ApplePayButton } from '@/components';
import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

export const PayByApple = observer(function PayByApple(button: Props) {
  const loading = NewPaymentsStore.task === 'paying';
  return (
    <ApplePayButton
      {...button}
      title="Pay"
      icon="apple"
      aria-label={t('newPayment.applePay.title')}
      loading={loading}
      disabled={NewPaymentsStore.loading && !loading}
    />
  );
});
