import type { Locator, Page } from '@playwright/test';
import { tab } from '../e2e/steps/screen';
import type { Figure } from './figure';
import { signedIn, withApp } from './servedApp';
import { slowdown, slowPage } from './slowPage';
import { median } from './statistics';

const touches = 16;
/** What a touch sets off has come to rest by then, and a sheet takes the next touch for meant. */
const restMs = 1200;

/** How long the screen leaves a touch without an answer, on a processor four times as slow. */
export function measureTouch(): Promise<Figure[]> {
  return withApp('your-turn', async (browser) => {
    const context = await browser.newContext({
      viewport: { width: 800, height: 360 },
      hasTouch: true,
    });
    const bare = await slowPage(context);
    await bare.setContent('<button onclick="this.append(1)">0</button>');
    const toButton = await timeTouches(bare, [bare.getByRole('button')]);

    const page = await slowPage(context);
    await page.goto(signedIn);
    const button = (name: string | RegExp) => page.getByRole('button', { name });
    await button('Play').first().waitFor();
    const toTab = await timeTouches(page, [tab(page, 'Wallet'), tab(page, 'Games')]);
    await button(/^Back to your table/).tap();
    const card = page.getByTestId(/^hand-/).first();
    await card.waitFor();
    const toCard = await timeTouches(page, [card]);
    const toMenu = await timeTouches(page, [button('Menu'), page.getByTestId('modal-backdrop')]);

    const yardstick = `a bare button ${toButton} ms; ${slowdown} times slower processor`;
    return [
      { name: 'Touch to frame, a tab of the lobby', value: `${toTab} ms`, yardstick },
      { name: 'Touch to frame, a card of the hand', value: `${toCard} ms`, yardstick },
      { name: 'Touch to frame, the menu of the table', value: `${toMenu} ms`, yardstick },
    ];
  });
}

/** The browser itself counts from each event of a touch to the next frame, in steps of 8 ms. */
async function timeTouches(page: Page, targets: readonly Locator[]): Promise<number> {
  const times: number[] = [];
  for (let touch = 0; touch < touches; touch++) {
    const slowest = page.evaluate(async (wait) => {
      let longest = 0;
      const observer = new PerformanceObserver((list) => {
        for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
      });
      observer.observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
      await new Promise((resolve) => setTimeout(resolve, wait));
      observer.disconnect();
      return longest;
    }, restMs);
    await targets[touch % targets.length]?.tap({ position: { x: 10, y: 10 } });
    times.push(await slowest);
  }
  return median(times);
}
