/*
 * Keeps the running tables by id and leads players to them, between them and away. Accounts get
 * their seats through `sit`, which checks permission, number of tables and money before it looks
 * for a table. Each running table is given the same `ground`, through which it reaches the cashier
 * and the dealer, sends players onward and has itself closed.
 */
import { randomInt } from 'node:crypto';
import type { RequestReply } from '../../gameplay-sdk/engine/connection/messages';
import type { Account } from '../world/accounts';
import { minute } from '../world/clock';
import { claimedGameOf, spendFreeGame } from '../world/freeGames';
import type { PrivateTable } from '../world/gameServers';
import { requirePermission } from '../world/permissions';
import { Refusal } from '../world/refusal';
import { buyInOf, type Variant } from '../world/variants';
import type { World } from '../world/world';
import { createCashier } from './cashier';
import { createDealer } from './dealer';
import { playAtOnce } from './playAtOnce';
import { createPrivateTables } from './privateTables';
import { type Ground, type Habits, type RunningTable, runTable } from './runningTable';
import { createScorer } from './scorer';
import { createStagedGames } from './stagedGames';
import { requireMoney } from './table/money';
import { tableData } from './table/records';
import { hasSeatFor } from './table/seats';
import { type News, NotAllowed, type Onward } from './table/step';
import { openTable, type Phase, playing, seatOf, type Table } from './table/table';
import { createTournamentTables } from './tournamentTables';

export type Floor = ReturnType<typeof createFloor>;

const mostTables = 3;
const joinablePhases: readonly Phase[] = ['waiting', 'countdown'];
/** A private table to which nobody comes is cleared away. */
const emptyForMs = 15 * minute;

interface Outside {
  tell(table: Table, news: News): void;
  missedLimitOf(account: Account, variant: Variant): number;
}

type Answer = (reply: RequestReply<'joinTable'>) => void;

