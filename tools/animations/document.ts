import { at } from '../../server/pictures/shapes';
import { outlines, still } from './outlines';

type Pair = [number, number];

/** One value, or values by frame. */
type Track<T> = T | Record<number, T>;

export interface Layer {
  /** SVG text; it turns and grows about its origin. Without it the layer only carries others. */
  art?: string;
  position?: Track<Pair>;
  /** Per cent. */
  scale?: Track<Pair>;
  rotation?: Track<number>;
  opacity?: Track<number>;
  /** At an even speed, instead of easing from value to value. */
  steady?: boolean;
  /** The index of the layer that carries this one. */
  carrier?: number;
}

export interface Film {
  w: number;
  h: number;
  rate: number;
  frames: number;
  /** From the back to the front. */
  layers: Layer[];
}

export const evenly = (percent: number): Pair => [percent, percent];

function track(value: Track<Pair> | Track<number>, steady = false) {
  if (typeof value === 'number' || Array.isArray(value)) return still(value);
  const pull = steady ? 0 : 0.42;
  const easing = { o: { x: pull, y: 0 }, i: { x: 1 - pull, y: 1 } };
  return { a: 1, k: Object.entries(value).map(([frame, key]) => ({ t: Number(frame), s: [key].flat(), ...easing })) };
}

/** A shared drawing is cut off at the edges of its sheet, so its origin lies in the middle of a large one. */
const sheet = 1400;

export function toDocument(name: string, { w, h, rate, frames, layers }: Film) {
  const arts = layers.flatMap(({ art }) => art ?? []);
  const shared = [...new Set(arts.filter((art, index) => arts.indexOf(art) !== index))];

  function toLayer(layer: Layer, index: number) {
    const { art, position = [0, 0], scale = evenly(100), rotation = 0, opacity = 100, steady, carrier } = layer;
    const reused = art !== undefined && shared.includes(art);
    const content = reused
      ? { ty: 0, refId: `art${shared.indexOf(art)}`, w: sheet, h: sheet }
      : art
        ? { ty: 4, shapes: outlines(art) }
        : { ty: 3 };
    return {
      ind: index + 1,
      ...content,
      parent: carrier === undefined ? undefined : carrier + 1,
      ks: {
        a: still(evenly(reused ? sheet / 2 : 0)),
        p: track(position, steady),
        s: track(scale, steady),
        r: track(rotation, steady),
        o: track(opacity, steady),
      },
      ip: 0,
      op: frames,
      st: 0,
    };
  }

  const assets = shared.map((art, index) => ({
    id: `art${index}`,
    layers: [toLayer({ art: at(sheet / 2, sheet / 2, 1, art) }, 0)],
  }));
  return { v: '5.7.0', fr: rate, ip: 0, op: frames, w, h, nm: name, assets, layers: layers.map(toLayer).reverse() };
}
