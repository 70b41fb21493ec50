/*
 * Asks the player to confirm a drop, either on their turn or ahead of it. Each dialog reads the
 * table from the store, chooses texts and actions from it, and hands the move to dropMoves
 * together with close. The dialog therefore stays open while the request is under way, with the
 * pressed button waiting. Presses are recorded before the move is made, so a refused one is
 * counted too.
 */
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import { TABLE_TYPE } from '../../foundation/constants/gameTypes';
import { MAX_PARALLEL_GAME_LIMIT } from '../../foundation/constants/limits';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { useCurrentSeats, useCurrentTable } from '../../store/hooks';
import { getJoinedGamesList } from '../../store/selectors/lobby';
import { ConfirmationModal } from '../components/ConfirmationModal';
import { useQuestion } from '../connection/useLine';
import { autoDrop, drop, dropAndMove, dropText } from '../moves/dropMoves';
import { useIsUnderWay } from '../moves/makeMove';
import { staysAfterAutoDrop } from './allowedMoves';
import { recordDropClick } from './recordDropClick';

interface DropDialogProps {
  tableId: number;
  close: () => void;
}

export function DropDialog({ tableId, close }: DropDialogProps) {
  const common = useCurrentTable((table) => table.common);
  const [, others] = useCurrentSeats();
  // Moving on is offered at a points table that is not private, if the table data allows it and
  // more than one other player is seated. With a single rival others.length is 1, and the plain
  // drop is left.
  const mayMoveOn =
    common.variantType === VARIANT_TYPE.Points &&
    others.length > 1 &&
    common.tableType !== TABLE_TYPE.PRIVATE &&
    common.playerMetaData.showDropAndMove;
  // The two requests are watched apart so that the wait shows on the button that was pressed;
  // either one makes the text speak of reconnecting when the line is down.
  const isDropping = useIsUnderWay(tableId, 'requestDropPlayer');
  const isMoving = useIsUnderWay(tableId, 'requestDropAndMovePlayer');
  // With 50 expected points at a pointDenom of 0.25, the text names 50 points and an amount of
  // 12.50.
  const question = dropText(common, {
    points: GamePlayMessages.dropConfirmation,
    pointsAndAmount: GamePlayMessages.dropConfirmationWithAmount,
  });
  return (
    <ConfirmationModal
      isVisible
      heading="Drop?"
      bodyContent={useQuestion(question, isDropping || isMoving)}
      actionLayout={mayMoveOn ? 2 : 1}
      handleClose={() => {
        recordDropClick(tableId, 'closeDrop');
        close();
      }}
      handleSuccess={() => {
        recordDropClick(tableId, 'confirmDrop');
        drop(tableId, close);
      }}
      isSuccessAwaited={isDropping}
      secondaryActionText="Drop & Move"
      handleSuccessSecondary={() => {
        recordDropClick(tableId, 'confirmDrop');
        dropAndMove(tableId, close);
      }}
      isSecondaryAwaited={isMoving}
    />
  );
}

/** For a player whose turn is yet to come. */
export function AutoDropDialog({ tableId, close }: DropDialogProps) {
  const table = useCurrentTable((current) => current);
  const { modalHeading, modalBodyContent, modalBodyContentWithAmount, maxGameContent, modalNote } =
    GamePlayMessages.autoDrop;
  const { cancel, autoDrop: justDrop, autoDropMove } = GamePlayMessages.buttonText;
  const isAwaited = useIsUnderWay(tableId, 'requestAutoDrop');
  const stays = staysAfterAutoDrop(table);
  // A player who does not stay needs a place for another table, so the number of joined games has
  // to be below the limit.
  const canMoveOn = getJoinedGamesList().length < MAX_PARALLEL_GAME_LIMIT;
  const handleClose = () => {
    recordDropClick(tableId, 'closeAutoDrop');
    close();
  };
  // At the limit, a player who would have to move on gets an explanation with no action to
  // confirm. One who stays is asked as usual, however many games are joined.
  if (!stays && !canMoveOn) {
    return (
      <ConfirmationModal
        isVisible
        heading={modalHeading}
        bodyContent={maxGameContent}
        actionLayout={3}
        handleClose={handleClose}
      />
    );
  }
  return (
    <ConfirmationModal
      isVisible
      heading={modalHeading}
      bodyContent={dropText(table.common, {
        points: modalBodyContent,
        pointsAndAmount: modalBodyContentWithAmount,
      })}
      closeButtonTitle={cancel}
      primaryButtonTitle={stays ? justDrop : autoDropMove}
      note={modalNote}
      handleClose={handleClose}
      handleSuccess={() => {
        // The button's title, the recorded name and the request all follow stays; they have to
        // change together, or the player would confirm something other than what is sent.
        recordDropClick(tableId, stays ? 'confirmAutoDrop' : 'confirmAutoDropAndMove');
        autoDrop(table, stays, close);
      }}
      isSuccessAwaited={isAwaited}
    />
  );
}
