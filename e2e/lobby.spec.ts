import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey';
import { hand } from './steps/cards';
import {
  asha,
  backToTable,
  button,
  comeBackOnTurn,
  onItsSide,
  openStatement,
  playButtons,
  stakes,
  swipeLeft,
  tab,
  tapPlay,
} from './steps/screen';

// To look around and to practise, nobody has to say where they are.
test.use({ permissions: [] });

async function centreOf(piece: Locator) {
  const { x = 0, y = 0, width = 0, height = 0 } = (await piece.boundingBox()) ?? {};
  return { x: x + width / 2, y: y + height / 2 };
}

const goBack = (page: Page) => page.keyboard.press('Escape');

/** As a browser does, unless the page declines: new texts take the place of those that the app knows. */
const translate = (page: Page) =>
  page.evaluate(() => {
    if (!document.documentElement.translate) return;
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const found: Text[] = [];
    while (texts.nextNode()) found.push(texts.currentNode as Text);
    for (const text of found) {
      const translation = document.createElement('font');
      translation.textContent = text.data;
      text.replaceWith(translation);
    }
  });

test('a player looks around the lobby and decides to stay', async ({ page, world }) => {
  await world.start('returning-player', { mobile: asha });
  await expect(page.getByText('₹1,750')).toBeVisible();

  await tab(page, 'Wallet').tap();
  await expect(page.getByText('Cash Balance')).toBeVisible();
  await tab(page, 'My Profile').tap();
  await expect(page.getByTestId('player-name')).toHaveText('Asha');

  await goBack(page);
  await expect(tab(page, 'Games')).toHaveAttribute('aria-selected', 'true');
  await goBack(page);
  await expect(page.getByText('Do you want to exit the app?')).toBeVisible();
  await page.getByRole('button', { name: 'No' }).tap();
  await expect(page.getByText('Do you want to exit the app?')).toBeHidden();
});

test('the balance follows the account, and leads to adding cash', async ({ page, world }) => {
  await page.clock.install();
  const sandbox = await world.start('returning-player', { mobile: asha });
  await expect(page.getByText('₹1,750')).toBeVisible();
  await translate(page);
  await sandbox.turn('money', { mobile: asha, purse: 'deposits', amount: 1234.56 });
  await page.clock.runFor(30_000);
  await expect(page.getByText('₹2,984')).toBeVisible();

  await page.getByRole('button', { name: /^Add cash/ }).tap();
  await expect(page.getByRole('heading', { name: 'Add Cash', exact: true })).toBeVisible();
  await goBack(page);
  await expect(tab(page, 'Games')).toBeVisible();
});

test('a link opens its screen, and another leads to a tab of the lobby', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await expect(tab(page, 'Games')).toBeVisible();
  await sandbox.turn('link', { url: '/dl/profile/kyc' });
  await expect(page.getByRole('heading', { name: 'KYC', exact: true })).toBeVisible();

  await sandbox.turn('link', { url: '/dl/lobby?lobbyTab=referral' });
  await expect(tab(page, 'Referral')).toHaveAttribute('aria-selected', 'true');
});

test('a screen whose code does not arrive comes with a later try', async ({ page, world }) => {
  await page.route(/AccountStatement-/, (route) => route.abort(), { times: 1 });
  await world.start('returning-player', { mobile: asha });
  const entries = await openStatement(page);
  await expect(page.getByRole('heading', { name: 'Account Statement' })).toBeVisible();
  await expect(entries.first()).toBeVisible();
});

test('an update is offered, and whoever puts it off is left in peace', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await expect(tab(page, 'Games')).toBeVisible();
  const offer = { '5.9.0': { versionName: '5.10.0', versionCode: 500 } };
  await sandbox.turn('configuration', {
    record: 'remote',
    fields: { app_version_update_config: JSON.stringify(offer) },
  });

  await page.reload();
  await expect(page.getByText('A new version of the app is ready')).toBeVisible();
  await page.getByRole('button', { name: 'Later' }).tap();
  await expect(page.getByText('A new version of the app is ready')).toBeHidden();

  await page.reload();
  await tab(page, 'My Profile').tap();
  await expect(page.getByText('Tap to Update Now')).toBeVisible();
  await expect(page.getByText('A new version of the app is ready')).toBeHidden();
});

test('in the practice app a free table is one tap away, and so is the way back to it', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { flavour: 'practice', mobile: asha });
  const fields = { practiceAppDisableWallet: true };
  await sandbox.turn('configuration', { record: 'app', fields });
  await page.reload();
  await tab(page, 'Wallet').tap();
  await expect(page.getByText('Wallet access restricted')).toBeVisible();
  await goBack(page);

  await tapPlay(page);
  await expect(tab(page, 'Free Games')).toBeHidden();
  await goBack(page);
  await backToTable(page).tap();
  await expect(tab(page, 'Free Games')).toBeHidden();
});

test('a running game stays in sight on every screen, out of the way where it is dragged', async ({
  page,
  world,
}) => {
  await page.route(/\/game\/(real|practice)/, (route) => route.abort());
  // As on an iPhone, where no page gets the full screen.
  await page.addInitScript(() => Reflect.deleteProperty(Element.prototype, 'requestFullscreen'));
  await world.start('your-turn', { mobile: asha });
  const bubble = backToTable(page);
  await expect(bubble).toContainText(/Your Turn\s*\d+ Sec/);
  await expect(button(page, 'Reload Games')).toBeVisible();

  // A phone may keep this much of the screen for buttons of its own.
  await page.addStyleTag({ content: '#root { height: calc(100% - 72px) }' });
  await tab(page, 'My Profile').tap();
  await tab(page, 'Wallet').tap();
  const { x, y } = await centreOf(bubble);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 100, y - 200, { steps: 10 });
  await page.mouse.up();
  await expect.poll(async () => (await centreOf(bubble)).y).toBeLessThan(y - 150);
  await expect(tab(page, 'Wallet')).toHaveAttribute('aria-selected', 'true');

  await bubble.tap();
  await expect(hand(page)).toHaveCount(13);

  // Nobody has turned the phone yet.
  await expect(page.getByText('Turn your phone')).toBeVisible();
  await button(page, 'Go to Lobby').tap();
  await comeBackOnTurn(page);
  await page.setViewportSize(onItsSide);
  await button(page, 'DROP').tap();
  await expect(page.getByRole('dialog', { name: 'Drop?' })).toBeVisible();
});

test('a player swipes to another game, and finds the rapid tables by their switch', async ({
  page,
  world,
}) => {
  await world.start('returning-player', { mobile: asha });
  await stakes(page).first().waitFor();
  await swipeLeft(page);
  await expect(tab(page, 'Pool 101')).toHaveAttribute('aria-selected', 'true');

  await tab(page, 'Points').tap();
  await page.getByRole('radio', { name: '2 Players' }).tap();
  await page.getByRole('switch', { name: 'Rapid' }).tap();
  await button(page, 'Continue').tap();
  await expect(playButtons(page)).toHaveCount(2);

  await page.reload();
  await page.getByRole('radio', { name: '2 Players' }).tap();
  await expect(page.getByRole('switch', { name: 'Rapid' })).toBeChecked();
});
