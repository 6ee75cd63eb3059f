import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { t } from '@/i18n';
import { device } from '@/platform/device';
import { isVideo } from '@/rules/activity/media';
import { Colors } from '@/theme';
import type { Activity } from '@/types/activity';

import { Pager } from '../kit/Pager';
import { Touchable } from '../kit/Touchable';
import { useIsInFront } from '../kit/useIsInFront';
import { Lightbox, Slide } from '../photos/Lightbox';
import { MEDIA_HEIGHT, useFadingBar } from './sizes';

type Props<Source> = { activity?: Source | null; scrollY?: Animated.Value };
type Slides = readonly (string | null | undefined)[];

function motionOf(scrollY: Animated.Value, bar: number) {
  const hidden = MEDIA_HEIGHT - bar;
  const translateY = scrollY.interpolate({
    inputRange: [-2, 0, hidden, MEDIA_HEIGHT],
    outputRange: [-1, 0, 0, bar],
    extrapolate: device.os === 'ios' ? 'extend' : 'clamp',
  });
  const scale = scrollY.interpolate({ inputRange: [-MEDIA_HEIGHT, 0], outputRange: [2, 1], extrapolate: 'clamp' });
  const opacity = scrollY.interpolate({
    inputRange: [hidden - bar / 2, hidden],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return { frame: { transform: [{ translateY }, { scale }] }, fade: { opacity } };
}

/** The pictures at the top of a page's scrolling content: they stretch when it is pulled, and fade under the bar. */
function MediaHeader({ slides, scrollY }: { slides: Slides; scrollY?: Animated.Value }) {
  const [opened, setOpened] = useState<number>();
  const isInFront = useIsInFront();
  const { height: bar } = useFadingBar();
  const motion = scrollY && motionOf(scrollY, bar);
  const addresses = slides.map((slide) => slide ?? '');

  return (
    <Animated.View style={[styles.frame, motion?.frame]}>
      <Animated.View style={motion?.fade}>
        <Pager
          data={addresses}
          dots="over"
          dotsBottom={20}
          dotColor={Colors.light}
          activeDotColor={Colors.assertive}
          renderItem={(address, index, isShown) => (
            <Touchable
              aria-label={`${t(isVideo(address) ? 'a11y.video' : 'a11y.photo')} ${index + 1}`}
              disabled={!address}
              pressedStyle={null}
              onPress={() => setOpened(index)}
            >
              <Slide address={address} plays={isShown && isInFront && opened === undefined} style={styles.slide} />
            </Touchable>
          )}
        />
        <LinearGradient colors={['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)']} style={styles.shade} />
      </Animated.View>
      <Lightbox slides={addresses} opened={opened} onClose={() => setOpened(undefined)} />
    </Animated.View>
  );
}

export function SliderAnimation({ activity, scrollY }: Props<Pick<Activity, 'attachments' | 'attachment_large'>>) {
  return <MediaHeader slides={activity?.attachments ?? [activity?.attachment_large]} scrollY={scrollY} />;
}

type PackagePictures = { packages_attachments?: { attachment_url?: string | null }[] | null };

export function PackageSliderAnimation({ activity, scrollY }: Props<PackagePictures>) {
  const slides = activity?.packages_attachments?.map((attachment) => attachment.attachment_url);
  return <MediaHeader slides={slides ?? []} scrollY={scrollY} />;
}

export function ActivitySliderAnimation({ activity, scrollY }: Props<Pick<Activity, 'attachment'>>) {
  return <MediaHeader slides={[activity?.attachment]} scrollY={scrollY} />;
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: MEDIA_HEIGHT,
    overflow: 'hidden',
    backgroundColor: Colors.positive,
  },
  slide: { height: MEDIA_HEIGHT },
  shade: { position: 'absolute', top: 0, start: 0, end: 0, height: MEDIA_HEIGHT / 2, pointerEvents: 'none' },
});
