/*
 * Draws the chip rows over the results and derives their collapse from the scroll offset.
 * `collapseOf` turns `scrollY` into transforms and opacities, which `ChipBlock` puts on animated
 * views, so the movement itself needs no render. What does render is the switch of `isFolded`,
 * which takes the rows out of reach and mounts `Summary`.
 */
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Colors } from '@/components';
import type { Scope } from '@/rules/search/classicScreen';

import { CategoryChips, DayChips, FilterChips, PlaceChips, SubCategoryChips, Summary } from './chips';
import { FOLDS_AT, type Scrolling } from './scrolling';

const ROW_HEIGHT = 54;
const SUMMARY_HEIGHT = 42;

/**
 * Four rows make 4 × 54 = 216. A compact scope drops days and places, which leaves 2 × 54 = 108.
 * The count must match the rows rendered below, and the results leave this much room at their top.
 */
export const blockHeight = ({ isCompact }: Scope) => ROW_HEIGHT * (isCompact ? 2 : 4);

/**
 * Rows fade from the bottom up, ahead of the frame's rising lower edge: filters are gone at 20,
 * days last at 170, just as the summary is fully in.
 */
function collapseOf(scrollY: Animated.Value, height: number) {
  const between = (inputRange: number[], outputRange: number[]) =>
    scrollY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // With a height of 216 the frame ends at 42 - 216 = -174, so 42 stay visible. Clamping holds it
  // there past 190, and at 0 when the list is pulled below its top.
  const shift = (by: number) => ({ transform: [{ translateY: between([0, 190], [0, by]) }] });
  const fade = (from: number, to: number) => [styles.row, { opacity: between([from, to], [1, 0]) }];
  return {
    // The frame moves up and its content down by as much: it looks like a shrinking height, and needs no layout.
    frame: shift(SUMMARY_HEIGHT - height),
    content: shift(height - SUMMARY_HEIGHT),
    days: fade(120, 170),
    categories: fade(70, 120),
    places: fade(20, 70),
    filters: fade(0, 20),
    summary: { opacity: between([FOLDS_AT, 170], [0, 1]) },
  };
}

type Props = { scrolling: Scrolling; scope: Scope; categoryId?: number | string };

/** Lies over the top of the results, and folds into one row as they scroll. */
export const ChipBlock = observer(function ChipBlock({ scrolling: { scrollY, chips }, scope, categoryId }: Props) {
  const height = blockHeight(scope);
  const look = useMemo(() => collapseOf(scrollY, height), [scrollY, height]);
  // Fading changes only the opacity, so folded rows must also give up touches and screen readers.
  const { isFolded } = chips;

  return (
    <Animated.View style={[styles.frame, { height }, look.frame]}>
      <Animated.View style={look.content}>
        <View aria-hidden={isFolded} style={isFolded && styles.untouchable}>
          {!scope.isCompact && (
            <Animated.View style={look.days}>
              <DayChips />
            </Animated.View>
          )}
          <Animated.View style={look.categories}>
            {scope.categories.length > 0 ? (
              <SubCategoryChips scope={scope} categoryId={categoryId} />
            ) : (
              <CategoryChips />
            )}
          </Animated.View>
          {!scope.isCompact && (
            <Animated.View style={look.places}>
              <PlaceChips />
            </Animated.View>
          )}
          <Animated.View style={look.filters}>
            <FilterChips />
          </Animated.View>
        </View>
        {isFolded && (
          <Animated.View style={[styles.summary, look.summary]}>
            <Summary scope={scope} />
          </Animated.View>
        )}
      </Animated.View>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  frame: { position: 'absolute', top: 0, start: 0, end: 0, overflow: 'hidden', backgroundColor: Colors.positive },
  row: { justifyContent: 'center', height: ROW_HEIGHT, paddingHorizontal: 6 },
  untouchable: { pointerEvents: 'none' },
  summary: { position: 'absolute', top: 0, start: 6, end: 6, height: SUMMARY_HEIGHT },
});
