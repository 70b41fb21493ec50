import { useEffect, useEffectEvent, useRef } from 'react';
import { DISPLAY_STATES, type DisplayState } from '../../engine/protocol/enums';
import { UserInfo } from '../../foundation/UserInfo';
import type { SdkState } from '../../store/gameReducers';
import { useShownTable } from '../../store/hooks';
import { isPlayerAwaited } from '../stages';
import { getDisplayState } from '../switcher/displayState';

/** Whoever does nothing now loses the move. */
const LAST_SECONDS: readonly DisplayState[] = [
  DISPLAY_STATES.yourTurnGraceTimer,
  DISPLAY_STATES.declareIn,
];

/**
 * Each table that calls the player, as one text: the one on screen from the beginning of their turn,
 * and every one in the last seconds.
 */
function callsIn({ gamePlayReducer: { tables } }: SdkState, shownId: number): string {
  const { userId } = UserInfo.getInstance();
  return Object.entries(tables)
    .flatMap(([tableId, table]) => {
      if (!isPlayerAwaited(table)) return [];
      if (LAST_SECONDS.includes(getDisplayState(table, userId))) return `${tableId} at last`;
      return Number(tableId) === shownId ? tableId : [];
    })
    .join();
}

/** Closes a sheet whenever a game calls the player, who may open it again. */
export function useGiveWay(close: () => void) {
  const calls = useShownTable(callsIn);
  const heard = useRef<string[]>([]);
  const giveWay = useEffectEvent(close);
  useEffect(() => {
    const heardBefore = heard.current;
    heard.current = calls ? calls.split(',') : [];
    if (heard.current.some((call) => !heardBefore.includes(call))) giveWay();
  }, [calls]);
}
