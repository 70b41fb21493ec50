import type { GameSettings } from '../../engine/connection/messages';
import { MISS_MOVE_COUNT } from '../../foundation/constants/gameTypes';
import { ALL_FAMILIES } from '../header/settings/serverSettings';

/**
 * The settings that a game server should keep. Where players choose how many missed moves drop
 * them, none is played on for without end; elsewhere that is the only choice.
 */
export function settleMissedMoves(settings: GameSettings, hasChoice: boolean): GameSettings {
  if (hasChoice && !ALL_FAMILIES.some(({ autoPlay }) => settings[autoPlay])) return settings;
  const settled = { ...settings };
  for (const { autoPlay, missMoves } of ALL_FAMILIES) {
    if (settings[autoPlay] === hasChoice) settled[missMoves] = MISS_MOVE_COUNT.three;
    if (hasChoice) settled[autoPlay] = false;
  }
  return settled;
}
