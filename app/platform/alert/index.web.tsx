/*
 * Draws the app's alerts in the browser. `alert` puts one in the queue and records it, `AlertHost`
 * listens to the queue and shows the foremost, and pressing a button answers it, which brings up
 * the next. Tests can press a button by its text, without the host being mounted.
 */
import { useSyncExternalStore } from 'react';

import { Dialog } from './Dialog';
import { offerControls, record } from '../standIn';
import { answer, enqueue, foremost, newestWith, subscribe } from './queue';
import type { Alert } from './types';

export type { AlertButton } from './types';

/**
 * Records what the queue made of the call, not the call itself: `alert('Saved')` is recorded with
 * the buttons ['OK'].
 */
export const alert: Alert = (...given) => {
  const { title, message, buttons } = enqueue(...given);
  record('alert', 'show', { title, message, buttons: buttons.map((button) => button.text) });
};

offerControls({
  pressAlertButton(text) {
    // The newest one: tests without a page leave earlier alerts unanswered.
    const shown = newestWith(text);
    if (!shown) throw new Error(`No alert has a button "${text}".`);
    answer(
      shown,
      shown.buttons.find((button) => button.text === text),
    );
  },
});

/** Mounted once at the root; shows the alerts one after another. */
export function AlertHost() {
  const shown = useSyncExternalStore(subscribe, foremost);
  if (!shown) return null;
  const { id, title, message, buttons } = shown;
  // The id as key mounts a new Dialog for each alert, so that its opening effect runs again. No
  // `onDismiss` is passed, which leaves the buttons as the only way out.
  return (
    <Dialog key={id} role="alertdialog" label={title || message}>
      <header>
        {title ? <h2 dir="auto">{title}</h2> : null}
        {message ? <p dir="auto">{message}</p> : null}
      </header>
      <footer data-stacked={buttons.length > 2}>
        {buttons.map((button, index) => (
          <button key={index} type="button" data-style={button.style} onClick={() => answer(shown, button)}>
            {button.text}
          </button>
        ))}
      </footer>
    </Dialog>
  );
}
