/*
 * Checks the routes as a whole against a running sandbox: that none of them breaks on senseless
 * input, and that the lists of games are consistent. One sandbox serves both tests, so they share
 * its clock and accounts, and each logs in with a number of its own.
 */
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { routes } from '.';

let sandbox: TestSandbox;
beforeAll(async () => {
  sandbox = await startTestSandbox();
});
afterAll(() => sandbox.stop());

/**
 * Nothing at all, values of the wrong kind, and values far too long or too large.
 */
const nonsense = [
  {},
  { mobile: [], amount: -1, docType: '__proto__', tournamentId: {}, variantId: 'x', userIds: null },
  {
    mobile: 'x'.repeat(10_000),
    amount: 1e300,
    selectedAmount: 1e300,
    lat: 'north',
    lng: null,
    code: {},
    variant: NaN,
  },
];

test('no endpoint breaks, whatever it is sent', async () => {
  const phone = createPhone(sandbox);
  const broken: string[] = [];
  for (const { address } of routes) {
    for (const values of nonsense) {
      // Logs in at the start, and again whenever an endpoint has ended the session; otherwise the
      // endpoints after it would be asked without a player.
      if (!phone.cookies.has('zp-session-id')) {
        sandbox.world.clock.move(3_600_000);
        await phone.logIn('9000000001');
      }
      const query = new URLSearchParams(
        Object.entries(values).map(([name, value]) => [name, String(value)]),
      );
      const isPost = address.startsWith('POST');
      const url = address.replace(':tableId', '7') + (isPost ? '' : `?${query}`);
      // Any other refusal is a proper answer to nonsense; only a 500 means that the endpoint
      // broke.
      if ((await phone.refusal(url, isPost ? values : undefined)) === '500') {
        broken.push(`${address} ${JSON.stringify(values).slice(0, 80)}`);
      }
    }
  }
  expect(broken).toEqual([]);
});

test('the lists of games name every variant once, with the game server to join it on', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000002');
  const { data } = await phone.ask('GET /v2/game/real');
  type Stakes = { sdkParams: Record<string, { variantId: number; url: string }[]> };
  const games = Object.values(data.games as Record<string, { options: Record<string, Stakes> }>);
  const offered = games.flatMap(({ options }) =>
    Object.values((options.pointValue ?? options.entryFee)?.sdkParams ?? {}).flat(),
  );
  const ids = offered.map(({ variantId }) => variantId);
  // A set drops duplicates, so equal sizes mean that no variant is listed twice.
  expect(new Set(ids).size).toBe(ids.length);
  expect(ids).toEqual(expect.arrayContaining([79, 40, 12, 46]));
  expect(offered.every(({ url }) => url === sandbox.urls.games)).toBe(true);
});
