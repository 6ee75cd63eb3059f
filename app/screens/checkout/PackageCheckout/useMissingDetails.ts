import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { checkAddress } from '@/rules/booking/checks';
import type { Participant } from '@/rules/payment/participants';
import { NewPaymentsStore } from '@/stores';
import type { CheckoutParams } from '@/types/checkout';
import type { CardFields } from '@/types/payment';
import type { DeliveryAddress } from '@/types/ticket';

/** What a method's form adds to the press on its pay button. */
type Typed = { card?: CardFields; phone?: string };
export type Pay = (typed?: Typed) => void;

/** `thenPay` is the press that goes on once everybody is named. */
type Naming = { pages: number; thenPay?: Typed };

/** The address and the participants: their forms open with the checkout, and again in place of a payment that lacks them. */
export function useMissingDetails({ activity, deliveryAddress }: CheckoutParams) {
  const [address, setAddress] = useState(deliveryAddress);
  // A phone that fills in the form changes all fields before the next render.
  const latest = useRef(deliveryAddress);
  const lacksAddress = !!activity.ask_for_delivery_details && !checkAddress(address).valid;
  const sendsAddress = !!NewPaymentsStore.reservationData?.delivery_detail_attributes;
  const [asksAddress, setAsksAddress] = useState(lacksAddress);
  const [naming, setNaming] = useState<Naming | null>(() => {
    const pages = NewPaymentsStore.participantsDue;
    return activity.ask_for_child_details && pages > 0 ? { pages } : null;
  });

  const pay: Pay = (typed = {}) => {
    Keyboard.dismiss();
    const pages = NewPaymentsStore.participantsDue;
    if (lacksAddress && sendsAddress) return setAsksAddress(true);
    if (pages === 0) return void NewPaymentsStore.pay(typed);
    if (activity.book_now === 'booking_platform') return setNaming({ pages, thenPay: typed });
    NewPaymentsStore.trackPayPress();
    setNaming({ pages });
  };

  function changeAddress(entries: Partial<DeliveryAddress>) {
    const changed = { ...latest.current, ...entries };
    latest.current = changed;
    setAddress(changed);
    if (sendsAddress) NewPaymentsStore.addReservationPayload({ delivery_detail_attributes: changed });
  }

  function onSubmit(participants: Participant[]) {
    NewPaymentsStore.nameParticipants(participants);
    setNaming(null);
    if (naming?.thenPay) pay(naming.thenPay);
  }

  function onPressBack() {
    setNaming(null);
    NewPaymentsStore.leave();
  }

  const closeAddress = () => setAsksAddress(false);
  return {
    pay,
    addressForm: {
      visible: asksAddress,
      address,
      isOptional: !sendsAddress,
      onChange: changeAddress,
      closeModal: closeAddress,
      onPressContinue: closeAddress,
    },
    kidsForm:
      naming && !asksAddress
        ? { numberOfChildren: naming.pages, onSubmit, onPressBack, closeModal: () => setNaming(null) }
        : null,
  };
}
