import { act } from '@testing-library/react-native';

import { phone } from '@test/phone';

import { open } from '@/services/navigation';
import { DataStore } from '@/stores';

jest.setTimeout(600_000);

test('the wheel spins and shows its prize', async () => {
  await phone.start({ member: true }, ({ world }) => void world.game.wheelCodes.push({ id: 7, userId: 501 }));
  await DataStore.getWheelData();
  act(() => open('WheelNavigator', { screen: 'WheelModal', params: { duration: 0 } }));
  await phone.tap('Spin');
  await phone.sees('Congratulations!');
});
