/*
 * Shows the question that belongs to a move and takes it away when the game has moved on. Most
 * questions come from the bar as a prop and are cleared through close, whereas the finish question
 * lives in the table's UI state and is handled by FinishDialog. Confirming sends the move with
 * close passed along, so a dialog can wait for the answer. An effect compares the open question
 * with what the table still permits.
 */
import { useEffect } from 'react';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { useCurrentTable, useCurrentUiTable } from '../../store/hooks';
import { ConfirmationModal } from '../components/ConfirmationModal';
import { useQuestion } from '../connection/useLine';
import { switchTable } from '../moves/dropMoves';
import { closeFinish, finish } from '../moves/finish';
import { declare } from '../moves/handMoves';
import { useIsTurnUnderWay, useIsUnderWay } from '../moves/makeMove';
import { isInPlay, isMyTurn } from '../stages';
import { isTimeToDrop } from './allowedMoves';
import { AutoDropDialog, DropDialog } from './DropDialogs';

/** The moves that are made only after a question. */
export type Question = 'declare' | 'drop' | 'autoDrop' | 'switchTable';

interface MoveDialogsProps {
  tableId: number;
  question: Question | undefined;
  /** Whether the bar still offers the move. */
  isOffered: boolean;
  close: () => void;
}

export function MoveDialogs({ tableId, question, isOffered, close }: MoveDialogsProps) {
  const isPlaying = useCurrentTable(isInPlay);
  const isOnTurn = useCurrentTable(isMyTurn);
  const mayDrop = useCurrentTable(isTimeToDrop);
  // A question that the game has overtaken is not asked any longer. A drop under way has left the bar, as has
  // one before the turn while another player holds the card they picked.
  const isOvertaken = question === 'drop' ? !mayDrop : !isOffered;
  const isDeclaring = useIsUnderWay(tableId, 'requestSendDeclare');
  // Closing sets state in the parent, so it waits for an effect instead of happening during
  // render. With no question open isOffered is false and close runs too, which is harmless because
  // it sets undefined over undefined.
  useEffect(() => {
    if (isOvertaken) close();
  }, [isOvertaken, close]);

  // The modals below are hidden by isVisible and not left out, since hooks are called within their
  // props and must run on each render. The two drop dialogs keep their hooks inside, so they can
  // be mounted on demand.
  return (
    <>
      <FinishDialog tableId={tableId} isOnTurn={isPlaying && isOnTurn} />
      <ConfirmationModal
        isVisible={question === 'declare'}
        heading="Declare?"
        bodyContent={useQuestion(GamePlayMessages.declareConfirmation, isDeclaring)}
        handleClose={close}
        handleSuccess={() => declare(tableId, close)}
        isSuccessAwaited={isDeclaring}
      />
      {question === 'drop' && <DropDialog tableId={tableId} close={close} />}
      {question === 'autoDrop' && <AutoDropDialog tableId={tableId} close={close} />}
      <ConfirmationModal
        isVisible={question === 'switchTable'}
        heading={GamePlayMessages.promptTableSwitch}
        bodyContent={GamePlayMessages.switchTableModalDescription}
        handleClose={close}
        handleSuccess={() => {
          // The wait for this move is watched under 'requestDropAndMovePlayer', the same request
          // that DropDialog watches for its second action.
          recordEvent(sdkAnalyticsEvents.GameplaySwitchTable, {});
          switchTable(tableId, close);
        }}
        isSuccessAwaited={useIsUnderWay(tableId, 'requestDropAndMovePlayer')}
      />
    </>
  );
}

/** The finish slot and the hand ask this question too. */
function FinishDialog({ tableId, isOnTurn }: { tableId: number; isOnTurn: boolean }) {
  const isAsked = useCurrentUiTable((table) => table.isShowModalVisible);
  const isFinishing = useIsUnderWay(tableId, 'requestShowCards');
  // The finish itself must not count as another move, or the dialog would vanish on YES. While
  // finishing this is true && !true, so it stays; during a discard it is true && !false, so it
  // closes.
  const isOtherMoveMade = useIsTurnUnderWay(tableId) && !isFinishing;
  const canFinish = isOnTurn && !isOtherMoveMade;
  // Hiding the dialog is not enough: a question still set in the UI state would come back with the
  // next turn. The effect also runs on mount with nothing asked, so closeFinish has to cope with
  // that.
  useEffect(() => {
    if (!isAsked || !canFinish) closeFinish(tableId);
  }, [tableId, isAsked, canFinish]);
  return (
    <ConfirmationModal
      isVisible={isAsked && canFinish}
      heading="Finish?"
      bodyContent={useQuestion(GamePlayMessages.finishConfirmation, isFinishing)}
      handleClose={() => closeFinish(tableId)}
      handleSuccess={() => finish(tableId)}
      isSuccessAwaited={isFinishing}
    />
  );
}
