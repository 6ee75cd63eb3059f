import { countryOfNumber, phoneText } from './phone';

test.each([
  ['+971 50-123 4567', '+971501234567'],
  ['+966٥٠١۲', '+9665012'],
  ['+971+966 50 123 4567', '+966501234567'],
  ['+97150+', '+97150'],
  ['00962 7', '+9627'],
  ['97150', '+97150'],
  ['050 123', '+97150123'],
  ['+9710501234567', '+971501234567'],
  ['+966 ٠٥٠١٢٣٤٥٦٧', '+966501234567'],
  ['+971050123456', '+971050123456'],
  ['+390612345678', '+390612345678'],
  ['+', '+'],
  ['', '+971'],
  ['+97100966 50 123 4567', '+966501234567'],
  ['+00966 50 123 4567', '+966501234567'],
  ['+9710012345', '+9710012345'],
  ['+971971 50 123 4567', '+971501234567'],
  ['+966971 050 123 4567', '+971501234567'],
  ['+97197150', '+97197150'],
  ['+919198765432', '+919198765432', 91],
])('typed "%s" is "%s"', (typed, text, dialCode = 971) => {
  expect(phoneText(typed, dialCode)).toBe(text);
});

const [canada, states, bahamas, emirates] = [
  { name: 'Canada', dialling_code: 1 },
  { name: 'United States', dialling_code: 1 },
  { name: 'Bahamas', dialling_code: 1242 },
  { name: 'Emirates', dialling_code: 971 },
];

test.each([
  ['+1415', states, states],
  ['+97150', states, emirates],
  ['+12425', emirates, bahamas],
  ['+9', emirates, emirates],
])('the flag of "%s"', (text, chosen, shown) => {
  expect(countryOfNumber(text, chosen, [canada, states, bahamas, emirates])).toBe(shown);
});
