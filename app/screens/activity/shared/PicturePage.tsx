import { useMemo, useState, type PropsWithChildren, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, type ScrollView } from 'react-native';

import { AnimatedScroller, BackButton, Colors, HeaderAnimation, Page, SliderAnimation } from '@/components';
import type { Activity, Company } from '@/types/activity';

type Props = PropsWithChildren<{
  /** Gives the pictures and the title. */
  record: Activity | Company;
  scroller: Ref<ScrollView>;
  right?: ReactNode;
  footer?: ReactNode;
  /** Lies over the page and doesn't scroll. */
  floating?: ReactNode;
}>;

/** One long page under its pictures and a fading bar. Its first child leaves room for the pictures. */
export function PicturePage({ record, scroller, right, footer, floating, children }: Props) {
  const [scrollY] = useState(() => new Animated.Value(0));
  const onScroll = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: true }),
    [scrollY],
  );
  const header = (
    <HeaderAnimation
      scrollY={scrollY}
      title={record.name || ' '}
      color={Colors.light}
      statusbar="light"
      left={<BackButton light />}
      right={right}
      style={styles.bar}
    />
  );
  return (
    <Page header={header} footer={footer}>
      <AnimatedScroller ref={scroller} onScroll={onScroll}>
        <SliderAnimation activity={record} scrollY={scrollY} />
        {children}
      </AnimatedScroller>
      {floating}
    </Page>
  );
}

const styles = StyleSheet.create({ bar: { borderBottomWidth: 0 } });
