import { randomInt } from 'node:crypto';
import { update } from '../records';
import type { Account } from './accounts';
import { day } from './clock';
import { keep, type World } from './world';

export const ticketLifetime = 30 * day;
const forTournaments = 2;
const ticketStatus = { active: 1, used: 2 };

/** The record as the app reads it. */
export interface Ticket {
  id: number;
  ticketCode: string;
  type: number;
  status: number;
  expiryDate: string;
  usedDate: string | null;
  ticketWorth: number;
  ticketDescription: string;
  tournamentName: string;
  tournamentPrize: string;
  tournamentStartTimeDesc: string;
  filterType: string;
  /** Of the deposit that brought it. */
  promotionCode: string;
}

const ticketsIn = keep(() => new Map<number, Ticket[]>());

export const ticketsOf = (world: World, { userId }: Account) => ticketsIn(world).get(userId) ?? [];

const isActive = ({ clock }: World, { status, expiryDate }: Ticket): boolean =>
  status === ticketStatus.active && Date.parse(expiryDate) > clock.now();

export function countTickets(world: World, player: Account) {
  const tickets = ticketsOf(world, player);
  return {
    active: tickets.filter((ticket) => isActive(world, ticket)).length,
    used: tickets.filter(({ status }) => status === ticketStatus.used).length,
  };
}

/** Of the tickets with which the player can enter the tournament of this name, the one that lapses next. */
export const findTicket = (world: World, player: Account, name: string): Ticket | undefined =>
  ticketsOf(world, player)
    .filter((ticket) => ticket.tournamentName === name && isActive(world, ticket))
    .toSorted((a, b) => Date.parse(a.expiryDate) - Date.parse(b.expiryDate))[0];

export function spendTicket({ clock }: World, ticket: Ticket) {
  update(ticket, { status: ticketStatus.used, usedDate: new Date(clock.now()).toISOString() });
}

/** It lasts longer by the time for which it was away. */
export function returnTicket({ clock }: World, ticket: Ticket) {
  const away = clock.now() - new Date(ticket.usedDate ?? clock.now()).getTime();
  const expiryDate = new Date(Date.parse(ticket.expiryDate) + away).toISOString();
  update(ticket, { status: ticketStatus.active, usedDate: null, expiryDate });
}

/** What a ticket says of itself before anybody has it. */
export const packTicket = (tournamentName: string, worth: number) => ({
  type: forTournaments,
  code: tournamentName,
  numOfTickets: 1,
  ticketWorth: worth,
  description: `Pays the entry to ${tournamentName}`,
  tournamentName,
  tournamentPrize: '',
  tournamentStartTimeDesc: '',
  validityInDays: ticketLifetime / day,
});

/** Lets a player into a tournament of this name, worth so many rupees. */
export function giveTicket(
  world: World,
  player: Account,
  tournamentName: string,
  worth: number,
  promotionCode = '',
) {
  const id = randomInt(1_000_000, 10_000_000);
  const ticket: Ticket = {
    id,
    ticketCode: `T${id}`,
    type: forTournaments,
    status: ticketStatus.active,
    expiryDate: new Date(world.clock.now() + ticketLifetime).toISOString(),
    usedDate: null,
    ticketWorth: worth,
    ticketDescription: `Pays the entry to ${tournamentName}`,
    tournamentName,
    tournamentPrize: '',
    tournamentStartTimeDesc: '',
    filterType: '',
    promotionCode,
  };
  ticketsIn(world).set(player.userId, [ticket, ...ticketsOf(world, player)]);
}
