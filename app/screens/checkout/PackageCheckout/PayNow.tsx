/*
 * Ties the pay button to the payments store: it shows its loading state only while the task is
 * 'paying', but stays disabled for as long as the store is `loading`.
 */
import { observer } from 'mobx-react-lite';
import type { StyleProp, ViewStyle } from 'react-native';

import { SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { NewPaymentsStore } from '@/stores';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

export const PayNow = observer(function PayNow(button: Props) {
  const { task, loading } = NewPaymentsStore;
  return (
    <SingleLineButton
      {...button}
      title={t('newTicketCheckout.PayNow')}
      loading={task === 'paying'}
      disabled={loading}
    />
  );
});
