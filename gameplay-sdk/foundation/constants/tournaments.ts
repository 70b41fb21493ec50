import { namesOf } from '@/foundation/namesOf';

/** Statuses rise in time; any number above `CLOSED` is a cancelled tournament. */
export const TOURNAMENT_STATUS_MAP = {
  COMING_SOON: 1,
  COMING_UP: 2,
  REGISTRATION_STARTED: 3,
  REGISTRATION_CLOSED: 4,
  IN_PROGRESS: 5,
  CLOSED: 6,
} as const;

export const TOURNAMENT_PRIZE_TYPE = { cashOnly: 1, ticketOnly: 2, cashAndTicket: 3 } as const;
export const TOURNAMENT_ENTRY_FEE_TYPE = { cashOnly: 1, ticketOnly: 2, cashAndTicket: 3 } as const;

export const TOURNAMENT_ROUND_NAME = { SEMIFINAL: 'semifinal', FINAL: 'final' } as const;

export const TOURNAMENT_FILTER_TYPES = {
  all: 'ALL',
  myJoined: 'MY_JOINED',
  regOpen: 'REG_OPEN',
  upcoming: 'UPCOMING',
} as const;
export type TournamentFilterType =
  (typeof TOURNAMENT_FILTER_TYPES)[keyof typeof TOURNAMENT_FILTER_TYPES];

export const TOURNAMENT_GROUP_TYPE_ID = { independent: 6 } as const;

/** The moments of a tournament that can stand in the player's calendar. */
export const TOURNAMENT_CALENDAR_EVENTS_TYPES = namesOf([
  'tournamentGameStarts',
  'tournamentRegStarts',
]);

export const TOURNAMENT_CARD_TAG_TYPES = { exclusive: 'exclusive', default: 'default' } as const;
