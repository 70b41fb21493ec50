import { useEffect, useRef } from 'react';
import { vibrate } from '@/platform/vibration';
import { ConfigController } from '../../foundation/config/ConfigController';
import { VIBRATION_DELAY, VIBRATION_DURATIONS } from '../../foundation/constants/uiTimes';
import type { SdkState } from '../../store/gameReducers';
import { useSdkSelector } from '../../store/hooks';
import { isMyTurn } from '../stages';

/** The player's tables at which it is their turn, as one text that changes with them. */
const myTurnsIn = ({ joinedGamesReducer, gamePlayReducer: { tables } }: SdkState): string =>
  Object.keys(joinedGamesReducer.joinedGames ?? {})
    .filter((tableId) => {
      const table = tables[tableId];
      return table?.currentState === 'running' && isMyTurn(table);
    })
    .join();

const countOf = (turns: string) => (turns === '' ? 0 : turns.split(',').length);

/** Lets the phone vibrate when the player's turn begins, at whichever table. Draws nothing. */
export function VibrateOnTurnManager() {
  const turns = useSdkSelector(myTurnsIn);
  const isWanted = useSdkSelector(
    (state) => state.uiGamePlayReducer.gameplaySystemSettings.vibrateEnabledByUser,
  );
  // Turns that had begun before the player came are no news.
  const turnsBefore = useRef(turns);
  useEffect(() => {
    const hasNewTurn = countOf(turns) > countOf(turnsBefore.current);
    turnsBefore.current = turns;
    if (!hasNewTurn || !isWanted || !ConfigController.getIsVibrationConfigEnabled()) return;
    const timer = setTimeout(() => vibrate(VIBRATION_DURATIONS.SHORT), VIBRATION_DELAY.MEDIUM);
    return () => clearTimeout(timer);
  }, [turns, isWanted]);
  return null;
}
