// These change time, chance and requests for everything that follows.
import './time';
import { seedWith } from './random';
import './phone/http';
import { buffer } from 'node:stream/consumers';
import { getHeapSnapshot } from 'node:v8';
import { EM_EVENTS, engineBus } from '../gameplay-sdk/engine/eventBus';
import { GamesController } from '../gameplay-sdk/engine/GamesController';
import { Logger } from '../gameplay-sdk/foundation/logger';
import { organiserOf } from '../sandbox/tournaments/organiser';
import { findVariant, type Variant } from '../sandbox/world/variants';
import { clearNetworkLog } from './networkLog';
import { type Answers, collectAnswers } from './tables/answers';
import { play } from './tables/deals';
import { lookups } from './tables/moves';
import { startServers } from './tables/servers';
import { startApp } from './tables/startApp';
import { belongingTo, end, pass, type Sleeper } from './time';

/** The bytes that the engine holds at three tables, by how many deals it has played. */
export type EngineMemory = Record<number, number>;

/** What programs make; the machine's own records of them come and go with the load. */
const made = ['object', 'array', 'string', 'closure'];
/** Cash tables for two: those who sit there write a log, and find as much on each of them. */
const offered = [findVariant(81) as Variant];
/** Nobody keeps them, so that they take no memory. */
const unkeptAnswers: Answers = {
  ...collectAnswers(),
  expect: () => () => {},
  expectAgain: () => () => {},
};

/** Its text lies outside of the heap, so that it is no part of the next one. */
const takeSnapshot = (): Promise<Buffer> => buffer(getHeapSnapshot());

/** By the id that each thing keeps for life. */
function sizesIn(text: Buffer): Map<number, number> {
  const { snapshot, nodes } = JSON.parse(text.toString());
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, id, size] = ['type', 'id', 'self_size'].map((field) => fields.indexOf(field));
  const sizes = new Map<number, number>();
  for (let node = 0; node < nodes.length; node += fields.length) {
    const kind = types[type][nodes[node + type]];
    if (made.includes(kind)) sizes.set(nodes[node + id], nodes[node + size]);
  }
  return sizes;
}

async function shipLog() {
  void Logger.publishLogs();
  await pass(100);
}

/** Every table is in play, its history and discards have been looked up, and the log tells of that. */
async function reachTypicalMoment({ store }: ReturnType<typeof startApp>) {
  const isTypical = () => {
    const tables = Object.values(store.getState().gamePlayReducer.tables);
    return tables.length === 3 && tables.every(({ currentState }) => currentState === 'running');
  };
  while (!isTypical()) await pass(1000);
  await shipLog();
  for (const tableId of GamesController.heldTables()) {
    for (const requestType of lookups) {
      engineBus.emit(EM_EVENTS.processUIRequest, { requestType, tableId });
    }
  }
  await pass(500);
}

/** The servers live in the same process. They are gone at the end, so that only the app is left. */
async function playDeals(deals: number) {
  const hosts: Sleeper = { awakeFrom: 0 };
  const servers = await belongingTo(hosts, startServers);
  // The app's lobby keeps a record of each, however long ago it was listed.
  organiserOf(servers.world).listed = () => [];
  const app = startApp(servers, unkeptAnswers, offered);
  await play(deals);
  await reachTypicalMoment(app);
  await servers.stop();
  end(hosts);
  clearNetworkLog();
  await pass(100);
  return app;
}

async function memoryAfter(deals: number): Promise<number> {
  const before = await takeSnapshot();
  const { phone } = await playDeals(deals);
  const after = await takeSnapshot();
  belongingTo(phone, () => GamesController.dispose());
  end(phone);
  await shipLog();
  const earlier = sizesIn(before);
  let grown = 0;
  for (const [id, size] of sizesIn(after)) grown += Math.max(0, size - (earlier.get(id) ?? 0));
  return grown;
}

async function measureMemory(): Promise<EngineMemory> {
  // What is made once, at first use, belongs to no deal.
  for (const deals of [50, 50]) await memoryAfter(deals);
  return { 100: await memoryAfter(100), 1000: await memoryAfter(1000) };
}

seedWith(Number(process.argv[2]));
measureMemory().then((memory) => {
  console.log(JSON.stringify(memory));
  process.exit();
});
