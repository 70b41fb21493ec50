import { tab } from '../e2e/screen';
import type { Figure } from './figure';
import { watchMainThread } from './mainThread';
import { signedIn, withApp } from './servedApp';
import { median } from './statistics';

const changes = 16;
/** What a touch sets off has come to rest by then. */
const restMs = 500;

/** How long the screen is busy when a player of two games goes from one table to the other. */
export function measureChangeOfTables(): Promise<Figure[]> {
  return withApp('two-tables', async (browser) => {
    const context = await browser.newContext({
      viewport: { width: 800, height: 360 },
      hasTouch: true,
    });
    const page = await context.newPage();
    const worked = await watchMainThread(await context.newCDPSession(page));
    await page.goto(signedIn);
    await page.getByRole('button', { name: /^Back to your table/ }).tap();
    const tables = [tab(page, 'Table Pool 101'), tab(page, 'Table Points')];
    await page
      .getByTestId(/^hand-/)
      .first()
      .waitFor();

    const workOf = async (act: () => Promise<void>) => {
      const before = await worked();
      await act();
      await page.waitForTimeout(restMs);
      return (await worked()) - before;
    };
    const toOther: number[] = [];
    const toSame: number[] = [];
    for (let change = 0; change < changes; change++) {
      const other = tables[change % tables.length];
      toOther.push(await workOf(async () => other?.tap()));
      toSame.push(await workOf(async () => other?.tap()));
    }
    const [change, touch] = [median(toOther), median(toSame)];
    return [
      {
        name: 'Going to the other table',
        value: `${Math.round(change - touch)} ms of work`,
        yardstick: `touching the table on screen ${Math.round(touch)} ms`,
      },
    ];
  });
}
