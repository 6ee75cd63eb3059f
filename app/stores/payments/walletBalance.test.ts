/*
 * Drives the checkout against a simulated backend to check how a changing wallet balance reaches
 * the stores, the shown sums and the charge. The order costs 100 and the wallet starts at 30, so a
 * full split reads 30 and 70. Gates hold a reply back until the test lets it go, which fixes the
 * order in which balances, presses and payments meet.
 */
import { debits, openCheckout, payByNewCard, payBySavedCard, postedBodies, shownPage } from '@test/checkout';
import { openTickets } from '@test/purchase';
import { backend, gate, until } from '@test/stores';

import { ConfigStore, DataStore, UserStore } from '@/stores';

import { NewPaymentsStore as store } from '.';

const BALANCE = /^GET .*(payment_informations|app_configurations|home_data)$/;

/**
 * Changes the backend's record alone: the stores go on showing the old balance until a later reply
 * names the new one.
 */
const setAtServer = (walletBalance: number) => Object.assign(backend.world.users[0] ?? {}, { walletBalance });

test('whoever names the balance, all names read it, and the checkout splits by it', async () => {
  await openCheckout();
  store.setWalletChecked(true);
  const { getPaymentInfoAndWallet, getWalletLog } = UserStore;
  const loads = [ConfigStore.getAppConfig, DataStore.getHomeData, getPaymentInfoAndWallet, getWalletLog];
  for (const [index, load] of loads.entries()) {
    // A new figure for each load, 10 to 13, so that a name still showing the previous load's
    // balance fails the comparison. The last round leaves 100 - 13 = 87 to pay.
    const balance = 10 + index;
    setAtServer(balance);
    await load();
    expect([ConfigStore.wallet_balance, DataStore.walletBalance, UserStore.account.wallet.balance]).toEqual(
      Array(3).fill(balance),
    );
    expect([store.walletPaidAmount, store.remainingPrice]).toEqual([balance, 100 - balance]);
  }
});

test('a reply counts if no later question was answered, and if it names a balance', async () => {
  await openCheckout();
  const late = gate();
  backend.script('/app_configurations', { delay: late.closed });
  const loading = ConfigStore.getAppConfig();
  // Waits until the held request has gone out, so that the one for payment details is surely the
  // later question. Its 12 must then survive both the older reply and a reply whose balance is
  // null.
  await until(() => backend.requests('/app_configurations').length > 1);
  setAtServer(12);
  await UserStore.getPaymentInfoAndWallet();
  late.open();
  await loading;
  backend.script('/payment_informations', { body: { wallet_balance: null } });
  await UserStore.getPaymentInfoAndWallet();
  expect(ConfigStore.wallet_balance).toBe(12);
});

test.each([
  ['fails', { status: 500 }],
  ['was asked for before the payment', { edit: (reply: object) => ({ ...reply, wallet_balance: 30 }) }],
])('a wallet that was spent isn’t offered again while its balance’s reply %s', async (_, script) => {
  const screen = await openCheckout();
  const late = gate();
  backend.script(BALANCE, { ...script, delay: late.closed });
  const loading = ConfigStore.getAppConfig();
  await until(() => backend.requests('/app_configurations').length > 1);
  // From here on balance requests fail, so nothing but the payment itself can tell the checkout
  // that the 30 are gone.
  backend.script(BALANCE, { status: 500, times: Infinity });
  store.setWalletChecked(true);
  await payByNewCard();
  await shownPage(screen).decide('approve');
  late.open();
  await loading;
  // The same order is handed over anew, with the wallet ticked again. An old balance of 30 would
  // bring the rest down to 70; it has to stay 100.
  if (store.order) store.handOver(store.order);
  store.setWalletChecked(true);
  expect([debits(), store.walletBalance, store.remainingPrice]).toEqual([{ wallet: 30, card: 70 }, 0, 100]);
});

describe('a press with the wallet ticked waits for a balance that is on its way', () => {
  async function pressBefore(script: object) {
    await openCheckout();
    store.setWalletChecked(true);
    setAtServer(10);
    const late = gate();
    backend.script('/payment_informations', { ...script, delay: late.closed });
    void UserStore.getPaymentInfoAndWallet();
    // Pressed while the balance is still held back, so the press starts out from the old 30.
    const paying = payBySavedCard();
    late.open();
    await paying;
  }

  // The button promised 70 by card, but the reply makes it 90. The first press therefore charges
  // nothing, and the second pays the sum that now shows.
  test('when it changes the sums, they show and nothing is charged', async () => {
    await pressBefore({});
    expect([debits(), store.remainingPrice]).toEqual([{}, 90]);
    await payBySavedCard();
    expect(debits()).toEqual({ wallet: 10, card: 90 });
  });

  // The failed reply can't name the 10, yet the debits follow it, because that is what the
  // backend's user holds.
  test('when it fails, the press goes on', async () => {
    await pressBefore({ status: 500 });
    expect(debits()).toEqual({ wallet: 10, card: 90 });
  });

  test('also where the screen pays by itself', async () => {
    const { cart, buy, openPage, purchase } = await openTickets();
    cart.set({ useWallet: true });
    setAtServer(10);
    void UserStore.getPaymentInfoAndWallet();
    await buy();
    // No payment page has opened, but the total already reads 90; the second press opens the page.
    expect([openPage.mock.calls, purchase.points.total]).toEqual([[], 90]);
    await buy();
    expect(openPage).toHaveBeenCalledTimes(1);
  });
});

test('when the wallet shrinks while the gateway looks at the card, nothing is posted: the button read 70', async () => {
  await openCheckout();
  store.setWalletChecked(true);
  const looking = gate();
  backend.script('POST /tokens', { delay: looking.closed });
  const paying = payByNewCard();
  // The press has reached the gateway by now, so a balance compared only at its start would miss
  // the drop from 30 to 10.
  await until(() => backend.requests('POST /tokens').length);
  setAtServer(10);
  await UserStore.getPaymentInfoAndWallet();
  looking.open();
  await paying;
  expect([postedBodies(), store.remainingPrice]).toEqual([[], 90]);
});
