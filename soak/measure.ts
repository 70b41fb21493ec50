// These change time, chance and requests for everything that follows.
import './time';
import './random';
import './phone/requests';
import { text } from 'node:stream/consumers';
import { getHeapSnapshot } from 'node:v8';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { WebSocket } from 'ws';
import { EM_EVENTS, engineBus } from '../gameplay-sdk/engine/eventBus';
import { GamesController } from '../gameplay-sdk/engine/GamesController';
import { findVariant, type Variant } from '../sandbox/world/variants';
import { startApp } from './app';
import { openBook } from './book';
import { questions } from './player';
import { type Servers, startServers } from './servers';
import { belongingTo, end, pass } from './time';

type App = ReturnType<typeof startApp>;

/** How long pushes take at three tables of all kinds, in milliseconds. */
export interface PushTimes {
  pushes: number;
  median: number;
  worstOfHundred: number;
  /** Reading the same texts and keeping them in a store that does nothing else. */
  bareMedian: number;
}

/** The bytes that the engine holds at three tables, by how many deals it has played. */
export type EngineMemory = Record<number, number>;

let dealt = 0;
engineBus.on(EM_EVENTS.processGameAnalyticsEvent, (event) => {
  if (event.eventName === 'gameStateChange' && event.currentState === 'toss') dealt++;
});

async function play(deals: number) {
  const last = dealt + deals;
  while (dealt < last) await pass(1000);
}

/** Times each push from the moment its text is there to the last change of the store. */
function timePushes({ store }: App, address: string) {
  const times: number[] = [];
  const bareTimes: number[] = [];
  const bareStore = createStore((_state: unknown, { payload }: UnknownAction) => payload ?? null);
  let push: { message: string; arrived: number } | undefined;
  let changed = 0;
  store.subscribe(() => {
    changed = performance.now();
  });

  function finish() {
    if (!push) return;
    if (changed > push.arrived) times.push(changed - push.arrived);
    const began = performance.now();
    bareStore.dispatch({ type: 'push', payload: JSON.parse(push.message.slice(2)) });
    bareTimes.push(performance.now() - began);
    push = undefined;
  }

  const { emit } = WebSocket.prototype;
  WebSocket.prototype.emit = function (event, ...values) {
    if (event === 'message' && this.url?.startsWith(address)) {
      finish();
      const message = String(values[0]);
      if (message.startsWith('42["push"')) {
        setImmediate(finish);
        push = { message, arrived: performance.now() };
      }
    }
    return emit.call(this, event, ...values);
  };
  return { times, bareTimes };
}

async function measurePushes(): Promise<PushTimes> {
  const servers = await startServers();
  const app = startApp(servers, openBook());
  const { times, bareTimes } = timePushes(app, servers.network.url.replace('http', 'ws'));
  await play(200);
  const at = (all: number[], share: number) =>
    all.sort((a, b) => a - b)[Math.floor(all.length * share)] ?? 0;
  return {
    pushes: times.length,
    median: at(times, 0.5),
    worstOfHundred: at(times, 0.99),
    bareMedian: at(bareTimes, 0.5),
  };
}

/** What programs make; the machine's own records of them come and go with the load. */
const made = ['object', 'array', 'string', 'closure'];

async function bytesInUse(): Promise<number> {
  const { snapshot, nodes } = JSON.parse(await text(getHeapSnapshot()));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (made.includes(types[type][nodes[node + type]])) bytes += nodes[node + size];
  }
  return bytes;
}

/** What the app gives back when it ends is what it held: the servers live in the same process. */
async function memoryAfter(deals: number, servers: Servers): Promise<number> {
  const book = openBook();
  // Practice tables of one kind, which write no log: each measurement finds as much on them.
  const app = startApp(servers, book, [findVariant(200) as Variant]);
  await play(deals);
  const isTypical = () => {
    const tables = Object.values(app.store.getState().gamePlayReducer.tables);
    return tables.length === 3 && tables.every(({ currentState }) => currentState === 'running');
  };
  while (!isTypical()) await pass(1000);
  for (const tableId of GamesController.heldTables()) {
    for (const requestType of questions) {
      engineBus.emit(EM_EVENTS.processUIRequest, { requestType, tableId });
    }
  }
  await pass(500);

  const whilePlaying = await bytesInUse();
  belongingTo(app.phone, () => GamesController.dispose());
  end(app.phone);
  book.close();
  return whilePlaying - (await bytesInUse());
}

async function measureMemory(): Promise<EngineMemory> {
  const servers = await startServers();
  const memory: EngineMemory = {};
  for (const deals of [100, 1000]) {
    memory[deals] = await memoryAfter(deals, servers);
  }
  return memory;
}

const measure = process.argv[2] === 'memory' ? measureMemory : measurePushes;
measure().then((result) => {
  console.log(JSON.stringify(result));
  process.exit();
});
