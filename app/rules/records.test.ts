/*
 * Checks that incoming values replace defaults only where their kind fits, with numeric text
 * converted first.
 */
import { fitting } from './records';

/**
 * Null gives no kind to compare with, so phone takes any value.
 */
const defaults = { balance: 0, name: 'Guest', kids: [], tenant: { id: 2 }, phone: null };

// The strict comparison tells an absent key from an undefined one, which the last row relies on.
test.each([
  ['a sum sent as a text becomes a number', { balance: '12.5' }, { balance: 12.5 }],
  ['a sum that is none stays the default', { balance: 'soon' }, { balance: 0 }],
  ['a missing list or record stays the default', { kids: null, tenant: null }, { kids: [], tenant: { id: 2 } }],
  ['a list is no record, nor a record a list', { kids: { 0: 'Omar' }, tenant: [] }, { kids: [], tenant: { id: 2 } }],
  ['a number is no name', { name: 7 }, { name: 'Guest' }],
  ['what has no default yet takes anything', { phone: '+9715', level: 3 }, { phone: '+9715', level: 3 }],
  ['what is left out changes nothing', { name: undefined }, {}],
])('%s', (_, incoming, laidOver) => expect(fitting(defaults, incoming)).toStrictEqual(laidOver));
