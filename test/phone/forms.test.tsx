/*
 * Exercises the parts that forms are built of: phone fields, a text field, dialogs that take the
 * keyboard, and the choice of photos. The older and the newer phone field are shown side by side
 * and get the same input, so a table row can tell where they agree and where they differ. Photos
 * are picked through a mocked module and the buttons of the system alert, with the test deciding
 * when each pick ends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Alert, Modal, Platform, TextInput } from 'react-native';

import { hints } from '@/components/account/fields';
import { NewPhoneInputField, PhoneInputField } from '@/components/forms/phoneFields';
import { TextInputBlock } from '@/components/forms/TextInputBlock';
import { Prompt } from '@/components/modals/dialogs';
import { ChoosePhotos, type FormPhotos } from '@/components/photos/ChoosePhotos';
import { pickPhoto, type PickResult } from '@/platform/photos';
import { MessageForm } from '@/screens/activity/shared/MessageForm';
import { UserStore } from '@/stores';
import { countryByCode } from '@/theme/countries';

import { tenantOf } from '../../server/data/cities';

jest.mock('@/platform/photos');
jest.mock('@/components/kit/Flag', () => ({ Flag: () => null }));
jest.mock('@/components/kit/Glyph', () => ({ Glyph: () => null }));

const RIYADH = 2;

/**
 * Each field has a state of its own, so what one does to its number can't show in the other.
 */
function PhoneForm({ country, start = '' }: { country?: string; start?: string }) {
  const [older, setOlder] = useState(start);
  const [newer, setNewer] = useState(start);
  return (
    <>
      <PhoneInputField country_code={country} input={older} onChangePhoneNumber={setOlder} />
      <NewPhoneInputField country_code={country} value={newer} onChangePhoneNumber={setNewer} />
    </>
  );
}

/**
 * The account has to be in the store before the render, as the first value shown depends on its
 * city and nationality. An unknown or absent nationality becomes an empty object.
 */
function showPhoneForm(nationality?: string, country?: string, start?: string) {
  const account = {
    ...UserStore.account,
    tenant: tenantOf(RIYADH, 'en'),
    nationality: countryByCode(nationality) ?? {},
  };
  UserStore.set({ account });
  render(<PhoneForm country={country} start={start} />);
}

/**
 * Both fields carry the same label; the older comes first, and so do its numbers below.
 */
const phoneFields = () => screen.getAllByLabelText('Your phone number');
const numbers = () => phoneFields().map(({ props }) => props.value);

// A given country goes before the nationality, and that before the default. With neither, the
// older field starts with the city's +966, the newer with +971.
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
  // Without a nationality only the older field shows +966, so this finds exactly one. The 50 typed
  // behind it is gone once Jordan is confirmed.
  fireEvent.changeText(screen.getByDisplayValue('+966'), '+96650');
  fireEvent.press(screen.getByLabelText('Country code: Saudi Arabia'));
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'jord');
  fireEvent.press(screen.getByText('Jordan'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(numbers()).toEqual(['+962', '+971']);

  // An emptied field falls back to the dial code of the picked country, not to the city's.
  fireEvent.changeText(screen.getByDisplayValue('+962'), '');
  expect(numbers()).toEqual(['+962', '+971']);
});

test('a screen that empties the number with its country hears of the one that shows, and keeps the number', async () => {
  const told = jest.fn();
  function Form() {
    const [phone, setPhone] = useState('');
    // Emptying the number is what such a screen does on its own; the field must still keep the
    // typed one when the country confirmed is the one it already shows.
    const empty = (code: string) => {
      told(code);
      setPhone('');
    };
    return <PhoneInputField input={phone} onChangePhoneNumber={setPhone} onSelectCountry={empty} />;
  }
  render(<Form />);
  fireEvent.changeText(screen.getByLabelText('Your phone number'), '+20 10 1234 5678');
  fireEvent.press(screen.getByLabelText('Country code: Egypt'));
  fireEvent.press(await screen.findByText('Confirm'));
  // The country was never picked from the list: "eg" comes from the +20 that was typed.
  expect(told).toHaveBeenCalledWith('eg');
  expect(numbers()).toEqual(['+20 10 1234 5678']);
});

