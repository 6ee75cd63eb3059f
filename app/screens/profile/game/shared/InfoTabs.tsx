/*
 * Shows a row of tabs and, below it, the content of the chosen one. The caller supplies the coins
 * and perhaps the rewards as ready nodes, while the terms are built in. Just the chosen node is
 * rendered; the others exist as elements and don't run until their tab is pressed.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Colors, Glyph, Text, Touchable } from '@/components';
import { t } from '@/i18n';

import { look } from './look';
import { GameInfoTerms } from './terms';

/**
 * The keys give the tabs their order and their translation keys; the numbers are flexGrow shares
 * of the spare width. With all three tabs and 380 to spare, they gain 80, 100 and 200.
 */
const SHARES = { coins: 0.8, rewards: 1, terms: 2 };
type Tab = keyof typeof SHARES;

type Props = {
  coins: ReactNode;
  /** Without it there is no such tab. */
  rewards?: ReactNode;
  tabStyle: ViewStyle;
  chosenColor: string;
  /** Puts a cross at the end of the tabs. */
  onClose?: () => void;
};

/** How the game works. It opens on the coins. */
export function InfoTabs({ coins, rewards, tabStyle, chosenColor, onClose }: Props) {
  const [chosen, changeTab] = useState<Tab>('coins');
  const contents = { coins, rewards, terms: <GameInfoTerms /> };
  // A missing rewards node drops its tab here, and the remaining ones divide the spare width
  // between them.
  const tabs = (Object.keys(SHARES) as Tab[]).filter((tab) => contents[tab]);
  return (
    <>
      <View style={look.row}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map((tab) => (
            <Touchable
              key={tab}
              role="tab"
              aria-selected={tab === chosen}
              hitSlop={{ top: 6, bottom: 6 }}
              onPress={() => changeTab(tab)}
              style={[
                styles.tab,
                tabStyle,
                { flexGrow: SHARES[tab] },
                tab === chosen && { backgroundColor: chosenColor },
              ]}
            >
              <Text style={[styles.label, tab === chosen && [look.bold, look.white]]}>{t(`game.info.${tab}`)}</Text>
            </Touchable>
          ))}
        </View>
        {onClose && (
          <Touchable
            aria-label={t('a11y.close')}
            hitSlop={{ top: 25, bottom: 25, left: 6, right: 6 }}
            onPress={onClose}
          >
            <Glyph name="close" size={25} color={Colors.mutedGrey} />
          </Touchable>
        )}
      </View>
      {contents[chosen]}
    </>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1, flexDirection: 'row', gap: 3 },
  tab: {
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderTopStartRadius: 10,
    borderTopEndRadius: 10,
  },
  label: { fontSize: 14, color: Colors.lightBlack, textAlign: 'center' },
});