/** All the tables: who sits where, and where a seat is free. */
export function createFloor(world: World, { tell, missedLimitOf }: Outside) {
  const tables = new Map<number, RunningTable>();
  const privateTables = createPrivateTables();
  const cashier = createCashier(world);
  const dealer = createDealer((userId) => world.accounts.find(userId) !== undefined);
  // `open` and `playAtOnce` both count on from here, so no two tables of this floor share an id.
  let lastId = randomInt(1_000_000, 2_000_000);

  const score = createScorer(world);
  // `open` needs `ground`, which is set further down, so neither this call nor the one for staged
  // games may open a table while it runs.
  const tournamentTables = createTournamentTables(world, { open, leave, tellSeat, missedLimitOf });
  const { stackNextDeal } = dealer;
  const staged = createStagedGames(world, {
    open,
    sit,
    tablesOf,
    leave,
    goOnward,
    tell,
    stackNextDeal,
  });

  const ground: Ground = {
    world,
    cashier,
    score: (before, after) =>
      after.variant.tournament ? tournamentTables.hear(before, after) : score(before, after),
    tell,
    goOnward,
    // Clears the table from each place that keeps something under its id; taken out of `tables`
    // alone, it would live on in the others.
    close(table) {
      cashier.forget(table);
      tables.delete(table.id);
      privateTables.remove(table.id);
      tournamentTables.forget(table.id);
    },
    shuffle: dealer.shuffle,
  };

  // The id is counted up for the table and read again as its key, so `runTable` must not open
  // another table in between.
  function open(variant: Variant, { host, ...habits }: Habits & { host?: number } = {}) {
    const table = runTable(ground, openTable(++lastId, variant, host), habits);
    tables.set(lastId, table);
    return table;
  }

  function openPrivate(host: Account, variant: Variant): PrivateTable {
    const running = open(variant, { host: host.userId });
    // Looks at the table as it is when the time is up, so one where somebody sits by then stays
    // open.
    world.clock.after(emptyForMs, () => {
      if (running.table.players.length === 0) ground.close(running.table);
    });
    return privateTables.add(running.table, host);
  }

  /** Beside other players if possible, else in the place of a bot, else at a table of their own. */
  function findSeat(variant: Variant, userId: number, from?: Table): RunningTable {
    const suitable = [...tables.values()].filter(
      ({ table, hasPlayers }) =>
        table.id !== from?.id &&
        table.variant.variantId === variant.variantId &&
        joinablePhases.includes(table.phase) &&
        !table.players.some(({ id }) => id === userId) &&
        hasPlayers(),
    );
    // The order matters: `makeRoom` can cost a bot its seat, so it is asked only when no suitable
    // table has a free one, and no further table is asked once one agrees.
    return (
      suitable.find(({ table }) => hasSeatFor(table)) ??
      suitable.find((running) => running.makeRoom()) ??
      open(variant)
    );
  }

  function tablesOf(userId: number): Table[] {
    return [...tables.values()].map(({ table }) => table).filter((table) => seatOf(table, userId));
  }

  function sit(
    account: Account,
    variant: Variant,
    find: () => RunningTable,
    answer: Answer = () => {},
  ) {
    if (variant.currency === 'cash') requirePermission(world, account, 'playGame');
    // Finished tables do not count: whoever sits at three, one of them over, can still take
    // another seat.
    const held = tablesOf(account.userId).filter(({ phase }) => phase !== 'over');
    if (held.length >= mostTables) {
      throw new NotAllowed('tooManyTables', `You already play at ${mostTables} tables`);
    }
    const { userId, displayName } = account;
    // A claimed free game of this variant stands in for the buy-in, so the balance is not looked
    // at.
    const freeGame = claimedGameOf(world, account, variant.variantId);
    if (!freeGame) requireMoney(cashier.purseOf(userId, variant.currency), buyInOf(variant));
    const missedLimit = missedLimitOf(account, variant);
    // Comes after the checks, because the search may open a table or send a bot away, which a
    // refused player must not cause.
    const running = find();
    const isFree = freeGame !== undefined;
    running.join({ id: userId, name: displayName, missedLimit, isFree }, answer);
    // Spent only after `join`, so that the free game is kept if joining throws.
    if (freeGame) spendFreeGame(freeGame);
    return running;
  }

  // With a host who has an account the rematch is a private table again, with an entry of its own;
  // otherwise it is an ordinary one.
  function openForRematch({ variant, host }: Table): RunningTable {
    const friend = host === undefined ? undefined : world.accounts.find(host);
    return friend ? findRunning(openPrivate(friend, variant).tableId) : open(variant);
  }

  /** Whoever may not play on hears that the old table has closed. Bots go on to a rematch alone. */
  function seatAnew(id: number, from: Table, together?: RunningTable): RunningTable | undefined {
    const account = world.accounts.find(id);
    const find = () => together ?? findSeat(from.variant, id, from);
    try {
      if (account) return sit(account, from.variant, find);
      // A bot has no account, so its name and limit come from its old seat. Without a rematch
      // table nothing happens, and in either case undefined is returned, so `goOnward` tells it
      // nothing.
      const { name = '', missedLimit = 0 } = from.players.find((player) => player.id === id) ?? {};
      together?.join({ id, name, missedLimit });
    } catch (error) {
      // Refusals are expected here and must not keep the other players from being seated; any
      // other error goes on up.
      if (!(error instanceof NotAllowed || error instanceof Refusal)) throw error;
      const record = { type: 'table_close_response', tableId: from.id } as const;
      tell(from, { to: id, name: 'closeTable', record });
    }
    return undefined;
  }

  /** Seats players at the table that follows, and tells them there where they come from. */
  function goOnward(from: Table, { players, isRematch }: Onward) {
    // Opened once, before anybody is seated, so that all of them meet at the same table.
    const together = isRematch ? openForRematch(from) : undefined;
    const seated = players.map((id) => ({ id, running: seatAnew(id, from, together) }));
    // Friends who have agreed to a rematch need no host to begin it.
    if (together?.table.host && playing(together.table).length > 1) {
      together.play(together.table.host, 'initiateGame', { tableId: together.table.id }, () => {});
    }
    // Comes last, so that the records are made when everybody has been seated and a rematch has
    // been begun.
    for (const { id, running } of seated) if (running) tellSeat(running.table, id, from.id);
  }

  /** Leads a player from one table to the next. */
  function tellSeat(table: Table, userId: number, prevTableId: number) {
    const player = seatOf(table, userId);
    if (!player) return;
    const data = tableData(table, 'take_seat_response', world.clock.now(), player);
    tell(table, { to: userId, name: 'updateTable', record: { ...data, prevTableId } });
  }

  // Takes the same way as a player's own request to leave, with the answer dropped. It throws if
  // the table is closed.
  function leave(userId: number, tableId: number) {
    findRunning(tableId).play(userId, 'leaveTable', { tableId }, () => {});
  }

  // Throws instead of returning undefined, so callers can use the result unchecked; ids of closed
  // tables end here.
  function findRunning(tableId: number): RunningTable {
    const running = tables.get(tableId);
    if (!running) throw new NotAllowed('tableGone', 'This table is closed');
    return running;
  }

  return {
    findRunning,
    tablesOf,
    all: (): Table[] => [...tables.values()].map(({ table }) => table),

    join: (account: Account, variant: Variant, answer: Answer) =>
      sit(account, variant, () => findSeat(variant, account.userId), answer),

    joinPrivate(account: Account, tableId: number, token: string, answer: Answer) {
      const running = findRunning(tableId);
      // A table that is not private has no entry and so no token, and is refused whatever text is
      // sent.
      if (privateTables.of(tableId)?.token !== token) {
        throw new NotAllowed('badRequest', 'Invalid Table Code');
      }
      // Whoever already sits here gets their details again. Going on to `sit` would count this
      // table against the limit and ask for the buy-in once more.
      if (seatOf(running.table, account.userId)) {
        return running.play(account.userId, 'getMyDetails', { tableId }, answer);
      }
      sit(account, running.table.variant, () => running, answer);
    },

    openPrivate,
    playRound: tournamentTables.playRound,
    waitForRound: tournamentTables.waitForRound,

    findPrivate: privateTables.find,
    privateTable: privateTables.of,

    stackNextDeal,

    // This table gets an id but is not entered in `tables`, so `findRunning` and `findSeat` do not
    // come upon it.
    playAtOnce: (account: Account, variant: Variant) =>
      playAtOnce(ground, openTable(++lastId, variant), account),

    ...staged,
  };
}
