import { GamesController } from '../../gameplay-sdk/engine/GamesController';
import type { TableStateData } from '../../gameplay-sdk/engine/records/tableState';
import { logOf, writeLog } from '../networkLog';
import type { SoakOptions } from '../options';
import { between, oneOf, seedWith } from '../random';
import { belongingTo, end, pass } from '../time';
import { type Answers, collectAnswers } from './answers';
import { type FaultName, faults } from './faults';
import { watchMoves } from './occasions';
import { tableOnScreen } from './onScreen';
import { moneyAstray, type Servers, startServers } from './servers';
import { startApp } from './startApp';
import { entriesAstray, tournamentsPlayed } from './tournaments';
import { differences } from './truth';

/** So soon after the connection's return every table on screen is true again. */
const healedWithin = 2000;
/** Longer than the app waits between two attempts to connect. */
const connectedWithin = 20_000;
/** Awake and connected for so long, the app has found a seat of which it has not heard. */
const seatsKnownWithin = 40_000;

/** Lets one player play three tables at a time through so many faults. Returns how many left something wrong. */
export async function soakTables({ faults: count, seed, log }: SoakOptions): Promise<number> {
  seedWith(seed);
  const began = Date.now();
  const servers = await startServers();
  const answers = collectAnswers(watchMoves(servers));
  const scene = createScene(servers, answers);
  const seats = new Map<number, Seat>();
  /** How long the app has been awake and connected, however often it was started. */
  let inTouchFor = 0;
  const counting = setInterval(() => {
    if (Date.now() >= scene.phone.awakeFrom && scene.isOnline()) inTouchFor += 1000;
  }, 1000);
  const check = async () => [
    ...(await heal(servers, scene.isOnline)),
    ...answers.check(servers.done, scene.phone.awakeFrom),
    ...unknownSeats(servers, seats, inTouchFor),
    ...moneyAstray(servers, seats.keys()),
    ...entriesAstray(servers),
  ];

  // How long messages take is known from the first answer on.
  while (GamesController.heldTables().length === 0) await pass(100);
  let wrong = 0;
  for (let number = 1; number <= count; number++) {
    await pass(between(500, 6000));
    const before = await check();
    const name = oneOf(Object.keys(faults) as FaultName[]);
    writeLog(`--- fault ${number}: ${name}`);
    await faults[name](scene);
    writeLog('--- over');
    const problems = [...before.map((text) => `before it: ${text}`), ...(await check())];
    if (problems.length > 0) {
      wrong++;
      console.log(`fault ${number} of seed ${seed}: ${name}\n  ${problems.join('\n  ')}`);
    }
    if (number === log) {
      console.log(logOf(/\d{7}/.exec(problems.join())?.[0] ?? '').join('\n'));
    }
  }
  const moves = [...servers.done.values()].reduce((sum, times) => sum + times, 0);
  const minutes = Math.round((Date.now() - began) / 60_000);
  const played = tournamentsPlayed(servers);
  console.log(
    `${moves} moves at ${seats.size} tables and in ${played} tournaments in ${minutes} minutes of play`,
  );
  clearInterval(counting);
  scene.kill();
  await servers.stop();
  return wrong;
}

/** The app on its phone, which may be killed and started again. */
function createScene(servers: Servers, answers: Answers) {
  let app = startApp(servers, answers);
  const kill = () => {
    servers.network.cut();
    belongingTo(app.phone, () => GamesController.dispose());
    end(app.phone);
  };
  return {
    world: servers.world,
    network: servers.network,
    get phone() {
      return app.phone;
    },
    isOnline: () => app.isOnline(),
    kill,
    async restart() {
      kill();
      answers.giveUp();
      await pass(between(100, 3000));
      app = startApp(servers, answers);
    },
  };
}

/** What is still wrong with the tables when the time for healing is over. */
async function heal(servers: Servers, isOnline: () => boolean): Promise<string[]> {
  const connectedBy = Date.now() + connectedWithin;
  let healedBy = 0;
  for (;;) {
    if (isOnline()) {
      const problems = untruths(servers);
      healedBy ||= Date.now() + healedWithin;
      if (problems.length === 0 || Date.now() > healedBy) return problems;
    } else {
      healedBy = 0;
      if (Date.now() > connectedBy) return ['the app does not connect again'];
    }
    await pass(50);
  }
}

function untruths({ floor, player }: Servers): string[] {
  const tables = floor.tablesOf(player.userId);
  return GamesController.heldTables().flatMap((tableId) => {
    const table = tables.find(({ id }) => id === tableId);
    if (table) return differences(table, player.userId).map((text) => `table ${tableId}: ${text}`);
    return isOver(tableOnScreen(tableId), player.userId)
      ? []
      : [`table ${tableId} is gone, but shown`];
  });
}

/** Whether the screen tells that the player has nothing to do at this table any more. */
const isOver = (shown: TableStateData | undefined, userId: number): boolean =>
  !shown ||
  shown.hasLeftTable ||
  shown.common.isTableClosed ||
  shown.currentState === 'complete' ||
  !shown.common.playerList.some(({ id }) => id === userId);

interface Seat {
  /** How long the app had been in touch by then. */
  unknownSince?: number;
}

/** Tables at which the player sits without having heard of it. */
function unknownSeats(
  { floor, player }: Servers,
  seats: Map<number, Seat>,
  inTouchFor: number,
): string[] {
  const held = GamesController.heldTables();
  return floor.tablesOf(player.userId).flatMap(({ id }) => {
    const unknownSince = held.includes(id)
      ? undefined
      : (seats.get(id)?.unknownSince ?? inTouchFor);
    seats.set(id, { unknownSince });
    if (unknownSince === undefined || inTouchFor - unknownSince < seatsKnownWithin) return [];
    return [`the player sits at table ${id} without knowing`];
  });
}
