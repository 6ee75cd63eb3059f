import { observer } from 'mobx-react-lite';
import type { PropsWithChildren, ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  BackButton,
  BookingResult,
  BuyRow,
  Colors,
  Footer,
  NewHeader,
  Page,
  PostingVeil,
  Scroller,
  SingleLineButton,
  useHoldBack,
} from '@/components';
import { useNav } from '@/services/navigation';
import type { Purchase } from '@/stores';

type Props = PropsWithChildren<{
  purchase: Purchase;
  /** Of a bundle: each gets a mark in the bar. */
  steps?: readonly unknown[];
  terms: ReactNode;
  button: { title: string; loading?: boolean; onPress: () => void };
}>;

/** The frame of the two screens that pay for a package. Once it is paid, back leaves the package altogether. */
export const PayingPage = observer(function PayingPage({ purchase, steps, terms, button, children }: Props) {
  const nav = useNav();
  const { isBusy, isLocked, isPaid } = purchase;
  const back = () => purchase.leaveFor(purchase.isPaid ? () => nav.open('BetweenNavigator') : nav.goBack);
  useHoldBack(isPaid || !purchase.mayLeave, back);

  function buy() {
    // A resting form takes no taps, but its focused field would still take typing.
    Keyboard.dismiss();
    button.onPress();
  }

  const resting = isLocked && styles.resting;
  const footer = (
    <Footer>
      <View style={resting}>{terms}</View>
      <BuyRow chatIn="chatOnPackages">
        <SingleLineButton
          title={button.title}
          onPress={buy}
          testID="buyButton"
          loading={isBusy || button.loading}
          disabled={isLocked}
          style={isPaid && styles.spent}
        />
      </BuyRow>
    </Footer>
  );
  return (
    <Page
      header={<NewHeader status="summary" ticketsStoreArr={steps} left={<BackButton light onPress={back} />} />}
      footer={footer}
    >
      <PostingVeil purchase={{ isLocked: isBusy, isPosting: isBusy }}>
        {/* A paid order still scrolls. */}
        <Scroller>
          <View style={[styles.content, resting]}>{children}</View>
        </Scroller>
      </PostingVeil>
      <BookingResult purchase={purchase} />
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 8 },
  resting: { pointerEvents: 'none' },
  spent: { backgroundColor: Colors.stabledark },
});
