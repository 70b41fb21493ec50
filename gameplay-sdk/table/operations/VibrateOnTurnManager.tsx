import { useEffect, useRef } from 'react';
import { vibrate } from '@/platform/vibration';
import { ConfigController } from '../../foundation/config/ConfigController';
import { VIBRATION_DELAY, VIBRATION_DURATIONS } from '../../foundation/constants/uiTimes';
import { getDefaultVibrationSetting } from '../../foundation/vibrationSetting';
import { useTablesOnTurn } from '../switcher/useTablesOnTurn';

async function vibrateIfWanted() {
  if (await getDefaultVibrationSetting()) vibrate(VIBRATION_DURATIONS.SHORT);
}

/** Lets the phone vibrate when the player's turn begins, at whichever table. Draws nothing. */
export function VibrateOnTurnManager() {
  const turns = useTablesOnTurn();
  // Turns that had begun before the player came are no news.
  const turnsBefore = useRef(turns);
  useEffect(() => {
    const hasNewTurn = turns.length > turnsBefore.current.length;
    turnsBefore.current = turns;
    if (!hasNewTurn || !ConfigController.getIsVibrationConfigEnabled()) return;
    const timer = setTimeout(vibrateIfWanted, VIBRATION_DELAY.MEDIUM);
    return () => clearTimeout(timer);
  }, [turns]);
  return null;
}
