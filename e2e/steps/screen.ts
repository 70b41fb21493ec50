import { expect, type Locator, type Page } from '@playwright/test';
import { middleOf } from '../playersPace';

/** The numbers of players whom the sandbox knows. */
export const asha = '9000000001';
export const ravi = '9000000002';

/** How a phone is held in the lobby, and at a table. */
export const upright = { width: 360, height: 640 };
export const onItsSide = { width: 800, height: 360 };

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** A tab of the lobby. Its lowest row names the games as the row above them does. */
export const tab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).last();

/** The games on the page of the lobby that is open, each with its button. */
export const stakes = (page: Page) => page.getByTestId('stake').filter({ visible: true });

/** Those of the games, each named by its game and price. */
export const playButtons = (page: Page) => stakes(page).getByRole('button', { name: /^Play,/ });

/**
 * The first game of the lobby. A tap that waits beneath a leaving sheet would scroll for a way around it,
 * and push the games aside.
 */
export async function tapPlay(page: Page): Promise<void> {
  await expect(page.getByTestId('modal-backdrop')).toHaveCount(0);
  await playButtons(page).first().tap();
}

/** By the golden button that hangs over the tab. */
export const openEarnMoney = (page: Page) => page.getByTestId('earn-money').tap();

/** From the lobby. Gives the entries, the latest first. */
export async function openStatement(page: Page): Promise<Locator> {
  await tab(page, 'Wallet').tap();
  await button(page, 'View Statement').tap();
  return page.getByTestId('statement-entry');
}

/** What has just come, or still moves, hears no touch yet. Taps wait for that by themselves. */
export const untilTouchable = (target: Locator) => target.tap({ trial: true });

/**
 * Where something lies that still glides to its place, or that moves as the phone is turned. Frames tell
 * that on a slow machine too.
 */
export const atRest = (target: Locator) =>
  target.evaluate(
    (element) =>
      new Promise<{ x: number; y: number }>((resolve) => {
        let last = element.getBoundingClientRect();
        let framesAtRest = 0;
        const look = () => {
          const now = element.getBoundingClientRect();
          framesAtRest = now.x === last.x && now.y === last.y ? framesAtRest + 1 : 0;
          last = now;
          if (framesAtRest < 6) requestAnimationFrame(look);
          else resolve({ x: now.x, y: now.y });
        };
        look();
      }),
  );

/** In the lobby, while the player still has a seat at a table. */
export const backToTable = (page: Page) =>
  page.getByRole('button', { name: /^Back to your table/ });

/** Their turn begins as they come, and closes whatever they have opened before. */
export async function comeBackOnTurn(page: Page): Promise<void> {
  await atRest(backToTable(page));
  await backToTable(page).tap();
  await expect(button(page, 'DROP')).toBeVisible();
}

/** A tap may come too soon after another one to be heard, or its answer may get lost: then once more. */
export const tapUntil = (target: Locator, awaited: Locator) =>
  expect(async () => {
    if (!(await awaited.isVisible())) await target.tap({ timeout: 3000 });
    await expect(awaited).toBeVisible({ timeout: 3000 });
  }).toPass();

/** With a hasty thumb: the second tap falls on whatever has come there with the text. */
export async function tapTwice(target: Locator, text: string): Promise<void> {
  const page = target.page();
  const { x, y } = await middleOf(target);
  await page.evaluate((awaited) => {
    const timeStamp = Object.getOwnPropertyDescriptor(Event.prototype, 'timeStamp') ?? {};
    const goOn = () =>
      setTimeout(() => {
        Object.defineProperty(Event.prototype, 'timeStamp', timeStamp);
        Reflect.deleteProperty(performance, 'now');
      });
    let touchedAt = 0;
    const noteTouch = (event: Event) => {
      touchedAt = event.timeStamp;
    };
    addEventListener('pointerdown', noteTouch, { capture: true, once: true });
    new MutationObserver((_changes, observer) => {
      if (!document.body.textContent?.includes(awaited)) return;
      observer.disconnect();
      // The page's time waits for the finger, which a busy machine would hold up.
      const now = performance.now();
      performance.now = () => now;
      Object.defineProperty(Event.prototype, 'timeStamp', {
        ...timeStamp,
        get: () => touchedAt + 250,
      });
      addEventListener('click', goOn, { capture: true, once: true });
    }).observe(document.body, { childList: true, subtree: true });
  }, text);
  await target.tap();
  await page.waitForFunction(() => Object.hasOwn(performance, 'now'));
  await page.touchscreen.tap(x, y);
  await page.waitForFunction(() => !Object.hasOwn(performance, 'now'));
}

/** Moves a finger over the lower half of the screen, as on to the next page. */
export async function swipeLeft(page: Page): Promise<void> {
  const { width = 0, height = 0 } = page.viewportSize() ?? {};
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', share: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: width * share, y: height * 0.7 }],
    });
  await touch('touchStart', 0.9);
  for (const share of [0.8, 0.65, 0.5, 0.35, 0.2]) await touch('touchMove', share);
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await session.detach();
}
