/*
 * Shows the partners one to a page in an endless pager with arrows and dots, each logo inside a
 * circle sized from the screen's width. It shares the PARTNERS list with the screen that shows
 * them as sliding cards.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Constants, Fonts, Icon, Page, Pager, Text, useClearance } from '@/components';
import { t } from '@/i18n';

import { PARTNERS } from './shared/partners';

/**
 * Worked out once, when the module loads: a width of 400 gives a circle of 280 and a logo of 0.7 *
 * 280 = 196.
 */
const DIAMETER = 0.7 * Constants.width;

export default function PartnersNew() {
  // The hook is called inside the markup but without any condition, so the hook order stays fixed.
  return (
    <Page style={{ paddingBottom: useClearance() }}>
      <Text role="heading" style={styles.heading}>
        {t('partners.ourpartners')}
      </Text>
      <Pager
        data={PARTNERS}
        arrows
        loop
        dots="below"
        style={styles.pager}
        renderItem={({ title, color, logo }) => (
          <View style={styles.page}>
            <Text style={[styles.title, { color }]}>{t(title)}</Text>
            <View style={styles.circle}>
              <Icon icon={logo} size={0.7 * DIAMETER} />
            </View>
          </View>
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  heading: { marginTop: 20, fontSize: 17, fontWeight: 'bold', color: Colors.dark, textAlign: 'center' },
  pager: { flex: 1 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, paddingBottom: 20 },
  title: { fontSize: Fonts.xxl, fontWeight: 'bold', textAlign: 'center' },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DIAMETER,
    height: DIAMETER,
    borderRadius: DIAMETER / 2,
    backgroundColor: Colors.light,
    boxShadow: `0 4px 24px ${Colors.shadow}`,
  },
});