/** Replaces what both fields show by the first text, and types the others behind it; "<" deletes. */
function typeOver([first, ...keys]: string[]) {
  phoneFields().forEach((input) => fireEvent.changeText(input, first));
  for (const key of keys) {
    // The fields are looked up again for every key, because each key builds on the value shown
    // after the one before.
    phoneFields().forEach((input) => {
      const shown: string = input.props.value;
      fireEvent.changeText(input, key === '<' ? shown.slice(0, -1) : shown + key);
    });
  }
}

// Typed digit by digit, a local number keeps its 0 behind the dial code until the field is left:
// +20010 1234 5678 becomes +201012345678. Put in as a whole, 055 111 2233 is turned into
// +971551112233 at once, by the country of the number it replaces and not by the nationality. In
// the last row three deletions empty +97, which brings back +971, and the 0 makes +9710.
test.each([
  ['EG', '', [...'010 1234 5678'], '+20010 1234 5678', '+201012345678'],
  ['EG', '+971501234567', [...'055 111 2233'], '+971055 111 2233', '+971551112233'],
  ['EG', '+971501234567', ['055 111 2233'], '+971551112233', '+971551112233'],
  ['AE', '', ['+971 050', ' 123 4567'], '+971 050 123 4567', '+971501234567'],
  ['AE', '+971501234567', ['+97101234567'], '+97101234567', '+9711234567'],
  ['AE', '0501234567', ['050123467'], '050123467', '+97150123467'],
  ['EG', '+971501234567', ['+97', ...'<<<0'], '+9710', '+9710'],
])('nationality %s, "%s" typed over by %j: shown as "%s" until the fields are left, then as %s', (...row) => {
  const [nationality, start, texts, typed, number] = row;
  showPhoneForm(nationality, undefined, start);
  typeOver(texts);
  expect(numbers()).toEqual([typed, typed]);
  // Leaving the field is what tidies the number, so the same fields are compared once before and
  // once after it.
  phoneFields().forEach((input) => fireEvent(input, 'blur'));
  expect(numbers()).toEqual([number, number]);
});

// The stored number has no plus sign, so its country must be worked out. 0501234568 becomes Saudi
// in Riyadh for an Egyptian but Emirati for someone from the Emirates, and 971501234568 already
// holds its dial code and just gets the plus.
test.each([
  ['EG', '0501234568', '+966501234568'],
  ['AE', '0501234568', '+971501234568'],
  ['US', '971501234568', '+971501234568'],
])('nationality %s: an older account’s number, corrected to %s, is %s', (nationality, corrected, number) => {
  // The stored number ends in 7 and the typed one in 8: a correction of one digit, not a new
  // number.
  showPhoneForm(nationality, undefined, corrected.replace(/8$/, '7'));
  typeOver([corrected]);
  phoneFields().forEach((input) => fireEvent(input, 'blur'));
  // Only the older field is checked here.
  expect(numbers()[0]).toBe(number);
});

test("a screen's own number shows at once: it refused the typed one, loaded another or emptied the field", () => {
  // The change handler does nothing, so this parent refuses whatever is typed and the field has to
  // return to the input it is given.
  const field = (input: string) => <PhoneInputField country_code="sa" input={input} onChangePhoneNumber={jest.fn()} />;
  render(field(''));
  fireEvent.changeText(screen.getByDisplayValue('+966'), '+966 5');
  expect(screen.getByDisplayValue('+966')).toBeTruthy();
  screen.rerender(field('+966512345678'));
  expect(screen.getByDisplayValue('+966512345678')).toBeTruthy();
  screen.rerender(field(''));
  expect(screen.getByDisplayValue('+966')).toBeTruthy();
});

test('a form never gets the blank that a keyboard adds to an address, nor what only Arabic texts hold', () => {
  const onChangeText = jest.fn();
  render(<TextInputBlock {...hints.email} onChangeText={onChangeText} />);
  // The text is wrapped in two invisible direction marks, has an Arabic 3 in it and ends in a
  // blank before the closing mark. The form gets plain characters with an ordinary 3.
  fireEvent.changeText(screen.getByDisplayValue(''), '\u202ahuda٣@example.test \u202c');
  expect(onChangeText).toHaveBeenCalledWith('huda3@example.test');
});

