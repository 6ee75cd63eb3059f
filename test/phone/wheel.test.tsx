/*
 * Drives the running app through the phone helper: a test starts it, opens a screen by navigation
 * or taps, and waits for what a person would see or hear. Direct looks at the tree serve where the
 * screen alone doesn't show the answer, such as whether a card's gesture is on.
 */
import { act, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { PanGestureHandler } from 'react-native-gesture-handler';

import { eventually, phone } from '@test/phone';

import { goBack, open } from '@/services/navigation';
import { ConfigStore, DataStore } from '@/stores';

// Ten minutes for a test, since each of them starts the whole app.
jest.setTimeout(600_000);

test('the wheel spins, and shows and says its prize', async () => {
  await phone.start({ member: true }, ({ world }) => void world.game.wheelCodes.push({ id: 7, userId: 501 }));
  await DataStore.getWheelData();
  act(() => open('WheelNavigator', { screen: 'WheelModal', params: { duration: 0 } }));
  await phone.tap('Spin');
  await phone.sees('Congratulations!');
  // The dot demands at least one character on the second line, so an announcement without a prize
  // fails.
  const said = expect.stringMatching(/^Congratulations!\n./);
  await eventually(() => expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith(said));
});

test('a finger pulls the wheel and the deal away, but not the log-in', async () => {
  await phone.start({});
  for (const [stack, screenName, isLoose] of [
    ['WheelNavigator', 'WheelModal', true],
    ['DealNavigator', 'DealModal', true],
    ['LoginNavigator', 'LoginModal', false],
  ] as const) {
    act(() => open(stack, { screen: screenName } as never));
    await phone.reaches(screenName);
    const cards = screen.UNSAFE_getAllByType(PanGestureHandler);
    // The screen's name is the key on both sides, so a failure tells which of the three is wrong.
    expect({ [screenName]: cards.some(({ props }) => props.enabled) }).toEqual({ [screenName]: isLoose });
    // Goes back before the next round, since the check takes in the gesture handlers of the whole
    // tree: a loose card left open would count for the log-in, too.
    act(goBack);
  }
});

test('a matched picture makes way for another', async () => {
  await phone.start({});
  // The configuration picks the tab bar, and another bar mounts the home's screens anew.
  await eventually(() => expect(ConfigStore.isSettled).toBe(true));
  await eventually(() => screen.getByRole('tab', { name: 'My Tickets' }));
  act(() => open('MatchingGame'));
  await phone.sees('Reset');
  // A number counts only while both its picture and its label are on the screen.
  const isPair = (id: number) => screen.queryByLabelText(`Picture ${id}`) && screen.queryByLabelText(`Number ${id}`);
  // Takes the lowest such number. Without one, pair is undefined and the first tap looks for
  // "Picture undefined".
  const pair = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].find(isPair);
  await phone.tap(`Picture ${pair}`);
  await phone.tap(`Number ${pair}`);
  await phone.tap('Done');
  await eventually(() => expect(screen.queryAllByLabelText(`Picture ${pair}`)).toHaveLength(0));
  await phone.tap('Reset');
  await eventually(() => screen.getByLabelText(`Picture ${pair}`));
});
