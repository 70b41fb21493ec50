// These change time, chance and requests for everything that follows.
import './time';
import './random';
import './phone/requests';
import { text } from 'node:stream/consumers';
import { getHeapSnapshot } from 'node:v8';
import { EM_EVENTS, engineBus } from '../gameplay-sdk/engine/eventBus';
import { GamesController } from '../gameplay-sdk/engine/GamesController';
import { findVariant, type Variant } from '../sandbox/world/variants';
import { startApp } from './app';
import { openBook } from './book';
import { play } from './deals';
import { questions } from './player';
import { type Servers, startServers } from './servers';
import { belongingTo, end, pass } from './time';

/** The bytes that the engine holds at three tables, by how many deals it has played. */
export type EngineMemory = Record<number, number>;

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

measureMemory().then((memory) => {
  console.log(JSON.stringify(memory));
  process.exit();
});
