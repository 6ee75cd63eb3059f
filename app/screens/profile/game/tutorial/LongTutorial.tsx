/*
 * Walks through the list from `longSteps`, with the current place as its own state. The step's
 * target name picks a fixed position, which becomes the spot for `SpotLightOverlay`, while the
 * step's texts go to `StepSheet`. The sheet's buttons move the place or call `onEnd`.
 */
import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Constants } from '@/components';
import { direction } from '@/platform/direction';

import { InfoButton, Purse, RankingButton } from '../GameEvent/controls';
import { SpotLightOverlay } from './SpotLightOverlay';
import { longSteps, type LongStep } from './steps';
import { StepSheet } from './StepSheet';

const { width, height } = Constants;
const DARK = { fill: 'black', opacity: 0.8 };
const PALE_CIRCLE = 120;

/** `x` counts from the start edge. A target without a copy gets a hole. */
type Target = { x: number; y: number; diameter: number; copy?: ReactNode };

/**
 * `floor` is the window's height less the bottom inset. With height 800 and inset 34 it is 766, so
 * the gift's centre lies at 766 - 272 = 494.
 */
const targetsAbove = (floor: number): Record<LongStep['target'], Target> => ({
  gift: { x: width / 2 - 36, y: floor - 272, diameter: 240 },
  price: { x: width / 2, y: floor - 230, diameter: 96 },
  purse: { x: 62, y: floor - 31, diameter: PALE_CIRCLE, copy: <Purse /> },
  info: { x: width - 36.5, y: floor - 67.5, diameter: PALE_CIRCLE, copy: <InfoButton /> },
  ranking: { x: 0.98 * width - 40, y: 198, diameter: PALE_CIRCLE, copy: <RankingButton /> },
  nothing: { x: width / 2, y: height / 5, diameter: 0 },
});

/** Eleven steps at fixed places over the older game. No screen shows it. */
export const LongTutorial = observer(function LongTutorial({ onEnd }: { onEnd: () => void }) {
  const [place, setPlace] = useState(0);
  const { bottom } = useSafeAreaInsets();
  const steps = longSteps();
  // Undefined past the end of the list, and then nothing is drawn.
  const step = steps[place];
  if (!step) return null;
  const { x, y, diameter, copy } = targetsAbove(height - bottom)[step.target];
  // Mirrored for right-to-left: with a width of 390, the purse at 62 from the start edge lies at
  // 328 from the left.
  const spot = { x: direction.isRTL ? width - x : x, y, radius: diameter / 2 };
  return (
    <SpotLightOverlay spot={spot} side={y > height / 2 ? 'above' : 'below'} shade={DARK} copy={copy}>
      <StepSheet {...step} place={place} count={steps.length} onMove={setPlace} removeTutorial={onEnd} />
    </SpotLightOverlay>
  );
});
