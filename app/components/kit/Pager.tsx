import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type ScrollViewInstance, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '@/i18n';
import { direction } from '@/platform/direction';
import { Page, PagingView } from '@/platform/paging';
import { useEvent } from '@/platform/useEvent';
import { offsetOf, pageAt, placeAt, placesOf } from '@/rules/pager';
import { Colors, Constants } from '@/theme';

import { Glyph } from './Glyph';
import { Touchable } from './Touchable';
import { useIsInFront } from './useIsInFront';

export type PagerHandle = { goTo(page: number): void };

type Props<Item> = {
  data: readonly Item[];
  /** A looping pager draws its outer pages twice; `isShown` is true for the one copy in view, so only that plays. */
  renderItem: (item: Item, index: number, isShown: boolean, isCopy: boolean) => ReactNode;
  firstPage?: number;
  /** Over the foot of the pages, or in a row of their own. */
  dots?: 'over' | 'below';
  /** Lifts dots that lie over the pages. */
  dotsBottom?: number;
  dotColor?: string;
  activeDotColor?: string;
  /** Previous and next buttons at the sides. */
  arrows?: boolean;
  loop?: boolean;
  /** Turns by itself after so many seconds, while its screen is in front and no finger is on it. */
  autoTurn?: number;
  /** No finger turns it. */
  locked?: boolean;
  onPageChange?: (page: number) => void;
  /** Narrower pages are centred, and their neighbours peek in. */
  itemWidth?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PagerHandle>;
};

// Browsers don't tell when a row has come to rest.
const REST_AFTER = 120;

/** Pages side by side, in reading order. It is as high as its highest page, unless `style` gives a height. */
export function Pager<Item>(props: Props<Item>) {
  // Another number of pages moves every offset, so the row starts anew.
  return props.data.length > 0 && <Row key={props.data.length} {...props} />;
}

function Row<Item>({
  data,
  renderItem,
  firstPage = 0,
  arrows,
  loop,
  autoTurn,
  locked = false,
  onPageChange,
  itemWidth,
  style,
  ref,
  ...look
}: Props<Item>) {
  const count = data.length;
  const [width, setWidth] = useState(Constants.width);
  const [place, setPlace] = useState(Math.max(0, Math.min(firstPage, count - 1)));
  const [isHeld, setHeld] = useState(false);
  const isInFront = useIsInFront();
  const scroller = useRef<ScrollViewInstance>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);

  const pageWidth = Math.min(itemWidth ?? width, width);
  const row = { count, pageWidth, loops: !!loop && count > 1, isRTL: direction.isRTL };
  const page = pageAt(place, row);

  const scrollTo = (to: number, animated: boolean) => scroller.current?.scrollTo({ x: offsetOf(to, row), animated });
  const goTo = (to: number) => scrollTo(placeAt(offsetOf(to, row), row), true);
  useImperativeHandle(ref, () => ({ goTo }));

  function follow(offset: number) {
    const reached = placeAt(offset, row);
    const reachedPage = pageAt(reached, row);
    setPlace(reached);
    if (reachedPage !== page) onPageChange?.(reachedPage);
    clearTimeout(resting.current);
    const restsOnCopy = reached !== reachedPage && Math.abs(offset - offsetOf(reached, row)) < 2;
    if (restsOnCopy) resting.current = setTimeout(() => scrollTo(reachedPage, false), REST_AFTER);
  }
  useEffect(() => () => clearTimeout(resting.current), []);

  const turn = useEvent(() => scrollTo(row.loops ? page + 1 : (page + 1) % count, true));
  useEffect(() => {
    if (!autoTurn || count < 2 || isHeld || !isInFront) return;
    const timer = setInterval(turn, autoTurn * 1000);
    return () => clearInterval(timer);
  }, [autoTurn, count, isHeld, isInFront, page, turn]);

  // A page that was being turned would stay where it is.
  const settle = useEvent(() => scrollTo(place, true));
  useEffect(() => {
    if (locked) settle();
  }, [locked, settle]);

  return (
    <View style={style}>
      <PagingView
        ref={scroller}
        scrollEnabled={!locked}
        pageWidth={pageWidth}
        inset={(width - pageWidth) / 2}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        contentContainerStyle={direction.isRTL && styles.reversed}
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
        onContentSizeChange={(contentWidth) => contentWidth > 0 && scrollTo(page, false)}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // While the width is changing, an offset says nothing about the page.
          if (Math.abs(layoutMeasurement.width - width) < 1) follow(contentOffset.x);
        }}
        onTouchStart={() => setHeld(true)}
        onTouchEnd={() => setHeld(false)}
        onTouchCancel={() => setHeld(false)}
        onScrollBeginDrag={() => setHeld(true)}
        onScrollEndDrag={() => setHeld(false)}
      >
        {placesOf(row).map((at) => {
          const index = pageAt(at, row);
          const item = data[index];
          return (
            <Page key={at} aria-hidden={at !== index} style={{ width: pageWidth }}>
              {item !== undefined && renderItem(item, index, at === place, at !== index)}
            </Page>
          );
        })}
      </PagingView>
      {arrows && (row.loops || page > 0) && <Arrow to="previous" onPress={() => goTo(page - 1)} />}
      {arrows && (row.loops || page < count - 1) && <Arrow to="next" onPress={() => goTo(page + 1)} />}
      {look.dots && count > 1 && <Dots {...look} count={count} page={page} onPress={goTo} />}
    </View>
  );
}

function Arrow({ to, onPress }: { to: 'previous' | 'next'; onPress: () => void }) {
  return (
    <Touchable aria-label={t(`a11y.${to}`)} onPress={onPress} style={[styles.arrow, styles[to]]}>
      <Glyph name={to === 'next' ? 'right' : 'left'} size={32} color={Colors.positive} mirror />
    </Touchable>
  );
}

type DotsProps = Pick<Props<unknown>, 'dots' | 'dotsBottom' | 'dotColor' | 'activeDotColor'> & {
  count: number;
  page: number;
  onPress: (page: number) => void;
};

function Dots({ dots, dotsBottom = 0, dotColor, activeDotColor, count, page, onPress }: DotsProps) {
  const over = dots === 'over';
  const active = activeDotColor ?? (over ? Colors.light : Colors.positive);
  const idle = dotColor ?? (over ? Colors.backgroudGreylight : Colors.stabledark);
  return (
    <View style={[styles.dots, over && [styles.over, { bottom: dotsBottom }]]}>
      {Array.from({ length: count }, (_, index) => (
        <Touchable
          key={index}
          aria-label={t('a11y.page', { page: index + 1, pages: count })}
          aria-selected={index === page}
          onPress={() => onPress(index)}
          style={styles.dotArea}
        >
          <View style={[styles.dot, over && styles.outlined, { backgroundColor: index === page ? active : idle }]} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  reversed: { flexDirection: 'row-reverse' },
  arrow: { position: 'absolute', top: '50%', marginTop: -22, padding: 6 },
  previous: { start: 4 },
  next: { end: 4 },
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', pointerEvents: 'box-none' },
  over: { position: 'absolute', start: 0, end: 0 },
  dotArea: { paddingHorizontal: 4, paddingVertical: 10 },
  outlined: { boxShadow: '0 0 2px 1px #0005' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
