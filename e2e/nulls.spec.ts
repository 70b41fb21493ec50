import type { Page } from '@playwright/test';
import { isRecord } from '../sandbox/records';
import { expect, test } from './journey';
import { asha, backToTable, button, tab, tapPlay } from './steps/screen';

type Change = (value: unknown) => unknown;

const inFields = (value: unknown, change: Change): unknown =>
  isRecord(value)
    ? Object.fromEntries(Object.entries(value).map(([name, field]) => [name, change(field)]))
    : value;

/** How servers that others write and change may answer one day. */
const forms = {
  'a null entry in its lists': function add(value: unknown): unknown {
    return Array.isArray(value) ? [null, ...value.map(add)] : inFields(value, add);
  },
  'null fields': (value: unknown) => inFields(value, () => null),
  'entries of null fields': function clear(value: unknown): unknown {
    if (Array.isArray(value)) return value.map(clear);
    return isRecord(value) ? inFields(value, clear) : null;
  },
} satisfies Record<string, Change>;

interface Place {
  /** The link that leads there, and the button from there on. */
  link: string;
  press?: string;
  /** What the app asks for each time on the way. */
  asks: readonly string[];
}

/** What the app asks for as it starts, in groups that don't hide each other's faults. */
const starts: readonly Place[] = [
  {
    link: '/',
    asks: [
      '/api/app/config',
      '/api/v2/game/practice',
      '/api/v7/marketing/promotions',
      '/api/user/kyc',
    ],
  },
  {
    link: '/',
    asks: [
      '/api/gamePlay/config',
      '/api/user/summary',
      '/api/game/joined',
      '/api/user/personal',
      '/api/wow/v2/config',
      '/app/lotties/lottieAnimationConfigV3.json',
    ],
  },
  {
    link: '/dl/lobby?gamesTab=privateTables',
    asks: [
      '/api/game/private/real',
      '/api/v2/game/real',
      '/api/v2/user/gifts/getFreeVariants',
      '/api/app/flags/highlight',
      '/api/app/location/config',
      '/api/user/gifts',
      '/api/user/myReferralProgress',
      '/papi/home/summary',
    ],
  },
];

const places: Record<string, readonly Place[]> = {
  'in the lobby': [
    { link: '/dl/lobby?gamesTab=tournament', asks: ['/api/tournament'] },
    {
      link: '/dl/lobby?gamesTab=leaderboard',
      asks: ['/api/leaderboard/getGameplayLeaderboards'],
    },
    {
      link: '/dl/lobby?lobbyTab=earnMoney',
      asks: [
        '/api/quests/user',
        '/api/user/ticket',
        '/api/variableRewards',
        '/api/v7/marketing/promotions',
        '/app/dlc/nonAddCashUserDlcDetails.json',
      ],
    },
    {
      link: '/dl/lobby?lobbyTab=referral',
      asks: ['/api/user/referral', '/api/user/myReferralProgress'],
    },
    { link: '/dl/lobby?lobbyTab=support', asks: ['/api/user/kyc', '/api/user/personal'] },
    { link: '/dl/wow', asks: ['/api/wow/userData', '/api/wow/v2/config'] },
    { link: '/dl/hof', asks: ['/api/wow/hofData'] },
  ],
  'where the money is': [
    {
      link: '/dl/lobby?lobbyTab=wallet',
      asks: ['/api/user/analyticsData', '/api/variableRewards'],
    },
    {
      link: '/dl/lobby?lobbyTab=wallet',
      press: 'View Statement',
      asks: ['/api/chips/statement/mini'],
    },
    {
      link: '/dl/add-cash/packs',
      asks: [
        '/api/juspay/list',
        '/api/payment/preferred',
        '/api/v2/quests',
        '/api/v3/promotion/addChips',
        '/api/v6/marketing/promotions',
        '/api/v7/marketing/promotions',
      ],
    },
    {
      link: '/dl/withdraw',
      asks: [
        '/api/chips/vpa/list',
        '/api/chips/withdrawal',
        '/api/downtime/details',
        '/api/downtime/summary',
        '/api/user/banks/list',
        '/api/user/kyc',
        '/api/v2/downtime/withdrawal-summary',
      ],
    },
  ],
  'about rewards, proofs and questions': [
    { link: '/dl/rewards', asks: ['/api/user/bonus', '/api/user/summary'] },
    {
      link: '/dl/spinTheWheel',
      asks: ['/api/variableRewards', '/app/surprises/spinTheWheelInfo.json'],
    },
    { link: '/dl/profile/edit', asks: ['/api/app/kyc/config', '/api/user/personal'] },
    { link: '/dl/profile/kyc', asks: ['/api/user/kyc', '/api/user/recommendation'] },
    { link: '/dl/helpCenter/withdrawals', asks: ['/api/chips/withdrawal'] },
    { link: '/dl/helpCenter/addCash', asks: ['/api/payment/addCashHistory'] },
    { link: '/dl/helpCenter/games', asks: ['/api/game/history'] },
  ],
};

