/*
 * Runs the older home screens inside the whole app by putting them in the place of NewHome. A test
 * sets MockHome first and then starts the phone, because the start already renders the home. One
 * test follows the feedback question and a weekend search, the other a feed that fails, recovers
 * and reports a tapped card.
 */
import { eventually, phone } from '@test/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import Home from '@/screens/home/Home';
import HomeA from '@/screens/home/HomeA';
import HomeB from '@/screens/home/HomeB';
import { Segment } from '@/services/analytics';
import { goBack } from '@/services/navigation';
import { DataStore, HomeStore, openingCounterStore } from '@/stores';
import type { Activity } from '@/types/activity';

// No route shows these homes, so each stands in for the main one.
let MockHome: ComponentType;
// MockHome is read at each render and not when the mock is made, so a test can still choose the
// home afterwards.
jest.mock('@/screens/home/NewHome', () => ({ __esModule: true, default: () => <MockHome /> }));

const TIME_LIMIT_MS = 600_000;

test(
  'the older home asks for feedback at the twentieth opening, and searches the weekend',
  async () => {
    MockHome = Home;
    await openingCounterStore.restore();
    // With restore stubbed after its one real run, the start can't load a stored count over the
    // 19, and the opening that it adds is the twentieth.
    jest.spyOn(openingCounterStore, 'restore').mockResolvedValue();
    openingCounterStore.set({ openingCount: 19 });
    await phone.start({ member: true }, ({ world }) => void (world.config.home_screen = 1));
    await phone.sees('How can we make TaVO better for you?');
    goBack();

    await DataStore.getHomeData();
    await phone.sees('Browse by category');
    await phone.tap(/^This weekend/);
    await phone.reaches('Search');
    const { searchParams } = DataStore;
    // Both sides are read anew in each try, so the check passes once the tap on the weekend has
    // reached the search parameters.
    await eventually(() => expect(searchParams.endDate).toEqual(searchParams.getNextWeekend().EndWeekEnd));
  },
  TIME_LIMIT_MS,
);

test.each([
  ['homeA', HomeA],
  ['homeB', HomeB],
])(
  '%s loads its feed, again after a failure, and names itself when a card is tapped',
  async (home, Variant) => {
    MockHome = Variant;
    const track = jest.spyOn(Segment, 'track');
    let recover = () => {};
    // The feed answers 500 for as long as the script stands; script returns the function that
    // lifts it. Recovery therefore comes at a chosen moment, after Retry has been seen and before
    // it is tapped.
    await phone.start({}, ({ script }) => void (recover = script(/v2\/.*home/, { status: 500, times: Infinity })));
    await phone.sees('Retry');
    recover();
    await phone.tap('Retry');
    await phone.sees('TaVO Collections');

    // The expected card comes from the store: the first entry of the default bucket that isn't a
    // banner. Its name may stand on the screen more than once, so the first match is pressed, and
    // its id must turn up in the tracked event.
    const entry = HomeStore.buckets
      .find(({ kind }) => kind === 'default')
      ?.activities?.find((one): one is Activity => !one.isBanner);
    const [card] = screen.getAllByText(entry?.name ?? '');
    if (card) fireEvent.press(card);
    await phone.reaches('Activity');
    expect(track).toHaveBeenCalledWith('activitySelected', expect.objectContaining({ activity_id: entry?.id, home }));
  },
  TIME_LIMIT_MS,
);
