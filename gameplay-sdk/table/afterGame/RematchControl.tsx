import { useEffect } from 'react';
import { GamesController } from '../../engine/GamesController';
import { REMATCH_STATUS } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { REFRESH_JOINED_GAMES_DELAY } from '../../foundation/constants/limits';
import { REMATCH_VISIBILITY } from '../../foundation/constants/postGame';
import { REMATCH_REJECTED_VISIBILITY_TIME } from '../../foundation/constants/uiTimes';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { roundFee } from '../../foundation/utils/formats';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import { useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { useRecordOnce } from '../analytics/useRecordOnce';
import { inCurrency } from '../inCurrency';
import { makeMove, useIsUnderWay } from '../moves/makeMove';
import { mayHaveRematch } from '../stages';
import { type Confirmation, PostGameConfirmation } from './PostGameConfirmation';
import { tellRefusal } from './tellRefusal';

const { visible, invisible } = REMATCH_VISIBILITY;

/** Two players may meet again at a fresh table, if both want to. */
export function RematchControl({ tableId }: { tableId: number }) {
  const rematch = useCurrentTable((table) => table.common.rematchResponse);
  const isSeatedAnew = useCurrentTable((table) => table.complete.isNewGameAcknowledged);
  const isVisible = useCurrentUiTable((ui) => ui.rematchVisibility === visible);
  const hasAccepted = useCurrentUiTable((ui) => ui.hasAcceptedRematch);
  const acceptance = useCurrentTable(acceptanceOf);
  useOffer(tableId);
  useDecline(tableId, rematch.rematchSuccess === false);

  const confirmation = confirmationOf(rematch, isSeatedAnew, hasAccepted);
  const isAskedByOther = rematch.rematchSuccess !== null;
  const secondsLeft = () => (rematch.rematchTimerExpiry - getCurrentTimeStamp()) / 1000;
  const isQuestion = confirmation.kind === 'question';
  const isUnderWay = useIsUnderWay(tableId, 'requestRematch');
  useRecordOnce(isQuestion && isAskedByOther, 'ReceiverRematchPromptSeen', () => ({
    timeLeftInSeconds: secondsLeft(),
  }));

  if (!isVisible) return null;
  const recordAnswer = (ownOffer: string, othersOffer: string) =>
    recordMixpanelEvent(
      isAskedByOther ? 'ReceiverRematchPromptClicked' : 'RematchOnScorecardRequested',
      { timeLeftInSeconds: secondsLeft(), CTAClicked: isAskedByOther ? othersOffer : ownOffer },
    );
  const accept = () => {
    makeMove({ requestType: 'requestRematch', tableId, accept: true }, (failure) => {
      setUIGamePlayProperty(tableId, 'hasAcceptedRematch', failure === null);
      tellRefusal(tableId, failure);
      // By then both are seated, or nobody will be.
      const untilEnd = rematch.rematchTimerExpiry - getCurrentTimeStamp();
      setTimeout(
        () => void GamesController.refreshJoinedGamesConnection(),
        Math.max(untilEnd, REFRESH_JOINED_GAMES_DELAY),
      );
    });
    recordAnswer('yes', 'Accept');
  };
  const reject = () => {
    makeMove({ requestType: 'requestRematch', tableId, accept: false }, (failure) => {
      if (failure !== null) return tellRefusal(tableId, failure);
      setUIGamePlayProperty(tableId, 'rematchVisibility', invisible);
    });
    recordAnswer('no', 'Reject');
  };
  if (isQuestion && isUnderWay) {
    return <PostGameConfirmation kind="waiting" message={confirmation.message} />;
  }
  return (
    <PostGameConfirmation
      {...confirmation}
      handleReject={reject}
      handleSuccess={accept}
      positiveActionCTA={acceptance}
    />
  );
}

/** One tap pays, so the button names the price. The same game costs the same again. */
function acceptanceOf({ common }: TableStateData): string | undefined {
  const { joiningFee, isPracticeGame } = common;
  if (joiningFee <= 0) return undefined;
  const yes = sdkLocale.get('Gameplay.ScoreWindow.PositiveCtaYes');
  return `${yes}, ${inCurrency(roundFee(joiningFee), isPracticeGame)}`;
}

function confirmationOf(
  { rematchStatus, rematchSuccess, rematchMessage }: TableStateData['common']['rematchResponse'],
  isSeatedAnew: boolean,
  hasAccepted: boolean,
): Confirmation {
  const { accepted, waiting, rejected } = GamePlayMessages.rematchState;
  const isUndecided = rematchSuccess === null || (rematchSuccess && !hasAccepted);
  if (rematchStatus === REMATCH_STATUS.enable && isUndecided) {
    return { kind: 'question', message: rematchMessage };
  }
  if (isSeatedAnew) return { kind: 'done', message: accepted };
  if (rematchSuccess) return { kind: 'waiting', message: waiting };
  return { kind: 'message', message: rejected };
}

/** The server offers a rematch, or says that there is none. */
function useOffer(tableId: number) {
  const status = useCurrentTable(({ common }) =>
    mayHaveRematch(common) ? common.rematchResponse.rematchStatus : null,
  );
  const isTooLate = useCurrentUiTable((ui) => ui.isRematchRequestExpired);
  useEffect(() => {
    if (status === null) return;
    const visibility = status === REMATCH_STATUS.enable && !isTooLate ? visible : invisible;
    setUIGamePlayProperty(tableId, 'rematchVisibility', visibility);
  }, [tableId, status, isTooLate]);

  const isVisible = useCurrentUiTable((ui) => ui.rematchVisibility === visible);
  useEffect(() => {
    if (isVisible) recordMixpanelEvent('RematchApplicable');
  }, [isVisible]);
}

/** What was declined can be read for a moment. */
function useDecline(tableId: number, isDeclined: boolean) {
  useEffect(() => {
    if (!isDeclined) return;
    const hide = () => setUIGamePlayProperty(tableId, 'rematchVisibility', invisible);
    const timer = setTimeout(hide, REMATCH_REJECTED_VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [tableId, isDeclined]);
}
