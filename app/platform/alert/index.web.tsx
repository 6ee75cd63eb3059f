import { useSyncExternalStore } from 'react';

import { Dialog } from './Dialog';
import { close, enqueue, foremost, subscribe } from './queue';
import type { Alert } from './types';

export type { AlertButton, AlertOptions } from './types';

export const alert: Alert = enqueue;

/** Mounted once at the root; shows the alerts one after another. */
export function AlertHost() {
  const shown = useSyncExternalStore(subscribe, foremost);
  if (!shown) return null;
  const { id, title, message, buttons, options } = shown;
  return (
    <Dialog
      key={id}
      role="alertdialog"
      label={title || message}
      onDismiss={options.cancelable ? () => close(shown, options.onDismiss) : undefined}
    >
      <header>
        {title ? <h2 dir="auto">{title}</h2> : null}
        {message ? <p dir="auto">{message}</p> : null}
      </header>
      <footer data-stacked={buttons.length > 2}>
        {buttons.map((button, index) => (
          <button key={index} type="button" data-style={button.style} onClick={() => close(shown, button.onPress)}>
            {button.text}
          </button>
        ))}
      </footer>
    </Dialog>
  );
}
