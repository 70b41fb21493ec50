/*
 * Plays the tournaments of the timetable through the app's own requests, with one logged-in player
 * in a fresh sandbox for each test. Time passes when a test moves the sandbox's clock, and bots,
 * closings and refunds follow from that. Most tests compare the player's cash before and after, as
 * an entry must be paid once and come back once.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { statementOf } from '../api/statement';
import { newBot } from '../games/bots/names';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import type { Account } from '../world/accounts';
import { day, hour, minute, timeText } from '../world/clock';
import { countTickets, giveTicket, type Ticket, ticketsOf } from '../world/tickets';
import { organiserOf } from './organiser';
import { payPrize } from './prizes';
import { callOff } from './registration';
import type { Entrant } from './tournament';

/**
 * These ids depend on the order of the offers in the timetable.
 */
const evening = 501;
const sitAndGo = 504;
const thankYou = 505;
const trophy = 506;
const lunch = 507;

let sandbox: TestSandbox;
let phone: ReturnType<typeof createPhone>;
let asha: Account;

beforeEach(async () => {
  sandbox = await startTestSandbox();
  [asha] = sandbox.world.accounts.all() as [Account];
  phone = createPhone(sandbox);
  await phone.logIn(asha.mobile);
  // Told beforehand for the tests that join; the one that moves the clock by almost a day tells it
  // again.
  await phone.tellPosition('joinTournament');
});
afterEach(() => sandbox.stop());

const cash = () => sandbox.world.ledger.cashOf(asha.userId);
const ask = (what: 'join' | 'withdraw', tournamentId: number) =>
  phone.ask(`POST /tournament/${what}`, { tournamentId });
const refusal = (what: 'join' | 'withdraw', tournamentId: number) =>
  phone.refusal(`POST /tournament/${what}`, { tournamentId });

async function look(id: number) {
  const { data } = await phone.ask('GET /tournament');
  return (data.tournaments as Record<number, Record<string, unknown>>)[id];
}

/**
 * Moving the clock sets off what is due; the 20 real milliseconds let asynchronous work that it
 * began come to an end.
 */
async function pass(ms: number) {
  sandbox.world.clock.move(ms);
  await wait(20);
}

it('takes the entry once, and gives it back for each withdrawal', async () => {
  const before = cash();
  // The second round shows that an entry after a withdrawal is charged anew, and not taken for a
  // repetition of the first.
  for (let round = 0; round < 2; round++) {
    expect((await ask('join', evening)).data).toMatchObject({ waitListPosition: 0 });
    expect((await ask('join', evening)).data).toMatchObject({ waitListPosition: 0 });
    // The fee is 10 rupees, or 1000 paise, and the repeated join adds nothing to it.
    expect(cash()).toBe(before - 1000);
    await ask('withdraw', evening);
    expect(await refusal('withdraw', evening)).toBe('3012');
    expect(cash()).toBe(before);
  }
});

it('takes nobody in again by a request that the line brings late', async () => {
  const before = cash();
  const join = () =>
    phone.ask('POST /tournament/join', { tournamentId: evening }, { 'x-request-id': 'one' });
  await join();
  await ask('withdraw', evening);
  // The same request id as before the withdrawal: were it handled afresh, the fee would be gone
  // again.
  await join();
  expect(cash()).toBe(before);
});

it('lets a ticket pay, and returns it', async () => {
  const before = cash();
  // This tournament has no fee to fall back on, so without a ticket there is no way in, however
  // much cash there is.
  expect(await refusal('join', trophy)).toBe('3002');
  giveTicket(sandbox.world, asha, 'Ticket Trophy', 20);
  expect(await look(trophy)).toMatchObject({ ticketPresent: true, entryFeeType: 2 });
  const { data } = await ask('join', trophy);
  expect(data).toMatchObject({ userJoiningDetails: { ticketUsed: true } });
  expect(await look(trophy)).toMatchObject({ ticketPresent: false });
  await ask('withdraw', trophy);
  expect(await look(trophy)).toMatchObject({ ticketPresent: true });
  expect(cash()).toBe(before);
});

it('spends the ticket that lapses next, which does not lapse while it is away', async () => {
  const { world } = sandbox;
  for (let count = 0; count < 3; count++) giveTicket(world, asha, 'Evening Cup', 10);
  const [, ticket] = ticketsOf(world, asha) as [Ticket, Ticket];
  // The second of three is made to lapse first, so that simply taking the first in the list would
  // fail this test.
  ticket.expiryDate = timeText(world.clock.now() + 2 * minute);
  await ask('join', evening);
  await pass(hour);
  callOff(world, organiserOf(world).find(evening));
  // The hour has outlasted the two minutes that the ticket had left, yet it comes back active.
  // Only after two more minutes does it lapse, which leaves 2.
  expect(countTickets(world, asha)).toEqual({ active: 3, used: 0 });
  await pass(2 * minute);
  expect(countTickets(world, asha)).toEqual({ active: 2, used: 0 });
});

