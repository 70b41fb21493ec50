import { useLayoutEffect } from 'react';
import { USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { setPlayerMeAndRestPlayers, setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { hasReached, isTournamentComplete } from '../stages';
import { separateMeAndRestPlayers } from './seats';

/** Between two rounds of a tournament the players move to other tables. */
const isBetweenRounds = ({ common, settlement }: TableStateData): boolean =>
  common.variantType === VARIANT_TYPE.Tournament &&
  !isTournamentComplete(settlement.roundCompletionInfo.tournamentCompleteStatus);

/** Works out who sits where, for everything on the screen that shows the players. */
export function usePublishedSeats() {
  const tableId = useCurrentTableId();
  const playerList = useCurrentTable((table) => table.common.playerList);
  const observers = useCurrentTable((table) => table.common.observers);
  const currentState = useCurrentTable((table) => table.currentState);
  const isScattered = useCurrentTable(isBetweenRounds);

  useLayoutEffect(() => {
    const myUserId = UserInfo.getInstance().userId;
    // An offer to come back may have been taken, though the line broke and it seemed to run out.
    const isInGame = playerList.some(
      ({ id, state }) => id === myUserId && state !== USER_STATUS.Eliminated,
    );
    if (isInGame) setUIGamePlayProperty(tableId, 'isEliminatedFromPoolGame', false);

    const isOver = hasReached({ currentState }, 'complete');
    // The results are about those who have played, even if they leave meanwhile.
    if (isOver && !isScattered) return;
    const seats = [...playerList, ...observers];
    const [me, others] = separateMeAndRestPlayers(seats, myUserId, tableId);
    if (!me) return;
    setPlayerMeAndRestPlayers(tableId, [me, isOver ? [] : others]);
  }, [tableId, currentState, playerList, observers, isScattered]);
}
