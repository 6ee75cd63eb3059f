/*
 * Draws the parts of the ordering and payment pages with just enough state behind them. Ordering
 * builds a real Order, loads it and hands it to a render function, while simpler parts get literal
 * props or small objects with the fields they need. Samples that open and close take their flag
 * from Opened. The loyalty blocks also need a certain tenant, which InRiyadh sets in UserStore for
 * as long as they are mounted.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState, type PropsWithChildren, type ReactNode } from 'react';

import {
  AlrajhiLoyalty,
  BookingResult,
  BuyRow,
  ContactFields,
  ContactInputs,
  DayAndTime,
  DayField,
  DeliveryChoice,
  LoyaltyBlock,
  OrderActivity,
  OrderAddress,
  OrderOptions,
  OrderSection,
  PriceLines,
  PostingVeil,
  PromoBox,
  QitafLoyalty,
  RelatedActivities,
  ResultBox,
  SingleLineButton,
  TermsRow,
  Text,
  TotalRow,
  WalletRow,
} from '@/components';
import { Buyer, Order, PromoCode, UserStore } from '@/stores';
import type { Activity } from '@/types/activity';

import { tenantOf } from '../../../server/data/cities';
import { nothing, Opened, photo, say, Stack, type Samples } from '../sample';

/**
 * Made once at import and shared by PostingVeil, ContactFields and TermsRow, so what is entered in
 * one sample is still there in the next.
 */
const buyer = new Buyer();
const promo = new PromoCode(501, { push: nothing });

/** An order of one of the local server's activities. */
const Ordering = observer(function Ordering({ of, children }: { of: Activity; children: (order: Order) => ReactNode }) {
  // The initialiser runs once per mount and later values of the prop are ignored. That is why
  // callers may write the activity as an inline object, new at each drawing, without getting a new
  // Order.
  const [order] = useState(() => new Order(of));
  useEffect(() => {
    // presetDay runs in then because it must follow the load; if reload rejects, no day is preset.
    void order.reload().then(() => order.presetDay());
    // The order is closed when the sample goes away, so every mount pairs one Order with one
    // close.
    return () => order.close();
  }, [order]);
  // The function is called within the observer's own rendering, so what it reads directly, such as
  // order.cart, is followed too.
  return children(order);
});

const goods: Activity = { id: 501, book_now: 'tavo' };

/**
 * Taken from LoyaltyBlock's own parameter, so a change to its points prop shows up here as a type
 * error.
 */
type PointsView = Parameters<typeof LoyaltyBlock>[0]['points'];

/**
 * Supplies a full set of defaults and spreads shown last, so it wins. With only program and panel
 * given as 'Qitaf', the total stays 136.5 and redemption stays null.
 */
const pointsOf = (shown: Partial<PointsView>): PointsView => ({
  programs: ['Qitaf', 'Alrajhi', 'Mobily'],
  program: null,
  panel: null,
  dialog: null,
  total: 136.5,
  redemption: null,
  isRequestingCode: false,
  choose: nothing,
  earn: nothing,
  openDialog: nothing,
  // Resolves to true without asking any server, so the dialog can move on.
  requestCode: async () => true,
  enter: nothing,
  cancelDialog: nothing,
  ...shown,
});

/**
 * The tenant is set in an effect, so the children are first drawn with the old one and then redraw
 * if they follow UserStore.
 */
function InRiyadh({ children }: PropsWithChildren) {
  useEffect(() => {
    // Kept for the cleanup, which puts this very object back. The spread below makes a new
    // account, so the saved one keeps its tenant.
    const { account } = UserStore;
    UserStore.set({ account: { ...account, tenant: tenantOf(2, 'en') } });
    return () => UserStore.set({ account });
  }, []);
  return children;
}

/**
 * Builds a sample for either loyalty dialog, as both take the same points. Cancelling closes
 * without a value, while entering closes with the amount. The dialog is mounted only while
 * visible, so it starts afresh when opened again.
 */
const dialogSample = (Dialog: typeof QitafLoyalty) =>
  function DialogSample() {
    return (
      <Opened>
        {(visible, close) =>
          visible && <Dialog points={pointsOf({ cancelDialog: () => close(), enter: ({ amount }) => close(amount) })} />
        }
      </Opened>
    );
  };

/**
 * The map adds the place and category that both share; only the second is marked free.
 */
const related: Activity[] = [
  { id: 1, name: say('Splash park', 'الحديقة المائية'), attachment: photo('beach') },
  { id: 2, name: say('Little explorers', 'المستكشفون الصغار'), attachment: photo('desert'), free_activity: true },
].map((activity) => ({ ...activity, location_name: say('Dubai', 'دبي'), categories: [say('Outdoors', 'في الخارج')] }));

