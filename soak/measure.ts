// These change time, chance and requests for everything that follows.
import './time';
import './random';
import './phone/requests';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { WebSocket } from 'ws';
import { EM_EVENTS, engineBus } from '../gameplay-sdk/engine/eventBus';
import { GamesController } from '../gameplay-sdk/engine/GamesController';
import { startApp } from './app';
import { openBook } from './book';
import { startServers } from './servers';
import { belongingTo, end, pass } from './time';

/** What the engine costs while a player plays so many deals at three tables. */
export interface EngineCost {
  pushes: number;
  medianMs: number;
  worstOfHundredMs: number;
  appBytes: number;
}

setFlagsFromString('--expose-gc');
const collectGarbage: () => void = runInNewContext('gc');

function heapUsed(): number {
  collectGarbage();
  return process.memoryUsage().heapUsed;
}

/** Times every push: from the moment its text is there to the last change of the store. */
function timePushes(app: ReturnType<typeof startApp>, address: string): number[] {
  const times: number[] = [];
  let arrived = 0;
  let changed = 0;
  app.store.subscribe(() => {
    changed = performance.now();
  });
  const finish = () => {
    if (arrived > 0 && changed > arrived) times.push(changed - arrived);
    arrived = 0;
  };
  const { emit } = WebSocket.prototype;
  WebSocket.prototype.emit = function (event, ...values) {
    if (event === 'message' && this.url?.startsWith(address)) {
      finish();
      if (String(values[0]).startsWith('42["push"')) {
        arrived = performance.now();
        setImmediate(finish);
      }
    }
    return emit.call(this, event, ...values);
  };
  return times;
}

async function measure(deals: number): Promise<EngineCost> {
  const servers = await startServers();
  const book = openBook();
  const app = startApp(servers, book);
  const times = timePushes(app, servers.network.url.replace('http', 'ws'));
  let dealt = 0;
  engineBus.on(EM_EVENTS.processGameAnalyticsEvent, (event) => {
    if (event.eventName === 'gameStateChange' && event.currentState === 'toss') dealt++;
  });
  while (dealt < deals) await pass(1000);

  // What the app gives back when it ends is what it held; the servers share its process.
  const whilePlaying = heapUsed();
  belongingTo(app.phone, () => GamesController.dispose());
  end(app.phone);
  const afterwards = heapUsed();
  book.close();
  times.sort((a, b) => a - b);
  const at = (share: number) => times[Math.floor(times.length * share)] ?? 0;
  return {
    pushes: times.length,
    medianMs: at(0.5),
    worstOfHundredMs: at(0.99),
    appBytes: whilePlaying - afterwards,
  };
}

measure(Number(process.argv[2])).then((cost) => {
  console.log(JSON.stringify(cost));
  process.exit();
});
