/*
 * Picks the icon for a table's speed variant; any variant but turbo and ultra gives undefined, so
 * the caller must be ready to draw none.
 */
import type { TableStateData } from '../../engine/records/tableState';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { SPEED_VARIANT_TYPES } from '../../foundation/constants/gameTypes';

/** Marks a game that is played faster than others. */
export function speedIcon(speedVariant: TableStateData['common']['speedVariant']) {
  switch (speedVariant) {
    case SPEED_VARIANT_TYPES.turbo:
      return GameRoomLobbyIcons.VorozEzaraIcon;
    case SPEED_VARIANT_TYPES.ultra:
      return GameRoomLobbyIcons.ExpressIcon;
    default:
      return undefined;
  }
}
