/*
 * Wraps the browser's own `<dialog>` element, opening it as a modal when it is mounted and closing
 * it when it is unmounted. Clicks and Escape are caught here and turned into `onDismiss`; the
 * element doesn't close itself, so the owner has to unmount it. Without `onDismiss` both do
 * nothing.
 */
import { type ReactNode, useLayoutEffect, useRef } from 'react';

interface DialogProps {
  role: 'dialog' | 'alertdialog';
  label?: string;
  /** Escape, or a tap beside it. */
  onDismiss?: () => void;
  /** A `header` with the texts and a `footer` with the buttons. */
  children: ReactNode;
}

/** A system dialog in the browser. It lies in the top layer: above every Modal, whichever was opened first. */
export function Dialog({ role, label, onDismiss, children }: DialogProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  // `showModal` is what gives the top layer and the backdrop; rendering with an `open` attribute
  // would give neither. As a layout effect it runs before the browser paints, and with no
  // dependencies it runs once per mount.
  useLayoutEffect(() => {
    const element = dialog.current;
    element?.showModal();
    return () => element?.close();
  }, []);

  return (
    <dialog
      ref={dialog}
      className="alert"
      role={role}
      aria-label={label}
      onClick={(event) => {
        // React passes events on along the component tree, so a click in here would otherwise
        // reach handlers of the components around it.
        event.stopPropagation();
        // A click on the backdrop has the dialog element itself as its target. The element has no
        // padding, so clicks on its content hit a child instead.
        if (event.target === dialog.current) onDismiss?.();
      }}
      onKeyDown={(event) => event.key === 'Escape' && event.preventDefault()}
      onKeyUp={(event) => {
        // Else Escape would close the Modal underneath.
        event.stopPropagation();
        if (event.key === 'Escape') onDismiss?.();
      }}
    >
      <style>{css}</style>
      {children}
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
.alert button:disabled { color: #b0b0b5; cursor: default; }
.alert input { margin-top: 8px; padding: 10px; border: 1px solid #d1d1d6; border-radius: 10px; font: inherit; font-size: 16px; }
`;
