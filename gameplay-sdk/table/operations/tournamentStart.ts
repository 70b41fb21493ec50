import { TOURNAMENT_JOINED_POLLING_MAX_DURATION } from '../../foundation/constants/limits';
import { TOURNAMENT_STATUS_MAP } from '../../foundation/constants/tournaments';
import { getCurrentTimeStamp } from '../../foundation/utils/time';
import type { TournamentRecord } from '../../store/records/tournaments';

const { REGISTRATION_STARTED, REGISTRATION_CLOSED } = TOURNAMENT_STATUS_MAP;

const isTournamentJoined = ({ status, userStatus }: TournamentRecord): boolean =>
  (status === REGISTRATION_STARTED || status === REGISTRATION_CLOSED) &&
  userStatus?.waitlistPosition >= 0;

/** When the last of the player's tournaments begins that are not far off; 0 for none. */
export const lastTournamentStart = (tournaments: readonly TournamentRecord[]): number =>
  Math.max(
    0,
    ...tournaments
      .filter(isTournamentJoined)
      .map(({ startsAt }) => startsAt)
      .filter(
        (startsAt) => startsAt - getCurrentTimeStamp() < TOURNAMENT_JOINED_POLLING_MAX_DURATION,
      ),
  );
