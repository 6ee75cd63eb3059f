/*
 * Plays a random history of user actions for each seed, on a line that fails now and then, and
 * checks that phone and server end up agreeing. Each step acts on the app and notes in `last` and
 * `city` what must hold afterwards. City and language are compared after every step. The rest is
 * compared once, after a new log-in or a restart and a last save.
 */
import { disturb, drawing, seeds, STEPS } from '@test/histories';
import { backend, pause, restartApp, startApp, until } from '@test/stores';

import type { Child } from '@/types/account';

import { DataStore, noteHomeInFront, UserStore } from '..';

const GET = /GET .*users.501/;
const SAVE = /PATCH .*users.501/;
const HEARTS = [501, 502, 503, 504];
const OTHER_HEARTS = [601, 602, 603];
const CITIES = [1, 2, 9];

const sara = () => backend.world.users[0]!;
/**
 * A new entry goes to the end: 501 toggled in [501, 502] leaves [502], and toggled again gives
 * [502, 501].
 */
const toggled = <Entry>(list: Entry[], entry: Entry) =>
  list.includes(entry) ? list.filter((other) => other !== entry) : [...list, entry];
const without = (children: Child[], gone?: Child) => children.filter((child) => child !== gone);
const nameless = { lastname: '', date_of_birth: '20201105' };

/** What waits for half a second waits here until `timePasses`, so that a history always runs the same way. */
const waiting: (() => void)[] = [];
const isIdle = () => UserStore.saveQuietly({ ifChanged: true });
/**
 * `splice(0)` empties the list before the tasks run, so a task that starts a new wait puts it in
 * line for the next call instead of prolonging this one.
 */
async function timePasses() {
  for (const task of waiting.splice(0)) task();
  await isIdle();
}

beforeEach(() => {
  // The real function is taken before the spy replaces it; otherwise the mock would call itself
  // for waits other than 500 ms.
  const { setTimeout } = globalThis;
  waiting.length = 0;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation(((task: () => void, ms: number) =>
      ms === 500 ? waiting.push(task) : setTimeout(task, ms)) as typeof setTimeout);
});
afterEach(() => {
  jest.spyOn(globalThis, 'setTimeout').mockRestore();
  jest.spyOn(Date, 'now').mockRestore();
});

