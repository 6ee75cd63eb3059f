/*
 * Draws three pictures for each of ten counting cards: the things to count, the numeral and a
 * reward medal. The table `cards` drives all of them, and a card's position plus one is its
 * number. The things are SVG text around the origin, which lets the picture and the reward place
 * the same ones at different scales. A thing is asked for by its index, so its colour can change
 * along the row.
 */
import { confetti, face, hotAirBalloon } from '../../../server/pictures/figures';
import {
  at,
  blue,
  box,
  brown,
  circle,
  clip,
  coral,
  cream,
  cycle,
  deep,
  fade,
  ink,
  join,
  leaf,
  line,
  night,
  orange,
  oval,
  pair,
  pink,
  purple,
  red,
  shape,
  star,
  teal,
  times,
  turn,
  white,
  yellow,
  type Choices,
} from '../../../server/pictures/shapes';
import { drawing, lettering, type Drawings } from '../drawing';
import { rays } from './game';

// The things to count are drawn within 100 × 100 around the origin.
const eyes = (x: number, y: number, r: number) =>
  pair(circle(x, y, r, ink), circle(x - r / 3, y - r / 3, r / 3, white));

/**
 * The mane is painted first, and the face covers its inner half. The circles lie 36 out with a
 * radius of 14, so they reach exactly to the sheet's limit of 50.
 */
const lion = join(
  times(12, (index) => turn(index * 30, circle(0, -36, 14, index % 2 ? orange : '#E8772A'))),
  pair(circle(23, -24, 10, yellow), circle(23, -24, 5, coral)),
  circle(0, 0, 33, yellow),
  oval(0, 14, 16, 13, cream),
  eyes(13, -6, 4),
  pair(fade(0.35, circle(22, 8, 5, red))),
  shape('M-5 5H5L0 11Z', brown, 3),
  pair(line('M0 11V15Q4 22 10 16', brown, 2)),
);

/**
 * The beak comes before the head, which hides its root: the head reaches to x 39, the beak begins
 * at about 34.
 */
const duck = join(
  shape('M36-26Q54-26 50-17Q44-12 34-14Z', orange, 2),
  shape('M-46-6Q-30 6-8 0L30-4C52 22 30 44-4 44C-34 44-48 22-46-6Z', yellow, 3),
  circle(16, -20, 23, yellow),
  shape('M-22 14Q0 8 12 18C6 36-18 34-22 14Z', '#F0A11F', 2),
  circle(23, -25, 3.8, ink),
  circle(22, -26.3, 1.3, white),
  fade(0.35, circle(17, -12, 5, red)),
);

const fish = (fill: string) =>
  join(
    shape('M-22 0L-46-20Q-40 0-46 20ZM-12-22Q4-44 20-22Z', fill, 4),
    oval(8, 0, 39, 28, fill),
    fade(0.8, line('M-12-17Q-4 0-12 17M4-22Q14 0 4 22', white, 5)),
    circle(28, -7, 7, white),
    circle(29, -7, 4, ink),
    line('M30 10Q35 13 39 8', ink, 2.5),
  );

const apple = join(
  line('M0-24Q0-36-6-44', brown, 5),
  shape('M3-32Q10-50 30-44Q24-26 3-32Z', leaf, 2),
  shape('M0-22C30-40 52-12 38 20C28 46 10 46 0 41C-10 46-28 46-38 20C-52-12-30-40 0-22Z', red),
  at(0, 2, 1.6, face()),
  fade(0.5, line('M-31-4Q-29-14-20-17', white, 4)),
);

/**
 * The body is painted last, over the inner edges of the wings.
 */
const butterfly = (fill: string) =>
  join(
    pair(
      circle(21, 22, 19, fill),
      at(25, -13, 1, turn(30, oval(0, 0, 21, 26, fill))),
      circle(28, -17, 9, white),
      circle(23, 24, 6, yellow),
      line('M2-26Q4-38 11-43', ink, 3),
    ),
    box(-6, -20, 12, 54, ink, 6),
    circle(0, -22, 9, ink),
  );

const iceCream = (fill: string) =>
  join(
    shape('M-22 0H22L0 48Z', '#E9A85B', 4),
    line('M-14 12L7 28M14 12L-7 28', '#C9823A', 2.5),
    circle(0, -16, 26, fill),
    circle(0, 1, 11, fill),
    pair(circle(19, -1, 11, fill)),
    at(0, -18, 1.2, face()),
    circle(0, -44, 6, red),
  );

const ladybird = join(
  pair(line('M30-8L43-14M34 12H47M28 30L39 39M7-36L14-47', ink, 4)),
  circle(0, -23, 19, ink),
  pair(circle(8, -31, 4, white)),
  circle(0, 11, 36, red),
  line('M0-23V45', ink, 3),
  pair(circle(16, -3, 6.5, ink), circle(17, 23, 7.5, ink)),
);

/**
 * Six petals at steps of 60° reach 29 + 18 = 47 from the middle, within the limit of 50.
 */
const blossom = (fill: string) =>
  join(
    times(6, (index) => turn(index * 60, circle(0, -29, 18, fill))),
    circle(0, 0, 22, yellow),
    at(0, -4, 1.15, face()),
  );

const smilingStar = join(star(0, 4, 44, yellow), at(0, 0, 1.35, face()));

/**
 * Turns a drawer that takes a colour into one that takes an index, as `thing` expects. A list may
 * be shorter than the card's number: the seven ice creams share three colours.
 */
const inTurn = (draw: (fill: string) => string, colours: Choices<string>) => (index: number) =>
  draw(cycle(colours, index));

