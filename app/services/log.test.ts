/*
 * Checks that a logged failure keeps its message on one line while the whole address, query
 * included, becomes `[address]`.
 */
import { log } from './log';

test('no address, which may hold a token, reaches the log', () => {
  const written = jest.spyOn(console, 'log').mockImplementation(() => {});
  log('Open link error:', new Error('Unable to open URL: https://tavo.test/tickets?token=secret'));
  expect(written.mock.calls).toEqual([['Open link error: Unable to open URL: [address]']]);
});
