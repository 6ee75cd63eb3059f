/*
 * A footer button that shows how many results there are, or moving dots while a search runs.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { BouncingDots, Footer, SingleLineButton } from '@/components';
import { t } from '@/i18n';
import { useNav } from '@/services/navigation';
import { DataStore } from '@/stores';

/** Every choice has been searched already, so the button only closes. */
export const ResultsFooter = observer(function ResultsFooter() {
  const { goBack } = useNav();
  // `loading` is compared as a number, so the dots stay for as long as it is above zero.
  const isSearching = DataStore.loading > 0;
  // Also the spoken label, since the dots have no text.
  const count = t('shared.view_results', { count: DataStore.totalResults });
  return (
    <Footer>
      <SingleLineButton
        title={isSearching ? <BouncingDots size={36} color="light" /> : count}
        aria-label={isSearching ? t('a11y.loading') : count}
        onPress={goBack}
        style={styles.button}
      />
    </Footer>
  );
});

const styles = StyleSheet.create({ button: { height: 50 } });
