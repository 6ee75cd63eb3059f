import { observer } from 'mobx-react-lite';
import { useDeferredValue, useState, type ReactElement } from 'react';

import { ModernModal, useIsInFront } from '@/components';
import { atHome, PopUpsStore, UserStore, type SurveyHolder } from '@/stores';

import { DailyClaim } from './DailyClaim';
import { DataCorrection } from './DataCorrection';
import { Survey } from './Survey';

const ORDER = ['claim', 'takeOver', 'survey', 'correction'] as const;
type Name = (typeof ORDER)[number];

type Props = {
  /** The home's own store. */
  survey: SurveyHolder;
  /** While the home waits for a reply nothing new opens: that reply may bring what comes first. */
  loading?: boolean;
  /** Drawn when its turn has come, for as long as it is given. */
  takeOver?: ReactElement | false | null;
};

const sliding = (name: Name, content: ReactElement, close: () => void) => (
  <ModernModal key={name} modalVisible ContentModal={content} onClose={close} onRequestClose={close} />
);

/** One at a time, since iOS shows no second modal, and none over a film or another screen: the rest wait their turn. */
export const PopUps = observer(function PopUps({ survey, loading, takeOver }: Props) {
  const isInFront = useIsInFront();
  // A home starts its load only after its first render.
  const hasStarted = useDeferredValue(true, false);
  const [shown, setShown] = useState<Name>();
  const [correctedAccount, setCorrectedAccount] = useState<number | null>();

  const { isClaimDue, closeClaim, doubts } = PopUpsStore;
  const closeSurvey = () => PopUpsStore.closeSurvey(survey);
  const { id } = UserStore.account;
  const closeCorrection = () => setCorrectedAccount(id);
  const due = {
    claim: isClaimDue && sliding('claim', <DailyClaim onClose={closeClaim} />, closeClaim),
    takeOver,
    survey:
      PopUpsStore.isSurveyDue(survey) &&
      sliding(
        'survey',
        <Survey key={survey.surveyEvent.id} event={survey.surveyEvent} onClose={closeSurvey} />,
        closeSurvey,
      ),
    correction:
      correctedAccount !== id &&
      doubts &&
      sliding('correction', <DataCorrection doubts={doubts} onClose={closeCorrection} />, closeCorrection),
  };

  // What is open stays, or a late reply would take a half-filled form away.
  const mayShow = (name: Name) =>
    isInFront && !!due[name] && (name === shown || (hasStarted && !loading && atHome(() => true)));
  const current = shown && mayShow(shown) ? shown : ORDER.find(mayShow);
  if (current !== shown) setShown(current);
  return current && due[current];
});
