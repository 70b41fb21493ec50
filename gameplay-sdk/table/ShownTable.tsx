import { type ReactNode, useDeferredValue } from 'react';
import { ShownTableId, useSdkSelector } from '../store/hooks';

/**
 * Brings the current table on screen. Another table is drawn beside the one that still shows, which
 * goes on answering the player's touches; then it takes its place.
 */
export function ShownTable({ children }: { children: ReactNode }) {
  const tableId = useDeferredValue(useSdkSelector((state) => state.gamePlayReducer.currentTableId));
  return <ShownTableId value={tableId}>{children}</ShownTableId>;
}
