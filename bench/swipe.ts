import { swipeLeft } from '../e2e/steps/screen';
import type { Figure } from './figure';
import { framesWhile, perSecond } from './frames';
import { signedIn, withApp } from './servedApp';
import { slowdown, slowPage } from './slowPage';

const swipes = 4;
/** A page has come to rest by then. */
const swipeMs = 1000;

/** Goes from one kind of rummy to the next in the lobby, on a processor four times as slow. */
export function measureSwipe(): Promise<Figure[]> {
  return withApp('returning-player', async (browser) => {
    const context = await browser.newContext({
      viewport: { width: 360, height: 640 },
      hasTouch: true,
      isMobile: true,
    });
    const page = await slowPage(context);
    await page.goto(signedIn);
    await page
      .getByRole('button', { name: /^Play,/ })
      .first()
      .waitFor();
    await page.waitForTimeout(8000);
    const time = swipes * swipeMs;
    const atRest = await framesWhile(page, time, () => page.waitForTimeout(time));
    const swiped = await framesWhile(page, time, async () => {
      for (let swipe = 0; swipe < swipes; swipe++) {
        await swipeLeft(page);
        await page.waitForTimeout(swipeMs - 200);
      }
    });
    if (!(await page.getByRole('tab', { name: 'Pool 61', selected: true }).isVisible())) {
      throw new Error('The swipes did not lead to the last game');
    }
    return [
      {
        name: 'Frames a second while games are swiped',
        value: `${perSecond(swiped)}, longest ${Math.round(Math.max(...swiped))} ms`,
        yardstick: `the same lobby at rest ${perSecond(atRest)}; ${slowdown} times slower processor`,
      },
    ];
  });
}
