import { mailAddress, makeWheel, spinTo } from './wheel';

// Four seconds give four turns, so prize 1 of 6 ends at 360 - 60 + 1440 = 1740. The next spin
// starts from 1740 % 360 = 300, the same position without the turns already made. 2400 ms round to
// two turns.
test.each([
  { winner: 1, of: 6, last: 0, ms: 4000, from: 0, to: 1740 },
  { winner: 2, of: 6, last: 1740, ms: 4000, from: 300, to: 1680 },
  { winner: 2, of: 8, last: 0, ms: 4000, from: 0, to: 1710 },
  { winner: 0, of: 8, last: 0, ms: 2400, from: 0, to: 1080 },
])('prize $winner of $of in $ms ms turns the wheel from $from° to $to°', ({ winner, of, last, ms, from, to }) => {
  expect(spinTo(winner, of, last, ms)).toEqual({ from, to });
});

test('slices follow each other clockwise from the top, with their labels turned', () => {
  const quarters = makeWheel(4, 20, 180).map(({ centroid: { x, y } }) => `${Math.round(x)} ${Math.round(y)}`);
  expect(quarters).toEqual(['71 -71', '71 71', '-71 71', '-71 -71']);
  expect(makeWheel(8, 20, 180).slice(0, 2)).toMatchObject([{ labelTurn: -112.5 }, { labelTurn: -67.5 }]);
});

// One slice spans nearly 360 degrees, so its arcs need the large-arc flag; without it SVG would
// draw just the sliver between the two ends.
test('a single prize takes the long way round', () => {
  expect(makeWheel(1, 20, 100)[0]?.path).toContain('M0.50 -100.00A100 100 0 1 1 -0.50 -100.00');
});

test('no part of a mail can add a field to it', () => {
  expect(mailAddress({ to: 'a@b.test?bcc=c', subject: 'I won', body: '10&cc=d' })).toBe(
    'mailto:a@b.test%3Fbcc%3Dc?subject=I%20won&body=10%26cc%3Dd',
  );
});
