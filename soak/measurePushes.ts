// These change time, chance and requests for everything that follows.
import './time';
import './random';
import './phone/http';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { WebSocket } from 'ws';
import { median, quantile } from '../bench/statistics';
import { collectAnswers } from './tables/answers';
import { play } from './tables/deals';
import { startServers } from './tables/servers';
import { startApp } from './tables/startApp';

/** How long pushes take at three tables of all kinds, in milliseconds. */
export interface PushTimes {
  pushes: number;
  median: number;
  worstOfHundred: number;
  /** Reading the same texts and keeping them in a store that does nothing else. */
  bareMedian: number;
}

/** Times each push from the moment its text is there to the last change of the store. */
function timePushes({ store }: ReturnType<typeof startApp>, address: string) {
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
  const app = startApp(servers, collectAnswers());
  const { times, bareTimes } = timePushes(app, servers.network.url.replace('http', 'ws'));
  await play(200);
  return {
    pushes: times.length,
    median: median(times),
    worstOfHundred: quantile(times, 0.99),
    bareMedian: median(bareTimes),
  };
}

measurePushes().then((times) => {
  console.log(JSON.stringify(times));
  process.exit();
});
