/*
 * Shows the pictures and videos of a record in a pager that opens a full view. The three exported
 * sliders only turn their kind of record into a list of addresses; `MediaHeader` does the rest.
 * Its `opened` index ties the parts together: a press on a slide sets it, the lightbox receives
 * it, and closing the lightbox clears it.
 */
import { useState } from 'react';
import { StyleSheet, type Animated } from 'react-native';

import { t } from '@/i18n';
import { isVideo } from '@/rules/activity/media';
import { Colors } from '@/theme';
import type { Activity } from '@/types/activity';

import { Pager } from '../kit/Pager';
import { Touchable } from '../kit/Touchable';
import { Lightbox, Slide } from '../photos/Lightbox';
import { CollapsingPicture } from './CollapsingPicture';
import { MEDIA_HEIGHT, useFadingBar } from './sizes';

type Props<Source> = { activity?: Source | null; scrollY?: Animated.Value };
type Slides = readonly (string | null | undefined)[];

function MediaHeader({ slides, scrollY }: { slides: Slides; scrollY?: Animated.Value }) {
  // Undefined means closed. The first slide has index 0, so test against undefined and not for
  // truth.
  const [opened, setOpened] = useState<number>();
  const { height: bar } = useFadingBar();
  // Missing addresses keep their place, so an index means the same slide in the pager and in the
  // lightbox.
  const addresses = slides.map((slide) => slide ?? '');

  // A slide plays only while it is the one shown and the lightbox is closed, so a video doesn't
  // run on behind it. The lightbox stands outside the collapsing picture, which clips, scales and
  // fades what it holds.
  return (
    <>
      <CollapsingPicture scrollY={scrollY} barHeight={bar}>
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
              <Slide address={address} plays={isShown && opened === undefined} style={styles.slide} />
            </Touchable>
          )}
        />
      </CollapsingPicture>
      <Lightbox slides={addresses} opened={opened} onClose={() => setOpened(undefined)} />
    </>
  );
}

/**
 * The large picture steps in only when the list is null or undefined; an empty list stays empty.
 */
export function SliderAnimation({ activity, scrollY }: Props<Pick<Activity, 'attachments' | 'attachment_large'>>) {
  return <MediaHeader slides={activity?.attachments ?? [activity?.attachment_large]} scrollY={scrollY} />;
}

type PackagePictures = { packages_attachments?: { attachment_url?: string | null }[] | null };

/**
 * Without attachments there are no slides at all, whereas a missing record gives the other two
 * sliders one slide without an address.
 */
export function PackageSliderAnimation({ activity, scrollY }: Props<PackagePictures>) {
  const slides = activity?.packages_attachments?.map((attachment) => attachment.attachment_url);
  return <MediaHeader slides={slides ?? []} scrollY={scrollY} />;
}

export function ActivitySliderAnimation({ activity, scrollY }: Props<Pick<Activity, 'attachment'>>) {
  return <MediaHeader slides={[activity?.attachment]} scrollY={scrollY} />;
}

/**
 * Matches the frame of `CollapsingPicture`, so a slide fills it exactly.
 */
const styles = StyleSheet.create({ slide: { height: MEDIA_HEIGHT } });
