/*
 * Checks the choices a user makes (favourites, categories, ages, areas and city) along with
 * pictures and coupon codes. The tests act through `UserStore` and look at its state and texts, at
 * the alerts asked for, or at the backend's records. Several restart the app or change the city in
 * between, to show that choices last and stay apart.
 */
import { asked, backend, restartApp, startApp, until } from '@test/stores';

import { files } from '@/platform/files';
import type { Photo } from '@/platform/photos';

import { ConfigStore, DataStore, HomeStore, UserStore } from '..';

const favouriteIds = () => UserStore.account.favorite_activities.map(({ id }) => id);

test('a heart pressed by a visitor opens the log-in and changes nothing', async () => {
  await startApp();
  const open = jest.fn();
  UserStore.toggleFavorite({ id: 501 }, { open });
  expect(open).toHaveBeenCalledWith('LoginNavigator', { screen: 'LoginModal' });
  expect(favouriteIds()).toEqual([]);
});

test('only the first favourite asks for a review, and favourites come back from the server as cards', async () => {
  await startApp({ member: true });
  // The second press on 501 takes it out again, which leaves 502 and 503. Only the first press
  // finds the list empty, so one review is asked for.
  for (const id of [502, 501, 503, 501]) UserStore.toggleFavorite({ id });
  expect(asked('storeReview')).toHaveLength(1);

  // The save runs in the background and must have reached the server before the restart.
  await until(() => backend.world.users[0]?.favoriteIds.length);
  await restartApp();
  expect(favouriteIds()).toEqual([502, 503]);
  // The presses passed nothing but an id, so this picture can only have come from the server.
  expect(UserStore.account.favorite_activities[0]?.attachment).toMatch(/^http/);
});

test('the text of the chosen categories follows the toggles', async () => {
  await startApp();
  const categories = ['Art', 'Sport', 'Water', 'Zoo'].map((name, id) => ({ id, name }));
  DataStore.set({ categories });
  const texts = categories.map((category) => {
    UserStore.toggleCategory(category);
    return UserStore.categoriesText;
  });
  // Four categories are on offer: the second choice reads "one more", the third "2 more", and the
  // fourth completes the set.
  expect(texts).toEqual(['Art', 'Art and one more', 'Art and 2 more', 'All categories']);

  // All four are chosen by now, so toggling all clears them. Below, one age out of many is chosen,
  // and toggling all fills the list up.
  UserStore.toggleAllCategories();
  expect(UserStore.account.categories).toEqual([]);
  UserStore.toggleAge(4);
  UserStore.toggleAllAges();
  expect(UserStore.account.ages).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 99]);
});

test("the city's areas tell what all locations are, also after a restart above a feed", async () => {
  await startApp({ member: true });
  await HomeStore.getAreas();
  UserStore.toggleAllAreas(HomeStore.areas);
  expect(UserStore.locationsText).toBe('All locations');

  await UserStore.saveAccount();
  await restartApp();
  await HomeStore.getAreas();
  expect(UserStore.account.areas.length).toBeGreaterThan(1);
  expect(UserStore.locationsText).toBe('All locations');
  // One area fewer than all, so the text has to name and count them again.
  UserStore.toggleArea(HomeStore.areas[0]!);
  expect(UserStore.locationsText).toMatch(/ and \d more$/);
});

test('in another city the locations are those of that city, and the others stay chosen for the way back', async () => {
  await startApp({ member: true });
  const textIn = async (cityId: number) => {
    await UserStore.chooseCity(
      DataStore.tenants.find(({ id }) => id === cityId)!,
      'en',
    );
    await HomeStore.getAreas();
    return UserStore.locationsText;
  };
  await HomeStore.getAreas();
  UserStore.toggleArea(HomeStore.areas[0]!);
  // The array is filled from left to right, so the first text is read before the city changes.
  // Jumeirah isn't on offer in city 2, and no choice there reads "All locations".
  expect([UserStore.locationsText, await textIn(2)]).toEqual(['Jumeirah', 'All locations']);
  UserStore.toggleAllAreas(HomeStore.areas);
  // Takes the first area out of the full choice, which leaves one to be named and 2 to be counted.
  UserStore.toggleArea(HomeStore.areas[0]!);
  expect([UserStore.locationsText, await textIn(1)]).toEqual(['Al Malqa and 2 more', 'Jumeirah']);
});

