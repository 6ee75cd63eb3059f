/*
 * Shows a dialog with the browser's own date field and hands back the chosen day. The day stays
 * text from opening to confirming, and becomes a Date again only when the confirm button is
 * pressed.
 */
import dayjs from 'dayjs';
import { useState } from 'react';

import { Dialog } from '../alert/Dialog';
import type { DatePickerProps } from './types';

/**
 * Texts of this form sort like the days they name, so `min`, `max` and `day` can be compared as
 * they are.
 */
const asText = (date: Date) => dayjs(date).format('YYYY-MM-DD');

export function DatePicker({ date, minimumDate, maximumDate, texts, onConfirm, onCancel }: DatePickerProps) {
  // Read on the first render only: a later change of `date` doesn't replace what the user has
  // picked.
  const [day, setDay] = useState(() => asText(date));
  const min = minimumDate ? asText(minimumDate) : '1900-01-01';
  const max = maximumDate ? asText(maximumDate) : '2999-12-31';
  return (
    <Dialog role="dialog" label={texts.title} onDismiss={onCancel}>
      <header>
        <h2>{texts.title}</h2>
        <input
          type="date"
          aria-label={texts.title}
          value={day}
          min={min}
          max={max}
          onChange={(event) => setDay(event.target.value)}
        />
      </header>
      <footer>
        <button type="button" data-style="cancel" onClick={() => onCancel()}>
          {texts.cancel}
        </button>
        <button type="button" disabled={day < min || day > max} onClick={() => onConfirm(dayjs(day).toDate())}>
          {texts.confirm}
        </button>
      </footer>
    </Dialog>
  );
}
