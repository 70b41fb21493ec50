import { useEffect, useState } from 'react';
import { Logger } from '../foundation/logger';

interface GameListState {
  /** What the log calls it. */
  name: string;
  isMissing: boolean;
  isLoading: boolean;
  hasFailed: boolean;
}

/**
 * How a list of games is doing. One that is missing or empty is asked for after each of the waits;
 * then the player is told.
 */
export function useGameList(
  { name, isMissing, isLoading, hasFailed }: GameListState,
  ask: () => Promise<unknown>,
  waitsMs: readonly number[],
  log: (text: string) => void = Logger.write,
): 'loading' | 'failed' | 'here' {
  const [asked, setAsked] = useState(0);
  const wait = waitsMs[asked];
  const isDue = isMissing && !isLoading && !hasFailed && wait !== undefined;

  useEffect(() => {
    if (!isDue) return;
    const timer = setTimeout(() => {
      setAsked((times) => times + 1);
      void ask();
    }, wait);
    return () => clearTimeout(timer);
  }, [isDue, wait, ask]);

  const isGivenUp = isMissing && !isLoading && !hasFailed && !isDue;
  useEffect(() => {
    if (isGivenUp) log(`${name} are empty`);
  }, [isGivenUp, name, log]);

  if (!isMissing) return 'here';
  return isLoading || isDue ? 'loading' : 'failed';
}

/** Several lists are only as good as the worst of them. */
export const worstOf = (states: readonly ReturnType<typeof useGameList>[]) =>
  (['failed', 'loading'] as const).find((state) => states.includes(state)) ?? 'here';