/** Changes what these addresses answer, until the returned function has seen an answer of each. */
async function disturb(page: Page, paths: readonly string[], change: Change) {
  const waiting = new Set(paths);
  const isMeant = ({ pathname }: URL) => paths.includes(pathname);
  await page.route(isMeant, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    const json = 'status' in reply ? { ...reply, data: change(reply.data) } : change(reply);
    await route.fulfill({ response, json });
    waiting.delete(new URL(route.request().url()).pathname);
  });
  return async () => {
    await expect.soft.poll(() => [...waiting], { message: 'Never asked for' }).toEqual([]);
    // By then the answer is drawn.
    await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)));
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  };
}

/** Takes a seat and leaves the table alone. Gives what the app reports as failed from now on. */
async function beginGame(page: Page): Promise<string[]> {
  await tapPlay(page);
  await expect(tab(page, 'Games')).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(backToTable(page)).toBeVisible();
  const reports: string[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith('/crash-reports')) return;
    const { stack = '' } = request.postDataJSON().exception ?? {};
    reports.push(stack.split('\n', 3).join(''));
  });
  return reports;
}

async function expectUsable(page: Page, reports: string[], what: string) {
  await expect(tab(page, 'Games')).toHaveAttribute('aria-selected', 'true');
  await expect(backToTable(page)).toBeVisible();
  const failures = reports.splice(0);
  expect.soft(failures, what).toEqual([]);
  if (failures.length === 0) return;
  // The next address shall not meet what this one has left in the store.
  await page.reload();
  await expect(backToTable(page)).toBeVisible();
}

test('whatever is null in the answers to its start, the app leads to the games', async ({
  page,
  world,
}) => {
  const { app } = await world.start('much-to-ask-about', { mobile: asha });
  const reports = await beginGame(page);
  for (const { link, asks } of starts) {
    for (const [form, change] of Object.entries(forms)) {
      const answered = await disturb(page, asks, change);
      await page.goto(`${app}${link}`);
      await answered();
      await expectUsable(page, reports, `${asks.join(', ')} with ${form}`);
    }
  }
});

for (const [where, group] of Object.entries(places)) {
  test(`an answer with nulls ${where} takes nothing else away`, async ({ page, world }) => {
    const sandbox = await world.start('much-to-ask-about', { mobile: asha });
    const reports = await beginGame(page);
    for (const { link, press, asks } of group) {
      for (const path of asks) {
        for (const [form, change] of Object.entries(forms)) {
          const answered = await disturb(page, [path], change);
          await sandbox.turn('link', { url: link });
          if (press) await button(page, press).tap();
          await answered();
          await sandbox.turn('link', { url: '/dl/lobby?lobbyTab=games&gamesTab=games' });
          await expectUsable(page, reports, `${link}: ${path} with ${form}`);
        }
      }
    }
  });
}
