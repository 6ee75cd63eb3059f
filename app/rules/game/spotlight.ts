/** The hole in the dimmed screen, measured from the window's top left corner in both directions. */
export type Spot = { x: number; y: number; radius: number };
export type CardSide = 'above' | 'below';

const AIR = 10;
const GAP = 14;

/** A mere point gets no hole. */
export function spotAround(x: number, y: number, width: number, height: number): Spot {
  const size = Math.max(width, height);
  return { x: x + width / 2, y: y + height / 2, radius: size > 2 ? size / 2 + AIR : 0 };
}

export function spotBetween(from: Spot, to: Spot, share: number): Spot {
  const mix = (key: keyof Spot) => from[key] + (to[key] - from[key]) * share;
  return { x: mix('x'), y: mix('y'), radius: Math.max(0, mix('radius')) };
}

/** Where a card begins: beside its spot, but never so that a part of it leaves the room. */
export function cardTop(spot: Spot, side: CardSide, height: number, room: { top: number; bottom: number }): number {
  const reach = spot.radius > 0 ? spot.radius + GAP : 0.14 * room.bottom;
  const wanted = side === 'below' ? spot.y + reach : spot.y - reach - height;
  return Math.min(Math.max(wanted, room.top + GAP), room.bottom - GAP - height);
}
