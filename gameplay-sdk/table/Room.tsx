import { useEffect, useState } from 'react';
import { keepAwake } from '@/platform/keepAwake';
import { ErrorBoundary } from '../foundation/components/ErrorBoundary';
import { getCurrentTableId, isUiGameplayReducerPresent } from '../store/selectors/tables';
import { initializeUiGameplay } from '../store/uiGamePlayActions';
import { TableScreen } from './TableScreen';

interface SecondTryProps {
  drawAgain: () => void;
  giveUp: () => void;
}

/** A table may be drawn before it has its records, and fail: it gets them and another try. */
function SecondTry({ drawAgain, giveUp }: SecondTryProps) {
  useEffect(() => {
    const tableId = getCurrentTableId();
    if (isUiGameplayReducerPresent(tableId)) return giveUp();
    initializeUiGameplay(tableId);
    drawAgain();
  }, [drawAgain, giveUp]);
  return null;
}

/** Keeps the phone awake and the table on screen. */
export function Room() {
  const [isHopeless, setIsHopeless] = useState(false);
  useEffect(() => {
    keepAwake(true);
    return () => keepAwake(false);
  }, []);
  return (
    <ErrorBoundary
      fallback={
        isHopeless
          ? undefined
          : (_error, drawAgain) => (
              <SecondTry drawAgain={drawAgain} giveUp={() => setIsHopeless(true)} />
            )
      }
    >
      <TableScreen />
    </ErrorBoundary>
  );
}
