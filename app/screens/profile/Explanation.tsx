/*
 * Explains how points are earned and which ranks exist. Both lists come from point_details in the
 * account, and the observer draws them again when the store changes. Actions keep their order,
 * while ranks are shown from the last to the first.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { CellContent, CellGroup, CellRow, Colors, Fonts, Icon, Page, Scroller, Text } from '@/components';
import { t, tFrom } from '@/i18n';
import { badgeOf } from '@/rules/account/levels';
import { listOf } from '@/rules/records';
import { UserStore } from '@/stores';

export default observer(function Explanation() {
  const { point_details } = UserStore.account;
  // Kept in its stored order, because badgeOf receives the whole list along with the level.
  const levels = listOf(point_details.levels);
  // The levels are copied before reversing, as reverse works in place and would change the very
  // list that badgeOf is given, and perhaps the store's own. Stored as A, B, C, they appear as C,
  // B, A.
  return (
    <Page title={t('explanation.header')}>
      <Scroller contentContainerStyle={styles.content}>
        <CellGroup title={t('points.system.title')}>
          <Text style={styles.lead}>{t('points.system.explanation')}</Text>
          {listOf(point_details.actions).map(({ type, points }, index) => (
            <CellRow key={index}>
              <CellContent title={tFrom('explanation', type)}>
                <Text style={styles.worth}>{t('points.gain', { count: points })}</Text>
              </CellContent>
            </CellRow>
          ))}
        </CellGroup>
        <CellGroup title={t('points.rank.title')}>
          <Text style={styles.lead}>{t('points.rank.explanation')}</Text>
          {[...levels].reverse().map((level, index) => (
            <CellRow key={index}>
              <View style={styles.badge}>
                <Icon icon={badgeOf(levels, level)} size={44} />
              </View>
              <CellContent title={level.name}>
                <Text style={styles.range}>{level.range}</Text>
              </CellContent>
            </CellRow>
          ))}
        </CellGroup>
      </Scroller>
    </Page>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 50 },
  lead: { padding: 15, fontSize: Fonts.m, lineHeight: 22, color: Colors.royal },
  worth: { fontSize: Fonts.m, fontWeight: 'bold', color: Colors.positivedarker },
  badge: { marginVertical: 8, marginEnd: 12 },
  range: { fontSize: Fonts.m, color: Colors.royal },
});
