import { observer } from 'mobx-react-lite';

import { Touchable, type TouchableProps } from '@/components';
import { NewPaymentsStore } from '@/stores';

/** Something tappable that changes how the order is paid. The store ignores it during a request, so it rests then. */
export const Control = observer(function Control({ disabled, ...props }: TouchableProps) {
  return <Touchable {...props} disabled={disabled || NewPaymentsStore.loading} />;
});
