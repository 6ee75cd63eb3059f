import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { Constants } from '@/components';
import type { Spot } from '@/rules/game/spotlight';

import { SpotLightOverlay } from './SpotLightOverlay';
import { longSteps } from './steps';
import { StepSheet } from './StepSheet';

const { width, height } = Constants;

const noHole: Spot = { x: width / 2, y: 0.15 * height, radius: 0 };
const firstGift: Spot = { x: width / 2, y: height - 278, radius: 110 };
const holes: Partial<Record<number, Spot>> = { 0: firstGift, 1: firstGift, 5: firstGift };

/** Eleven steps at fixed places over the older game. No screen shows it. */
export const LongTutorial = observer(function LongTutorial({ onEnd }: { onEnd: () => void }) {
  const [place, setPlace] = useState(0);
  const steps = longSteps();
  const hole = holes[place];
  return (
    <SpotLightOverlay spot={hole ?? noHole} side={hole ? 'above' : 'below'}>
      <StepSheet {...steps[place]} place={place} count={steps.length} onMove={setPlace} removeTutorial={onEnd} />
    </SpotLightOverlay>
  );
});
