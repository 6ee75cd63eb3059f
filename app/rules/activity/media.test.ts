/*
 * Checks pinching and dragging in a window of 400 by 800, with the fingers on one level line.
 */
import { UNZOOMED, zoomAfter, type Zoom } from './media';

const at = (...places: number[]) => places.map((x) => ({ x, y: 100 }));
const doubled = { scale: 2, x: 0, y: 0 };

// From 20 to 400 apart would be 40 times, so 3 is the cap. At scale 2 the picture has 400 / 2 =
// 200 to move, which stops a drag of 390.
test.each<[string, Zoom, number[], number[], Zoom]>([
  ['spreading two fingers zooms in', UNZOOMED, [150, 250], [100, 300], doubled],
  ['it stops at three times', doubled, [190, 210], [0, 400], { scale: 3, x: 0, y: 0 }],
  ['pinching back centres the picture', { scale: 2, x: 80, y: 0 }, [0, 400], [190, 210], UNZOOMED],
  ['one finger moves it up to its edge', doubled, [0], [390], { scale: 2, x: 200, y: 0 }],
  ['lifting a finger moves nothing', doubled, [100, 300], [100], doubled],
])('%s', (_, zoom, from, to, expected) => {
  expect(zoomAfter(zoom, at(...from), at(...to), { width: 400, height: 800 })).toEqual(expected);
});
