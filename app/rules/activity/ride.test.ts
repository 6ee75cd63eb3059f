import { rideLink, rideTitle } from './ride';

test.each([
  [90, 'AED 20 in 2 min'],
  [89, 'AED 20 in 1 min'],
  [undefined, 'AED 20'],
])('a wait of %p seconds reads %p', (eta, title) => expect(rideTitle({ estimate: 'AED 20', eta })).toBe(title));

test('a name can’t add to the ride’s link', () => {
  const pickup = { latitude: 25.2, longitude: 55.3, nickname: 'My position' };
  const dropoff = { latitude: 25.1, longitude: 55.2, nickname: 'Sun&sand=1' };
  expect(rideLink({ product_id: 7, pickup, dropoff })).toBe(
    'careem://?action=setPickup&product_id=7' +
      '&pickup[latitude]=25.2&pickup[longitude]=55.3&pickup[nickname]=My%20position' +
      '&dropoff[latitude]=25.1&dropoff[longitude]=55.2&dropoff[nickname]=Sun%26sand%3D1',
  );
});
