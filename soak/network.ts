import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocket, WebSocketServer } from 'ws';
import { between } from './random';
import { meanwhile, stir } from './time';
import { note } from './trail';

/** What happens to one message on its way: after how many milliseconds it arrives, each time. */
type Weather = () => readonly number[];

const fair: Weather = () => [between(20, 150)];
/** Requests, pushes and answers; everything else keeps the connection itself alive. */
const isPlay = (message: string) => /^4[23]/.test(message);

/** A mobile network between the phone and the game server. */
export async function startNetwork(gameServer: string) {
  const lines = new Set<() => void>();
  let weather = fair;
  let isInOrder = true;
  let isDown = false;
  /** The phone takes nothing before that moment. */
  let phoneAwakeFrom = 0;
  let lastArrival = 0;

  const http = createServer();
  const phones = new WebSocketServer({ server: http });
  phones.on('connection', (phone, { url }) => {
    if (isDown) return phone.terminate();
    const server = new WebSocket(`${gameServer.replace('http', 'ws')}${url}`);
    const opened = meanwhile(
      new Promise((resolve) => server.once('open', resolve).once('close', resolve)),
    );
    const end = () => {
      lines.delete(end);
      phone.terminate();
      server.terminate();
    };
    lines.add(end);
    const toPhone = carry('phone', phone, () => phoneAwakeFrom);
    const toServer = carry('server', server, () => 0);
    server.on('message', (data) => toPhone(String(data)));
    phone.on('message', async (data) => {
      await opened;
      toServer(String(data));
    });
    server.on('close', () => setTimeout(end, Math.max(0, phoneAwakeFrom - Date.now())));
    phone.on('close', end);
    for (const side of [phone, server]) side.on('error', end);
  });

  /** Brings messages to one side, as the weather allows. */
  function carry(name: string, side: WebSocket, openFrom: () => number) {
    let last = 0;
    const deliver = (message: string) => {
      if (isPlay(message)) note(`${name} hears ${message}`);
      if (side.readyState === WebSocket.OPEN) side.send(message);
    };
    return (message: string) => {
      stir();
      const delays = isPlay(message) ? weather() : [0];
      for (const delay of delays) {
        const soonest = Math.max(Date.now() + delay, openFrom());
        const arrival = isInOrder ? Math.max(soonest, last) : soonest;
        last = Math.max(last, arrival);
        lastArrival = Math.max(lastArrival, last);
        const wait = arrival - Date.now();
        if (wait > 0) setTimeout(deliver, wait, message);
        else deliver(message);
      }
    };
  }

  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(http.address() as AddressInfo).port}`,

    become(next: Weather, { inOrder = true } = {}) {
      weather = next;
      isInOrder = inOrder;
    },
    /** Gives the moment at which the last of what is on its way has arrived. */
    clearUp(): number {
      weather = fair;
      isInOrder = true;
      return lastArrival;
    },
    cut() {
      for (const end of [...lines]) end();
    },
    setDown(down: boolean) {
      isDown = down;
    },
    holdPhoneUntil(moment: number) {
      phoneAwakeFrom = moment;
    },
    stop() {
      this.cut();
      http.close();
    },
  };
}

export type Network = Awaited<ReturnType<typeof startNetwork>>;
