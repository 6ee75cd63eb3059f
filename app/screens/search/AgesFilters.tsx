/*
 * Shows the store's ages as tiles in ascending order, above a footer for the results. The page
 * keeps no choice of its own; closing it simply goes back. As an `observer` it draws again when
 * `DataStore.ages` changes.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { CellGroup, Page, Scroller } from '@/components';
import { t } from '@/i18n';
import { ascending } from '@/rules/search/choices';
import { useNav } from '@/services/navigation';
import { DataStore } from '@/stores';

import { AgeTiles } from './shared/AgeTiles';
import { ResultsFooter } from './shared/ResultsFooter';

export default observer(function AgesFilters() {
  const { goBack } = useNav();
  return (
    <Page title={t('filters.title')} onClose={goBack} footer={<ResultsFooter />}>
      <Scroller>
        <CellGroup title={t('filters.ages')}>
          <View style={styles.tiles}>
            <AgeTiles ages={ascending(DataStore.ages)} stress="age" />
          </View>
        </CellGroup>
      </Scroller>
    </Page>
  );
});

const styles = StyleSheet.create({ tiles: { padding: 10 } });
