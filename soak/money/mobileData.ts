import { AsyncResource } from 'node:async_hooks';
import { writeLog } from '../networkLog';
import { cookieHeader, takeCookies } from '../phone/cookies';
import { between } from '../random';
import { belongingToNobody } from '../time';

/** How one request fares, in milliseconds. */
export interface Trip {
  /** After these the server hears it: never, once, or again. */
  arrivals: readonly number[];
  /** What the first answer needs for its way back; without it the answer is lost. */
  answer?: number;
  /** When the phone notices that the line has broken; without it there is silence. */
  breaks?: number;
}

const fair = (): Trip => ({ arrivals: [between(20, 150)], answer: between(20, 150) });

/** The mobile network between the app's requests and the server. */
export function startMobileData(server: string) {
  const { fetch: reach } = globalThis;
  let sendOff: () => Trip = fair;
  let requests = 0;

  const ask = (address: string, options: RequestInit): Promise<Response> =>
    new Promise((resolve, reject) => {
      const { arrivals, answer, breaks } = sendOff();
      const name = `${++requests} ${options.method} ${new URL(address).pathname}`;
      writeLog(`phone asks ${name} ${options.body ?? ''}`);
      const headers = new Headers(options.headers);
      headers.set('cookie', cookieHeader());
      let isGivenUp = false;
      const fail = () => {
        isGivenUp = true;
        reject(new Error('No answer'));
      };
      options.signal?.addEventListener('abort', fail);
      if (breaks !== undefined) setTimeout(fail, breaks);

      const bringBack = AsyncResource.bind((reply: Response, text: string) => {
        if (answer === undefined) return;
        setTimeout(() => {
          if (isGivenUp) return;
          writeLog(`phone hears ${name} ${text}`);
          takeCookies(reply);
          resolve(reply);
        }, answer);
      });
      const arrive = async (isFirst: boolean) => {
        writeLog(`server hears ${name}`);
        const reply = await reach(address, { ...options, headers, signal: null });
        if (isFirst) bringBack(reply, await reply.clone().text());
      };
      belongingToNobody(() => {
        for (const [index, delay] of arrivals.entries()) setTimeout(arrive, delay, index === 0);
      });
    });

  // Reports, logs and pictures move no money.
  globalThis.fetch = ((address: string, options: RequestInit) =>
    address.startsWith(server)
      ? ask(address, options)
      : Promise.reject(new Error('Left out'))) as typeof fetch;

  return {
    become(trip: () => Trip) {
      sendOff = trip;
    },
    clearUp() {
      sendOff = fair;
    },
  };
}

export type MobileData = ReturnType<typeof startMobileData>;
