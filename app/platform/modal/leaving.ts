export const FADE_OUT_MS = 600;
/** How long the system's own sheets take, which nobody may wait for: some never say that they have gone. */
export const SHEET_OUT_MS = 1000;

let goneAt = 0;

/** For each modal, and each sheet of the system, from the moment when it begins to leave. */
export const noteLeaving = (forMs: number) => void (goneAt = Date.now() + forMs);

/** Runs `action` when they all have left: iOS drops what is presented before, and nobody tries again. */
export function onceLeft(action: () => void): (() => void) | undefined {
  const wait = Math.min(goneAt - Date.now(), SHEET_OUT_MS);
  if (wait <= 0) return void action();
  const timer = setTimeout(action, wait);
  return () => clearTimeout(timer);
}
