/*
 * Registers one handler twice, as overlapping windows would, and checks that stopping the older
 * leaves the newer to hear a press once.
 */
import { DeviceEventEmitter } from 'react-native';

import { hardwareBack } from '@/platform/hardwareBack';

test('the back button still reaches a window that began to listen before the last one stopped', () => {
  const handler = jest.fn(() => true);
  const stopOld = hardwareBack.listen(handler);
  const stopNew = hardwareBack.listen(handler);
  stopOld();
  DeviceEventEmitter.emit('hardwareBackPress');
  expect(handler).toHaveBeenCalledTimes(1);
  stopNew();
});
