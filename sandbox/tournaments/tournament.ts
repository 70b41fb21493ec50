import type { Paise } from '@money';
import type { Ticket } from '../world/tickets';
import type { Currency } from '../world/variants';

/** Pays the entry to the tournaments of this name. */
export interface TicketKind {
  tournament: string;
  code: string;
  /** In rupees. */
  worth: number;
  /** How players come by one. */
  source: string;
}

/** What is won at a place. */
export interface Prize {
  amount: Paise;
  ticket?: TicketKind;
}

/** What players read of a tournament before they enter. */
export interface Offer {
  name: string;
  currency: Currency;
  seats: number;
  dealsPerRound: number;
  /** 0 for a free one. */
  fee: Paise;
  /** Pays the entry, too. */
  ticket?: TicketKind;
  isTicketOnly?: boolean;
  /** Free, but only for players who have added cash before. */
  isForDepositors?: boolean;
  /** For the first, the second and so on. */
  prizes: readonly Prize[];
  /** Whether the prizes stay as they are when seats stay empty. */
  isGuaranteed: boolean;
  /** So many register by themselves; the other seats are kept for players. */
  bots: number;
  /** Whether bots take the seats that are empty when registration closes. */
  isFilledUp: boolean;
  /** Starts as soon as it is full. */
  isSitAndGo?: boolean;
  /** Stands over its prizes: the name of a file. */
  picture?: string;
  tag?: { type: 'exclusive' | 'default'; text: string };
  /** How long before the start registration opens, in minutes. */
  opensBefore: number;
  /** The first start after the sandbox has begun, in minutes. */
  startsIn: number;
  /** The same tournament is played again after so many minutes. */
  repeatsEvery: number;
}

export type Phase = 'registering' | 'closed' | 'playing' | 'over' | 'calledOff';

export interface Tournament {
  id: number;
  offer: Offer;
  phase: Phase;
  registrationStartsAt: number;
  registrationEndsAt: number;
  startsAt: number;
  /** In the order in which they came: whoever came after the last seat was taken waits. */
  entrants: Entrant[];
  /** As they will be paid. */
  prizes: readonly Prize[];
}

export interface Entrant {
  id: number;
  name: string;
  /** How the entry was paid, if it was. */
  entry?: Entry;
  isOut?: boolean;
  /** In the final round, once it is over. */
  place?: number;
}

/** The reference of a booking, or the ticket that was used. */
export type Entry = { reference: string } | { ticket: Ticket };

export const seated = ({ entrants, offer }: Tournament): Entrant[] =>
  entrants.slice(0, offer.seats);

export const waitlisted = ({ entrants, offer }: Tournament): Entrant[] =>
  entrants.slice(offer.seats);

export const isOpen = ({ phase, registrationStartsAt }: Tournament, now: number): boolean =>
  phase === 'registering' && registrationStartsAt <= now;

export const isPast = ({ phase }: Tournament): boolean => phase === 'over' || phase === 'calledOff';

/** What an entrant has won, once the last round is over. */
export const prizeOf = ({ prizes }: Tournament, { place }: Entrant): Prize | undefined =>
  place === undefined ? undefined : prizes[place - 1];
