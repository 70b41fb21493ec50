/*
 * Watches the current table in the store and asks for a sound when a player drops out, the toss is
 * decided or the turn changes. Each has its own effect, and React runs them in the order written.
 * All go through the same gate of the table, so that order is also their rank.
 */
import { useEffect, useRef } from 'react';
import { TIMER_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import type { GameplaySoundKey } from '../../foundation/constants/gameplayEvents';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { isOutOfDeal } from '../players/playerStatus';
import { useIsTossDecided } from '../players/useIsTossDecided';
import { hasReached, isInPlay } from '../stages';
import { playTableSound } from './AudioHelper';

/**
 * Before the deal is running the count is 0, whatever state the players are in.
 */
const countOut = (table: TableStateData): number =>
  hasReached(table, 'running')
    ? table.common.playerList.filter(({ state }) => isOutOfDeal(state)).length
    : 0;

function soundOfTurn(timerType: string, isMine: boolean): GameplaySoundKey | undefined {
  switch (timerType) {
    case TIMER_TYPE.playerMove:
    case TIMER_TYPE.declare:
      return isMine ? 'MyPlayerTurn' : 'OtherPlayerTurn';
    // Only the player's own grace time is heard.
    case TIMER_TYPE.graceMove:
      return isMine ? 'graceTimer' : undefined;
    default:
      return undefined;
  }
}

/**
 * What the players do can be heard. Of two events in one moment, the first in here sounds. Draws
 * nothing.
 */
export function TableSounds() {
  const tableId = useCurrentTableId();

  const outCount = useCurrentTable(countOut);
  // Starts at the present count, so players who were already out when this mounts make no sound.
  const lastOutCount = useRef(outCount);
  useEffect(() => {
    if (outCount > lastOutCount.current) playTableSound(tableId, 'playerDrop');
    // Falling counts are kept too: after 2, 0, the next 1 is a rise and sounds.
    lastOutCount.current = outCount;
  }, [tableId, outCount]);

  const isTossDecided = useIsTossDecided();
  useEffect(() => {
    if (isTossDecided) playTableSound(tableId, 'TossWin');
  }, [tableId, isTossDecided]);

  const isPlaying = useCurrentTable(isInPlay);
  const currentPlayer = useCurrentTable((table) => table.running.currentPlayer);
  const timerType = useCurrentTable((table) => table.running.currentTimer.timerType);
  useEffect(() => {
    const isMine = currentPlayer === UserInfo.getInstance().userId;
    const sound = isPlaying && soundOfTurn(timerType, isMine);
    if (sound) playTableSound(tableId, sound);
  }, [tableId, isPlaying, currentPlayer, timerType]);
  return null;
}
