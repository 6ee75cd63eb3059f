import { phone } from '@test/phone';

const TIME_LIMIT_MS = 600_000;

test.each([
  ['milestones', /^50 Discount/, 'Discount 5%'],
  ['milestones_tasks', /^Challenge 1/, '5/50'],
] as const)(
  'the game "%s" gives its tour, then shows a milestone and the history',
  async (type, milestone, details) => {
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
