/*
 * Checks what the client adds to an address, what it makes of a reply and how it reports a
 * failure. Requests run through the real `XMLHttpRequest` prototype, which two tests spy on, and
 * `backend` supplies scripted replies and a record of what arrived. The `tenants` helper is the
 * usual way in, so a case varies just the options and the query.
 */
import { asked, backend, startApp } from '@test/stores';

import { UserStore } from '@/stores';
import { Constants } from '@/theme/constants';

import { Api } from '.';

const { prototype } = window.XMLHttpRequest;
/**
 * Kept before a spy replaces it, so the mock can hand over to the real method.
 */
const { open } = prototype;

/** iOS takes no bare bracket in a query: it then encodes the whole address once more, with its "%". */
const asOnIOS = (address: string) => (/[[\]]/.test(address) ? address.replace(/[[\]%]/g, encodeURIComponent) : address);

/**
 * `parseResult` comes last, so a case can't switch it off.
 */
const tenants = (options: Parameters<typeof Api.callApi>[3], query = '') =>
  Api.callApi(null, `/tenants${query}`, 'get', { ...options, parseResult: true });

// Without a city the path stays bare, with no locale either; `withoutTenant` drops the id alone.
test.each([
  [2, {}, '?a=1', '?a=1&tenant_id=2&locale=en'],
  [2, { withoutTenant: true }, '', '?locale=en'],
  [null, {}, '', ''],
])('in city %p, %j with %p asks for %p', async (city, options, query, expected) => {
  await startApp({ city });
  await tenants(options, query);
  expect(backend.requests('/tenants').at(-1)?.search).toBe(expected);
});

test('words and numbers arrive as they were typed, also from an iPhone', async () => {
  // A bare bracket in the address would make `asOnIOS` turn the plus, sent as "%2B", into "%252B",
  // and the server would read "%2B" where "+" was typed.
  jest.spyOn(prototype, 'open').mockImplementationOnce(function (this: typeof prototype, method, address) {
    open.call(this, method, asOnIOS(String(address)), true);
  });
  await Api.searchReviews({ ...UserStore.account_essentials, authentication_token: 'T+1' }, 1, 'ركوب الخيل');
  expect(backend.requests('GET /streams/')[0]?.query).toMatchObject({
    'user[authentication_token]': 'T+1',
    'q[content_or_activity_translations_name_cont]': 'ركوب الخيل',
  });
});

test('the token alone says who asks: the phones would add the cookies of the last family', async () => {
  // Watching the setter proves that false is set explicitly, not just left as the default.
  const withCredentials = jest.spyOn(prototype, 'withCredentials', 'set');
  await tenants({});
  expect(withCredentials.mock.calls).toEqual([[false]]);
});

test.each([
  ['a refusal', { status: 422, body: { error: 'No' } }, { response: { status: 422, data: { error: 'No' } } }],
  ['an error page', { status: 502, body: '<html>' }, {}],
  ['a lost connection', { drop: 'before' as const }, {}],
])('%s alerts once and rejects without a trace of the request', async (_, script, rest) => {
  backend.script('/tenants', script);
  // `toEqual` allows no further fields, so an address with its token would be noticed in the
  // failure. The 502 page leaves no `response` at all.
  await expect(tenants({ showError: true }, '?token=secret')).rejects.toEqual({ message: expect.any(String), ...rest });
  expect(asked('alert')).toMatchObject([{ title: 'Network Error' }]);
});

test('a cancelable request abandons only the one of its own address, silently', async () => {
  const options = { cancelable: true, showError: true };
  // The third call has the first one's key and aborts it; page 2 has a key of its own.
  // `allSettled` waits for all three despite the rejection.
  const outcomes = await Promise.allSettled([tenants(options), tenants(options, '?page=2'), tenants(options)]);
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'fulfilled', 'fulfilled']);
  expect(asked('alert')).toEqual([]);
});

test('a null in a list never reaches a reader, while a null field stays', async () => {
  // The text "[null]" and the 0 must survive, so neither replacing text nor dropping falsy items
  // would do.
  backend.script('/tenants', { body: [null, { name: '[null]', logo: null, areas: [0, null] }] });
  expect((await tenants({})).data).toEqual([{ name: '[null]', logo: null, areas: [0] }]);
});

test('our own server may write a whole number as text; what others wrote or know stays as it came', async () => {
  const sent = {
    id: '12',
    ages: ['0', 3, '99'],
    activity: { tenant: '1', name: '7', tickets: [{ id: '5' }] },
    rayna_id: '90502',
    visit_id: '31',
    phone: '501234567',
  };
  // A leading zero, ten digits or a letter keep an id as text, while "12" becomes 12.
  backend.script('/tenants', { body: [sent, { id: '012' }, { id: '1234567890' }, { id: 'a1' }, { id: null }] });
  expect((await tenants({})).data).toEqual([
    { ...sent, id: 12, ages: [0, 3, 99], activity: { tenant: 1, name: '7', tickets: [{ id: 5 }] } },
    { id: '012' },
    { id: '1234567890' },
    { id: 'a1' },
    { id: null },
  ]);

  // Ids from the booking platform aren't converted, so "4" stays a text.
  backend.script('/availabilities', { body: [{ id: '4' }] });
  expect((await Api.callExternalApi(`${Constants.booking_platform.url}/availabilities`)).data).toEqual([{ id: '4' }]);
});
