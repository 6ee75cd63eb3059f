import { observer } from 'mobx-react-lite';

import { Touchable } from '@/components';
import type { TouchableProps } from '@/components/kit/Touchable';
import { NewPaymentsStore } from '@/stores';

/** Something tappable that changes how the order is paid. The store ignores it during a request, so it rests then. */
export const Control = observer(function Control({ disabled, ...props }: TouchableProps) {
  return <Touchable {...props} disabled={disabled || NewPaymentsStore.loading} />;
});
