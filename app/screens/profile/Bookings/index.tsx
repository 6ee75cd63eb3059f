/*
 * Shows purchases and bookings in two tabs and opens the tapped one above them: a table as an
 * action sheet, anything else as tickets in an overlay. The outer component reloads the lists and
 * puts the login form in their place when they ask for it, while Tabs remembers what was tapped.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { Header, LoginForm, ModalContent, Overlay, Page, useIsInFront } from '@/components';
import { t } from '@/i18n';
import { useEvent } from '@/platform/useEvent';
import { isTable } from '@/rules/booking/kept';
import { events } from '@/services/events';
import type { Reservation } from '@/types/reservation';

import { asksToLogIn, useBookings, type KeptBookings } from '../shared/useBookings';
import { BookingTabView } from './BookingTabView';
import { TableActions } from './TableActions';
import { TabView } from './TabView';
import { TicketView } from './TicketView';

export default observer(function Bookings() {
  const bookings = useBookings();
  const refresh = useEvent(() => void bookings.load.reload());
  const isInFront = useIsInFront();
  // Reloads whenever the screen is not in front: on losing the front, or on mounting behind
  // another screen, but not on coming forward.
  useEffect(() => {
    if (!isInFront) refresh();
  }, [isInFront, refresh]);
  // The result of listen is returned to React as the effect's cleanup.
  useEffect(() => events.listen('BOOKINGS_REFRESH', refresh), [refresh]);

  // Showing the form unmounts Tabs, so an open reservation is forgotten.
  if (asksToLogIn([...bookings.upcoming, ...bookings.past])) return <LoginForm />;
  return <Tabs bookings={bookings} />;
});

function Tabs({ bookings }: { bookings: KeptBookings }) {
  const { upcoming, past, refreshing, load } = bookings;
  // The whole reservation is kept, not just its id, so it can stay open if a reload no longer
  // lists it.
  const [tapped, setTapped] = useState<Reservation>();
  // What is open follows every reload, so that a redeemed ticket shows its stamp at once.
  const selected = [...upcoming, ...past].find(({ id }) => id === tapped?.id) ?? tapped;
  const close = () => setTapped(undefined);
  // The type serves both parts: 'purchase' gives the title key 'tickets.purchases' and picks the
  // content.
  const tab = (type: 'purchase' | 'booking') => ({
    title: t(`tickets.${type}s`),
    content: <BookingTabView type={type} bookings={bookings} onOpen={setTapped} />,
  });

  return (
    <Page header={<Header title={t('bookings.header')} />}>
      <TabView tabs={[tab('purchase'), tab('booking')]} />
      {/* Not inside the tabs: on phones, their scroll view would swallow the first tap while a keyboard is up. */}
      {selected && isTable(selected) && <TableActions reservation={selected} close={close} />}
      {selected && !isTable(selected) && (
        <Overlay visible>
          <ModalContent title={t('bookings.your_tickets')} maximumZoomScale={3} close={close}>
            <TicketView reservation={selected} refreshing={refreshing} refresh={load.reload} close={close} />
          </ModalContent>
        </Overlay>
      )}
    </Page>
  );
}