it('is no cancelled game in the statement when it is won with a ticket after a withdrawal', async () => {
  const { world } = sandbox;
  await ask('join', evening);
  await ask('withdraw', evening);
  giveTicket(world, asha, 'Evening Cup', 10);
  await ask('join', evening);
  const cup = organiserOf(world).find(evening);
  const entrant = cup.entrants.find(({ id }) => id === asha.userId) as Entrant;
  // Paid directly, without playing: the first place of an Evening Cup wins 150 rupees. The earlier
  // fee and its refund belong to the same tournament, and must not make the entry look cancelled.
  payPrize(world, cup, { ...entrant, place: 1 });
  const [entry] = statementOf(world, asha);
  expect(entry).toMatchObject({ isCancelled: false, amountOut: 0, finalAmount: 150 });
});

it('returns the entry of whoever still waits for a seat when registration ends', async () => {
  const before = cash();
  const { entrants, offer } = organiserOf(sandbox.world).find(evening);
  // Bots take what is left of the 36 seats, so the player comes 37th and is first in the waiting
  // list.
  while (entrants.length < offer.seats) entrants.push(newBot());
  expect((await ask('join', evening)).data).toMatchObject({ waitListPosition: 1 });
  expect(cash()).toBe(before - 1000);
  // One minute before the start registration has ended: whoever waited is sent home with the fee,
  // and 36 remain.
  await pass(89 * minute);
  const userStatus = { waitlistPosition: -1 };
  expect(await look(evening)).toMatchObject({ status: 4, registeredPlayers: 36, userStatus });
  expect(cash()).toBe(before);
});

it('calls a tournament off to which nobody else comes, and the next one is announced', async () => {
  const before = cash();
  // It was due half an hour before the sandbox began, and without bots it had too few entrants.
  expect(await look(lunch)).toMatchObject({ status: 7 });
  expect(await look(lunch + 1)).toMatchObject({ status: 2 });
  expect(await refusal('join', lunch + 1)).toBe('3010');
  // The next one starts 30 minutes short of a day and opens 120 minutes before that, so 23 hours
  // fall within its registration.
  await pass(day - hour);
  await phone.tellPosition('joinTournament');
  await ask('join', lunch + 1);
  expect(cash()).toBe(before - 1000);
  // Nobody fills the seats here, so one entrant stays below the least of two and is refunded. The
  // refused withdrawal must not pay a second time.
  await pass(3 * day);
  expect(cash()).toBe(before);
  expect(await refusal('withdraw', lunch + 1)).toBe('3012');
  expect(cash()).toBe(before);
});

it('fills a sit-and-go after the first player, and closes it', async () => {
  await ask('join', sitAndGo);
  // Two bots and the player make 3 of 6; the rest arrive within the next minute.
  expect(await look(sitAndGo)).toMatchObject({ status: 3, registeredPlayers: 3 });
  await pass(minute);
  expect(await look(sitAndGo)).toMatchObject({ registeredPlayers: 6 });
  expect(await refusal('withdraw', sitAndGo)).toBe('3012');

  const tournaments = () => organiserOf(sandbox.world).listed('cash').length;
  await pass(minute);
  const before = tournaments();
  // Joining again once it is full finds the entry that is there, and must not bring about another
  // tournament.
  expect((await ask('join', sitAndGo)).data).toMatchObject({ waitListPosition: 0 });
  await pass(minute);
  expect(tournaments()).toBe(before);
});

it('keeps some free tournaments for players who have added cash', async () => {
  const kept = (isEntryRestrictedDueToExclusiveFreeTrn: boolean) => ({
    isEntryRestrictedDueToExclusiveFreeTrn,
  });
  asha.depositCount = 0;
  expect(await look(thankYou)).toMatchObject(kept(true));
  expect(await refusal('join', thankYou)).toBe('3007');
  asha.depositCount = 1;
  expect(await look(thankYou)).toMatchObject(kept(false));
  // Now the player is let in, but the bots have taken all 18 seats, so the first waiting position
  // is what is left.
  expect((await ask('join', thankYou)).data).toMatchObject({ waitListPosition: 1 });
});

it('gives everything back when a tournament is called off, and plays none of it', async () => {
  const before = cash();
  await ask('join', evening);
  callOff(sandbox.world, organiserOf(sandbox.world).find(evening));
  expect(cash()).toBe(before);
  // The start would have been at 90 minutes. The phase set by callOff has to hold beyond it, with
  // no table opened and no second refund.
  await pass(91 * minute);
  expect(await look(evening)).toMatchObject({ status: 7, filters: ['ALL', 'MY_JOINED'] });
  expect(sandbox.world.games.tablesOf(asha.userId)).toEqual([]);
  expect(cash()).toBe(before);
});
