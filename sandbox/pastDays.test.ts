/*
 * Starts a sandbox, logs a player in and compares the histories that the servers give with the
 * days laid out in pastDays.ts. It checks deposits, withdrawals, the statement and games in turn,
 * then moves the clock far ahead and expects the payment lists to be empty. The order counts,
 * since the later checks move time for the whole sandbox.
 */
import { createPhone, startTestSandbox } from './testing';
import { day } from './world/clock';

const asha = '9000000001';

interface Game {
  gameCancelled: boolean;
  deals: { orderedScoreList: { displayName: string; state: string; cards: string }[] }[];
}

test('help finds payments and games of several days as they ended, and none that is undecided', async () => {
  const sandbox = await startTestSandbox('much-to-ask-about');
  try {
    const { clock } = sandbox.world;
    const phone = createPhone(sandbox);
    await phone.logIn(asha);
    const list = async (path: string) => Object.values((await phone.ask(`GET ${path}`)).data);
    // Rounds because the events lie a little before the end of their day: 3 days and 2 minutes ago
    // counts as 3.
    const daysAgo = (at: unknown) => Math.round((clock.now() - Date.parse(`${at}`)) / day);

    await phone.tellPosition('addCash');
    // Opens a fifth deposit and leaves it undecided. The list below still has four, which shows
    // that it is left out.
    await phone.ask('POST /payment/initiate', { amount: 250, mode: 9 });
    const deposits = (await list('/payment/addCashHistory')) as Record<string, unknown>[];
    expect(deposits.map(({ status, createdAt }) => [status, daysAgo(createdAt)])).toEqual([
      ['PAID', 3],
      ['UNPAID', 2],
      ['PAID', 1],
      ['UNPAID', 0],
    ]);
    expect(deposits[1]).toMatchObject({ cardBrand: 'VISA', last4digits: '1111' });

    const withdrawals = (await list('/chips/withdrawal')) as { status: number }[];
    // The roads in pastDays are returned, paid, stuck and slow; the last two are still under way
    // and share a status.
    expect(withdrawals.map(({ status }) => status)).toEqual([6, 8, 5, 5]);
    const statement = (await list('/chips/statement/mini')) as { title: string; date: string }[];
    const returned = statement.filter(({ title }) => title === 'Withdrawal returned');
    expect(returned.map(({ date }) => daysAgo(date))).toEqual([3]);

    const [games] = (await list('/game/history')) as [Game[]];
    expect(games.filter(({ gameCancelled }) => gameCancelled)).toHaveLength(1);
    // The cancelled game is the only one without deals.
    expect(games.filter(({ deals }) => deals.length > 0)).toHaveLength(games.length - 1);

    const rows = games.flatMap(({ deals }) => deals.flatMap((deal) => deal.orderedScoreList));
    // Asha's own rows are left out, as the check is about the hands of others who dropped.
    const dropped = rows.filter(
      ({ displayName, state }) => displayName !== 'Asha' && state === 'Dropped',
    );
    expect(dropped.filter(({ cards }) => cards !== '')).toEqual([]);

    clock.move(93 * day);
    await phone.logIn(asha);
    for (const path of ['/payment/addCashHistory', '/chips/withdrawal']) {
      expect(await list(path)).toEqual([]);
    }
  } finally {
    // Runs after a failed expectation too, so no servers are left behind.
    await sandbox.stop();
  }
});