test('children and a picture are saved, the picture only when asked for', async () => {
  await startApp({ member: true });
  const children = [{ firstname: 'Noor', date_of_birth: '20210307' }];
  UserStore.editAccount({ children, avatar: `data:image/jpeg;base64,${btoa('picture')}` });
  // The edit holds a new picture, but without `withImage` the save doesn't send it.
  expect((await UserStore.saveAccount())?.data?.avatar_url).toBeNull();

  await UserStore.saveAccount({ withImage: true });
  await UserStore.updateUser();
  expect(UserStore.account.children).toMatchObject([{ firstname: 'Noor', date_of_birth: '2021-03-07' }]);
  expect(UserStore.account.full_avatar_url).toMatch(/^http.+\.jpg$/);
});

test('a picture that comes late replaces no newer one, and enters no other account', async () => {
  const contentOf = (uri: string) => `data:image/jpeg;base64,${btoa(uri)}`;
  // Makes the content tell which picture it came from.
  jest.spyOn(files, 'jpegData').mockImplementation(async (uri) => contentOf(uri));
  await startApp({ member: true });
  const begin = () => {
    let end!: (photo?: Photo) => void;
    // A promise runs its function at once, so `end` is set before `begin` returns. `setPhoto` also
    // numbers the pick right away, so the order of the `begin` calls decides which picture is
    // newer.
    const done = UserStore.setPhoto(new Promise((resolve) => (end = resolve)));
    return (uri?: string) => (end(uri ? { uri, fileName: uri } : undefined), done);
  };
  const [first, second, cancelled, last] = [begin(), begin(), begin(), begin()];
  await cancelled();
  // The second pick arrives before the first. The first has a lower number than the one shown and
  // is dropped; the cancelled third brought no picture and so blocks nothing.
  await second('second');
  await first('first');
  expect(UserStore.account.avatar).toBe(contentOf('second'));

  // The last pick is the newest, so only the change of account can keep it out.
  UserStore.resetAccount();
  await last('last');
  expect(UserStore.account.avatar).toBeNull();
});

// The first four are answers of the server itself, even the one with status 200. The others leave
// open what became of the code, so they must not call it invalid.
test.each([
  ['a refusal', {}, 'Invalid code'],
  ['a refusal without a body', { status: 404, body: '' }, 'Invalid code'],
  ['a reply that holds no coupon', { body: null }, 'Invalid code'],
  ['a refusal with status 200', { body: { error: 'Unknown code' } }, 'Invalid code'],
  ['a busy server', { status: 503 }, 'Oops.. Something went wrong'],
  ["a gateway's page", { status: 502, body: '<html></html>' }, 'Oops.. Something went wrong'],
  ['a cut line', { drop: 'before' }, 'Oops.. Something went wrong'],
] as const)('a code is called invalid only by the server: after %s', async (_, outcome, title) => {
  await startApp({ member: true });
  backend.script('/topup_promo_code', outcome);
  await UserStore.redeemCoupon('NOTHING');
  expect(asked('alert')).toMatchObject([{ title }]);
});

test('a voucher without an amount reads "Activated"; one whose reply was lost shows in the balance', async () => {
  await startApp({ member: true });
  backend.script('/topup_promo_code', { body: { promo_code_id: 7 } });
  await UserStore.redeemCoupon('WELCOME');
  // The server credits the code and only the reply is lost. The reload of the balance after the
  // failure brings it in: 30 and 25 make 55.
  backend.script('/topup_promo_code', { drop: 'after' });
  await UserStore.redeemCoupon('WELCOME25');
  expect(asked('alert')).toMatchObject([{ message: 'Activated' }, { title: 'Oops.. Something went wrong' }]);
  await until(() => ConfigStore.wallet_balance === 55);
});
