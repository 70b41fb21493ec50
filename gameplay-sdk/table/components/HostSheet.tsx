import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { GameplayInfoModal, type GameplayInfoModalProps } from './GameplayInfoModal';
import { SheetMessage } from './SheetContent';
import { useGiveWay } from './useGiveWay';

/** A sheet with a piece of the host's. It makes way for the player's own turn. */
export function HostSheet({ children, ...sheet }: GameplayInfoModalProps) {
  useGiveWay(sheet.handleClose);
  return (
    <GameplayInfoModal {...sheet}>
      <ErrorBoundary fallback={() => <SheetMessage textKey="Global.Text.FailedToLoadData" />}>
        {children}
      </ErrorBoundary>
    </GameplayInfoModal>
  );
}
