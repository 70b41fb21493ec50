/*
 * Holds the offers from which tournaments are made, first those for cash and then their practice
 * copies. An offer starts from common defaults and overrides what differs. Money passes through
 * toPaise, while the worth of a ticket stays in rupees. A ticket is tied to its tournament by name
 * alone, so both must be renamed together.
 */
import { toPaise } from '@money';
import type { Offer, TicketKind } from './tournament';

/**
 * Counted in minutes, as opensBefore, startsIn and repeatsEvery are. A negative startsIn puts the
 * first start before the sandbox began: Lunch Break, at -30, was due half an hour earlier.
 */
const hour = 60;
const day = 24 * hour;

/**
 * A ticket counts as part of the prizes. 36 entries of 10 to the Evening Cup make 360, of which
 * nine tenths are 324: 150, 90 and 59 in cash, and a Sunday ticket worth 25.
 */
const tickets = {
  evening: {
    tournament: 'Evening Cup',
    code: 'EVENING',
    worth: 10,
    source: 'It comes with some packs of cash.',
  },
  sunday: {
    tournament: 'Sunday Cup',
    code: 'SUNDAY',
    worth: 25,
    source: 'The winner of an Evening Cup gets one.',
  },
  trophy: {
    tournament: 'Ticket Trophy',
    code: 'TROPHY',
    worth: 20,
    source: 'The third of a Quick Fire gets one.',
  },
} satisfies Record<string, TicketKind>;

/**
 * The order of the amounts is the order of the places: cash(100, 50) gives 10000 paise to the
 * first and 5000 to the second.
 */
const cash = (...amounts: number[]) => amounts.map((amount) => ({ amount: toPaise(amount) }));

/**
 * Has to be spread first in an offer, or it would undo the offer's own values. With 24 bots for 36
 * seats, 12 are left to players.
 */
const usual = {
  currency: 'cash',
  seats: 36,
  dealsPerRound: 2,
  fee: 0,
  isGuaranteed: true,
  bots: 24,
  isFilledUp: true,
} satisfies Partial<Offer>;

/** Two tables, of which the best three each meet at the last one. */
export const quickFire: Offer = {
  ...usual,
  name: 'Quick Fire',
  seats: 12,
  bots: 7,
  prizes: [...cash(100, 50), { amount: toPaise(25), ticket: tickets.trophy }],
  opensBefore: 50,
  startsIn: 20,
  repeatsEvery: hour,
};

/** The largest of the event, and free. */
export const weekendCup: Offer = {
  ...usual,
  name: 'Weekend Cup',
  seats: 72,
  bots: 50,
  prizes: cash(5000, 3000, 2000),
  opensBefore: 2 * day,
  startsIn: 0,
  repeatsEvery: 7 * day,
};

/** Where players pay, a tenth of all entries is the house's, and the rest makes the prizes. */
const forCash: Offer[] = [
  quickFire,
  {
    ...usual,
    name: 'Evening Cup',
    picture: 'evening-cup.png',
    fee: toPaise(10),
    ticket: tickets.evening,
    prizes: [{ amount: toPaise(150), ticket: tickets.sunday }, ...cash(90, 59)],
    opensBefore: 150,
    startsIn: 90,
    repeatsEvery: 4 * hour,
  },
  {
    ...usual,
    name: 'Night Owls',
    fee: toPaise(25),
    isGuaranteed: false,
    isFilledUp: false,
    prizes: cash(450, 225, 135),
    opensBefore: 195,
    startsIn: 240,
    repeatsEvery: day,
  },
  {
    ...usual,
    name: 'Sunday Cup',
    picture: 'sunday-cup.png',
    seats: 72,
    bots: 50,
    fee: toPaise(25),
    ticket: tickets.sunday,
    prizes: cash(810, 540, 270),
    opensBefore: 2 * day,
    startsIn: 3 * day,
    repeatsEvery: 7 * day,
  },
  {
    ...usual,
    name: 'Table For Six',
    seats: 6,
    bots: 2,
    fee: toPaise(5),
    isSitAndGo: true,
    prizes: cash(18, 9),
    opensBefore: 3 * hour,
    startsIn: hour,
    repeatsEvery: hour,
  },
  {
    ...usual,
    name: 'Thank You Cup',
    seats: 18,
    bots: 20,
    isForDepositors: true,
    prizes: cash(300, 150),
    tag: { type: 'exclusive', text: 'For players who have added cash' },
    opensBefore: 5 * hour,
    startsIn: 30,
    repeatsEvery: day,
  },
  {
    ...usual,
    name: 'Ticket Trophy',
    ticket: tickets.trophy,
    isTicketOnly: true,
    prizes: cash(324, 216, 108),
    opensBefore: 170,
    startsIn: 150,
    repeatsEvery: day,
  },
  {
    ...usual,
    name: 'Lunch Break',
    fee: toPaise(10),
    bots: 0,
    isFilledUp: false,
    prizes: cash(162, 108, 54),
    opensBefore: 2 * hour,
    startsIn: -30,
    repeatsEvery: day,
  },
  {
    ...usual,
    name: 'Early Birds',
    seats: 6,
    bots: 6,
    prizes: cash(60, 30, 15),
    opensBefore: hour,
    startsIn: -40,
    repeatsEvery: day,
  },
];

/** Nobody pays for practice, neither with money nor with tickets. */
export const forPractice = (offer: Offer): Offer => ({
  ...offer,
  currency: 'practice',
  fee: 0,
  ticket: undefined,
  picture: undefined,
  prizes: offer.prizes.map(({ amount }) => ({ amount })),
});

/**
 * A practice copy loses its ticket but would keep isTicketOnly and isForDepositors, so the two
 * offers with these flags are left out. The ids in tournaments.test.ts match the places in this
 * list, counted from 500: the Evening Cup, second, is 501.
 */
export const timetable: readonly Offer[] = [
  ...forCash,
  ...forCash
    .filter(({ isTicketOnly, isForDepositors }) => !isTicketOnly && !isForDepositors)
    .map(forPractice),
];
