import {
  TOURNAMENT_ENTRY_FEE_TYPE,
  TOURNAMENT_GROUP_TYPE_ID,
  TOURNAMENT_STATUS_MAP,
} from '../foundation/constants/tournaments';
import { UNICODE_SYMBOLS } from '../foundation/locale/symbols';
import type { TournamentRecord } from '../store/records/tournaments';

const { COMING_UP, REGISTRATION_STARTED, REGISTRATION_CLOSED, IN_PROGRESS, CLOSED } =
  TOURNAMENT_STATUS_MAP;
const { cashOnly, ticketOnly, cashAndTicket } = TOURNAMENT_ENTRY_FEE_TYPE;

/** -1 not registered, 0 joined, above 0 the place on the waiting list. */
const waitlistPositionOf = ({ userStatus }: TournamentRecord): number =>
  userStatus?.waitlistPosition ?? -1;

const freeSeatsOf = ({ totalPlayers, registeredPlayers }: TournamentRecord): number =>
  Math.max(0, totalPlayers - registeredPlayers);

/** What a tournament takes: money, a ticket, or whichever of them the player has. */
export interface TournamentEntry {
  /** Rupees; 0 is free. */
  cash?: number;
  ticket?: string;
}

export function entryOf({
  entryFeeType,
  entryFee,
  entryFeeString,
}: TournamentRecord): TournamentEntry {
  return {
    cash: entryFeeType === cashOnly || entryFeeType === cashAndTicket ? entryFee : undefined,
    ticket:
      entryFeeType === ticketOnly || entryFeeType === cashAndTicket ? entryFeeString : undefined,
  };
}

/** The same, but of two ways in only the one that a registered player has taken. */
export function entryLeftOrPaid(tournament: TournamentRecord): TournamentEntry {
  const { cash, ticket } = entryOf(tournament);
  const position = waitlistPositionOf(tournament);
  const isIn = position === 0 || (position > 0 && tournament.status === REGISTRATION_STARTED);
  if (!isIn || tournament.entryFeeType !== cashAndTicket) return { cash, ticket };
  return tournament.userJoiningDetails?.ticketUsed ? { ticket } : { cash };
}

/** Whether the player waits for a seat that costs nothing: most of those never get one. */
export const isWaitingForFree = (tournament: TournamentRecord): boolean => {
  const { cash, ticket } = entryOf(tournament);
  return cash === 0 && ticket === undefined && freeSeatsOf(tournament) === 0;
};

/** "Buy-In ₹50 / Sunday ticket", in the words of the place that shows it. */
export function entryText(
  { cash, ticket }: TournamentEntry,
  words: { entry: string; free: string },
): string {
  if (cash === undefined) return ticket === undefined ? '' : `${words.entry} ${ticket}`;
  const money = cash === 0 ? words.free : `${words.entry} ${UNICODE_SYMBOLS.rupee}${cash}`;
  return ticket === undefined ? money : `${money} / ${ticket}`;
}

/** What a player can do about a tournament now, or how it stands for them. */
export type TournamentStep =
  | 'remind'
  | 'join'
  | 'joinWaitlist'
  | 'withdraw'
  | 'joined'
  | 'waitlisted'
  | 'missed'
  | 'enter'
  | 'eliminated'
  | 'viewWinners'
  | 'over';

function stepInRegistration(
  tournament: TournamentRecord,
  hasDetails: boolean,
): TournamentStep | undefined {
  const position = waitlistPositionOf(tournament);
  if (position === -1) {
    const { cash, ticket } = entryOf(tournament);
    // Nobody joins without knowing what it takes.
    if (cash === undefined && ticket === undefined) return undefined;
    return freeSeatsOf(tournament) > 0 ? 'join' : 'joinWaitlist';
  }
  if (hasDetails) return 'withdraw';
  return position > 0 ? 'waitlisted' : 'joined';
}

