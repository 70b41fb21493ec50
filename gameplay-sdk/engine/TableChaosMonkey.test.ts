/*
 * Checks how TableChaosMonkey disturbs the traffic of a table: pushed news lose their tableId, and
 * good answers become failures. Its settings come from a mocked httpRequest during init(), so each
 * test awaits startTester() first. Math.random is then pinned by draw(), which makes every
 * decision predictable.
 */
import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import { httpRequest } from '../foundation/http/httpRequest';
import { TableChaosMonkey } from './TableChaosMonkey';
import type { TableController } from './TableController';

jest.mock('../foundation/http/httpRequest', () => ({ httpRequest: jest.fn() }));

const config = {
  desiredChaos: 10,
  acceptedChaosDelta: 2,
  chaosProbabilityAllowedThreshold: 50,
  chaosProbability: { inChaosRange: 0.05, belowChaosRange: 0.5 },
};

const logEvent = jest.fn();
async function startTester(appEnv = 'development'): Promise<TableChaosMonkey> {
  jest.replaceProperty(ENDPOINT, 'APP_ENV', appEnv);
  const tester = new TableChaosMonkey({ tableLogger: { logEvent } } as unknown as TableController);
  await tester.init(7, { variantId: 79 });
  return tester;
}
const push = (tableId = 7) => ({ tableId, data: { type: 'pickb_response' } });
const draw = (chance: number) => jest.spyOn(Math, 'random').mockReturnValue(chance);

beforeEach(() => {
  // The new spy still calls through while its argument is evaluated, so the spread copies the real
  // config and one flag is changed.
  jest.spyOn(ConfigController, 'getGamePlayConfig').mockReturnValue({
    ...ConfigController.getGamePlayConfig(),
    enableChaosMonkey: true,
  });
  jest.mocked(httpRequest).mockResolvedValue({ status: { success: true }, data: config } as never);
});
afterEach(() => jest.restoreAllMocks());

it('loses news of its own table, and of no other', async () => {
  const tester = await startTester();
  draw(0);
  const event = push();
  expect(tester.responseBWithChaos(push(8)).tableId).toBe(8);
  expect(tester.responseBWithChaos(event).tableId).toBeUndefined();
  // The event itself is changed, not a copy, so whoever else holds it sees no tableId either.
  expect(event.tableId).toBeUndefined();
});

it('stays near the share of chaos that is wanted', async () => {
  const tester = await startTester();
  const isLost = () => tester.responseBWithChaos(push()).tableId === undefined;
  draw(0.09);
  expect(isLost()).toBe(true);
  // One of one is far too much.
  draw(0);
  // Ahead of these eight events the share falls from 1/1 to 1/8, or 12.5 percent, still above 10 +
  // 2. So even a draw of 0 loses none.
  expect([...Array(8)].map(isLost)).not.toContain(true);
  // One of nine is as wanted.
  draw(0.06);
  expect(isLost()).toBe(false);
  // One of ten is within the range too, where the chance is 0.05: 0.06 was let through, 0.04 is
  // not.
  draw(0.04);
  expect(isLost()).toBe(true);
});

it('turns answers into failures, but refusals into nothing else', async () => {
  const tester = await startTester();
  draw(0);
  const refusal = { code: 1001, message: 'Not your turn' };
  expect(tester.responseWithChaos([refusal])).toEqual([refusal]);
  // A success is reported as the failure true, with the reply left beside it.
  expect(tester.responseWithChaos([null, { type: 'pick_card_response' }])).toEqual([
    true,
    { type: 'pick_card_response' },
  ]);
});

it.each([
  ['players play for money', 'production', () => {}],
  [
    'there is no file for the game',
    'development',
    () => {
      jest.mocked(httpRequest).mockRejectedValue(new Error('404'));
    },
  ],
])('disturbs nothing where %s', async (_where, appEnv, prepare) => {
  // Must come before startTester(), as init() fetches the file; this rejection replaces the good
  // answer set in beforeEach.
  prepare();
  const tester = await startTester(appEnv);
  draw(0);
  expect(tester.responseBWithChaos(push()).tableId).toBe(7);
});
