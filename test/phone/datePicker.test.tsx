/*
 * Drives the date picker through whichever system dialog the platform uses and checks that days
 * survive a difference in time zone and a limit. The native module is mocked: what it is given can
 * be read, and a picked day is handed back through its own callback.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { DatePicker } from '@/platform/datePicker';

const DAY_MS = 24 * 3600 * 1000;

interface Given {
  value: Date;
  maximumDate: Date;
  onValueChange(event: object, day: Date): void;
}
const mockOpen = jest.fn();
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'SystemPicker',
  DateTimePickerAndroid: { open: (given: Given) => mockOpen(given), dismiss: async () => true },
}));

/**
 * Android's dialog is opened by a call, whose argument is taken here; where no call was made, the
 * props of the rendered picker serve.
 */
const shown = (): Given => mockOpen.mock.lastCall?.[0] ?? screen.UNSAFE_getByType('SystemPicker' as never).props;

test('after a flight to London, where the engine still has Dubai’s time, the day that is picked is the one taken', () => {
  const taken = jest.fn();
  const texts = { title: 'Birthday', confirm: 'Confirm', cancel: 'Cancel' };
  const props = {
    locale: 'en',
    texts,
    onCancel() {},
    onConfirm: (day: Date) => taken(dayjs(day).format('YYYY-MM-DD')),
  };
  // In Dubai, four hours ahead, 01:00 on 5 March is still 21:00 on 4 March in London. Handed on
  // unchanged, the last day would be one too early there.
  render(<DatePicker {...props} date={new Date(2020, 2, 5)} maximumDate={new Date(2026, 2, 5, 1)} />);

  const given = shown();
  // In early March London keeps UTC, so the first ten characters of the ISO text are its calendar
  // day.
  const inLondon = ({ value, maximumDate }: Given) => [value, maximumDate].map((day) => day.toISOString().slice(0, 10));
  expect(inLondon(given)).toEqual(['2020-03-05', '2026-03-05']);
  act(() => given.onValueChange({}, new Date(given.value.getTime() + 2 * DAY_MS)));
  // Where the picker is part of a dialog of the app's own, the day counts only once it is
  // confirmed.
  if (!mockOpen.mock.lastCall) fireEvent.press(screen.getByText('Confirm'));
  expect(taken).toHaveBeenCalledWith('2020-03-07');
});

test('a day after the last one gives way to that', async () => {
  const texts = { title: 'Birthday', confirm: 'Confirm', cancel: 'Cancel' };
  const last = new Date(2026, 2, 5);
  const none = () => {};
  render(
    <DatePicker
      date={new Date(2027, 0, 1)}
      maximumDate={last}
      locale="en"
      texts={texts}
      onConfirm={none}
      onCancel={none}
    />,
  );
  // An iPhone's dialog waits until the last one has left.
  await waitFor(() => expect(shown().value).toEqual(new Date(2026, 2, 5, 12)));
});
