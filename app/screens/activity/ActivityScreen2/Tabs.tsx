/*
 * Shows the details of an activity one tab at a time. tabsOf decides which tabs there are and in
 * what order, and the TABS table supplies the title, tracking event and content of each. The
 * chosen kind is the only state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Text, Touchable } from '@/components';
import { t } from '@/i18n';
import { tabsOf, type TabKind } from '@/rules/activity/details';
import { Segment } from '@/services/analytics';
import type { Activity } from '@/types/activity';

import { ActivityLocation, OpeningDays, Terms } from './tabContents';
import { TimeOptions } from './TimeOptions';

/**
 * Looked up by the kinds tabsOf returns, so a new kind needs an entry here before it can be shown.
 */
const TABS = {
  prices: { title: 'newTicketCheckout.Tickets', event: 'activityDerailsSelected', Content: TimeOptions },
  terms: { title: 'profile.tc', event: 'termsAndConditions', Content: Terms },
  location: { title: 'shared.location', event: 'activityLocationSelected', Content: ActivityLocation },
  days: { title: 'shared.timing', event: 'activityTimingSelected', Content: OpeningDays },
} as const;

export function Tabs({ activity }: { activity: Activity }) {
  // Undefined until a tab is pressed. Meanwhile the first of the kinds is shown, and no event is
  // tracked for it.
  const [chosen, setChosen] = useState<TabKind>();
  const kinds = tabsOf(activity);
  const selected = chosen ?? kinds[0];
  // Without tabs there is neither a bar nor a panel, and the lookup below would have no entry to
  // read.
  if (!selected) return null;
  // Each kind has its own component, so switching tabs unmounts the old content and its local
  // state is lost.
  const { Content } = TABS[selected];

  function choose(kind: TabKind) {
    // Pressing the tab that is already open changes nothing and is not tracked again.
    if (kind === selected) return;
    setChosen(kind);
    void Segment.track(TABS[kind].event);
  }

  return (
    <View>
      <View role="tablist" style={styles.bar}>
        {kinds.map((kind) => (
          <Touchable
            key={kind}
            role="tab"
            aria-selected={kind === selected}
            onPress={() => choose(kind)}
            style={[styles.tab, kind === 'terms' && styles.wrapping, kind === selected && styles.selected]}
          >
            <Text style={[styles.title, kind === selected && styles.selectedTitle]}>{t(TABS[kind].title)}</Text>
          </Touchable>
        ))}
      </View>
      <View role="tabpanel" style={styles.content}>
        <Content activity={activity} />
      </View>
    </View>
  );
}

/**
 * The margin of -1 lets the tabs overlap the bar's bottom border, so the selected tab's line
 * covers it. The others have a transparent border of the same width, which keeps the titles from
 * shifting when the selection moves.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: 8, borderBottomWidth: 1, borderColor: Colors.greyBoarder },
  tab: {
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: 48,
    marginBottom: -1,
    paddingHorizontal: 8,
    borderBottomWidth: 2,
    borderColor: 'transparent',
  },
  // On a narrow phone only the title of several words gives way: the others would break inside their word.
  wrapping: { flexShrink: 1 },
  selected: { borderColor: Colors.positive },
  title: { fontSize: Fonts.s, fontWeight: 'bold', color: Colors.royal, textAlign: 'center' },
  selectedTitle: { color: Colors.positivedarker },
  content: { gap: 12, padding: 16 },
});
