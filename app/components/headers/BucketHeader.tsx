/*
 * Lays out a page whose picture collapses under a see-through bar as the content scrolls. The
 * scroller writes its offset into one animated value, `scrollY`, from which the picture and the
 * bar's shade take their movement. The bar's solid fill is ordinary state instead, switched by a
 * listener on the same event.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useMemo, useState, type PropsWithChildren, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { Colors, Images } from '@/theme';

import { CollapsingPicture } from '../activity/CollapsingPicture';
import { MEDIA_HEIGHT } from '../activity/sizes';
import { Page } from '../frames/Page';
import { Icon } from '../kit/Icon';
import { RemoteImage } from '../kit/RemoteImage';
import { AnimatedScroller } from '../kit/Scroller';
import { Header, useHeaderHeight } from './Header';

type Props = PropsWithChildren<{
  /** A collection, a bucket or a package; absent while it loads. */
  bucket?: { name?: string | null; avatar_url?: string | null } | null;
  /** The bar's slots at the start and the end edge. */
  left?: ReactNode;
  share?: ReactNode;
  /** A `Footer`. */
  footer?: ReactNode;
  /** A blog post's picture carries no logo. */
  screen?: 'collection' | 'blogs';
}>;

// Keeps the title readable: it comes as the picture's own shade scrolls away.
const BAR_SHADE = ['rgba(0, 0, 0, 0.45)', 'rgba(0, 0, 0, 0)'] as const;

/** A whole page: its children scroll under a picture that collapses into the bar. */
export function BucketHeader({ bucket, left, share, footer, screen = 'collection', children }: Props) {
  const barHeight = useHeaderHeight();
  // The initialiser runs once, so the same value lives as long as the component. A new one on each
  // render would lose the scroll position.
  const [scrollY] = useState(() => new Animated.Value(0));
  const [isCollapsed, setCollapsed] = useState(false);
  // Kept between renders so that the scroller isn't given a new event each time; `barHeight` is a
  // dependency because the listener compares with it.
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
        useNativeDriver: true,
        // The native driver moves `scrollY` without this listener, which is there only for the
        // fill. With a picture of 240 and a bar of 100, the bar turns solid beyond an offset of
        // 140.
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
          setCollapsed(nativeEvent.contentOffset.y > MEDIA_HEIGHT - barHeight),
      }),
    [scrollY, barHeight],
  );

  // Fully shown after a quarter of the picture: at a height of 240, an offset of 30 gives 0.5 and
  // 60 gives 1. The clamp holds it there, and at 0 when the list is pulled down.
  const opacity = scrollY.interpolate({ inputRange: [0, MEDIA_HEIGHT / 4], outputRange: [0, 1], extrapolate: 'clamp' });
  // Shade and bar are positioned absolutely, so they take no room and the body starts at the
  // window's top. The single space as title matters while the bucket loads: an empty title would
  // make `Header` show the logo.
  const header = (
    <>
      <Animated.View style={[styles.shade, { height: barHeight, opacity }]}>
        <LinearGradient colors={BAR_SHADE} style={styles.gradient} />
      </Animated.View>
      <Header
        title={bucket?.name || ' '}
        color={Colors.light}
        statusbar="light"
        screen={screen}
        left={left}
        right={share}
        style={[styles.bar, isCollapsed && styles.filled]}
      />
    </>
  );

  return (
    <Page header={header} footer={footer}>
      <AnimatedScroller onScroll={onScroll}>
        <CollapsingPicture scrollY={scrollY} barHeight={barHeight}>
          <RemoteImage uri={bucket?.avatar_url} style={styles.picture} />
          {screen === 'collection' && (
            <View style={styles.tab}>
              <Icon icon={Images.logo} style={styles.logo} />
            </View>
          )}
        </CollapsingPicture>
        <View style={styles.content}>{children}</View>
      </AnimatedScroller>
    </Page>
  );
}

/**
 * `shade` stays below the title and buttons, because the bar of `Header` has a `zIndex` of 2.
 * `content` starts one picture height down.
 */
const styles = StyleSheet.create({
  picture: { height: MEDIA_HEIGHT, backgroundColor: Colors.positive },
  tab: {
    position: 'absolute',
    bottom: 0,
    end: 25,
    alignItems: 'center',
    justifyContent: 'center',
    width: 85,
    height: 32,
    borderTopStartRadius: 10,
    borderTopEndRadius: 10,
    backgroundColor: Colors.light,
  },
  logo: { width: 60, height: 23 },
  content: { marginTop: MEDIA_HEIGHT, backgroundColor: Colors.light },
  bar: { position: 'absolute', top: 0, start: 0, end: 0, borderBottomWidth: 0 },
  shade: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1, pointerEvents: 'none' },
  gradient: { flex: 1 },
  filled: { backgroundColor: Colors.positive },
});
