import { useSyncExternalStore } from 'react';
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { createNotifier } from '@/platform/createNotifier';

/** What a player asks the server for about a tournament, and waits for. */
type TournamentErrand = 'join' | 'withdraw' | 'enter' | 'remind';

const running = new Map<number, TournamentErrand>();
const { subscribe, tell } = createNotifier();

/**
 * Marks a tournament as busy, for every place that shows it. Gives the end of the errand, or nothing
 * while another one runs: whatever the player taps meanwhile must not start a second.
 */
export function beginErrand(
  tournamentId: number,
  errand: TournamentErrand,
): (() => void) | undefined {
  if (running.has(tournamentId)) return undefined;
  const startedAt = performance.now();
  running.set(tournamentId, errand);
  tell();
  const end = () => {
    running.delete(tournamentId);
    tell();
  };
  return () => {
    // A quick answer puts "Cancel" where "Join" was: the second tap of a double tap must not hit it.
    setTimeout(end, startedAt + HASTY_TAPS_MS - performance.now());
  };
}

/** Whether a tap on a tournament is one more for its button, which takes none while it is busy. */
export const isOnErrand = (tournamentId: number): boolean => running.has(tournamentId);

/** What runs for a tournament just now. */
export const useTournamentErrand = (tournamentId: number): TournamentErrand | undefined =>
  useSyncExternalStore(subscribe, () => running.get(tournamentId));
