import { DeliveryAddressModal, NewHeader, Stepper } from '@/components';
import { emptyAddress } from '@/rules/booking/checks';

import { Holding, Opened, Row, say, Stack, type Samples } from '../sample';

export const purchase: Samples = {
  NewHeader: () => (
    <Stack>
      <NewHeader status="summary" />
      <NewHeader status="payment" />
      <NewHeader ticketsStoreArr={[1, 2]} />
      <NewHeader logo />
    </Stack>
  ),
  Stepper: () => (
    <Row>
      <Holding first={0}>
        {(count, set) => <Stepper name={say('Adults', 'بالغون')} count={count} onChange={set} />}
      </Holding>
      <Stepper name={say('Socks', 'جوارب')} count={1} />
    </Row>
  ),
  DeliveryAddressModal: () => (
    <Holding first={emptyAddress()}>
      {(address, set) => (
        <Opened>
          {(visible, close) => (
            <DeliveryAddressModal
              visible={visible}
              address={address}
              onChange={set}
              closeModal={close}
              onPressContinue={() => close(address.area)}
            />
          )}
        </Opened>
      )}
    </Holding>
  ),
};
