import { serverNow } from '@/foundation/serverClock';
import { TOURNAMENT_JOINED_POLLING_MAX_DURATION as HORIZON } from '../../foundation/constants/limits';
import { TOURNAMENT_STATUS_MAP } from '../../foundation/constants/tournaments';
import type { TournamentRecord } from '../../store/records/tournaments';

const { REGISTRATION_STARTED, REGISTRATION_CLOSED } = TOURNAMENT_STATUS_MAP;

/** The tables of a tournament open when it starts, not before: whoever looks then needs a moment more. */
const SEATING_MS = 60_000;

const isTournamentJoined = ({ status, userStatus }: TournamentRecord): boolean =>
  (status === REGISTRATION_STARTED || status === REGISTRATION_CLOSED) &&
  userStatus?.waitlistPosition >= 0;

/** By when the last of the player's tournaments has seated them, of those that are not far off; 0 for none. */
export function lastTournamentSeating(tournaments: readonly TournamentRecord[]): number {
  const now = serverNow();
  const seatings = tournaments
    .filter(isTournamentJoined)
    // One that starts when it is full may do so at any time.
    .map(({ isSitAndGo, startsAt }) => (isSitAndGo ? now + HORIZON : startsAt + SEATING_MS))
    .filter((seating) => seating - now <= HORIZON);
  return Math.max(0, ...seatings);
}
