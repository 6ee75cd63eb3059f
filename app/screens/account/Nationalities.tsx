/*
 * Lets the user pick a nationality from a searchable list, writes it to the account and goes back.
 * Picking and closing both end in dismiss, which reports the nationality the account then holds.
 */
import { useState } from 'react';

import { Page, useHoldBack } from '@/components';
import { t } from '@/i18n';
import { useNav, type ScreenProps } from '@/services/navigation';
import { Segment } from '@/services/analytics';
import { UserStore } from '@/stores';
import type { Country } from '@/types/country';

import { CountryList } from './shared/CountryList';

export default function Nationalities({ route }: ScreenProps<'Nationalities'>) {
  const nav = useNav();
  const [query, setQuery] = useState('');
  const isStep = !!route.params?.welcome;
  useHoldBack(true, dismiss);

  function dismiss() {
    // This is read from the store, so pick has to edit the account before it calls dismiss.
    // Closing without a choice reports the nationality held before.
    const nationality = UserStore.account.nationality.country_code;
    void Segment.track('nationalitySelected', { nationality, source: isStep ? 'register' : 'profile' });
    nav.goBack();
  }

  function pick(nationality: Country) {
    UserStore.editAccount({ nationality });
    dismiss();
  }

  // As a welcome step the page gets no close handler; opened otherwise, it closes through dismiss.
  return (
    <Page title={t('nationalities.title')} onClose={isStep ? undefined : dismiss}>
      <CountryList query={query} setQuery={setQuery} hint={t('nationalities.search')} pick={pick} />
    </Page>
  );
}
