import { AppState } from 'react-native';

/**
 * Runs `action` at the return from the background, or else at once: there the app has no connection, and iOS no window
 * for what the system shows. Under the system's own sheets iOS is "inactive", and nothing needs to wait.
 */
export function onceActive(action: () => void): void {
  if (AppState.currentState !== 'background') return action();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    action();
  });
}
