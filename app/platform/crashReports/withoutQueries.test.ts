/*
 * Checks that queries are cut from a message and from a nested address, that the `http.query`
 * field goes entirely, and that a number such as 500 stays.
 */
import { withoutQueries } from './withoutQueries';

test('no token of a query is left anywhere in a crash report', () => {
  const query = 'tenant_id=1&user[authentication_token]=SECRET';
  const report = {
    message: `Failed? GET /api/v1/users/5?${query} timed out`,
    breadcrumbs: [{ data: { url: `https://tavo.test/api/v1/home?${query}`, 'http.query': query, status_code: 500 } }],
  };
  expect(withoutQueries(report)).toEqual({
    message: 'Failed? GET /api/v1/users/5 timed out',
    breadcrumbs: [{ data: { url: 'https://tavo.test/api/v1/home', status_code: 500 } }],
  });
});
