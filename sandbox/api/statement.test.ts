/*
 * Plays games in a sandbox and compares what the statement, the invoices and the weekly files say
 * with what the ledger holds. Each test has a sandbox of its own, with its first account logged
 * in. Time passes only as the tests move the clock, with short real waits in between so that the
 * server can act on it.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { toPaise } from '@money';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { connectPlayer } from '../testing/testPlayer';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';

let sandbox: TestSandbox;
let asha: Account;
let phone: ReturnType<typeof createPhone>;
beforeEach(async () => {
  sandbox = await startTestSandbox();
  [asha] = sandbox.world.accounts.all() as [Account];
  phone = createPhone(sandbox);
  await phone.logIn(asha.mobile);
});
afterEach(() => sandbox.stop());

/**
 * The statement has the newest entry first. An empty statement gives an empty record, so that the
 * comparison fails and not the reading.
 */
const newestEntry = async () => {
  const { data } = await phone.ask('GET /chips/statement/mini');
  return (data as unknown as Record<string, never>[])[0] ?? {};
};

/** Sits down, sees the cards and gives up. */
async function loseGame(variantId: number): Promise<number> {
  const player = connectPlayer(sandbox.world, asha);
  await player.ready;
  const { tableId } = await player.get('joinTable', { variantId });
  // Each round lets one second pass in the sandbox and asks again, until exactly one hand of cards
  // is there. Leaving earlier would not be losing a game.
  while ((await player.get('getMyDetails', { tableId })).playerCards?.length !== 1) {
    sandbox.world.clock.move(1000);
    await wait(1);
  }
  await player.get('leaveTable', { tableId });
  // A minute of the sandbox's time for the table to finish and book the game before anybody reads
  // the ledger.
  for (let i = 0; i < 60; i++) {
    sandbox.world.clock.move(1000);
    await wait(1);
  }
  return tableId;
}

test.each([
  ['Points', 79, { title: 'Points Table', isPointsGame: true }],
  ['Deals', 51, { title: 'Deals Table', amountIn: 25, amountOut: 25, finalAmount: 0 }],
])(
  'a lost game of %s stands in the statement with what it cost, to the paisa',
  async (_name, variantId, expected) => {
    const { ledger } = sandbox.world;
    // Taken before sitting down, so that the difference at the end holds everything the game
    // moved.
    const before = ledger.cashOf(asha.userId);
    const tableId = await loseGame(variantId);
    const entry = await newestEntry();
    expect(entry).toMatchObject({ tableId, isGameTxn: true, isCancelled: false, ...expected });
    const { finalAmount, amountOut, bonusAmount } = entry as Record<string, number>;
    // What came back less what was paid, plus the part borne by the bonus. With 25 paid, nothing
    // won and 5 from the bonus it would be -20 rupees, which the ledger has to show as -2000
    // paise.
    const change = Number(finalAmount) - Number(amountOut) + Number(bonusAmount);
    expect(change).toBeLessThan(0);
    expect(toPaise(change)).toBe(ledger.cashOf(asha.userId) - before);
  },
);

test('invoices and statements open only for the player whose they are', async () => {
  await loseGame(51);
  const [{ gameId }] = (await newestEntry()).gameDetails as unknown as [{ gameId: number }];
  const invoice = await phone.ask(`GET /invoice/invoiceStatement?gameId=${gameId}`);
  const download = `GET /invoice/downloadInvoice?invoiceNo=${invoice.data.invoiceNo}`;
  const link = (await phone.ask(download)).data as unknown as string;
  const file = await fetch(link);
  // The s flag lets the dots run across line breaks, as the amount stands somewhere in the middle
  // of the PDF.
  expect(await file.text()).toMatch(/^%PDF-.*Rs\. 25\.00.*%%EOF\n$/s);
  // A link to a file does not last: a day later the same one leads nowhere.
  sandbox.world.clock.move(day);
  expect((await fetch(link)).status).toBe(404);

  const stranger = createPhone(sandbox);
  await stranger.logIn('9876543210');
  // The answer is the same as for a game that does not exist, so a stranger does not learn that it
  // was played.
  expect(await stranger.refusal(`GET /invoice/invoiceStatement?gameId=${gameId}`)).toBe('404');
  expect(await stranger.refusal(download)).toBe('404');
  // A name that climbs out of the folder is refused even to a player who is logged in.
  const path = 'GET /user/downloadStatement?fileToDownload=../../package.json';
  expect(await phone.refusal(path)).toBe('404');
});

test('a new player has the first weekly statement after the first Monday', async () => {
  await phone.logIn('9876543210');
  expect((await phone.ask('GET /user/fetchStatements')).data).toEqual([]);
  // Seven days hold exactly one Monday, whatever weekday the sandbox starts on, so exactly one
  // statement is expected.
  sandbox.world.clock.move(7 * day);
  const { data } = await phone.ask('GET /user/fetchStatements');
  expect(data).toEqual([
    {
      month: expect.stringMatching(/^[A-Z]{3},\d{4}$/),
      statements: [
        {
          fileName: expect.any(String),
          from: expect.stringMatching(/^\d\d [A-Z][a-z]{2} \d{4}$/),
          to: expect.stringMatching(/^\d\d [A-Z][a-z]{2} \d{4}$/),
        },
      ],
    },
  ]);
});
