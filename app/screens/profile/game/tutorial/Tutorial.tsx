import { observer } from 'mobx-react-lite';
import { createContext, use, useEffect, useState, type PropsWithChildren } from 'react';
import { View, type StyleProp, type ViewInstance, type ViewStyle } from 'react-native';

import { Constants, useIsInFront } from '@/components';
import { spotAround, type CardSide, type Spot } from '@/rules/game/spotlight';
import { UserStore } from '@/stores';

import { useHeldFor } from '../shared/hooks';
import { SpotLightOverlay } from './SpotLightOverlay';
import { StepSheet, type StepCard } from './StepSheet';

export type TourStep = StepCard & { side: CardSide };
type AnchorViews = Map<number, ViewInstance | null>;

/** An anchor may still be scrolling into place, or come only with a late reply. */
const MEASURE_EVERY_MS = 250;
const NO_SPOT: Spot = { x: Constants.width / 2, y: 0, radius: 0 };

const Anchors = createContext<AnchorViews | null>(null);

type AnchorProps = PropsWithChildren<{ step?: number; style?: StyleProp<ViewStyle> }>;

/** What the tour's spot surrounds at that step. Without a step, or outside a `Tutorial`, it is a plain view. */
export function Anchor({ step, style, children }: AnchorProps) {
  const anchors = use(Anchors);
  return (
    <View collapsable={false} ref={(view) => void (step !== undefined && anchors?.set(step, view))} style={style}>
      {children}
    </View>
  );
}

/** A step whose anchor is missing keeps the spot of the step before. */
function useSpot(anchors: AnchorViews, step: number) {
  const [spot, setSpot] = useState(NO_SPOT);
  useEffect(() => {
    const measure = () =>
      anchors.get(step)?.measureInWindow((x, y, width, height) => {
        const found = spotAround(x, y, width, height);
        if (width > 0) setSpot((last) => (JSON.stringify(last) === JSON.stringify(found) ? last : found));
      });
    measure();
    const timer = setInterval(measure, MEASURE_EVERY_MS);
    return () => clearInterval(timer);
  }, [anchors, step]);
  return spot;
}

type TourProps = { steps: TourStep[]; canGoBack?: boolean };

function Tour({ steps, canGoBack, anchors }: TourProps & { anchors: AnchorViews }) {
  const [place, setPlace] = useState(0);
  const spot = useSpot(anchors, place);
  const step = steps[place];
  if (!step) return null;
  return (
    <SpotLightOverlay spot={spot} side={step.side}>
      <StepSheet
        {...step}
        place={place}
        count={steps.length}
        onMove={setPlace}
        canGoBack={canGoBack}
        removeTutorial={() => UserStore.removeTutorial()}
      />
    </SpotLightOverlay>
  );
}

type Props = PropsWithChildren<TourProps> & {
  startTime?: number;
  /** A sheet is open over the page. */
  isCovered?: boolean;
};

/** Leads through its page while the account still wants the tour. One that is broken off begins anew. */
export const Tutorial = observer(function Tutorial({ children, startTime = 1000, isCovered, ...tour }: Props) {
  const [anchors] = useState<AnchorViews>(() => new Map());
  const isInFront = useIsInFront();
  const isRunning = useHeldFor(UserStore.account.gameTutorial === true && isInFront && !isCovered, startTime);
  return (
    <Anchors value={anchors}>
      {children}
      {isRunning && <Tour {...tour} anchors={anchors} />}
    </Anchors>
  );
});
