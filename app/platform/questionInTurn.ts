import { AppState } from 'react-native';

import { oneAtATime } from '@/rules/oneAtATime';

import { onceActive } from './onceActive';

// Android shows one question at a time, and React Native keeps one listener, until a moment after the answer. A second
// question would lose both answers.
const inTurn = oneAtATime();
const pause = () => new Promise((resolve) => setTimeout(resolve, 500));

/** The next return from the background. */
function comeBack(): Promise<void> {
  let isAway = false;
  return new Promise((resolve) => {
    const subscription = AppState.addEventListener('change', (state) => {
      isAway ||= state === 'background';
      if (!isAway || state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
}

/**
 * Makes a question about a permission that waits until no other is open. Whoever asks meanwhile gets the same answer. The
 * phone may drop a question: at the return to the app `look` tells how the permission stands.
 */
export function questionInTurn<Answer>(ask: () => Promise<Answer>, look: () => Promise<Answer>) {
  let answer: Promise<Answer> | undefined;

  async function put(): Promise<Answer> {
    // Under a question that takes no turns, Android has the app in the background.
    await new Promise<void>(onceActive);
    // iOS answers only the last who asks, and nobody when the phone is locked over its question.
    return Promise.race([ask(), comeBack().then(look)]);
  }

  function begin(): Promise<Answer> {
    const first = inTurn(put).finally(() => (answer = undefined));
    void inTurn(pause);
    return first;
  }

  return () => (answer ??= begin());
}
