import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { Header, LoginForm, Page, useIsInFront } from '@/components';
import { t } from '@/i18n';
import { useEvent } from '@/platform/useEvent';
import { events } from '@/services/events';
import { UserStore } from '@/stores';

import { useBookings } from '../shared/useBookings';
import { BookingTabView } from './BookingTabView';
import { TabView } from './TabView';

export default observer(function Bookings() {
  const bookings = useBookings();
  const refresh = useEvent(() => void bookings.load.reload());
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) refresh();
  }, [isInFront, refresh]);
  useEffect(() => events.listen('BOOKINGS_REFRESH', refresh), [refresh]);

  if (!UserStore.isLoggedIn && !UserStore.account.is_guest) return <LoginForm />;
  return (
    <Page header={<Header title={t('bookings.header')} />}>
      <TabView
        tabs={[
          { title: t('tickets.purchases'), content: <BookingTabView type="purchase" bookings={bookings} /> },
          { title: t('tickets.bookings'), content: <BookingTabView type="booking" bookings={bookings} /> },
        ]}
      />
    </Page>
  );
});
