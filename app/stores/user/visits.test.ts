/*
 * Checks what a visit of the profile asks for and takes over, and what the phone does when the
 * server refuses the account's record. Gates hold a reply back so that other calls can overtake
 * it, and counting requests shows which visits share one load. The refusal tests script the
 * record's route before the start, since the first refresh already notes the status from which
 * `mustLogInAgain` follows.
 */
import { backend, gate, restartApp, startApp, until } from '@test/stores';

import { awardPoints } from '../../../server/accounts/points';
import { ConfigStore, PopUpsStore, UserStore } from '..';

const RECORD = 'GET /users/501';
const sara = () => backend.world.users[0]!;

test('a visit of the profile brings points and balance and nothing else, and asks no more while it waits', async () => {
  await startApp({ member: true });
  // The start's last request, which waits for a pause in the typing.
  await until(() => backend.requests('/search_results.json').length);
  const before = backend.requests().length;
  const { points } = UserStore.account;
  awardPoints(sara(), 'reservation');
  sara().walletBalance = 80;

  const slow = gate();
  backend.script(RECORD, { delay: slow.closed });
  const visits = [UserStore.visitProfile(), UserStore.visitProfile()];
  // The balance arrives while the record is still held back, so neither waits for the other. Three
  // overlapping visits make two requests in all, and one after they have ended makes two more.
  await until(() => ConfigStore.wallet_balance === 80);
  visits.push(UserStore.visitProfile());
  slow.open();
  await Promise.all(visits);
  expect(UserStore.account.points).toBe((points ?? 0) + 100);
  expect(backend.requests().slice(before)).toHaveLength(2);

  await UserStore.visitProfile();
  expect(backend.requests().slice(before)).toHaveLength(4);
});

test('a visit whose answer is late holds up no save, and puts back no older points', async () => {
  await startApp({ member: true });
  const slow = gate();
  backend.script(RECORD, { delay: slow.closed });
  const asked = backend.requests(RECORD).length;
  const visit = UserStore.visitProfile();
  await until(() => backend.requests(RECORD).length > asked);
  await UserStore.saveDetails({ name: 'Sara Saleh' });
  // The points go from 160 to 260 and `updateUser` brings them in. The visit asked earlier but is
  // answered last, and must not set them back.
  awardPoints(sara(), 'reservation');
  await UserStore.updateUser();
  slow.open();
  await visit;
  expect([sara().name, UserStore.account.points]).toEqual(['Sara Saleh', 260]);
});

// Only a member's 401 asks for a new log-in. In each case the family keeps its stored account, and
// the invalid phone number in the configuration raises no doubt on top.
describe('a record that the server refuses', () => {
  test.each([
    ['a member, with 401', { member: true }, 401, true],
    ['a member, with 403', { member: true }, 403, false],
    ['a member, with 404', { member: true }, 404, false],
    ['a guest, with 401', { member: true, account: { is_guest: true } }, 401, false],
  ])('to %s', async (_, family, status, mustLogInAgain) => {
    backend.script(RECORD, { status, times: Infinity });
    backend.script('/app_configurations', { body: { user_phone_valid: false }, times: Infinity });
    await startApp(family);
    expect(UserStore).toMatchObject({ mustLogInAgain, isLoggedIn: true, account: { name: 'Sara Ahmed' } });
    expect(PopUpsStore.doubts).toBeNull();
  });

  test('asks for no log-in once there was one, until the next start, nor once the server gives it again', async () => {
    const mend = backend.script(RECORD, { status: 401, times: Infinity });
    await startApp({ member: true });
    await UserStore.login('sara@example.test', 'family123');
    await UserStore.visitProfile();
    // The refusal stays noted, but a log-in since the start silences the request. A restart
    // forgets that log-in, so the request returns until the server gives the record again.
    expect(UserStore).toMatchObject({ mustLogInAgain: false, atServer: { refusal: 401 } });
    await restartApp();
    expect(UserStore.mustLogInAgain).toBe(true);
    mend();
    await UserStore.visitProfile();
    expect(UserStore.mustLogInAgain).toBe(false);
  });
});
