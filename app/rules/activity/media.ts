export const isVideo = (address: string) => address.includes('.mp4');

export type Finger = { x: number; y: number };
/** `x` and `y` are how far the picture's middle is moved. */
export type Zoom = Finger & { scale: number };

export const UNZOOMED: Zoom = { scale: 1, x: 0, y: 0 };
const CLOSEST = 3;

const within = (value: number, least: number, most: number) => Math.min(most, Math.max(least, value));
const spanOf = ([first, second]: Finger[]) =>
  first && second ? Math.hypot(first.x - second.x, first.y - second.y) : 0;
const middleOf = (fingers: Finger[], axis: keyof Finger) =>
  fingers.reduce((sum, finger) => sum + finger[axis], 0) / fingers.length;

/** The zoom once the fingers have moved. The picture's edges never come into its window. */
export function zoomAfter(zoom: Zoom, from: Finger[], to: Finger[], window: { width: number; height: number }): Zoom {
  // A finger that is put down or lifted moves the middle, but mustn't move the picture.
  if (from.length !== to.length || to.length === 0) return zoom;
  const scale = spanOf(from) > 0 ? within((zoom.scale * spanOf(to)) / spanOf(from), 1, CLOSEST) : zoom.scale;
  const moved = (axis: keyof Finger, side: number) => {
    const room = (side * (scale - 1)) / 2;
    return room && within(zoom[axis] + middleOf(to, axis) - middleOf(from, axis), -room, room);
  };
  return { scale, x: moved('x', window.width), y: moved('y', window.height) };
}
