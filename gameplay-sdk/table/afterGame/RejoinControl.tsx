import { useEffect, useState } from 'react';
import { isCutOff } from '../../engine/connection/failures';
import { isDealUnderWay, isPool, REJOIN_STATUS, TIMER_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { SPLIT_BUTTON_GRADIENT } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import { getTableStateData } from '../../store/selectors/tables';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { useRecordOnce } from '../analytics/useRecordOnce';
import { ControlButton } from '../components/ControlButton';
import { inCurrency } from '../inCurrency';
import { makeMove, useIsUnderWay } from '../moves/makeMove';
import { isEliminated } from '../players/playerStatus';
import { refreshJoinedGames } from '../refresh';
import { useSecondsLeft } from '../time/useSecondsLeft';
import { OthersRejoin } from './OthersRejoin';
import { PostGameConfirmation } from './PostGameConfirmation';
import { PostGameRow, PostGameText } from './PostGameRow';
import { tellRefusal } from './tellRefusal';

/** Whoever has reached the limit of a pool game may buy back into it for a while. */
export function RejoinControl({ tableId }: { tableId: number }) {
  const offer = useCurrentTable((table) => table.settlement.rejoinResponse);
  const isOffered = useCurrentTable((table) => table.settlement.showRejoin);
  const isVisible = useCurrentUiTable((ui) => ui.isRejoinVisible);
  const isOut = useCurrentTable((table) => isEliminated(table, UserInfo.getInstance().userId));
  const isTableOver = useCurrentUiTable((ui) => ui.leaveTableDialog.showLeaveTableDialog);
  const [answer, setAnswer] = useState<'yes' | Offer>();
  // The server may have taken the fee before the line broke: then the player is back in the game.
  const hasRejoined = answer === 'yes' || (answer !== undefined && !isOut);
  // The fresh table tells, and brings another offer to whoever is still out.
  const isUnknown = isOffered && answer === offer && !hasRejoined;
  const isOpen = isOffered && isVisible && !hasRejoined;
  const isTaken = useIsUnderWay(tableId, 'requestRejoin') || hasRejoined || isUnknown;
  const secondsLeft = useOfferEnd(tableId, offer, isVisible, isTaken);
  useVisibility(tableId, isOffered && !isTableOver);
  useElimination(tableId, offer.rejoinStatus);
  const hasWayBack = offer.rejoinStatus === REJOIN_STATUS.allowed;
  useRecordOnce(isOpen && hasWayBack, 'RejoinOptionShown', () => ({
    rejoinAmount: offer.joiningFee,
    rejoinPoints: pointsAfter(offer),
  }));

  if (hasRejoined) {
    return <PostGameConfirmation kind="message" message={GamePlayMessages.rejoinSuccess} />;
  }
  if (isUnknown) {
    const message = sdkLocale.get('Global.Text.NotKnownYet');
    return isTableOver ? null : <PostGameConfirmation kind="message" message={message} />;
  }
  if (!isOffered) return <OthersRejoin />;
  if (!isOpen) return null;
  if (!hasWayBack) {
    return <PostGameConfirmation kind="message" message={GamePlayMessages.poolRejoinNotAllowed} />;
  }
  return (
    <Question tableId={tableId} offer={offer} secondsLeft={secondsLeft} answered={setAnswer} />
  );
}

type Offer = TableStateData['settlement']['rejoinResponse'];

interface QuestionProps {
  tableId: number;
  offer: Offer;
  secondsLeft: number;
  answered: (answer?: 'yes' | Offer) => void;
}

function Question({ tableId, offer, secondsLeft, answered }: QuestionProps) {
  const points = pointsAfter(offer);
  const withPoints = points > 0 ? `with ${points} points ` : '';
  const isPracticeGame = useCurrentTable((table) => table.common.isPracticeGame);
  const { rupee } = UNICODE_SYMBOLS;
  const price = inCurrency(offer.joiningFee, isPracticeGame).replace(rupee, `${rupee} `);
  const text = `Rejoin this game ${withPoints}for ${price} in ${secondsLeft} seconds ?`;
  const isUnderWay = useIsUnderWay(tableId, 'requestRejoin');
  const accept = () => {
    rejoin(tableId, answered);
    recordMixpanelEvent('RejoinOnScorecardClicked', {
      rejoinAmount: offer.joiningFee,
      rejoinPoints: points,
      popupTimerValue: secondsLeft,
    });
  };
  if (isUnderWay) return <PostGameConfirmation kind="waiting" message={text} />;
  return (
    <PostGameRow>
      <PostGameText text={text} />
      <ControlButton
        gradientColors={SPLIT_BUTTON_GRADIENT.success}
        buttonText="REJOIN"
        textColor="#000"
        onPress={accept}
      />
    </PostGameRow>
  );
}

const pointsAfter = ({ maxScore }: Offer) => (maxScore === 0 ? 0 : maxScore + 1);

/**
 * Costs money, so it is sent once, whatever the number of touches. For an answer that got lost stands the
 * offer that was open then.
 */
const rejoin = (tableId: number, answered: (answer?: 'yes' | Offer) => void) =>
  makeMove({ requestType: 'requestRejoin', tableId }, (failure, outcome) => {
    if (isCutOff(failure)) return answered(getTableStateData(tableId).settlement?.rejoinResponse);
    if (failure !== null) return tellRefusal(tableId, failure);
    if (!outcome?.success) return;
    answered('yes');
    setUIGamePlayProperty(tableId, 'isRejoinVisible', false);
    void refreshJoinedGames();
  });

/** An offer that runs out eliminates the player, unless they have taken it in time. */
function useOfferEnd(tableId: number, offer: Offer, isVisible: boolean, isTaken: boolean): number {
  const isTimed = isVisible && offer.timerType === TIMER_TYPE.rejoin;
  const secondsLeft = useSecondsLeft(isTimed ? offer.rejoinBaseTimeExpiry : 0);
  const isOver = isTimed && !isTaken && secondsLeft === 0;
  useEffect(() => {
    if (isOver) setUIGamePlayProperty(tableId, 'isEliminatedFromPoolGame', true);
  }, [tableId, isOver]);
  return secondsLeft;
}

function useVisibility(tableId: number, isOffered: boolean) {
  const isOut = useCurrentUiTable((ui) => ui.isEliminatedFromPoolGame);
  useEffect(
    () => setUIGamePlayProperty(tableId, 'isRejoinVisible', isOffered && !isOut),
    [tableId, isOffered, isOut],
  );
}

/** Without a way back the player is out; so is whoever has lost when the game is over, or goes on. */
function useElimination(tableId: number, status: Offer['rejoinStatus']) {
  const hasLost = useCurrentTable(
    (table) =>
      (table.currentState === 'complete' || isDealUnderWay(table.currentState)) &&
      isEliminated(table, UserInfo.getInstance().userId),
  );
  const isPoolGame = useCurrentTable((table) => isPool(table.common.variantType));
  const isRefused =
    status === REJOIN_STATUS.notAllowed || status === REJOIN_STATUS.insufficientBalance;
  const isOut = isPoolGame && (hasLost || isRefused);
  useEffect(() => {
    if (isOut) setUIGamePlayProperty(tableId, 'isEliminatedFromPoolGame', true);
  }, [tableId, isOut]);
}
