/*
 * Checks where `linkCourse` sends a payment page's links: into the page, to other apps, or
 * nowhere. The table pairs each link with its expected course, and small helpers build the Android
 * intent links and the expected answers.
 */
import { linkCourse, type LinkCourse } from './linkCourse';

const BANK = 'https://bank.test/by-text-message?id=1';
/**
 * Encoding keeps the address from breaking the list of details, which is split at semicolons.
 */
const fallback = (address: string) => `S.browser_fallback_url=${encodeURIComponent(address)}`;
const intent = (...details: string[]) => `intent://pay/1#Intent;${details.join(';')};end`;
const inPage = (page: string) => ({ apps: [], page });
const inApp = (...apps: string[]) => ({ apps, page: null });

// Null is for plain links that are refused. A refused intent link gives `inApp()` instead, a
// course with no apps and no page. The schemes in the spread list are tried inside an intent:
// "ta%76o" decodes to "tavo", one of the app's own, and "%20tavo" gets a leading space, so no
// scheme is found in it. Packages and components are expected to vanish from the address.
test.each<[string, LinkCourse | null]>([
  [BANK, inPage(BANK)],
  ['HTTPS://BANK.TEST/', inPage('HTTPS://BANK.TEST/')],
  ['about:srcdoc', inPage('about:srcdoc')],
  ['data:text/html,wait', inPage('data:text/html,wait')],
  ['blob:https://bank.test/1', inPage('blob:https://bank.test/1')],
  ['bank-app://pay/1?back=tavo://', inApp('bank-app://pay/1?back=tavo://')],
  ['tel:+97140000000', inApp('tel:+97140000000')],

  ['tavo://tavo/activity/1', null],
  ['TAVO:activity', null],
  ['test.Example.tavo://login', null],
  ['fb123://authorize#access_token=1', null],
  ['fbconnect://cct.test.example.tavo', null],
  ['com.googleusercontent.apps.1:/oauth2redirect', null],
  ['JavaScript:alert(1)', null],
  ['file:///data/data/test.example.tavo/files', null],
  ['content://contacts', null],
  [' tavo://tavo', null],
  ['ta\nvo://tavo', null],
  ['no address', null],

  [intent('scheme=bank-app', 'package=test.bank'), inApp('bank-app://pay/1')],
  ['intent:bank-app://pay/1#Intent;end', inApp('bank-app://pay/1')],
  [intent('scheme=bank-app', fallback(BANK)), { apps: ['bank-app://pay/1'], page: BANK }],
  [intent('scheme=https'), inPage('https://pay/1')],
  [intent('package=test.bank', fallback(BANK)), inPage(BANK)],
  [
    intent('scheme=bank-app', fallback('https://play.google.com/store/apps/details?id=test.bank')),
    inApp('bank-app://pay/1', 'https://play.google.com/store/apps/details?id=test.bank'),
  ],
  [intent('scheme=bank-app', fallback('javascript:alert(1)')), inApp('bank-app://pay/1')],
  [intent('scheme=bank-app', 'S.browser_fallback_url=%'), inApp('bank-app://pay/1')],
  [intent('component=test.example.tavo/.MainActivity', 'SEL', 'scheme=bank-app'), inApp('bank-app://pay/1')],
  ...['tavo', 'TAVO', 'ta%76o', 'tavo:x', '%20tavo', 'file', 'content', 'javascript', 'data', 'intent'].map(
    (scheme) =>
      [intent(`scheme=${scheme}`, 'component=test.example.tavo/.MainActivity'), inApp()] satisfies [string, LinkCourse],
  ),
  ['intent:intent:tavo://tavo#Intent;end#Intent;end', inApp()],
  ['intent:', inApp()],
])('%s', (link, course) => {
  expect(linkCourse(link, ['tavo', 'Test.example.tavo'])).toEqual(course);
});
