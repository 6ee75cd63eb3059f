import { useLayoutEffect, useRef, useSyncExternalStore } from 'react';

import { close, enqueue, foremost, subscribe, type WaitingAlert } from './queue';
import type { Alert } from './types';

export type { AlertButton, AlertOptions } from './types';

export const alert: Alert = enqueue;

/** Mounted once at the root; shows the alerts one after another. */
export function AlertHost() {
  const shown = useSyncExternalStore(subscribe, foremost);
  return shown ? <Dialog key={shown.id} shown={shown} /> : null;
}

// The browser's own modal dialog lies in the top layer: above every Modal, whichever was opened first.
function Dialog({ shown }: { shown: WaitingAlert }) {
  const { title, message, buttons, options } = shown;
  const dialog = useRef<HTMLDialogElement>(null);
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    return () => element?.close();
  }, []);

  const dismiss = () => options.cancelable && close(shown, options.onDismiss);

  return (
    <dialog
      ref={dialog}
      className="alert"
      role="alertdialog"
      aria-label={title || message}
      aria-describedby="alert-message"
      onClick={(event) => event.target === dialog.current && dismiss()}
      onKeyDown={(event) => event.key === 'Escape' && event.preventDefault()}
      onKeyUp={(event) => {
        // Else Escape would close the Modal underneath.
        event.nativeEvent.stopImmediatePropagation();
        event.stopPropagation();
        if (event.key === 'Escape') dismiss();
      }}
    >
      <style>{css}</style>
      <header>
        {title ? <h2>{title}</h2> : null}
        {message ? <p id="alert-message">{message}</p> : null}
      </header>
      <footer data-stacked={buttons.length > 2}>
        {buttons.map((button, index) => (
          <button key={index} type="button" data-style={button.style} onClick={() => close(shown, button.onPress)}>
            {button.text}
          </button>
        ))}
      </footer>
    </dialog>
  );
}

const css = `
.alert { width: min(290px, 84vw); padding: 0; border: 0; border-radius: 16px; background: #fff; color: #1c1c1e;
  font: 14px/1.45 system-ui, sans-serif; text-align: center; box-shadow: 0 12px 40px #0004; }
.alert::backdrop { background: #0006; }
.alert header { display: grid; gap: 6px; padding: 20px 18px; overflow-wrap: anywhere; white-space: pre-line; }
.alert h2 { margin: 0; font-size: 17px; font-weight: 600; }
.alert p { margin: 0; color: #48484a; }
.alert footer { display: flex; gap: 1px; padding-top: 1px; background: #e3e3e6; }
.alert footer[data-stacked='true'] { flex-direction: column; }
.alert button { flex: 1; min-height: 46px; padding: 8px 12px; border: 0; outline: 0; background: #fff; color: #0a66d6;
  font: inherit; font-size: 16px; font-weight: 600; cursor: pointer; }
.alert button:hover, .alert button:focus-visible { background: #f2f2f5; }
.alert button[data-style='cancel'] { font-weight: 400; }
.alert button[data-style='destructive'] { color: #d70015; }
`;
