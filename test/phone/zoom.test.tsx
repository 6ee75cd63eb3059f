/*
 * Feeds made-up touches to the first photo of a Lightbox and watches whether the pages can still
 * be scrolled. The steps depend on each other: the second pinch starts from the zoom that the
 * first has left.
 */
import { act, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

import { Lightbox } from '@/components/photos/Lightbox';
import { Zoomable } from '@/components/photos/Zoomable';

let now = 0;
/**
 * The fingers lie at one height, so their distance is the difference across. Every event gets a
 * later time than the one before.
 */
const touching = (...across: number[]) => ({
  nativeEvent: { touches: across.map((pageX) => ({ pageX, pageY: 100 })) },
  touchHistory: { touchBank: [], numberActiveTouches: across.length, mostRecentTimeStamp: (now += 1) },
});

test('the page turns neither under two fingers nor while its photo is zoomed', async () => {
  render(
    <Lightbox slides={['https://example.test/1.jpg', 'https://example.test/2.jpg']} opened={0} onClose={() => {}} />,
  );
  // The icons' font is loaded.
  await act(async () => {});
  const turns = () => screen.UNSAFE_getByType(ScrollView).props.scrollEnabled;
  const [photo] = screen.UNSAFE_getAllByType(Zoomable)[0]?.findAll(({ props }) => props.onResponderGrant) ?? [];
  const fingers = (event: 'Grant' | 'Move' | 'End', ...across: number[]) =>
    act(() => photo?.props[`onResponder${event}`](touching(...across)));

  expect(turns()).toBe(true);
  fingers('Grant', 100, 200);
  expect(turns()).toBe(false);
  // The distance grows from 100 to 200, which zooms in.
  fingers('Move', 50, 250);
  fingers('End');
  expect(turns()).toBe(false);

  fingers('Grant', 50, 250);
  // From 200 down to 20, far enough to undo the zoom, so the pages turn again.
  fingers('Move', 140, 160);
  fingers('End');
  expect(turns()).toBe(true);
});
