/*
 * Connects the address form to an order: the visit's state decides whether it is visible, and the
 * cart holds what is typed. Each change is merged over the current address, so editing one field
 * keeps the others. The address is optional unless the cart's type is "tavo".
 */
import { observer } from 'mobx-react-lite';

import type { Order } from '@/stores';

import { DeliveryAddressModal } from '../forms/DeliveryAddressModal';

type Props = {
  visit: { order: Order; state: { asksForAddress: boolean; set(patch: { asksForAddress: boolean }): void } };
  onContinue: () => void;
};

/** Asks where an order's goods go, while its visit wants to know. */
export const OrderAddress = observer(function OrderAddress({ visit: { order, state }, onContinue }: Props) {
  const { cart } = order;
  return (
    <DeliveryAddressModal
      visible={state.asksForAddress}
      address={cart.deliveryAddress}
      isOptional={cart.type !== 'tavo'}
      onChange={(entries) => cart.set({ deliveryAddress: { ...cart.deliveryAddress, ...entries } })}
      closeModal={() => state.set({ asksForAddress: false })}
      onPressContinue={onContinue}
    />
  );
});
