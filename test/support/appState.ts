// The phone's switch between this app and the others, which Jest's preset leaves out.
import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();

jest.mocked(AppState.addEventListener).mockImplementation((_, listener) => {
  listeners.add(listener as (state: AppStateStatus) => void);
  return { remove: () => listeners.delete(listener as (state: AppStateStatus) => void) };
});
AppState.currentState = 'active';

export function moveApp(state: AppStateStatus): void {
  AppState.currentState = state;
  act(() => listeners.forEach((listener) => listener(state)));
}
