import { needsLoginReminder, trackingStep } from './prompts';

// Zero is even too, so start 0 needs its own exclusion.
test.each([
  [0, null, false, false],
  [2, null, false, true],
  [3, null, false, false],
  [4, 'token', false, false],
  [4, null, true, false],
])('start %p with the token %p, guest %p, reminds: %p', (startups, authentication_token, is_guest, reminds) => {
  expect(needsLoginReminder({ startups, authentication_token, is_guest })).toBe(reminds);
});

// A refusal is raised again at each tenth start, but not at 0; with nothing stored, the start
// doesn't matter.
test.each([
  [null, 1, 'explain'],
  ['allow', 1, 'ask'],
  ['notAllow', 20, 'explain'],
  ['notAllow', 0, null],
  ['notAllow', 11, null],
])('the stored choice %p at start %p leads to %p', (stored, startups, step) => {
  expect(trackingStep(stored, startups)).toBe(step);
});
