/*
 * Plays both types of the game from the tour to a milestone's details and the history, and steps
 * through the long tutorial by itself. The first test runs the whole app against the test server,
 * the second only renders the component.
 */
import { render } from '@testing-library/react-native';

import { phone } from '@test/phone';

import { LongTutorial } from '@/screens/profile/game/tutorial/LongTutorial';

const TIME_LIMIT_MS = 600_000;

test.each([
  ['milestones', /^50 Discount/, 'Discount 5%'],
  ['milestones_tasks', /^Challenge 1/, '5/50'],
] as const)(
  'the game "%s" gives its tour, then shows a milestone and the history',
  async (type, milestone, details) => {
    // The type is set in the server's world as part of the start, so the app finds it with its
    // first requests.
    await phone.start({ city: 2, member: true }, ({ world }) => void (world.game.type = type));
    await phone.tap('Check Your Progress');
    await phone.tap('Next');
    await phone.tap('Skip');
    await phone.tap(milestone);
    await phone.sees(details);
    await phone.tap('Close');
    await phone.tap('TaVO Coins: 5');
    await phone.sees('Daily Login');
  },
  TIME_LIMIT_MS,
);

test('the long tour, which no screen shows, ends after its eleventh step', async () => {
  const onEnd = jest.fn();
  render(<LongTutorial onEnd={onEnd} />);
  // Ten taps lead from the first step to the eleventh, whose button reads Finish instead of Next.
  for (let step = 1; step < 11; step += 1) await phone.tap('Next');
  expect(onEnd).not.toHaveBeenCalled();
  await phone.tap('Finish');
  expect(onEnd).toHaveBeenCalledTimes(1);
});
