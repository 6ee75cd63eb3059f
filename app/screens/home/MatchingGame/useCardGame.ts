/*
 * Runs the matching game as a small state machine around the board's reducer. A match goes from
 * "playing" to "result", and `closeResult` leads to "fading". A timer then starts "removing", the
 * shrunken card calls `replace` for "growing", and a second timer returns to "playing".
 */
import { useEffect, useReducer, useState } from 'react';

import { playSound } from '@/platform/sound';
import { dealBoard, reducer, replacePair, verdictOf, type CardId } from '@/rules/game/cards';
import { tell } from '@/services/tell';
import { GameSounds } from '@/theme/game';

import { GROW_MS } from './ListRow';

const PANEL_FADE_MS = 200;
const TRY_AGAIN = 'Ooops!, you can do it🕵🏼‍♂️\nlets try again👀';

/** Dealt once for each run of the app. */
const firstBoard = dealBoard();

/** A match leads through all of these in turn; only "playing" takes taps. */
type Phase = 'playing' | 'result' | 'fading' | 'removing' | 'growing';

/**
 * Only these phases end by the clock. "removing" ends when the card's animation reports back,
 * "playing" and "result" when the player acts.
 */
const timed: Partial<Record<Phase, { ms: number; next: Phase }>> = {
  fading: { ms: PANEL_FADE_MS, next: 'removing' },
  growing: { ms: GROW_MS, next: 'playing' },
};

export function useCardGame() {
  const [board, dispatch] = useReducer(reducer, firstBoard);
  const [phase, setPhase] = useState<Phase>('playing');

  useEffect(() => {
    const step = timed[phase];
    if (!step) return undefined;
    const timer = setTimeout(() => setPhase(step.next), step.ms);
    return () => clearTimeout(timer);
  }, [phase]);

  function choose(type: 'select-din' | 'select-num', payload: CardId) {
    playSound(GameSounds.click);
    dispatch({ type, payload });
    // `dispatch` doesn't change the `board` of this render, so the reducer is run once more to
    // judge the board as it will be.
    const verdict = verdictOf(reducer(board, { type, payload }));
    if (verdict === 'match') {
      playSound(GameSounds.win);
      setPhase('result');
    } else if (verdict === 'mismatch') {
      playSound(GameSounds.lose);
      // Only the number is cleared; no action is sent for the picture.
      dispatch({ type: 'select-num', payload: 0 });
      tell(TRY_AGAIN);
    }
  }

  function replace() {
    // All moves are worked out from the board as it stood before the first of them.
    for (const move of replacePair(board)) dispatch(move);
    setPhase('growing');
  }

  return {
    board,
    phase,
    choose,
    replace,
    closeResult: () => setPhase('fading'),
    reset: () => dispatch({ type: 'reset', payload: firstBoard }),
  };
}
