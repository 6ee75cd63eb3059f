/*
 * Asks for the children's ages, stores them in the account and opens the Third screen.
 * useAgeChoice starts from the ages already in the account and holds the choice, which AgePad gets
 * as its props.
 */
import { AgePad } from '@/components';
import { t } from '@/i18n';
import { Segment, type EventName } from '@/services/analytics';
import { useNav, type ScreenProps } from '@/services/navigation';
import { UserStore } from '@/stores';

import { StarsPage } from './shared/StarsPage';
import { useAgeChoice } from './shared/useAgeChoice';

export default function Second({ route }: ScreenProps<'Second'>) {
  const nav = useNav();
  const choice = useAgeChoice(UserStore.account.ages);

  // Going on without an age is allowed. The empty list is then still written to the account, which
  // clears an earlier choice, but no event is tracked.
  function proceed() {
    const { ages } = choice;
    // Not among the supported events: until it is, this only leaves a line in the log.
    if (ages.length > 0) void Segment.track('ageSelected' as EventName, { ages });
    UserStore.editAccount({ ages });
    nav.open('Third');
  }

  return (
    <StarsPage
      title={t('second.title')}
      subtitle={t('second.subtitle')}
      button={t('second.start')}
      onPress={proceed}
      hideBack={route.params?.hideBack}
    >
      <AgePad {...choice} />
    </StarsPage>
  );
}