test.each([
  ['a prompt', () => <Prompt visible onCancel={jest.fn()} onSubmit={jest.fn()} />],
  ['a message to a business', () => <MessageForm visible activityId={1} close={jest.fn()} />],
])('%s has the keyboard: its field takes the focus once the dialog is there, on Android anew', (_, Form) => {
  jest.useFakeTimers();
  render(<Form />);
  // Runs off whatever the first render has scheduled, so that only what onShow starts is noted
  // below.
  act(() => void jest.runAllTimers());
  const { focus, blur } = screen.UNSAFE_getByType(TextInput).instance;
  const asked: string[] = [];
  focus.mockImplementation(() => asked.push('focus'));
  blur.mockImplementation(() => asked.push('blur'));
  // The test renderer opens no dialog, so the moment at which it is there is announced by hand.
  act(() => screen.UNSAFE_getByType(Modal).props.onShow());
  jest.runAllTimers();
  // Android needs the blur first: a field that already counts as focused would otherwise ignore
  // the second request, and no keyboard would come.
  expect(asked).toEqual(Platform.OS === 'android' ? ['blur', 'focus'] : ['focus']);
  // The tests that follow wait for real promises and timers.
  jest.useRealTimers();
});

/**
 * Presses the button with this text in the latest alert, whose buttons are the third argument. The
 * asynchronous act also lets the promises that the press sets off come to an end.
 */
const answer = (text: string) =>
  act(async () => {
    const buttons = jest.mocked(Alert.alert).mock.lastCall?.[2];
    buttons?.find((button) => button.text === text)?.onPress?.();
  });

test('a form gets up to six photos in order, and loses only the one removed', async () => {
  jest.spyOn(Alert, 'alert');
  const handed = new Set<string>();
  // The form hands over undefined while a photo is pending, which is left out here. The set keeps
  // each list once, in the order of its first appearance.
  const note = (photos: FormPhotos) => photos && handed.add(photos.map(({ fileName }) => fileName).join(''));
  render(<ChoosePhotos callback={note} />);

  // The null is a cancelled pick: it comes between b and c and must leave no gap and take no
  // place.
  for (const name of ['a', 'b', null, 'c', 'd', 'e', 'f']) {
    jest.mocked(pickPhoto).mockResolvedValueOnce(name ? { uri: `file:///${name}`, fileName: name } : 'cancelled');
    fireEvent.press(screen.getByLabelText('Add photos'));
    await answer('Photo library');
  }
  // With six photos there is no way to add another, until one is removed.
  expect(screen.queryByLabelText('Add photos')).toBeNull();

  fireEvent.press(screen.getByLabelText('Remove photo 3'));
  await answer('Ok');
  // The third photo is c, so abcdef becomes abdef with the others in their old order.
  expect([...handed]).toEqual(['a', 'ab', 'abc', 'abcd', 'abcde', 'abcdef', 'abdef']);
  expect(screen.getByLabelText('Add photos')).toBeTruthy();
});

test('a form waits for the photo that was picked last, and takes an older one that comes after all', async () => {
  jest.spyOn(Alert, 'alert');
  let photos: FormPhotos = [];
  render(<ChoosePhotos callback={(list) => (photos = list)} />);
  // Starts a pick that stays open, and returns the function that ends it. The promise's executor
  // runs at once, so "end" is set before the press.
  async function pick() {
    let end!: (result: PickResult) => void;
    jest.mocked(pickPhoto).mockReturnValueOnce(new Promise((resolve) => (end = resolve)));
    fireEvent.press(screen.getByLabelText('Add photos'));
    await answer('Photo library');
    return (result: PickResult) => act(async () => end(result));
  }

  const fromCloud = await pick();
  // Undefined, unlike an empty list, tells the form that a photo is still to come.
  expect(photos).toBeUndefined();
  expect(screen.getByLabelText('Add photos')).toBeBusy();
  // The button can be pressed again while it is busy, so a slow pick doesn't hold up the next one.
  const cancelled = await pick();
  const waitedFor = await pick();
  // Cancelling an earlier pick must not end the wait for the latest.
  await cancelled('cancelled');
  expect(photos).toBeUndefined();
  await waitedFor({ uri: 'file:///new', fileName: 'new' });
  // The form has its list as soon as the latest pick is there, although the first is still open.
  expect(photos).toMatchObject([{ fileName: 'new' }]);
  await fromCloud({ uri: 'file:///old', fileName: 'old' });
  // The late photo goes behind the newer one: the order is that of arrival, not of picking.
  expect(photos).toMatchObject([{ fileName: 'new' }, { fileName: 'old' }]);
});
