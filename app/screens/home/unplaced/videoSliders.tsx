/*
 * Draws a bucket's videos in a pager, in two looks that share one page-drawing hook. The hook
 * remembers which page plays and whether a video has ended, and the function it returns closes
 * over that state, so each change reaches the pages through a new render. Taps, ends and replays
 * on a page write the state back. The bucket's list may be null and passes through `listOf` before
 * the pager gets it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, Constants, Glyph, Pager, Touchable, type PagerHandle } from '@/components';
import { t } from '@/i18n';
import { isHostedVideo } from '@/rules/links/videoAddress';
import { listOf } from '@/rules/records';

import { CornerButton, HostedPage } from '../shared/FeedVideo';
import { Player } from '../shared/Player';

type Entry = { video_url?: string | null };
type Props = { bucket: { activities?: Entry[] | null } };

/** Answers how a page is drawn. At most one video plays, and the end of one offers a replay on all. */
function usePages(style: StyleProp<ViewStyle>, { replayPlays }: { replayPlays: boolean }) {
  // -1 stands for no page, since 0 is the first one. `ended` belongs to the slider and not to a
  // page, so every Player sees it turn true.
  const [state, setState] = useState({ playing: -1, ended: false });
  const { playing, ended } = state;

  // Without `!isCopy`, a copy drawn with the same index would play beside its original.
  return function draw({ video_url }: Entry, index: number, _: boolean, isCopy: boolean) {
    // With page 2 playing, a tap on 2 gives -1 and stops it, while a tap on 0 stops 2 and starts
    // 0. Both clear `ended`.
    const toggle = () => setState({ playing: playing === index ? -1 : index, ended: false });
    return (
      <View style={[styles.page, style]}>
        {isHostedVideo(video_url) ? (
          <HostedPage link={video_url} />
        ) : (
          <Player
            link={video_url}
            isPlaying={playing === index && !isCopy}
            hasEnded={ended}
            onToggle={toggle}
            onEnd={() => setState({ playing, ended: true })}
            onReplay={() => setState({ playing: replayPlays ? index : playing, ended: false })}
            style={StyleSheet.absoluteFill}
          />
        )}
        <CornerButton title="Visit" onPress={toggle} />
      </View>
    );
  };
}

/** One video at a time, round and round. An arrow says which way the pages move. */
export function VideoBucketSlider({ bucket }: Props) {
  // Here a replay starts the page it was tapped on, even if the video that ended was another.
  const draw = usePages(styles.widePage, { replayPlays: true });
  const pager = useRef<PagerHandle>(null);
  // The arrows count from this page without a range check. With three videos they ask for page 3
  // from page 2 and for -1 from page 0, and leave the wrapping to the looping pager.
  const [page, setPage] = useState(0);
  return (
    <View style={styles.frame}>
      <View style={styles.band} />
      <Touchable aria-label={t('a11y.next')} onPress={() => pager.current?.goTo(page + 1)} style={styles.arrow}>
        <Glyph mirror name="left" size={28} color={Colors.light} />
      </Touchable>
      <Pager
        ref={pager}
        loop
        data={listOf(bucket.activities)}
        renderItem={draw}
        onPageChange={setPage}
        style={styles.pager}
      />
      <Touchable aria-label={t('a11y.previous')} onPress={() => pager.current?.goTo(page - 1)} style={styles.arrow}>
        <Glyph mirror name="right" size={28} color={Colors.light} />
      </Touchable>
    </View>
  );
}

/** Upright videos, with their neighbours peeking in. */
export function VideoBucketSliderB({ bucket }: Props) {
  // Here a replay clears the end but keeps `playing`: once page 1 has ended, a replay tapped on
  // page 2 leaves page 1 as the playing one.
  const draw = usePages(styles.uprightPage, { replayPlays: false });
  return (
    <Pager
      data={listOf(bucket.activities)}
      renderItem={draw}
      itemWidth={0.6 * Constants.width}
      firstPage={1}
      style={styles.apart}
    />
  );
}

/**
 * The frame's 251 less 20 of padding above and below leaves 211, the height of a wide page, so
 * change these together. The band is positioned absolutely and drawn first, which puts it behind
 * the pages.
 */
const styles = StyleSheet.create({
  page: { overflow: 'hidden', backgroundColor: Colors.dark },
  widePage: { height: 211, borderRadius: 20 },
  uprightPage: { height: 250, marginHorizontal: 15, borderRadius: 10 },
  frame: { flexDirection: 'row', height: 251, paddingVertical: 20 },
  band: { position: 'absolute', top: 0, start: 0, end: 0, height: 197, backgroundColor: Colors.positive },
  arrow: { width: 40, alignItems: 'center', justifyContent: 'center' },
  pager: { flex: 1 },
  apart: { marginVertical: 0.02 * Constants.height },
});
