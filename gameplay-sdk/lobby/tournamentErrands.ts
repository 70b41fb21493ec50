import { useSyncExternalStore } from 'react';

/** What a player asks the server for about a tournament, and waits for. */
export type TournamentErrand = 'join' | 'withdraw' | 'enter' | 'remind';

const running = new Map<number, TournamentErrand>();
const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Marks a tournament as busy, for every place that shows it. Gives the end of the errand, or nothing
 * while another one runs: whatever the player taps meanwhile must not start a second.
 */
export function beginErrand(
  tournamentId: number,
  errand: TournamentErrand,
): (() => void) | undefined {
  if (running.has(tournamentId)) return undefined;
  running.set(tournamentId, errand);
  tell();
  return () => {
    running.delete(tournamentId);
    tell();
  };
}

/** What runs for a tournament just now. */
export const useTournamentErrand = (tournamentId: number): TournamentErrand | undefined =>
  useSyncExternalStore(subscribe, () => running.get(tournamentId));
