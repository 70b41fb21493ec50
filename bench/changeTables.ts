import type { Locator, Page } from '@playwright/test';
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
    const table = (selected: boolean) => page.getByRole('tab', { name: /^Table /, selected });
    await page
      .getByTestId(/^hand-/)
      .first()
      .waitFor();

    const touch = async (tab: Locator, hand: Hand) => {
      const wait = timeToFrame(page, hand);
      const blocked = await longestTask(browser, page, async () => {
        await tab.tap();
        await page.waitForTimeout(restMs);
      });
      return { blocked, wait: await wait };
    };
    const toOther: Touch[] = [];
    const toSame: Touch[] = [];
    for (let change = 0; change < changes; change++) {
      toOther.push(await touch(table(false), 'another hand'));
      toSame.push(await touch(table(true), 'the same hand'));
    }
    const figure = (name: string, time: keyof Touch) => {
      const [other, same] = [toOther, toSame].map((touches) =>
        Math.round(median(touches.map((one) => one[time]))),
      );
      const yardstick = `touching the table on screen ${same} ms; ${slowdown} times slower processor`;
      return { name, value: `${other} ms`, yardstick };
    };
    return [
      figure('Going to the other table: screen blocked', 'blocked'),
      figure('Going to the other table: touch to its cards', 'wait'),
    ];
  });
}

/** In milliseconds: the longest work in one piece, and the time until the player sees the answer. */
interface Touch {
  blocked: number;
  wait: number;
}

type Hand = 'the same hand' | 'another hand';

/** From the next touch to the first frame that shows this hand. */
function timeToFrame(page: Page, hand: Hand): Promise<number> {
  return page.evaluate(async (awaited) => {
    const card = document.querySelector('[data-testid^="hand-"]');
    const touchedAt = await new Promise<number>((resolve) => {
      const options = { capture: true, once: true };
      addEventListener('pointerdown', ({ timeStamp }) => resolve(timeStamp), options);
    });
    do await new Promise(requestAnimationFrame);
    while (awaited === 'another hand' && card?.isConnected);
    return performance.now() - touchedAt;
  }, hand);
}
