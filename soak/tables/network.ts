import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocket, WebSocketServer } from 'ws';
import { writeLog } from '../networkLog';
import { between } from '../random';
import { meanwhile, stir } from '../time';

/** What happens to one message on its way: after how many milliseconds it arrives, each time. */
type Weather = () => readonly number[];

const fair: Weather = () => [between(20, 150)];
/** Requests, pushes and answers; everything else keeps the connection itself alive. */
const isPlay = (message: string) => /^4[23]/.test(message);

/** What the network is like at the moment. */
interface Conditions {
  weather: Weather;
  isInOrder: boolean;
  isDown: boolean;
  /** The phone takes nothing before that moment. */
  phoneAwakeFrom: number;
  lastArrival: number;
}

/** A mobile network between the phone and the game server. */
export async function startNetwork(gameServer: string) {
  const lines = new Set<() => void>();
  const now: Conditions = {
    weather: fair,
    isInOrder: true,
    isDown: false,
    phoneAwakeFrom: 0,
    lastArrival: 0,
  };
  const http = createServer();
  const phones = new WebSocketServer({ server: http });
  phones.on('connection', (phone, { url }) => {
    if (now.isDown) return phone.terminate();
    const server = new WebSocket(`${gameServer.replace('http', 'ws')}${url}`);
    const end = connect(phone, server, now);
    lines.add(end);
    phone.on('close', () => lines.delete(end));
  });
  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve));

  return {
    url: `http://127.0.0.1:${(http.address() as AddressInfo).port}`,

    become(weather: Weather, { inOrder = true } = {}) {
      now.weather = weather;
      now.isInOrder = inOrder;
    },
    /** Gives the moment at which the last of what is on its way has arrived. */
    clearUp(): number {
      this.become(fair);
      return now.lastArrival;
    },
    cut() {
      for (const end of lines) end();
    },
    setDown(isDown: boolean) {
      now.isDown = isDown;
    },
    holdPhoneUntil(moment: number) {
      now.phoneAwakeFrom = moment;
    },
    stop() {
      this.cut();
      http.close();
    },
  };
}

export type Network = Awaited<ReturnType<typeof startNetwork>>;

/** One line between the phone and the server. Returns what ends it. */
function connect(phone: WebSocket, server: WebSocket, now: Conditions) {
  const opened = meanwhile(
    new Promise((resolve) => server.once('open', resolve).once('close', resolve)),
  );
  const end = () => {
    phone.terminate();
    server.terminate();
  };
  const toPhone = carry('phone', phone, now, () => now.phoneAwakeFrom);
  const toServer = carry('server', server, now, () => 0);
  server.on('message', (data) => toPhone(String(data)));
  phone.on('message', async (data) => {
    await opened;
    toServer(String(data));
  });
  server.on('close', () => setTimeout(end, Math.max(0, now.phoneAwakeFrom - Date.now())));
  phone.on('close', end);
  for (const side of [phone, server]) side.on('error', end);
  return end;
}

/** Brings messages to one side, as the weather allows. */
function carry(name: string, side: WebSocket, now: Conditions, openFrom: () => number) {
  let last = 0;
  const deliver = (message: string) => {
    if (isPlay(message)) writeLog(`${name} hears ${message}`);
    if (side.readyState === WebSocket.OPEN) side.send(message);
  };
  return (message: string) => {
    stir();
    const delays = isPlay(message) ? now.weather() : [0];
    for (const delay of delays) {
      const soonest = Math.max(Date.now() + delay, openFrom());
      const arrival = now.isInOrder ? Math.max(soonest, last) : soonest;
      last = Math.max(last, arrival);
      now.lastArrival = Math.max(now.lastArrival, last);
      const wait = arrival - Date.now();
      if (wait > 0) setTimeout(deliver, wait, message);
      else deliver(message);
    }
  };
}
