/*
 * Plays visits of the prize wheel against a scripted backend and checks which codes stay listed,
 * how many claims were sent and what the player sees. Each test starts with codes 7 and 8, of
 * which 7 is claimed first. openWheel notes the clean-up of each visit, so that none leaves timers
 * behind for the next test.
 */
import { asked, backend, gate, startApp, until } from '@test/stores';

import { DataStore, WheelVisit } from '..';

const CLAIM = /PATCH .*wheel_price_codes/;
const balance = () => backend.world.users.find(({ id }) => id === 501)?.walletBalance;
const listed = () => DataStore.wheelCodes.map(({ id }) => id);
const reaches = (visit: WheelVisit, phase: string) => until(() => visit.state.phase === phase);

const closers: (() => void)[] = [];

function openWheel() {
  const leave = jest.fn();
  // With a duration of 0 the result follows the spin after the 300 ms delay alone, instead of 4300
  // ms.
  const visit = new WheelVisit(leave, 0);
  const close = visit.open();
  closers.push(close);
  return { visit, close, leave };
}

async function play(visit: WheelVisit) {
  await reaches(visit, 'ready');
  visit.spin();
  await reaches(visit, 'result');
}

beforeEach(async () => {
  backend.world.game.wheelCodes.push({ id: 7, userId: 501 }, { id: 8, userId: 501 });
  await startApp({ member: true });
  await DataStore.getWheelData();
});

afterEach(() => closers.splice(0).forEach((close) => close()));

test.each([
  ['a failure', { status: 500 }],
  ['an error page', { body: '<html>' }],
  ['a reply without an id', { body: { id: null } }],
])('%s keeps the code and shows no prize, until a retry wins it', async (_, reply) => {
  const { visit, leave } = openWheel();
  await play(visit);
  backend.script('PATCH /wheel_price_codes/8', reply);
  visit.closeResult();
  await reaches(visit, 'failed');
  visit.spin();
  expect(visit.state).toMatchObject({ phase: 'failed', winner: null });
  expect([asked('alert').length, listed(), balance()]).toEqual([1, [8], 40]);

  // The first call sets the phase to 'claiming' at once, so the second does nothing: the three
  // claims are 7, 8 and 8 again.
  visit.retry();
  visit.retry();
  await play(visit);
  expect([visit.state.winner?.title, listed(), balance()]).toEqual(['15', [], 55]);
  expect(backend.requests(CLAIM)).toHaveLength(3);
  visit.closeResult();
  visit.closeResult();
  expect(leave).toHaveBeenCalledTimes(1);
});

test('a claim that ends after the wheel has closed drops its code, and fails in silence', async () => {
  // The claim begins inside open, before close runs, and spend drops code 7 whether or not a wheel
  // still waits.
  openWheel().close();
  await until(() => listed().length === 1);
  expect(listed()).toEqual([8]);

  backend.script('PATCH /wheel_price_codes/8', { status: 500 });
  openWheel().close();
  // This wheel joins the claim of 8 that the closed one began. Hence two requests in all, and one
  // alert, as the closed visit stays silent.
  const { visit } = openWheel();
  await reaches(visit, 'failed');
  expect(asked('alert')).toHaveLength(1);
  expect(backend.requests(CLAIM)).toHaveLength(2);
});

test('a list that was asked for before the claim does not bring the spent code back', async () => {
  const slow = gate();
  backend.script('GET /wheel_prices', { delay: slow.closed, body: { wheel_price_codes: [{ id: 7 }, { id: 8 }] } });
  const reload = DataStore.getWheelData();
  await reaches(openWheel().visit, 'ready');
  slow.open();
  await reload;
  expect(listed()).toEqual([8]);
});

test('a prize that is not on the wheel is shown without a spin', async () => {
  // No prize on the wheel has id 99, so winnerIndex is -1 and spin goes straight to the result.
  backend.script('PATCH /wheel_price_codes/7', { body: { id: 99, title: 'A kite', subtitle: null } });
  const { visit } = openWheel();
  await reaches(visit, 'ready');
  visit.spin();
  expect(visit.state).toMatchObject({ phase: 'result', spin: null, winner: { title: 'A kite' } });
});
