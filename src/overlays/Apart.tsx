import { Children, type ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

/** Pieces that have nothing to do with each other: when one fails, it alone is gone. */
export const Apart = ({ children }: { children: ReactNode }) =>
  Children.map(children, (piece) => <ErrorBoundary fallback={() => null}>{piece}</ErrorBoundary>);

/** A piece that works without anything to see. */
export function Run({ hook: useHook }: { hook: () => void }) {
  useHook();
  return null;
}
