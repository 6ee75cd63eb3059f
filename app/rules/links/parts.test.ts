/*
 * Checks how a referral code is cut from a query and decoded: "%2B" becomes "+", a plain "+"
 * stays, and a stray "%" leaves the code as it was.
 */
import { referralCodeOf } from './parts';

test.each([
  ['?referral_code=AB12&locale=en', 'AB12'],
  ['?referral_code=AB12?locale=en', 'AB12'],
  ['?locale=en&referral_code=AB12#top', 'AB12'],
  ['?referral_code=SARA%2B10%26A&locale=en', 'SARA+10&A'],
  ['?referral_code=SARA+10%', 'SARA+10%'],
  ['?locale=en', ''],
])('the referral code of %s is "%s"', (query, code) => {
  expect(referralCodeOf(`https://app.tavo.test/activities/12${query}`)).toBe(code);
});
