/*
 * Sets up the sandbox's API, content and game hosts, puts the simulated network in front of the
 * game host and gives one player a session and opening balances. The floor's findRunning and join
 * are wrapped, so that answered moves and joins end up in a tally which callers get as done. The
 * money checks set what the tables hold against the ledger's pots.
 */
import type { RequestName } from '../../gameplay-sdk/engine/connection/messages';
import { routes } from '../../sandbox/api';
import { answerGames } from '../../sandbox/games/answerGames';
import type { Floor } from '../../sandbox/games/floor';
import type { Table } from '../../sandbox/games/table/table';
import { answerFrom } from '../../sandbox/http/api';
import { sessionCookie } from '../../sandbox/http/cookies';
import type { Account } from '../../sandbox/world/accounts';
import { minute } from '../../sandbox/world/clock';
import { purseOf } from '../../sandbox/world/ledger';
import { notePosition } from '../../sandbox/world/positions';
import { createWorld, type World } from '../../sandbox/world/world';
import { openHost } from '../openHost';
import { setCookie } from '../phone/cookies';
import { startNetwork } from './network';
import { keepTournamentsComing } from './tournaments';

/**
 * 100,000,000 in the smallest unit, which is a million with two decimals. Each of the two purses
 * filled below gets this much.
 */
const openingPaise = 1_000_000_00;

/** The sandbox's servers with one rich player, reached over a network whose weather can change. */
export async function startServers() {
  const world = createWorld({ port: 0, flavour: 'cash' });
  const api = await openHost(world, 'api', answerFrom(routes));
  const content = await openHost(world, 'static', answerFrom([]));
  const games = await openHost(world, 'games', answerFrom([]));
  const floor = answerGames(world, games);
  const network = await startNetwork(world.hosts.games);
  // Replaced only after startNetwork was given the real address, or the network would lead to
  // itself. Whoever reads the host from now on goes through the network.
  world.hosts.games = network.url;

  const player = world.accounts.open('9000000001', { displayName: 'Asha' });
  setCookie(sessionCookie, world.sessions.begin(player));
  keepTellingPosition(world, player);
  for (const purse of ['deposits', 'chips'] as const) {
    const to = purseOf(player.userId, purse);
    world.ledger.book({
      reference: `opening ${purse}`,
      reason: 'Opening balance',
      moves: [{ from: 'outside/opening', to, amount: openingPaise }],
    });
  }

  keepTournamentsComing(world);

  return {
    world,
    floor,
    network,
    player,
    done: countWhatIsDone(floor, player.userId),
    async stop() {
      world.clock.stop();
      network.stop();
      // Closing a server only stops new connections, so those still open are ended as well.
      for (const server of [api, content, games]) {
        server.close();
        server.closeAllConnections();
      }
    },
  };
}

/** The app tells it before each seat; here nobody asks the phone. */
function keepTellingPosition(world: World, player: Account) {
  for (const action of ['playGame', 'joinTournament'] as const) {
    notePosition(world, player, action, 'Karnataka');
  }
  // Each run schedules the next one, five minutes on by the world's clock.
  world.clock.after(5 * minute, () => keepTellingPosition(world, player));
}

export type Servers = Awaited<ReturnType<typeof startServers>>;

/** How often each thing was done for the player, as "move table". */
function countWhatIsDone(floor: Floor, userId: number): Map<string, number> {
  const done = new Map<string, number>();
  const count = (name: RequestName, at: number) => {
    const what = `${name} ${at}`;
    done.set(what, (done.get(what) ?? 0) + 1);
  };
  // Taken off the floor before they are replaced, so that the wrappers call the originals and not
  // themselves.
  const { findRunning, join } = floor;
  floor.findRunning = (tableId) => {
    const running = findRunning(tableId);
    const play: typeof running.play = (by, name, fields, answer) => {
      running.play(by, name, fields, (reply) => {
        // Counted when the reply comes, not at the call, and only for this player's own moves.
        if (by === userId) count(name, tableId);
        answer(reply);
      });
    };
    // Only play is shadowed. Everything else is inherited from the running table, so readers still
    // see its current values.
    return Object.create(running, { play: { value: play } });
  };
  floor.join = (account, variant, answer) =>
    join(account, variant, (reply) => {
      // Counted by variant, because the player's side names its wish that way too: a seat in
      // variant 12 counts as "joinTable 12".
      count('joinTable', variant.variantId);
      answer(reply);
    });
  return done;
}

/** The money at a table, and what the ledger says lies there. */
export function moneyAstray({ world, floor }: Servers, tableIds: Iterable<number>): string[] {
  // A table no longer on the floor counts as holding 0, so a pot of 500 left in the ledger is
  // reported.
  const open = new Map(floor.all().map((table) => [table.id, table]));
  return [...tableIds].flatMap((tableId) => {
    const table = open.get(tableId);
    const atTable = table ? moneyAt(table) : 0;
    const inLedger = world.ledger.balance(`pot/table ${tableId}`);
    return atTable === inLedger
      ? []
      : [`table ${tableId} holds ${atTable} paise, in the ledger ${inLedger}`];
  });
}

/**
 * In a points game the money lies with the players, 300 and 500 making 800; elsewhere the pot
 * alone counts.
 */
export const moneyAt = ({ variant, players, pot }: Table): number =>
  variant.game === 'points' ? players.reduce((sum, { money }) => sum + money, 0) : pot;
