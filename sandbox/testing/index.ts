import { borrowPorts } from '../../scripts/ports';
import { startSandbox } from '../main';
import type { TextMessage } from '../world/messages';
import type { PlacedAction } from '../world/positions';

export type TestSandbox = Awaited<ReturnType<typeof startSandbox>>;

interface Reply {
  status: { success: boolean; errors: { code: string; message: string; data: unknown }[] };
  // Tests name the fields that they expect.
  data: Record<string, unknown>;
}

/** Starts on ports of its own, as several test files run side by side. */
export async function startTestSandbox(situation = 'returning-player') {
  const { port, giveBack } = await borrowPorts();
  const sandbox = await startSandbox({ port, situation, flavour: 'cash' });
  // Tests find the same offers on every day of the week.
  sandbox.world.configuration.event.wowState = 'noWow';
  return { ...sandbox, stop: () => sandbox.stop().finally(giveBack) };
}

/** Whatever fell due when a clock was moved has happened by then. */
export const untilAlarmsRang = () => new Promise((resolve) => setTimeout(resolve, 20));

/** Asks as the app does, and keeps its cookies. */
export function createPhone({ urls, world }: TestSandbox, deviceId = '') {
  const cookies = new Map<string, string>();

  async function ask(address: string, body?: object, headers: object = {}): Promise<Reply> {
    const [method, path] = address.split(' ');
    const isForm = body instanceof FormData;
    const reply = await fetch(`${urls.api}${path?.startsWith('/_uploads') ? '' : '/api'}${path}`, {
      method,
      headers: {
        ...(!isForm && { 'content-type': 'application/json' }),
        'zp-device-id': deviceId,
        cookie: [...cookies].map((pair) => pair.join('=')).join('; '),
        ...headers,
      },
      body: isForm ? body : body && JSON.stringify(body),
    });
    for (const text of reply.headers.getSetCookie()) {
      const [name = '', value = ''] = text.split(';')[0]?.split('=') ?? [];
      if (value) cookies.set(name, value);
      else cookies.delete(name);
    }
    return (await reply.json()) as Reply;
  }

  return {
    cookies,
    ask,

    /** The code of a refusal, or nothing when the server agreed. */
    refusal: async (address: string, body?: object): Promise<string | undefined> =>
      (await ask(address, body)).status.errors[0]?.code,

    lastCode: (): string | undefined =>
      (world.journal.read('sms').at(-1)?.content as TextMessage | undefined)?.code,

    /** Tells where the player is, as the app does before money moves: in Bengaluru, unless said otherwise. */
    async tellPosition(
      action: PlacedAction,
      [lat, lng]: readonly [number, number] = [12.97, 77.59],
    ) {
      await ask('POST /user/location', { lat, lng, accuracy: 20, isFine: false, action });
    },

    async logIn(mobile: string, details: object = {}): Promise<Reply> {
      await ask('POST /auth/generateOtp', { mobile });
      return ask('POST /auth/otpLogin', { mobile, otp: this.lastCode(), ...details });
    },
  };
}
