import { useEffect, useState } from 'react';
import type { TableStateData } from '../../engine/records/tableState';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { roundFee } from '../../foundation/utils/formats';
import { useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import {
  setLeaveTableDialog,
  setScoreWindowVisibility,
  setUIGamePlayProperty,
} from '../../store/uiGamePlayActions';
import { inCurrency } from '../inCurrency';
import { makeMove, useIsUnderWay } from '../moves/makeMove';
import { type Confirmation, PostGameConfirmation } from './PostGameConfirmation';
import { tellRefusal } from './tellRefusal';

const text = (name: string) => sdkLocale.get(`Gameplay.ScoreWindow.${name}`);

/** Fills the table balance up when it doesn't suffice for the next game. */
export function CashBuyIn({ tableId }: { tableId: number }) {
  const isAsked = useCurrentTable((table) => table.common.showRebuy);
  const isDue = useCurrentTable((table) => table.currentState === 'timerRunning') && isAsked;
  const rebuy = useCurrentTable((table) => table.common.rebuyResponse);
  const acceptance = useCurrentTable(acceptanceOf);
  const isVisible = useCurrentUiTable((ui) => ui.isRebuyVisible);
  const isTableOver = useCurrentUiTable((ui) => ui.leaveTableDialog.showLeaveTableDialog);
  const [isDone, setIsDone] = useState(false);
  const isUnderWay = useIsUnderWay(tableId, 'requestRebuy');
  useEffect(() => setUIGamePlayProperty(tableId, 'isRebuyVisible', isDue), [tableId, isDue]);

  if (isDone) {
    return <PostGameConfirmation kind="done" message={text('GameRebuySuccessfulMessage')} />;
  }
  const confirmation = confirmationOf(rebuy, isUnderWay);
  if (!isAsked || !isVisible || confirmation.message === '') return null;
  // The time to answer has run out, and the seat is gone. Why it went stays.
  if (isTableOver && confirmation.kind !== 'message') return null;

  const decline = () => {
    setUIGamePlayProperty(tableId, 'isRebuyVisible', false);
    // The results would hold the dialog back.
    setScoreWindowVisibility(tableId, false);
    setLeaveTableDialog(tableId, true, GamePlayMessages.lowBalanceCloseTableConfirmation);
  };
  const accept = () =>
    makeMove({ requestType: 'requestRebuy', tableId }, (failure) => {
      if (failure !== null) return tellRefusal(tableId, failure);
      setUIGamePlayProperty(tableId, 'isRebuyVisible', false);
      setIsDone(true);
    });
  return (
    <PostGameConfirmation
      {...confirmation}
      handleReject={decline}
      handleSuccess={accept}
      positiveActionCTA={acceptance}
    />
  );
}

/** One tap pays, so the button names the price. */
function acceptanceOf({ common }: TableStateData): string {
  const { rebuyAmount } = common.rebuyResponse;
  if (rebuyAmount <= 0) return text('rebuy');
  return `${text('rebuy')} ${inCurrency(roundFee(rebuyAmount), common.isPracticeGame)}`;
}

function confirmationOf(
  {
    insufficientBalance,
    isAutoRebuyEnabled,
    rebuyMessage,
  }: TableStateData['common']['rebuyResponse'],
  isUnderWay: boolean,
): Confirmation {
  if (insufficientBalance) return { kind: 'message', message: rebuyMessage };
  if (isAutoRebuyEnabled) return { kind: 'done', message: rebuyMessage };
  return {
    kind: isUnderWay ? 'waiting' : 'question',
    message: text('GameRebuyRequestMessage'),
  };
}