export const orders: Samples = {
  OrderSection: () => (
    <OrderSection title={say('Your Order', 'طلبك')}>
      <Text>{say('Two day passes', 'تذكرتان ليوم كامل')}</Text>
    </OrderSection>
  ),
  OrderActivity: () => <Ordering of={goods}>{(order) => <OrderActivity order={order} />}</Ordering>,
  DayAndTime: () => (
    <Ordering of={{ id: 503, book_now: 'booking_platform' }}>
      {(order) => <DayAndTime order={order} title={say('When', 'متى')} />}
    </Ordering>
  ),
  // Opened's flag plays the part of asksForAddress. set ignores what it is given and just closes,
  // so any change the component asks for ends the sample.
  OrderAddress: () => (
    <Opened>
      {(asksForAddress, close) => (
        <Ordering of={goods}>
          {(order) => (
            <OrderAddress visit={{ order, state: { asksForAddress, set: () => close() } }} onContinue={() => close()} />
          )}
        </Ordering>
      )}
    </Opened>
  ),
  DeliveryChoice: () => (
    <Stack>
      <Ordering of={goods}>{(order) => <DeliveryChoice cart={order.cart} />}</Ordering>
    </Stack>
  ),
  OrderOptions: () => <Ordering of={goods}>{(order) => <OrderOptions order={order} />}</Ordering>,
  // Both parts get the same order, so choices made in the options reach the price lines through
  // order.cart.
  PriceLines: () => (
    <Ordering of={{ id: 503, book_now: 'booking_platform' }}>
      {(order) => (
        <>
          <OrderOptions order={order} />
          <OrderSection>
            <PriceLines cart={order.cart} />
          </OrderSection>
        </>
      )}
    </Ordering>
  ),
  WalletRow: () => (
    <Stack>
      <WalletRow checked amount={30} onPress={nothing} />
    </Stack>
  ),
  TotalRow: () => (
    <Stack>
      <TotalRow total={228} />
    </Stack>
  ),
  // Both flags stay true, so the veil never lifts from the fields.
  PostingVeil: () => (
    <PostingVeil purchase={{ isLocked: true, isPosting: true }}>
      <ContactFields buyer={buyer} />
    </PostingVeil>
  ),
  PromoBox: () => (
    <Stack>
      <PromoBox promo={promo} />
    </Stack>
  ),
  ContactFields: () => <ContactFields buyer={buyer} />,
  ContactInputs: () => (
    <ContactInputs
      contact={{ name: say('Sara', 'سارة'), email: '', phone: '' }}
      country="SA"
      onChange={nothing}
      onSelectCountry={nothing}
    />
  ),
  DayField: () => (
    <Stack>
      <DayField day={null} onPress={nothing} />
    </Stack>
  ),
  TermsRow: () => (
    <Stack>
      <TermsRow buyer={buyer} terms="" />
    </Stack>
  ),
  BuyRow: () => (
    <Stack>
      <BuyRow chatIn="anyContactNumber">
        <SingleLineButton title={say('Buy Now', 'اشترِ الآن')} />
      </BuyRow>
    </Stack>
  ),
  // Two states: a program chosen with nothing redeemed, and one with 40 already redeemed. program,
  // panel and redemption name the same program in each.
  LoyaltyBlock: () => (
    <InRiyadh>
      <LoyaltyBlock points={pointsOf({ program: 'Qitaf', panel: 'Qitaf' })} />
      <LoyaltyBlock
        points={pointsOf({
          program: 'Alrajhi',
          panel: 'Alrajhi',
          redemption: { program: 'Alrajhi', transactionId: '1', amount: 40, phone: '' },
        })}
      />
    </InRiyadh>
  ),
  QitafLoyalty: dialogSample(QitafLoyalty),
  AlrajhiLoyalty: dialogSample(AlrajhiLoyalty),
  // There is no visible flag here: a result object opens the box and null closes it.
  BookingResult: () => (
    <Opened>
      {(visible, close) => <BookingResult purchase={{ result: visible ? { paid: true } : null, closeResult: close }} />}
    </Opened>
  ),
  ResultBox: () => (
    <Opened>
      {(visible, close) =>
        visible && (
          <ResultBox
            face="frown"
            title={say('No table', 'لا توجد طاولة')}
            text={say('The kitchen is closed.', 'المطبخ مغلق.')}
            close={close}
          />
        )
      }
    </Opened>
  ),
  RelatedActivities: () => (
    <Opened>
      {(visible, close) => <RelatedActivities activities={related} visible={visible} closeModal={() => close()} />}
    </Opened>
  ),
};
