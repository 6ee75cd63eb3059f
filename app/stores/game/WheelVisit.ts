/*
 * Trades wheel codes for prizes and steps the wheel through showing them. Opening a visit claims
 * the first listed code; the reply fixes the winner, spin turns the wheel to it, and closeResult
 * goes on to the next code or leaves. The phase guards spin, retry and closeResult, so a call out
 * of turn is ignored. Claims are kept outside the visits: closing one stops its timers, not its
 * request.
 */
import { t } from '@/i18n';
import { spinTo, type Spin } from '@/rules/game/wheel';
import { Segment } from '@/services/analytics';
import { showError } from '@/services/api/client';
import { log } from '@/services/log';
import type { WheelPrize } from '@/types/game';

import { gameData } from '../data/game';
import { dataState } from '../data/state';
import { localState } from '../support/state';

const SPIN_MS = 4000;
const RESULT_DELAY_MS = 300;
const REST_MS = 1000;
const NEXT_CLAIM_DELAY_MS = 200;

/** By code. A wheel that is opened again waits for the same reply: a second request would find the code spent. */
const claimsUnderWay = new Map<number, Promise<WheelPrize | null>>();

/**
 * Turns a failure into null and leaves the code in the list, so that it can be claimed again.
 */
async function spend(codeId: number): Promise<WheelPrize | null> {
  try {
    const { data } = await gameData.getWheelCodes(codeId);
    if (data?.id == null) throw new Error('The reply names no prize');
    gameData.dropWheelCode(codeId);
    return data;
  } catch (failure) {
    log('Wheel code error:', failure);
    return null;
  } finally {
    // Without this, a retry would get the failed claim back instead of sending a new one.
    claimsUnderWay.delete(codeId);
  }
}

type Phase = 'noCode' | 'claiming' | 'failed' | 'ready' | 'spinning' | 'result';

/** One opening of the prize wheel. The server picks each prize before the spin; the wheel only shows it. */
export class WheelVisit {
  readonly prizes = dataState.wheelData;
  readonly state = localState({
    phase: 'noCode' as Phase,
    winner: null as (WheelPrize & { winnerIndex: number }) | null,
    /** Null while the wheel wobbles. */
    spin: null as Spin | null,
  });

  private isOpen = false;
  private lastAngle = 0;
  private timers: ReturnType<typeof setTimeout>[] = [];

  constructor(
    private readonly leave: () => void,
    readonly duration = SPIN_MS,
  ) {}

  /** For an effect: answers its clean-up. */
  open = () => {
    this.isOpen = true;
    void this.getCode();
    return () => {
      this.isOpen = false;
      this.stopTimers();
    };
  };

  retry = () => {
    if (this.isOpen && this.state.phase === 'failed') void this.getCode();
  };

  spin = () => {
    const { phase, winner } = this.state;
    if (phase !== 'ready' || !winner) return;
    void Segment.track('spinthewheel');
    // A prize that is not on the wheel has index -1, and there is nothing to stop at.
    if (winner.winnerIndex < 0) return this.state.set({ phase: 'result' });

    const spin = spinTo(winner.winnerIndex, this.prizes.length, this.lastAngle, this.duration);
    this.lastAngle = spin.to;
    // Drops the rest timer of the spin before, which would clear this one midway. It is due at
    // 4000 + 300 + 1000 = 5300 ms, but the result can be closed at 4400 and the wheel spun again
    // at 5000.
    this.stopTimers();
    this.state.set({ phase: 'spinning', spin });
    this.after(this.duration + RESULT_DELAY_MS, () => {
      this.state.set({ phase: 'result' });
      this.after(REST_MS, () => this.state.set({ spin: null }));
    });
  };

  closeResult = () => {
    if (this.state.phase !== 'result') return;
    const hasMore = dataState.wheelCodes.length > 0;
    // The phase changes before the 200 ms pause, so a second call can neither claim nor leave
    // again.
    this.state.set({ phase: hasMore ? 'claiming' : 'noCode', winner: null });
    if (hasMore) this.after(NEXT_CLAIM_DELAY_MS, () => void this.getCode());
    else this.leave();
  };

  private async getCode() {
    const [code] = dataState.wheelCodes;
    this.state.set({ phase: code ? 'claiming' : 'noCode', winner: null });
    if (!code) return;

    const claim = claimsUnderWay.get(code.id) ?? spend(code.id);
    claimsUnderWay.set(code.id, claim);
    const won = await claim;
    // A visit closed during the claim neither changes its state nor shows an alert.
    if (!this.isOpen) return;
    if (!won) {
      this.state.set({ phase: 'failed' });
      return showError({ title: t('shared.network_error'), message: t('shared.data_not_loaded') }, this.retry);
    }
    const winnerIndex = this.prizes.findIndex(({ id }) => id === won.id);
    // The wheel's own fields win over the reply's. At index -1 there are none to spread, and the
    // reply's stay.
    this.state.set({ phase: 'ready', winner: { ...won, ...this.prizes[winnerIndex], winnerIndex } });
  }

  private after(ms: number, step: () => void) {
    this.timers.push(setTimeout(step, ms));
  }

  private stopTimers() {
    for (const timer of this.timers.splice(0)) clearTimeout(timer);
  }
}
