/*
 * Shows the wallet's balance and its log of payments. The log is loaded through useLoad, turned
 * into rows by walletRows and drawn by Entry, while a TopUp object drives the dialogs above the
 * page. An account without a wallet gets a message box instead, and closing it leads back.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BlankHeader,
  CellHeader,
  CellPayment,
  CellRow,
  Colors,
  Fonts,
  Icon,
  Images,
  List,
  Loader,
  Page,
  Text,
  useLoad,
} from '@/components';
import { t } from '@/i18n';
import { walletRows, type WalletRow } from '@/rules/account/wallet';
import { amountOf, figureText } from '@/rules/money';
import { openPaymentPage } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { ConfigStore, TopUp, UserStore } from '@/stores';

import { TopUpDialogs, WalletBox } from './dialogs';

export default observer(function Wallet() {
  const nav = useNav();
  // The wallet stays open in its tab while a booking spends from it or earns cashback.
  const { data, loading } = useLoad(UserStore.getWalletLog, [UserStore.account.wallet.id, ConfigStore.wallet_balance]);
  // The initialiser function runs on the first render only, so one TopUp and its state last as
  // long as the screen. Creating it directly in the body would lose an open prompt or a result on
  // the next render.
  const [topUp] = useState(() => new TopUp((params) => openPaymentPage(nav, params)));
  const { currency } = UserStore;

  // This exit has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!UserStore.isWalletAvailable) {
    return (
      <Page header={<BlankHeader />}>
        <WalletBox face="emoji_sad" title={t('reservation.oops')} text={t('wallet.not_available')} close={nav.goBack} />
      </Page>
    );
  }

  // Until the first load ends, data is missing and the list gets an empty array. The loader fills
  // the empty list only during loading; a log that stays empty shows no rows.
  return (
    <Page title={t('wallet.title')}>
      <View style={styles.band}>
        <Icon icon={Images.circles} style={styles.circles} />
        <Text style={styles.label}>{t('wallet.your_balance')}</Text>
        <Text style={styles.balance}>{UserStore.priceText(ConfigStore.wallet_balance, 'shortCodeFirst')}</Text>
      </View>
      <List
        data={walletRows(data ?? [])}
        renderItem={({ item }) => <Entry row={item} currency={currency} />}
        initialNumToRender={10}
        ListEmptyComponent={loading ? <Loader /> : undefined}
      />
      <TopUpDialogs topUp={topUp} leave={nav.goBack} />
    </Page>
  );
});

/**
 * The heading sits on some rows only and is drawn above its row, so one flat list can show groups.
 */
function Entry({ row, currency }: { row: WalletRow; currency: string }) {
  const amount = amountOf(row.amount);
  // The signed amount and an unsigned text go to the cell separately: for -25 it gets the amount
  // -25 and a figure made from 25.
  return (
    <>
      {!!row.heading && <CellHeader title={row.heading} />}
      <CellRow>
        <CellPayment
          title={row.description}
          subtitle={row.time}
          amount={amount}
          amountFormatted={figureText(Math.abs(amount), 'short')}
          currency={currency}
        />
      </CellRow>
    </>
  );
}

/**
 * The circles reach past the top and end edges of the band, which clips them.
 */
const styles = StyleSheet.create({
  band: {
    gap: 4,
    paddingVertical: 32,
    paddingHorizontal: 20,
    overflow: 'hidden',
    backgroundColor: Colors.positivedark,
  },
  circles: { position: 'absolute', top: -130, end: -80 },
  label: { fontSize: Fonts.m, color: Colors.light },
  balance: { fontSize: Fonts.xxxl, fontWeight: 'bold', color: Colors.light },
});
