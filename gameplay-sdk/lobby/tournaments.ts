import { lookUp } from '@/foundation/lookUp';
import {
  TOURNAMENT_FILTER_TYPES,
  TOURNAMENT_PRIZE_TYPE,
  TOURNAMENT_STATUS_MAP,
} from '../foundation/constants/tournaments';
import type { ReadText } from '../foundation/locale/hostTexts';
import { sdkLocale } from '../foundation/locale/sdkLocale';
import type { TournamentFilter, TournamentRecord } from '../store/records/tournaments';

const tournamentText = (name: string, read: ReadText = sdkLocale.get): string =>
  name && read(`Tournament.Text.${name}`);

/** The tournaments of each filter, by the filter's place. A tournament stands in all that it names. */
export function getTournamentsOrderedByFilter(
  order: readonly number[],
  tournaments: Record<string, TournamentRecord>,
  filters: readonly TournamentFilter[],
): Record<number, number[]> {
  const namesFilter = (id: number, { filterType }: TournamentFilter) =>
    tournaments[id]?.filters?.includes(filterType);
  return Object.fromEntries(
    filters.map((filter, place) => [place, order.filter((id) => namesFilter(id, filter))]),
  );
}

const NOTHING_TO_SHOW = { description: 'StayTuned', actionText: 'SoonNewTrnForYou' };

/** What an empty filter says, and the filter that it sends the player to. */
const EMPTY_FILTERS = {
  ALL: NOTHING_TO_SHOW,
  UPCOMING: NOTHING_TO_SHOW,
  MY_JOINED: {
    description: 'NoJoinedTrn',
    actionText: 'ClickOnJoinNowTab',
    ctaText: 'JoinNow',
    next: TOURNAMENT_FILTER_TYPES.regOpen,
  },
  REG_OPEN: {
    description: 'NoTrnToJoin',
    actionText: 'ClickOnUpcomingTab',
    ctaText: 'CheckUpcoming',
    next: TOURNAMENT_FILTER_TYPES.upcoming,
  },
};

/** A host with texts of its own hands over where to read them. */
export function getEmptyTournamentFilterDescriptionAndAction(
  filters: readonly TournamentFilter[],
  currentFilter: number,
  read?: ReadText,
) {
  const filterType = filters[currentFilter]?.filterType;
  const texts: { description: string; actionText: string; ctaText?: string; next?: string } =
    lookUp(EMPTY_FILTERS, filterType) ?? { description: '', actionText: '' };
  const { description, actionText, ctaText = '', next } = texts;
  return {
    description: tournamentText(description, read),
    actionText: tournamentText(actionText, read),
    ctaText: tournamentText(ctaText, read),
    changedFilterIndex: next ? filters.findIndex((filter) => filter.filterType === next) : 0,
  };
}

/** A prize with an `amountString` has a ticket in it. -1 is no prize at all. */
export function getTrnPrizeTypeFromAmtAndAmtString(
  amount?: number | null,
  amountString?: string,
): number {
  const { ticketOnly, cashAndTicket, cashOnly } = TOURNAMENT_PRIZE_TYPE;
  const isNothing = amount === 0 || amount === -1;
  if (amountString) return isNothing ? ticketOnly : cashAndTicket;
  return isNothing || typeof amount !== 'number' ? -1 : cashOnly;
}

/** A tournament's footer is "message###picture"; either may be missing. */
export function getImageAndMessageFromFooterMessage(footer = '') {
  const [message, image] = footer.includes('###') ? footer.split('###') : [];
  return { message: message || null, image: image || null };
}

const SIT_AND_GO_TEXTS: Record<number, readonly [infoText: string, infoSubText: string]> = {
  [TOURNAMENT_STATUS_MAP.COMING_UP]: ['Upcoming', 'StartsWhenFull'],
  [TOURNAMENT_STATUS_MAP.REGISTRATION_STARTED]: ['RegOpen', 'StartsWhenFull'],
  [TOURNAMENT_STATUS_MAP.REGISTRATION_CLOSED]: ['RegEnded', 'TourneyFull'],
  [TOURNAMENT_STATUS_MAP.IN_PROGRESS]: ['inProgress', 'TourneyFull'],
  [TOURNAMENT_STATUS_MAP.CLOSED]: ['completed', 'TourneyFull'],
};

/** What the card of a tournament that starts when it is full says about its status. */
export function getSitAndGoTimeContainerStrings(status: number, read?: ReadText) {
  const isCancelled = status > TOURNAMENT_STATUS_MAP.CLOSED;
  const [infoText, infoSubText] = SIT_AND_GO_TEXTS[status] ?? [isCancelled ? 'cancelled' : '', ''];
  return {
    infoText: tournamentText(infoText, read),
    infoSubText: tournamentText(infoSubText, read),
  };
}