/** One phone on a bad line, and another one that saves at once. */
test.each(seeds)('what was changed last holds on the phone and at the server (%i)', async (seed) => {
  const pick = drawing(seed);
  await startApp({ member: true });
  await isIdle();
  // The expected account. Hearts, names and participants enter it at once, because such an edit
  // has to survive a failed save. What goes through a form, in `details` and `children`, enters
  // only after the save was accepted.
  const last = { name: 'Sara Ahmed', phone: sara().phone, hearts: [] as number[], children: ['Adam', 'Lina'] };
  /** What the phone must show. It may take over the account's city once after each start. */
  const city = { here: 1, ofAccount: 1, mayFollow: true };
  let count = 0;
  let clock = Date.now();
  // The clock stands still except in `elsewhere`, which moves it on by a minute.
  jest.spyOn(Date, 'now').mockImplementation(() => clock);

  const steps = {
    heart() {
      const id = pick(...HEARTS);
      UserStore.toggleFavorite({ id });
      last.hearts = toggled(last.hearts, id);
    },
    name() {
      last.name = `Sara ${++count}`;
      UserStore.editAccount({ name: last.name });
    },
    async details() {
      const phone = `+97150000000${++count % 10}`;
      const isSaved = UserStore.saveDetails({ phone }).then(
        () => true,
        () => false,
      );
      // A heart pressed while the form is being saved must last, even when that save fails and the
      // form's values are taken back.
      if (pick(true, false)) steps.heart();
      if (await isSaved) last.phone = phone;
    },
    async children() {
      const { children } = UserStore.account;
      const list = pick(true, false)
        ? [...children, { ...nameless, firstname: `Child ${++count}` }]
        : without(children, pick(undefined, ...children));
      const isSaved = UserStore.saveChildren(list, 'profile').then(
        () => true,
        () => false,
      );
      if (await isSaved) {
        // Only the difference between the two lists goes into `last`. A child added elsewhere that
        // this phone hasn't seen yet is in neither list, and must stay.
        const gone = children.filter((child) => !list.includes(child)).map(({ firstname }) => firstname);
        const added = list.filter((child) => !children.includes(child)).map(({ firstname }) => firstname!);
        last.children = [...last.children.filter((name) => !gone.includes(name)), ...added];
      }
    },
    async elsewhere() {
      await isIdle();
      // Puts the change made elsewhere clearly after those made on this phone so far.
      clock += 60_000;
      const [id, firstname] = [pick(...OTHER_HEARTS), `Child ${++count}`];
      last.hearts = toggled(last.hearts, id);
      last.children.push(firstname);
      sara().favoriteIds = toggled(sara().favoriteIds, id);
      sara().children = [...sara().children, { ...nameless, firstname, id: ++backend.world.accounts.lastId }];
      // One that was chosen here and is still on its way comes later.
      if ('tenant' in UserStore.unsaved) return;
      city.ofAccount = pick(...CITIES);
      // The account's language may turn to Arabic here, yet the phone has to stay English, as the
      // check after each step demands.
      Object.assign(sara(), { cityId: city.ofAccount, locale: pick('en', 'ar') });
    },
    async city() {
      const id = pick(...CITIES);
      Object.assign(city, { here: id, ofAccount: id, mayFollow: false });
      await UserStore.chooseCity(
        DataStore.tenants.find((entry) => entry.id === id)!,
        'en',
      );
    },
    home() {
      noteHomeInFront(true);
      noteHomeInFront(false);
      // Whether the phone follows now or not, what it shows counts from here on. The comparison at
      // the end demands that it has followed.
      if (city.mayFollow) city.here = UserStore.account.tenant.id!;
      city.mayFollow = false;
    },
    participant() {
      const firstname = `Child ${++count}`;
      last.children.push(firstname);
      UserStore.editAccount({ children: [...UserStore.account.children, { ...nameless, firstname }] });
    },
    async refresh() {
      const refreshed = pick<() => Promise<unknown>>(UserStore.updateUser, UserStore.visitProfile)().catch(() => {});
      // This edit is made while the record is on its way, and the older values in the reply must
      // not replace it.
      pick(steps.heart, steps.name, steps.participant)();
      await refreshed;
    },
    async restart() {
      await pause(5);
      await restartApp();
      city.mayFollow = true;
    },
    timePasses,
  };

  for (let step = 0; step < STEPS; step++) {
    // Two of the six draws leave the line alone. With `drop: 'after'` the server has handled the
    // request and only its reply is lost.
    const answers = pick({}, {}, { delay: 15 }, { status: 503 }, { drop: 'before' }, { drop: 'after' });
    const refresh = backend.script(GET, answers);
    const mends = [refresh, disturb(pick, SAVE)];
    await pick(...Object.values(steps))();
    // The trouble lasts for one step, so the log-in or restart at the end meets a working server.
    mends.forEach((mend) => mend());
    expect(UserStore.account.tenant).toMatchObject({ id: city.here, locale: 'en' });
  }

  if (pick(true, false)) {
    UserStore.logout();
    window.deviceControls.pressAlertButton('Ok');
    await until(() => !UserStore.isLoggedIn);
    await isIdle();
    await UserStore.login('sara@example.test', 'family123');
    city.mayFollow = true;
  } else {
    await steps.restart();
  }
  await timePasses();
  steps.home();
  expect([city.here, sara().cityId]).toEqual([city.ofAccount, city.ofAccount]);
  const held = ({ name, phone, children }: Pick<typeof UserStore.account, 'name' | 'phone' | 'children'>) => ({
    name,
    phone,
    children: children.map(({ firstname }) => firstname).sort(),
  });
  const expected = { ...held({ ...last, children: [] }), children: last.children.sort() };
  expect([held(sara()), held(UserStore.account)]).toEqual([expected, expected]);
  // `sort` works in place, so the second `last.hearts` is the same, already sorted array. Sorting
  // as text suits these ids, which all have three digits.
  expect(
    [sara().favoriteIds, UserStore.account.favorite_activities.map(({ id }) => id)].map((ids) => ids.sort()),
  ).toEqual([last.hearts.sort(), last.hearts]);
});
