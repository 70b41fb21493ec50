import { useSyncExternalStore } from 'react';
import { createNotifier } from '../foundation/utils/createNotifier';

/** What a player asks the server for about a tournament, and waits for. */
type TournamentErrand = 'join' | 'withdraw' | 'enter' | 'remind';

// A quick answer puts "Cancel" where "Join" was: the second tap of a double tap must not hit it.
const DOUBLE_TAP_MS = 500;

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
  const startedAt = Date.now();
  running.set(tournamentId, errand);
  tell();
  const end = () => {
    running.delete(tournamentId);
    tell();
  };
  return () => {
    const left = startedAt + DOUBLE_TAP_MS - Date.now();
    // The phone's clock may be set meanwhile.
    setTimeout(end, Math.min(left, DOUBLE_TAP_MS));
  };
}

/** Whether a tap on a tournament is one more for its button, which takes none while it is busy. */
export const isOnErrand = (tournamentId: number): boolean => running.has(tournamentId);

/** What runs for a tournament just now. */
export const useTournamentErrand = (tournamentId: number): TournamentErrand | undefined =>
  useSyncExternalStore(subscribe, () => running.get(tournamentId));
