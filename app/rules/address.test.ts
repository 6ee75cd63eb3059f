/*
 * Checks that values can't break out of their place in an address.
 */
import { path, withQuery } from './address';

// `URL` resolves dot segments, even those encoded once, so ".." survives only when its percent
// sign is encoded too.
test.each([
  [7, '/users/7/views'],
  ['7/../../admin?x=1#', '/users/7%2F..%2F..%2Fadmin%3Fx%3D1%23/views'],
  ['..', '/users/%252E%252E/views'],
])('the id %p stays one path segment', (id, expected) => {
  expect(new URL(path`/users/${id}/views`, 'http://host').pathname).toBe(expected);
});

// A key already in the address is added again, not replaced.
test.each([
  ['/a', { q: 'x&y=+', 'user[token]': null }, '/a?q=x%26y%3D%2B&user%5Btoken%5D=null'],
  ['/a?tenant_id=1', { tenant_id: 1, page: undefined }, '/a?tenant_id=1&tenant_id=1'],
  ['/a', { page: undefined }, '/a'],
])('%s with %j', (address, values, expected) => {
  expect(withQuery(address, values)).toBe(expected);
});
