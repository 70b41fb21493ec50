import type { Figure } from './figure';
import { framesWhile, perSecond } from './frames';
import { signedIn, withApp } from './servedApp';
import { slowdown, slowPage } from './slowPage';

const dragTime = 4000;

/** Carries a card of the hand to and fro, on a processor four times as slow. */
export function measureDrag(): Promise<Figure[]> {
  return withApp('your-turn', async (browser) => {
    const context = await browser.newContext({
      viewport: { width: 800, height: 360 },
      hasTouch: true,
    });
    const page = await slowPage(context);
    await page.goto(signedIn);
    await page.getByRole('button', { name: /^Back to your table/ }).click();
    const card = page.getByTestId(/^hand-/).first();
    await card.waitFor();
    const { x, y } = (await card.boundingBox()) ?? { x: 0, y: 0 };

    const atRest = await framesWhile(page, dragTime, () => page.waitForTimeout(dragTime));

    await page.mouse.move(x + 10, y + 20);
    await page.mouse.down();
    const dragged = await framesWhile(page, dragTime, async () => {
      const until = Date.now() + dragTime;
      for (let step = 0; Date.now() < until; step++) {
        const swing = Math.sin(step / 20);
        await page.mouse.move(x + 250 + 240 * swing, y - 60 + 40 * swing);
      }
    });
    const carriedTo = await card.boundingBox();
    await page.mouse.up();
    if (Math.abs((carriedTo?.y ?? y) - y) < 10) throw new Error('The card did not follow');
    return [
      {
        name: 'Frames a second while a card is dragged',
        value: `${perSecond(dragged)}, longest ${Math.round(Math.max(...dragged))} ms`,
        yardstick: `the same table at rest ${perSecond(atRest)}; ${slowdown} times slower processor`,
      },
    ];
  });
}
