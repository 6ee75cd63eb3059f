/*
 * Renders when an activity takes place: a heading with the times of one term, the booking buttons
 * and, where the term has prices to show, their table. The index of the chosen term is the state
 * the rest hangs on. TermsModal changes it through setChosen, and the heading, the prices and the
 * marked row of the modal follow from it. Heading words the term and leads on to its full
 * timetable.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CellHeaderSimple, Colors, Fonts, Glyph, Icons, openBooking, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { listedOptions, placeFactsOf } from '@/rules/activity/details';
import { activeTermOf, offersOptionsInSchedule, showsTermPrices } from '@/rules/activity/schedule';
import { Segment } from '@/services/analytics';
import { askToLogIn } from '@/services/destinations';
import { useNav } from '@/services/navigation';
import { DataStore, UserStore } from '@/stores';
import type { Activity, ActivityTerm } from '@/types/activity';

import { TimesRow } from '../shared/TimesRow';
import { BookButtons } from './BookButtons';
import { PriceTable } from './PriceTable';
import { headingOf, termsLinkOf } from './scheduleTexts';
import { TermsModal } from './TermsModal';

/** When an activity takes place and what it costs, for one of its terms: at first the one that was searched for. */
export function Schedule({ activity }: { activity: Activity }) {
  const nav = useNav();
  const terms = activity.activity_terms ?? [];
  // The initializer runs on the first render only, so a later change of the search date does not
  // move the choice.
  const [chosen, setChosen] = useState(() => activeTermOf(terms, DataStore.searchParams.date));
  const [isChoosing, setChoosing] = useState(false);
  // An index outside the list falls back to the first term. Without terms this is undefined, which
  // the checks below allow for.
  const term = terms[chosen] ?? terms[0];
  const options = offersOptionsInSchedule(activity) ? listedOptions(activity, 'id') : [];
  // This return stands below the hooks, because React needs them called in the same order on each
  // render. Options alone are enough to go on without a term.
  if (!term && options.length === 0) return null;

  // A guest is sent to log in and the press ends there, so nothing is booked on return without
  // another press.
  function book(timeOption: string) {
    if (!UserStore.isLoggedIn) return askToLogIn(nav);
    openBooking(nav, activity, { timeOption });
  }

  return (
    <View>
      <CellHeaderSimple title={t('form.when')} icon={Icons.calendar_dark}>
        {terms.length > 1 && (
          <Touchable hitSlop={14} onPress={() => setChoosing(true)} style={styles.link}>
            <Text style={styles.linkText}>{termsLinkOf(activity, terms)}</Text>
            <Glyph name="chevron-down" size={16} color={Colors.assertive} />
          </Touchable>
        )}
      </CellHeaderSimple>
      {term && <Heading activity={activity} term={term} />}
      <BookButtons options={options} book_now={activity.book_now} onPress={book} style={styles.options} />
      {!!term?.prices?.length && showsTermPrices(activity) && (
        <PriceTable prices={term.prices} adultPrice={activity.adult_price} />
      )}
      <TermsModal
        visible={isChoosing}
        terms={terms}
        active={term}
        choose={setChosen}
        close={() => setChoosing(false)}
      />
    </View>
  );
}

function Heading({ activity, term }: { activity: Activity; term: ActivityTerm }) {
  const nav = useNav();
  const lines = headingOf(activity, term);

  function showSchedule() {
    // This check comes before the tracking, so a press it turns away is neither counted nor opens
    // a screen.
    if (!nav.isInFront()) return;
    const url = term.schedule_pdf_url;
    void Segment.track('scheduleClicked', { ...placeFactsOf(activity), type: url ? 'pdf' : 'schedule' });
    if (url) nav.push('Pdf', { url });
    else nav.push('Schedule', { term, available_days: activity.available_days });
  }

  // The button comes with the second line: weekly hours that fit into the title leave no subtitle,
  // and so no button.
  const button = lines.subtitle ? { title: t('shared.view_schedule'), onPress: showSchedule } : undefined;
  return <TimesRow {...lines} button={button} last />;
}

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, maxWidth: 200 },
  linkText: { flexShrink: 1, fontSize: Fonts.s, fontWeight: 'bold', color: Colors.assertive },
  options: { paddingHorizontal: 15 },
});