/** `rows` lays the things out as on dice and ten-frames, which a child takes in at a glance. */
const cards: { rows: number[]; ground: string; thing: (index: number) => string }[] = [
  { rows: [1], ground: '#DDF3D0', thing: () => lion },
  { rows: [2], ground: '#BFE7FA', thing: () => duck },
  {
    rows: [1, 2],
    ground: '#FFE2A8',
    thing: inTurn((fill) => at(0, 50, 1.04, hotAirBalloon(fill)), [red, purple, teal]),
  },
  { rows: [2, 2], ground: '#CDF1F5', thing: inTurn(fish, [orange, purple, blue, red]) },
  { rows: [2, 1, 2], ground: '#EAF7D5', thing: () => apple },
  { rows: [3, 3], ground: '#FFE9EF', thing: inTurn(butterfly, [purple, teal, red, blue, orange]) },
  { rows: [2, 3, 2], ground: '#E6E0FB', thing: inTurn(iceCream, [pink, white, '#7FDAD3']) },
  { rows: [3, 2, 3], ground: '#D3F0C8', thing: () => ladybird },
  { rows: [3, 3, 3], ground: '#D9F3FB', thing: inTurn(blossom, [red, purple, pink, orange]) },
  { rows: [3, 4, 3], ground: night, thing: () => smilingStar },
];

/**
 * Derived from the table, so a changed field there reaches `pictureCard` and `reward` without a
 * second declaration.
 */
type Card = (typeof cards)[number];

function pictureCard({ rows, ground, thing }: Card) {
  // Shares 132 of the 150 points among the longest row or the number of rows, whichever is
  // greater. Rows of 3, 4, 3 get 132 / 4 = 33; a single thing is held at 120.
  const pitch = Math.min(120, 132 / Math.max(rows.length, ...rows));
  // Centres every row on 75, then the rows as a block. The factor 1.8 applies when three rows hold
  // at most two things, which here is only 2, 1, 2: with a pitch of 44 the outer ones stand at x
  // 35.4 and 114.6, like the five on a die. The places keep reading order, which sets the index
  // and thereby the colour.
  const places = rows.flatMap((length, row) =>
    Array.from({ length }, (_, column) => ({
      x: 75 + (column - (length - 1) / 2) * pitch * (rows.length === 3 && Math.max(...rows) === 2 ? 1.8 : 1),
      y: 75 + (row - (rows.length - 1) / 2) * Math.min(pitch * 1.25, 132 / rows.length),
    })),
  );
  // Dividing by 110 rather than 100 leaves a gap: at a pitch of 44 a thing of 100 becomes 40 wide.
  return drawing(
    150,
    150,
    box(0, 0, 150, 150, ground, 5),
    ...places.map(({ x, y }, index) => at(x, y, pitch / 110, thing(index))),
  );
}

/** In other colours than the pictures, so that only counting finds a pair. */
const colourOf = (number: number) => cycle([deep, red, purple, orange, blue, leaf, '#E2679A'], number);

/**
 * Ground and numeral share one colour, held apart by the white disc. The faded disc 5 points lower
 * is its shadow. Two digits need the smaller size to fit.
 */
const numberCard = (number: number) =>
  drawing(
    150,
    150,
    box(0, 0, 150, 150, colourOf(number), 5),
    fade(0.3, confetti(150, 150, 22, [white])),
    fade(0.18, circle(75, 79, 54, ink)),
    circle(75, 74, 54, white),
    lettering(String(number), 75, 75, number > 9 ? 80 : 100, colourOf(number)),
  );

/** The number as a medal, with its things dancing around it. */
function reward({ ground, thing }: Card, number: number) {
  // One or two things would look lost on a ring, so they stand in a row above the medal, which
  // moves down by 50 to make room.
  const tooFewForARing = number < 3;
  const dancer = (index: number) => {
    // Two things stand at x −41 and 41, and at 0.74 they are 74 wide, which leaves 8 between them.
    // A single one stands at 0.
    if (tooFewForARing) return at((index - (number - 1) / 2) * 82, -32, number === 1 ? 1.1 : 0.74, thing(index));
    // Starts at the top and runs clockwise: of four things, the second has an angle of 90° and
    // lands at 67, 0.
    const angle = (index / number) * 2 * Math.PI;
    // From eight things on the size shrinks with the number. Ten get 0.37, so 37 wide, while
    // neighbours on the ring are about 41 apart.
    return at(Math.sin(angle) * 67, -Math.cos(angle) * 67, Math.min(0.52, 3.7 / number), thing(index));
  };
  // The clip keeps the rays, which reach 100, inside the disc of 96 so that the yellow rim stays
  // whole. The medal is painted last, in front of the things.
  return drawing(
    200,
    200,
    at(
      100,
      100,
      1,
      circle(0, 0, 100, yellow),
      clip(
        'disc',
        circle(0, 0, 96, white),
        circle(0, 0, 96, ground),
        fade(ground === night ? 0.1 : 0.5, rays(100, white)),
      ),
      times(number, dancer),
      at(
        0,
        tooFewForARing ? 50 : 0,
        0.94,
        star(0, 0, 38, yellow, 14, 0.88),
        circle(0, 0, 32, colourOf(number)),
        lettering(String(number), 0, 1, number > 9 ? 44 : 56, white),
      ),
    ),
  );
}

/**
 * The index starts at 0 and the names at 1, so the third card gives `picture3`, `number3` and
 * `reward3`. The number is never read from `rows`: their sum must equal the card's position, or
 * the picture and the numeral disagree.
 */
export const cardGame: Drawings = Object.fromEntries(
  cards.flatMap((card, index) => [
    [`picture${index + 1}`, pictureCard(card)],
    [`number${index + 1}`, numberCard(index + 1)],
    [`reward${index + 1}`, reward(card, index + 1)],
  ]),
);
