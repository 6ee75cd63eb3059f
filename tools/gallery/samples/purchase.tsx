/*
 * Shows the controls with which a buyer picks tickets, times and a delivery address. Holding keeps
 * the state: a control is drawn from the current value and hands changes to the setter, which
 * redraws it. Ticket options start from freshChoice with some fields replaced. OptionRows draws
 * the same four options with either of two row components, so the two can be compared.
 */
import {
  DeliveryAddressModal,
  NewHeader,
  RaynaTicketOption,
  Stepper,
  StepperButton,
  TicketOptionNew,
  TimeChips,
} from '@/components';
import { emptyAddress } from '@/rules/booking/checks';
import { freshChoice } from '@/rules/booking/options';
import type { SupplierSlot, TicketOption } from '@/types/ticket';

import { Holding, Opened, Row, say, Stack, type Samples } from '../sample';

/**
 * Must keep 12:30, which TimeChips starts with, and 20:00, which OptionRows treats as sold out.
 */
const TIMES = ['10:00', '12:30', '16:00', '18:30', '20:00'];

/**
 * Later entries win: the fresh choice, then id and name, then fields. The name doubles as id, and
 * OptionRows uses that as key, so names must differ.
 */
const optionOf = (name: string, fields: Partial<TicketOption>): TicketOption => ({
  ...freshChoice({ id: name }, null),
  id: name,
  name,
  ...fields,
});

const pass = optionOf(say('Day pass', 'تذكرة يوم كامل'), { price_adult: 60, original_price_adult: 80 });
const sibling = optionOf(say('Little sibling', 'الأخ الصغير'), { price_adult: 8 });
const socks = optionOf(say('Socks', 'جوارب'), { price_adult: 3, isRequired: true, adults: 1 });
/**
 * The position in TIMES becomes the slot's id, so 12:30 gets 1. Two adults at 1185.5 make 2371,
 * which shows a price in the thousands.
 */
const safari = optionOf(say('Evening safari', 'رحلة سفاري مسائية'), {
  price_adult: 1185.5,
  original_price_adult: 1220,
  price_child: 95,
  adults: 2,
  availableTimes: TIMES.map((timeSlot, timeSlotId) => ({ timeSlot, timeSlotId, eventId: null })),
});

/**
 * first is the option as it was made, option the current copy. The comparisons go by first because
 * set stores new objects, which would no longer equal safari, sibling or socks.
 */
function OptionRows({ older }: { older?: boolean }) {
  return (
    <Stack>
      {[pass, safari, sibling, socks].map((first) => (
        <Holding key={first.id} first={first}>
          {(option, set) => {
            const row = {
              option,
              activity: { book_now: first === safari ? 'rayna' : 'tavo' },
              disabled: first === sibling,
              // The computed key changes one count in a copy: 3 with 'adults' gives the same
              // option with adults at 3.
              onChangeText: (count: number, field: string) => set({ ...option, [field]: count }),
              reloadTimes: () => {},
            };
            const choose = ({ timeSlot: time, timeSlotId }: SupplierSlot) =>
              set({ ...option, time, tourTimeSlotId: timeSlotId, available: time !== '20:00' });
            // The two rows name their slot callback differently but share choose. Picking 16:00
            // stores that time, slot id 2 and available as true; 20:00 alone makes available
            // false.
            return older ? (
              <RaynaTicketOption {...row} last={first === socks} selectTimeCallback={choose} />
            ) : (
              <TicketOptionNew {...row} ticketsStore={{ needsDate: true }} onTimeSlotPress={choose} />
            );
          }}
        </Holding>
      ))}
    </Stack>
  );
}

export const purchase: Samples = {
  NewHeader: () => (
    <Stack>
      <NewHeader status="summary" />
      <NewHeader status="payment" />
      <NewHeader ticketsStoreArr={[1, 2]} />
      <NewHeader logo />
    </Stack>
  ),
  // Each Holding has its own count, so adults and children don't affect each other. The last
  // stepper has no onChange and stays at 1.
  Stepper: () => (
    <Row>
      <Holding first={0}>
        {(count, set) => <Stepper name={say('Adults', 'بالغون')} count={count} onChange={set} />}
      </Holding>
      <Holding first={0}>
        {(count, set) => <Stepper round name={say('Children', 'أطفال')} count={count} onChange={set} />}
      </Holding>
      <Stepper name={say('Socks', 'جوارب')} count={1} />
    </Row>
  ),
  StepperButton: () => (
    <Row>
      <StepperButton icon="minNew" aria-label={say('Fewer', 'أقل')} disabled />
      <StepperButton icon="plusNew" aria-label={say('More', 'أكثر')} />
    </Row>
  ),
  // The mark comes from comparing each time with the one held, so pressing 16:00 marks it and
  // unmarks 12:30.
  TimeChips: () => (
    <Holding first="12:30">
      {(chosen, set) => (
        <Stack>
          <TimeChips
            label={say('Time', 'الوقت')}
            times={TIMES.map((time) => ({ time, chosen: time === chosen, onPress: () => set(time) }))}
          />
        </Stack>
      )}
    </Holding>
  ),
  RaynaTicketOption: () => <OptionRows older />,
  TicketOptionNew: () => <OptionRows />,
  // Holding stands outside Opened, so the entries outlast the closing of the dialog. onChange may
  // bring only some fields, which are merged over the current address; continuing closes with the
  // area.
  DeliveryAddressModal: () => (
    <Holding first={emptyAddress()}>
      {(address, set) => (
        <Opened>
          {(visible, close) => (
            <DeliveryAddressModal
              visible={visible}
              address={address}
              onChange={(entries) => set({ ...address, ...entries })}
              closeModal={close}
              onPressContinue={() => close(address.area)}
            />
          )}
        </Opened>
      )}
    </Holding>
  ),
};
