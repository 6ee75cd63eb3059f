/*
 * Lets the user pick either one reservation day or a range of search days, depending on the
 * route's params. Both variants place a MonthCalendar inside Frame and write an accepted tap to
 * searchParams straight away. ReservationDay reads its choice back from the store, while
 * SearchDays keeps the range in local state and copies it to the store.
 */
import type { Dayjs } from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useState, type PropsWithChildren } from 'react';

import { Footer, Page, Scroller, SingleLineButton, SmallGreyText } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { serverDate } from '@/rules/booking/days';
import {
  bookableDay,
  firstOpenDay,
  isTooFarToSearch,
  presetDay,
  rangeAfterTap,
  runOf,
  shortDay,
  type DayRange,
} from '@/rules/dates/calendar';
import { tell } from '@/services/tell';
import { ClassicSearch, DataStore } from '@/stores';
import type { DayLimits } from '@/types/activity';

import { MonthCalendar } from './MonthCalendar';

/** A tap on a day is written at once, so every control here only closes the picker. */
function Frame({ choice, children }: PropsWithChildren<{ choice: string | null }>) {
  const { goBack } = useNav();
  // Without a choice the main button shows the plain title and can't be pressed; the cancel link
  // still works.
  const footer = (
    <Footer>
      <SingleLineButton title={choice ?? t('datepicker.title')} disabled={!choice} onPress={goBack} />
      <SmallGreyText title={t('shared.cancel')} onPress={goBack} />
    </Footer>
  );
  return (
    <Page title={t('datepicker.title')} onClose={goBack} footer={footer}>
      <Scroller>{children}</Scroller>
    </Page>
  );
}

const ReservationDay = observer(function ReservationDay({ limits }: { limits: DayLimits }) {
  const { searchParams } = DataStore;
  // The stored date is checked against the limits again, so one that no longer fits them isn't
  // shown as chosen.
  const chosen = bookableDay(searchParams.reservationDate, limits);
  const isOffered = (day: Dayjs) => !!bookableDay(day, limits);

  // A day outside the limits is answered with the first and last valid dates, and nothing is
  // written. That message needs a run; without one the tapped day is written as it is.
  function pick(day: Dayjs) {
    const run = runOf(limits);
    if (run && !isOffered(day)) {
      const [startDate, endDate] = [serverDate(run.first, 'DD-MM-YYYY'), serverDate(run.last, 'DD-MM-YYYY')];
      return tell(t('datepicker.title'), t('datepicker.valid', { startDate, endDate }));
    }
    // A new date empties a supplier's cart; the same day again must not.
    searchParams.set({ reservationDate: chosen?.isSame(day, 'day') ? chosen : day });
    ClassicSearch.followBooking(day);
  }

  // The calendar opens at the chosen day, else at the preset one, else at the first open day.
  return (
    <Frame choice={chosen && `${t('datepicker.check_availability')} ${shortDay(chosen)}`}>
      <MonthCalendar
        opensAt={chosen ?? presetDay(limits) ?? firstOpenDay(limits)}
        firstDay={firstOpenDay(limits)}
        start={chosen}
        isOffered={isOffered}
        onPick={pick}
      />
    </Frame>
  );
});

function SearchDays({ limits }: { limits: DayLimits }) {
  // The store is read once, on mount. A missing date falls back to the first open day, and a
  // missing end leaves a single day.
  const [range, setRange] = useState<DayRange>(() => ({
    startDate: DataStore.searchParams.date ?? firstOpenDay(limits),
    endDate: DataStore.searchParams.endDate ?? null,
    focus: 'startDate',
  }));
  const { startDate, endDate } = range;

  function pick(day: Dayjs) {
    // This check comes before any change, so a refused tap leaves both the range and the store as
    // they were.
    if (isTooFarToSearch(day)) {
      return tell(t('datepicker.too_far_in_future'), t('datepicker.too_far_in_future_message'));
    }
    // The same result goes to state and store. Reading range again after setRange would still give
    // the old value in this call.
    const next = rangeAfterTap(range, day);
    setRange(next);
    DataStore.searchParams.set({ date: next.startDate, endDate: next.endDate });
  }

  return (
    <Frame choice={`${t('datepicker.search')} ${shortDay(startDate)}${endDate ? ` - ${shortDay(endDate)}` : ''}`}>
      <MonthCalendar
        opensAt={startDate}
        firstDay={firstOpenDay(limits)}
        start={startDate}
        end={endDate}
        isOffered={(day) => !isTooFarToSearch(day)}
        onPick={pick}
      />
    </Frame>
  );
}

/**
 * The params may be undefined, so the empty default leads to the search variant.
 */
export default function Datepicker({ route: { params = {} } }: ScreenProps<'Datepicker'>) {
  return params.reservation ? <ReservationDay limits={params} /> : <SearchDays limits={params} />;
}
