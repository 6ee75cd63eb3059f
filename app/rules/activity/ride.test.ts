/*
 * Checks the rounding of the wait and the encoding of the link.
 */
import { rideLink, rideTitle } from './ride';

// 90 seconds are 1.5 minutes and round up to 2; 89 round down to 1. Without a wait the estimate
// stands alone.
test.each([
  [90, 'AED 20 in 2 min'],
  [89, 'AED 20 in 1 min'],
  [undefined, 'AED 20'],
])('a wait of %p seconds reads %p', (eta, title) => expect(rideTitle({ estimate: 'AED 20', eta })).toBe(title));

// Left bare, the "&" and "=" in the nickname would start a parameter of their own.
test('a name can’t add to the ride’s link', () => {
  const pickup = { latitude: 25.2, longitude: 55.3, nickname: 'My position' };
  const dropoff = { latitude: 25.1, longitude: 55.2, nickname: 'Sun&sand=1' };
  expect(rideLink({ product_id: 7, pickup, dropoff })).toBe(
    'careem://?action=setPickup&product_id=7' +
      '&pickup%5Blatitude%5D=25.2&pickup%5Blongitude%5D=55.3&pickup%5Bnickname%5D=My%20position' +
      '&dropoff%5Blatitude%5D=25.1&dropoff%5Blongitude%5D=55.2&dropoff%5Bnickname%5D=Sun%26sand%3D1',
  );
});
