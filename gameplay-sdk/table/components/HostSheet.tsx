import { GameplayInfoModal, type GameplayInfoModalProps } from './GameplayInfoModal';
import { useGiveWay } from './useGiveWay';

/** A sheet with a piece of the host's. It makes way for the player's own turn. */
export function HostSheet(sheet: GameplayInfoModalProps) {
  useGiveWay(sheet.handleClose);
  return <GameplayInfoModal {...sheet} />;
}
