/*
 * Renders the table booking form around one `TableVisit`, which holds the form's state and does
 * the booking. The fields write into the visit, the footer button calls `visit.makeReservation()`,
 * and the observers redraw when the state they read changes. Once `visit.state` has an outcome, a
 * result box appears, and its close button either leaves the screen or hands a failure back to the
 * visit. `state.loading` drives both the button and the veil over the form.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import {
  ContactInputs,
  DoubleLineButton,
  Footer,
  Label,
  OrderActivity,
  OrderSection,
  Page,
  PostingVeil,
  ResultBox,
  Scroller,
  SingleLineButton,
  TextInputBlock,
} from '@/components';
import { t } from '@/i18n';
import { reserveTexts } from '@/rules/booking/tableForm';
import { useNav, type ScreenProps } from '@/services/navigation';
import { TableVisit } from '@/stores';
import type { RouteParams } from '@/types/routes';

import { PartyAndTime } from './PartyAndTime';

type Props = { visit: TableVisit };

/** It names the table once the form is complete; until then a press says what is missing. */
const ReserveButton = observer(function ReserveButton({ visit }: Props) {
  const { table, state } = visit;

  // Both buttons below share this handler, so a press reaches the visit even when the form is
  // incomplete.
  function reserve() {
    Keyboard.dismiss();
    // Nobody awaits the promise, because the screen learns the result from `visit.state`.
    void visit.makeReservation();
  }

  const button = { loading: state.loading, onPress: reserve };
  if (!table) return <SingleLineButton {...button} title={t('reservation.all_fields')} />;
  return <DoubleLineButton {...button} {...reserveTexts(table)} style={styles.tall} />;
});

/**
 * Draws nothing until there is an outcome. A table that was booked but not saved still gets the
 * smile and the success title, and only its text changes to `not_saved`.
 */
const Outcome = observer(function Outcome({ visit }: Props) {
  const { goBack } = useNav();
  const { outcome } = visit.state;
  if (!outcome) return null;
  if (!outcome.booked)
    return <ResultBox face="frown" title={t('reservation.oops')} text={outcome.message} close={visit.closeFailure} />;

  const text = t(outcome.saved ? 'reservation.success_text' : 'reservation.not_saved');
  return <ResultBox face="smile" title={t('reservation.success')} text={text} close={goBack} />;
});

const Reservation = observer(function Reservation({ activity, reservation }: RouteParams['ReserveOut']) {
  const nav = useNav();
  // The visit is kept from the first render, so new props alone would not replace it. The key
  // given in `ReserveOut` does that: activity 12 without a reservation has the key `12 undefined`,
  // and another id mounts a fresh form.
  const [visit] = useState(() => new TableVisit(activity, reservation, nav));
  const { state } = visit;
  // The arrow passes on what `open()` returns, so if that is a function, React runs it as the
  // cleanup on unmount.
  useEffect(() => visit.open(), [visit]);

  const footer = (
    <Footer>
      <ReserveButton visit={visit} />
    </Footer>
  );
  // The promotional and comment inputs only write to the state and get no value from it, so
  // setting those fields elsewhere would not show on the screen.
  return (
    <Page title={t('reservation.title')} footer={footer}>
      <PostingVeil purchase={{ isLocked: state.loading, isPosting: state.loading }}>
        <Scroller contentContainerStyle={styles.content}>
          <OrderSection title={t('reservation.details')} />
          <OrderActivity order={visit} />
          <PartyAndTime visit={visit} />
          <ContactInputs
            contact={state.contact}
            country={state.cca2}
            onChange={visit.editContact}
            onSelectCountry={visit.selectCountry}
          />
          <OrderSection title={t('reservation.other')}>
            <View>
              <TextInputBlock
                label={t('reservation.promotional')}
                onChangeText={(promotional) => state.set({ promotional })}
              />
              <Label wraps text={t('reservation.comment')} />
              <TextInputBlock
                aria-label={t('reservation.comment')}
                multiline
                autoCapitalize="sentences"
                onChangeText={(comment) => state.set({ comment })}
              />
            </View>
          </OrderSection>
        </Scroller>
      </PostingVeil>
      <Outcome visit={visit} />
    </Page>
  );
});

/** Books a table at the restaurant partner, or changes a booked one. */
export default function ReserveOut({ route: { params } }: ScreenProps<'ReserveOut'>) {
  // Opening the route again, for another restaurant or booking, returns to this screen with new parameters.
  return <Reservation key={`${params.activity.id} ${params.reservation?.id}`} {...params} />;
}

/**
 * An explicit undefined can clear a `flex` from an earlier style when styles are merged, which
 * leaving the key out can't do.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  tall: { flex: undefined, marginHorizontal: 0 },
});
