import type { Browser } from '@playwright/test';
import { tab } from '../e2e/steps/screen';
import type { Figure } from './figure';
import { watchMainThread } from './mainThread';
import { signedIn, withApp } from './servedApp';
import { median } from './statistics';

const rounds = 5;
/** What a touch sets off has come to rest by then. */
const restMs = 1500;
const compared = ['Wallet', 'Referral', 'My Profile'];

/** How long the screen is busy when a tab of the lobby opens, for the first time and again. */
export function measureTabs(): Promise<Figure[]> {
  return withApp('returning-player', async (browser) => {
    const times = new Map<string, number[]>();
    for (let round = 0; round < rounds; round++) {
      for (const name of ['Earn Money', ...compared]) {
        const [first, again] = await openTwice(browser, name);
        times.set(`${name} first`, [...(times.get(`${name} first`) ?? []), first]);
        times.set(`${name} again`, [...(times.get(`${name} again`) ?? []), again]);
      }
    }
    const workOf = (name: string, visit: string) =>
      `${Math.round(median(times.get(`${name} ${visit}`) ?? []))} ms`;
    return ['first', 'again'].map((visit) => ({
      name: `Opening Earn Money, ${visit === 'first' ? 'the first time' : 'again'}`,
      value: `${workOf('Earn Money', visit)} of work`,
      yardstick: compared.map((name) => `${name} ${workOf(name, visit)}`).join(', '),
    }));
  });
}

/** In a lobby where no other tab was opened before. */
async function openTwice(browser: Browser, name: string): Promise<[number, number]> {
  const context = await browser.newContext({
    viewport: { width: 360, height: 640 },
    hasTouch: true,
  });
  const page = await context.newPage();
  const worked = await watchMainThread(await context.newCDPSession(page));
  await page.goto(signedIn);
  await page.getByRole('button', { name: 'Play' }).first().waitFor();
  await page.waitForTimeout(2 * restMs);
  const open = async (wanted: string) => {
    const before = await worked();
    // A golden button hangs over one of the tabs, and does the same.
    await tab(page, wanted).tap({ force: true });
    await page.waitForTimeout(restMs);
    return (await worked()) - before;
  };
  const first = await open(name);
  await open('Games');
  const again = await open(name);
  await context.close();
  return [first, again];
}
