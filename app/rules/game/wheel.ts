import { query } from '../address';

// Angles are degrees, clockwise from 12 o'clock.
const ONE_TURN = 360;
const GAP_RADIANS = 0.01;

export const segmentAngle = (segments: number) => ONE_TURN / segments;

export type Spin = { from: number; to: number };

/** A full turn for each second, ending with the middle of the winning segment at the top. */
export function spinTo(winnerIndex: number, segments: number, lastAngle: number, duration: number): Spin {
  const turns = Math.round(duration / 1000);
  return { from: lastAngle % ONE_TURN, to: ONE_TURN - winnerIndex * segmentAngle(segments) + ONE_TURN * turns };
}

export function pointAt(angle: number, radius: number) {
  const radians = (angle * Math.PI) / 180;
  return { x: radius * Math.sin(radians), y: -radius * Math.cos(radians) };
}

/** The slices of a ring around the origin: each one's outline, and where and how turned its label stands. */
export function makeWheel(segments: number, inner: number, outer: number) {
  const angle = segmentAngle(segments);
  const margin = (GAP_RADIANS * 180) / Math.PI / 2;
  const at = (degrees: number, radius: number) => {
    const { x, y } = pointAt(degrees, radius);
    return `${x.toFixed(2)} ${y.toFixed(2)}`;
  };
  return Array.from({ length: segments }, (_, index) => {
    const [start, end] = [index * angle + margin, (index + 1) * angle - margin];
    const isLarge = Number(end - start > ONE_TURN / 2);
    const rim = `M${at(start, outer)}A${outer} ${outer} 0 ${isLarge} 1 ${at(end, outer)}`;
    const hub = `L${at(end, inner)}A${inner} ${inner} 0 ${isLarge} 0 ${at(start, inner)}Z`;
    return {
      path: rim + hub,
      centroid: pointAt((index + 0.5) * angle, (inner + outer) / 2),
      labelTurn: (index - 2.5) * angle,
    };
  });
}

export type Mail = { to: string; subject: string; body: string };

export const mailAddress = ({ to, subject, body }: Mail) =>
  `mailto:${encodeURIComponent(to).replace('%40', '@')}?${query({ subject, body })}`;

export const isDateBefore28Feb = (today = new Date()) => today < new Date(2021, 2, 1);
