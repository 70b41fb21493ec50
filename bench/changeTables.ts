import type { Page } from '@playwright/test';
import { tab } from '../e2e/screen';
import type { Figure } from './figure';
import { longestTask } from './mainThread';
import { signedIn, withApp } from './servedApp';
import { slowdown, slowPage } from './slowPage';
import { median } from './statistics';

const changes = 16;
/** What a touch sets off has come to rest by then. */
const restMs = 700;

/** What a player of two games waits for when going from one table to the other. */
export function measureChangeOfTables(): Promise<Figure[]> {
  return withApp('two-tables', async (browser) => {
    const context = await browser.newContext({
      viewport: { width: 800, height: 360 },
      hasTouch: true,
    });
    const page = await slowPage(context);
    await page.goto(signedIn);
    await page.getByRole('button', { name: /^Back to your table/ }).tap();
    const tables = [tab(page, 'Table Pool 101'), tab(page, 'Table Points')];
    await page
      .getByTestId(/^hand-/)
      .first()
      .waitFor();

    const waits: number[] = [];
    const toOther: number[] = [];
    const toSame: number[] = [];
    for (let change = 0; change < changes; change++) {
      const touch = async () => {
        await tables[change % tables.length]?.tap();
        await page.waitForTimeout(restMs);
      };
      const wait = timeToOtherHand(page);
      toOther.push(await longestTask(browser, page, touch));
      waits.push(await wait);
      toSame.push(await longestTask(browser, page, touch));
    }
    const yardstick = `touching the table on screen ${Math.round(median(toSame))} ms; ${slowdown} times slower processor`;
    return [
      {
        name: 'Going to the other table: screen blocked',
        value: `${Math.round(median(toOther))} ms`,
        yardstick,
      },
      {
        name: 'Going to the other table: touch to its cards',
        value: `${Math.round(median(waits))} ms`,
      },
    ];
  });
}

/** From the next touch to the frame in which the cards of the hand are others. */
function timeToOtherHand(page: Page): Promise<number> {
  return page.evaluate(async () => {
    const card = document.querySelector('[data-testid^="hand-"]');
    const touchedAt = await new Promise<number>((resolve) => {
      const options = { capture: true, once: true };
      addEventListener('pointerdown', ({ timeStamp }) => resolve(timeStamp), options);
    });
    while (card?.isConnected) await new Promise(requestAnimationFrame);
    return performance.now() - touchedAt;
  });
}
