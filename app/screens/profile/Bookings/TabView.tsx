/*
 * Lays a bar of equally wide titles over a pager that holds one page per tab. A press on a title
 * only tells the pager where to go; the highlight moves when the pager reports its new page, so
 * swipes and presses end in the same state.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, Fonts, Pager, Text, Touchable, type PagerHandle } from '@/components';

/** Pages that fill the screen, changed by a swipe or by the bar above them. */
export function TabView({ tabs }: { tabs: { title: string; content: ReactNode }[] }) {
  const pager = useRef<PagerHandle>(null);
  // Written only through the pager's onPageChange, so a press never marks a tab by itself.
  const [shown, setShown] = useState(0);
  return (
    <>
      <View role="tablist" style={styles.bar}>
        {tabs.map(({ title }, index) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={index === shown}
            onPress={() => pager.current?.goTo(index)}
            style={[styles.tab, index === shown && styles.shownTab]}
          >
            <Text style={[styles.title, index === shown && styles.shownTitle]}>{title}</Text>
          </Touchable>
        ))}
      </View>
      <Pager
        ref={pager}
        data={tabs}
        onPageChange={setShown}
        style={styles.fill}
        renderItem={({ content }, _, isShown) => (
          <View aria-hidden={!isShown} style={StyleSheet.absoluteFill}>
            {content}
          </View>
        )}
      />
    </>
  );
}

/**
 * Every tab has the 2-unit bottom border, transparent at first, so marking one changes a colour
 * and does not shift its title.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.stabledark },
  tab: { flex: 1, justifyContent: 'center', height: 46, borderBottomWidth: 2, borderColor: 'transparent' },
  shownTab: { borderColor: Colors.assertive },
  title: { fontSize: Fonts.m, color: Colors.dark, textAlign: 'center' },
  shownTitle: { fontWeight: 'bold' },
});
