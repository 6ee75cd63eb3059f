import { useMemo, useState, type PropsWithChildren, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, type ScrollViewInstance } from 'react-native';

import { Colors } from '@/theme';
import type { Activity, Company } from '@/types/activity';

import { BackButton } from '../buttons/iconButtons';
import { Page } from '../frames/Page';
import { AnimatedScroller } from '../kit/Scroller';
import { HeaderAnimation } from './HeaderAnimation';
import { SliderAnimation } from './SliderAnimation';

type Props = PropsWithChildren<{
  /** Gives the pictures and the title. */
  record: Activity | Company;
  /** In place of the record's pictures. */
  pictures?: (scrollY: Animated.Value) => ReactNode;
  scroller?: Ref<ScrollViewInstance>;
  right?: ReactNode;
  footer?: ReactNode;
  /** Lies over the page and doesn't scroll. */
  floating?: ReactNode;
}>;

/** One long page under its pictures and a fading bar. Its first child leaves room for the pictures. */
export function PicturePage({ record, pictures, scroller, right, footer, floating, children }: Props) {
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
        {pictures?.(scrollY) ?? <SliderAnimation activity={record} scrollY={scrollY} />}
        {children}
      </AnimatedScroller>
      {floating}
    </Page>
  );
}

const styles = StyleSheet.create({ bar: { borderBottomWidth: 0 } });
