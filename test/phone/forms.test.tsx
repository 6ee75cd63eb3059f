import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert } from 'react-native';

import { hints } from '@/components/account/fields';
import { NewPhoneInputField, PhoneInputField } from '@/components/forms/phoneFields';
import { TextInputBlock } from '@/components/forms/TextInputBlock';
import { ChoosePhotos } from '@/components/photos/ChoosePhotos';
import { pickPhoto } from '@/platform/photos';
import { UserStore } from '@/stores';
import { countryByCode } from '@/theme/countries';

import { tenantOf } from '../../server/data/cities';

jest.mock('@/platform/photos');
jest.mock('@/components/kit/Flag', () => ({ Flag: () => null }));
jest.mock('@/components/kit/Glyph', () => ({ Glyph: () => null }));

const RIYADH = 2;

function PhoneForm({ country }: { country?: string }) {
  const [older, setOlder] = useState('');
  const [newer, setNewer] = useState('');
  return (
    <>
      <PhoneInputField country_code={country} input={older} onChangePhoneNumber={setOlder} />
      <NewPhoneInputField country_code={country} value={newer} onChangePhoneNumber={setNewer} />
    </>
  );
}

function showPhoneForm(nationality?: string, country?: string) {
  const account = {
    ...UserStore.account,
    tenant: tenantOf(RIYADH, 'en'),
    nationality: countryByCode(nationality) ?? {},
  };
  UserStore.set({ account });
  render(<PhoneForm country={country} />);
}

const numbers = () => screen.getAllByLabelText('Your phone number').map(({ props }) => props.value);

test.each([
  [undefined, undefined, ['+966', '+971']],
  ['EG', undefined, ['+20', '+20']],
  ['AE', 'sa', ['+966', '+966']],
])('in Riyadh, with nationality %s and country %s, the phone fields start with %j', (nationality, country, starts) => {
  showPhoneForm(nationality, country);
  expect(numbers()).toEqual(starts);
});

test('a picked country replaces the number by its dial code, which also survives clearing', () => {
  showPhoneForm();
  fireEvent.changeText(screen.getByDisplayValue('+966'), '+96650');
  fireEvent.press(screen.getByLabelText('Country code: Saudi Arabia'));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'jord');
  fireEvent.press(screen.getByText('Jordan'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(numbers()).toEqual(['+962', '+971']);

  fireEvent.changeText(screen.getByDisplayValue('+962'), '');
  expect(numbers()).toEqual(['+962', '+971']);
});

test('a digit typed left of the dial code moves behind it, and the cursor too', () => {
  showPhoneForm();
  fireEvent.changeText(screen.getByDisplayValue('+966'), '5+966');
  expect(screen.getByDisplayValue('+9665').props.selection).toEqual({ start: 5, end: 5 });
  fireEvent(screen.getByDisplayValue('+9665'), 'selectionChange', { nativeEvent: { selection: { start: 4, end: 4 } } });
  expect(screen.getByDisplayValue('+9665').props.selection).toBeUndefined();
});

test('a number that the screen refuses leaves the cursor alone', () => {
  render(<PhoneInputField country_code="sa" input="" onChangePhoneNumber={jest.fn()} />);
  fireEvent.changeText(screen.getByDisplayValue('+966'), '+966+');
  expect(screen.getByDisplayValue('+966').props.selection).toBeUndefined();
});

test('a form never gets the blank that a keyboard adds to an address', () => {
  const onChangeText = jest.fn();
  render(<TextInputBlock {...hints.email} onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByDisplayValue(''), 'huda@example.test ');
  expect(onChangeText).toHaveBeenCalledWith('huda@example.test');
});

test('a form gets up to six photos in order, and loses only the one removed', async () => {
  const alerts = jest.spyOn(Alert, 'alert');
  const answer = (text: string) =>
    act(async () => alerts.mock.lastCall?.[2]?.find((button) => button.text === text)?.onPress?.());
  const handed: string[] = [];
  render(<ChoosePhotos callback={(photos) => handed.push(photos.map(({ fileName }) => fileName).join(''))} />);

  for (const name of ['a', 'b', null, 'c', 'd', 'e', 'f']) {
    jest.mocked(pickPhoto).mockResolvedValueOnce(name ? { uri: `file:///${name}`, fileName: name } : 'cancelled');
    fireEvent.press(screen.getByLabelText('Add photos'));
    await answer('Photo library');
  }
  expect(screen.queryByLabelText('Add photos')).toBeNull();

  fireEvent.press(screen.getByLabelText('Remove photo 3'));
  await answer('Ok');
  expect(handed).toEqual(['a', 'ab', 'abc', 'abcd', 'abcde', 'abcdef', 'abdef']);
  expect(screen.getByLabelText('Add photos')).toBeTruthy();
});
