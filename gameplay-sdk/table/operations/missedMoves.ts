import type { GameSettings } from '../../engine/connection/messages';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import { MISS_MOVE_COUNT } from '../../foundation/constants/gameTypes';
import { familyOf } from '../header/settings/serverSettings';

const FAMILIES = [VARIANT_TYPE.Points, VARIANT_TYPE.Pool101, VARIANT_TYPE.Deals].flatMap(
  (variantType) => familyOf(variantType) ?? [],
);

/**
 * The settings that a game server should keep. Where players choose how many missed moves drop
 * them, none is played on for without end; elsewhere that is the only choice.
 */
export function settleMissedMoves(settings: GameSettings, hasChoice: boolean): GameSettings {
  if (hasChoice && !FAMILIES.some(({ autoPlay }) => settings[autoPlay])) return settings;
  const settled = { ...settings };
  for (const { autoPlay, missMoves } of FAMILIES) {
    if (settings[autoPlay] === hasChoice) settled[missMoves] = MISS_MOVE_COUNT.three;
    if (hasChoice) settled[autoPlay] = false;
  }
  return settled;
}