/** Nothing for a tournament that is only announced, or whose price is unknown. `hasDetails`: all about it is on screen already. */
export function stepOf(
  tournament: TournamentRecord,
  hasDetails: boolean,
): TournamentStep | undefined {
  const { status, userStatus } = tournament;
  const hasSeat = waitlistPositionOf(tournament) === 0;
  switch (status) {
    case COMING_UP:
      return 'remind';
    case REGISTRATION_STARTED:
      return stepInRegistration(tournament, hasDetails);
    case REGISTRATION_CLOSED:
      return hasSeat ? 'joined' : 'missed';
    case IN_PROGRESS:
      if (!hasSeat) return 'missed';
      return userStatus.isEliminated ? 'eliminated' : 'enter';
    case CLOSED:
      return hasDetails ? 'over' : 'viewWinners';
    default:
      return status > CLOSED ? 'over' : undefined;
  }
}

/** Whether the player can pay, or has paid, with a ticket. */
export function ticketUseOf(tournament: TournamentRecord): 'possible' | 'done' | undefined {
  const { status, entryFeeType, ticketPresent, userJoiningDetails } = tournament;
  if (status >= CLOSED || entryFeeType === cashOnly) return undefined;
  const position = waitlistPositionOf(tournament);
  const isInTime =
    status < REGISTRATION_STARTED || (status === REGISTRATION_STARTED && position < 0);
  if (ticketPresent && isInTime) return 'possible';
  const isIn = position === 0 || status === REGISTRATION_STARTED;
  return userJoiningDetails?.ticketUsed && isIn ? 'done' : undefined;
}

/** Whether a card wears the tag of a free ticket. */
export function hasFreeTicket(tournament: TournamentRecord): boolean {
  const { status, entryFeeType, ticketPresent, userJoiningDetails } = tournament;
  const hasUsedTicket = waitlistPositionOf(tournament) >= 0 && !!userJoiningDetails?.ticketUsed;
  return status < CLOSED && entryFeeType !== cashOnly && (ticketPresent || hasUsedTicket);
}

/** The house's share of the entries in percent, as a text: 0.07 is "7". Nothing is known as nothing. */
export const commissionText = ({ groupCommission }: TournamentRecord): string =>
  groupCommission === undefined ? '' : `${Number((100 * groupCommission).toFixed(4))}`;

/** Which list of questions and answers fits a tournament. */
export function faqKindOf({
  entryFee,
  entryFeeType,
  tournamentGroupTypeId,
}: TournamentRecord): 'cashTournament' | 'freeTournament' | 'satelliteTournament' {
  const isIndependent = tournamentGroupTypeId === TOURNAMENT_GROUP_TYPE_ID.independent;
  if (entryFeeType !== cashOnly || !isIndependent) return 'satelliteTournament';
  return entryFee ? 'cashTournament' : 'freeTournament';
}

type Approach = 'registrationStarts' | 'registrationEnds' | 'gameStarts';

/** What happens next in a tournament. */
interface TournamentPhase {
  /** Names a text of "Tournament.Text". */
  text:
    | `${Approach}${'In' | 'At'}`
    | 'XSeatsLeft'
    | 'XSeatLeft'
    | 'inProgress'
    | 'completed'
    | 'cancelled';
  tone: 'plain' | 'good' | 'urgent';
  /** When it happens, in milliseconds since 1970. */
  moment?: number;
  /** Fills the text. */
  seats?: number;
}

const STANDING_PHASES: Readonly<Record<number, TournamentPhase>> = {
  [IN_PROGRESS]: { text: 'inProgress', tone: 'good' },
  [CLOSED]: { text: 'completed', tone: 'urgent' },
};

/** Nothing for a tournament that is only announced. */
export function phaseOf(tournament: TournamentRecord, now: number): TournamentPhase | undefined {
  const { status, isSitAndGo, registrationStartsAt, registrationEndsAt, startsAt } = tournament;
  const next = (what: Approach, moment: number): TournamentPhase => ({
    text: `${what}${moment > now ? 'In' : 'At'}`,
    tone: 'plain',
    moment,
  });
  if (status === COMING_UP) return next('registrationStarts', registrationStartsAt);
  if (status === REGISTRATION_CLOSED) return next('gameStarts', startsAt);
  if (status === REGISTRATION_STARTED) {
    if (!isSitAndGo) return next('registrationEnds', registrationEndsAt);
    const seats = freeSeatsOf(tournament);
    return { text: seats > 1 ? 'XSeatsLeft' : 'XSeatLeft', tone: 'urgent', seats };
  }
  return status > CLOSED ? { text: 'cancelled', tone: 'urgent' } : STANDING_PHASES[status];
}
