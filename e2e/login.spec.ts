import type { Page } from '@playwright/test';
import { cashOf, expect, type Sandbox, test } from './journey';
import { asha, button, playButtons, ravi, tapPlay, tapUntil } from './steps/screen';
import {
  askForCode,
  continueButton,
  loginNumber,
  newcomer,
  sentCodes,
  signUp,
} from './steps/signingUp';

const code = (page: Page) => page.getByTestId('login-code');
const lobby = (page: Page) => page.getByRole('tab', { name: /Games$/ }).last();

const wrong = (right: string) => (right === '1111' ? '2222' : '1111');

for (const [flavour, promise] of [
  ['cash', 'Best Bonus Offers'],
  ['practice', 'RNG Certified Platform'],
] as const) {
  test(`a new player signs up in the ${flavour} app`, async ({ page, world }) => {
    const sandbox = await world.start('new-player', { flavour });
    await signUp(page, sandbox);
    await page.keyboard.type('Ravi');
    await continueButton(page).tap();
    await expect(page.getByRole('alert')).toContainText('already taken');
    await expect(page.getByTestId('display-name')).toBeFocused();
    await page.keyboard.type(' K');
    await page.keyboard.press('Enter');

    await expect(page.getByText(promise)).toBeVisible();
    await page.getByRole('button', { name: "Let's Play" }).tap();
    await expect(lobby(page)).toBeVisible();
    if (flavour === 'cash') await claimWelcomeGift(page, sandbox);

    // Practice is free from the first moment on.
    await tapPlay(page);
    await expect(lobby(page)).toBeHidden();
  });
}

/** Once, though the first answer gets lost. The browser itself may ask again. */
async function claimWelcomeGift(page: Page, sandbox: Sandbox) {
  const claim = button(page, 'Claim');
  await expect(claim).toBeVisible();
  await sandbox.turn('lose-answer', { path: '/api/user/gifts', times: 1 });
  await tapUntil(claim, page.getByText('You got ₹25 Cash & ₹50 Bonus'));
  expect(await cashOf(sandbox, newcomer)).toBe(25_00);
  await button(page, 'Okay').tap();
}

test('a returning player is still signed in after a reload, until they sign out', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player');
  await page.keyboard.type(await askForCode(page, sandbox, asha));
  await page.keyboard.press('Enter');
  await expect(lobby(page)).toBeVisible();
  await page.reload();
  await expect(lobby(page)).toBeVisible();

  await page.getByRole('tab', { name: 'My Profile' }).tap();
  await page.getByRole('button', { name: 'Logout' }).tap();
  await page.getByRole('button', { name: 'Yes' }).tap();
  await expect(loginNumber(page)).toBeFocused();
  await page.reload();
  await expect(loginNumber(page)).toBeFocused();
  expect(await statusOfKept(page, '/api/user/personal')).toBe(401);
});

/** Whoever uses the browser next may ask it for what it has kept; it asks the server for the rest. */
const statusOfKept = (page: Page, path: string): Promise<number> =>
  page.evaluate(async (asked) => {
    const { hosts } = (window as unknown as { velquaronBuild: { hosts: { api: string } } })
      .velquaronBuild;
    const options = { cache: 'force-cache', credentials: 'include' } as const;
    return (await fetch(hosts.api + asked, options)).status;
  }, path);

test('on a slow line the number can be sent before the rest of the app has come', async ({
  page,
  world,
}) => {
  let speedUp = () => {};
  const isFast = new Promise<void>((resolve) => {
    speedUp = resolve;
  });
  await page.route(/backstage-/, async (route) => {
    await isFast;
    await route.continue();
  });
  const sandbox = await world.start('returning-player');
  await expect(loginNumber(page)).toBeFocused();
  await page.keyboard.type(asha);
  await continueButton(page).tap();
  await expect(page.getByRole('progressbar')).toBeVisible();
  speedUp();
  await expect(code(page)).toBeFocused();
  expect(await sentCodes(sandbox)).toHaveLength(1);
});

test('only an iPhone, which would zoom in on the field of the code, is kept from it', async ({
  page,
  world,
}) => {
  await world.start('returning-player');
  const keptFromZooming = page.locator('meta[name="viewport"][content*="maximum-scale=1"]');
  await expect(keptFromZooming).toHaveCount(0);
  await page.addInitScript(() => {
    CSS.supports = (feature: string) => feature === '-webkit-touch-callout';
  });
  await page.reload();
  await expect(keptFromZooming).toHaveCount(1);
});

test('a wrong code is told at once and makes room for the right one', async ({ page, world }) => {
  const sandbox = await world.start('returning-player');
  const right = await askForCode(page, sandbox, asha);
  await page.keyboard.type(wrong(right));
  await continueButton(page).tap();
  await expect(page.getByRole('alert')).toHaveText('Incorrect OTP. Please try again.');
  await expect(code(page)).toBeFocused();

  // As it is copied from a message.
  await code(page).fill(`OTP: ${right} is your code`);
  await continueButton(page).dblclick();
  await expect(lobby(page)).toBeVisible();
});

test('a code can be asked for again after a while, and the number changed', async ({
  page,
  world,
}) => {
  await page.clock.install();
  const sandbox = await world.start('returning-player');
  const first = await askForCode(page, sandbox, asha);
  const resend = page.getByRole('button', { name: 'RESEND OTP' });
  await expect(page.getByText(/in 1\d seconds/)).toBeVisible();
  await resend.tap();
  await page.clock.runFor(15_000);
  await resend.tap();
  await expect(page.getByText(/in (30|2\d) seconds/)).toBeVisible();
  // A tap too early, as the second of a double tap, asks for nothing and leaves the keyboard open.
  await resend.tap();
  await expect(code(page)).toBeFocused();
  const codes = await sentCodes(sandbox);
  expect(codes).toHaveLength(2);

  await page.goBack();
  await expect(loginNumber(page)).toHaveValue(asha);
  await expect(loginNumber(page)).toBeFocused();
  expect(codes[0]).toBe(first);
});

test('without a connection the start offers to try again', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await expect(lobby(page)).toBeVisible();
  await sandbox.turn('drop', { path: '/api/user/session' });
  await page.reload();
  await expect(page.getByText('Check your internet connection', { exact: false })).toBeVisible();
  await sandbox.turn('clear-faults');
  await page.getByRole('button', { name: 'Retry' }).tap();
  await expect(lobby(page)).toBeVisible();
});

test('a player whose session the server has ended signs in again', async ({ page, world }) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await expect(lobby(page)).toBeVisible();
  await sandbox.turn('end-sessions', { mobile: asha });
  // The lobby may hear of it by a request of its own, before this touch.
  const play = playButtons(page).first();
  await play.tap({ timeout: 5000 }).catch(() => {});
  await expect(page.getByText('Your session has ended')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).tap();
  await page.keyboard.type(await askForCode(page, sandbox, asha));
  await continueButton(page).tap();
  await expect(lobby(page)).toBeVisible();
});

test("a login whose answer gets lost never opens another player's account", async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player', { mobile: asha });
  await expect(lobby(page)).toBeVisible();
  // Asha is still signed in, but the app cannot learn it, and her friend takes the phone.
  await sandbox.turn('fail', { path: '/api/user/session', times: 4 });
  await page.reload();
  const right = await askForCode(page, sandbox, ravi);
  await sandbox.turn('lose-answer', { path: '/api/auth/otpLogin' });
  await page.keyboard.type(right);
  await continueButton(page).tap();
  await expect(page.getByText('That did not go through. Please try again.')).toBeVisible();

  await sandbox.turn('clear-faults');
  await continueButton(page).tap();
  await page.getByRole('tab', { name: 'My Profile' }).tap();
  await expect(page.getByText(ravi)).toBeVisible();
});

test('a login that breaks off after the code goes on from there', async ({ page, world }) => {
  const sandbox = await world.start('returning-player');
  const right = await askForCode(page, sandbox, asha);
  await sandbox.turn('fail', { path: '/api/user/summary', times: 4 });
  await page.keyboard.type(right);
  await continueButton(page).tap();
  await expect(page.getByText('Something went wrong. Please try again!')).toBeVisible();
  await continueButton(page).tap();
  await expect(lobby(page)).toBeVisible();
});

test('a number that the caller-identity service vouches for needs no code', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player');
  await sandbox.turn('phone-owner', { mobile: asha });
  await sandbox.turn('configuration', { record: 'remote', fields: { enable_truecaller_v1: true } });
  await page.reload();
  // The app goes by what it has fetched and kept before.
  await page.waitForFunction(() =>
    /enable_truecaller_v1\W+true/.test(localStorage.getItem('velquaron-remote-config') ?? ''),
  );
  await page.reload();
  await expect(page.getByText(`Continue with +91${asha}?`)).toBeVisible();
  await page.getByRole('button', { name: 'Continue' }).last().tap();
  await expect(lobby(page)).toBeVisible();
  expect(await sentCodes(sandbox)).toEqual([]);
});

test("a friend's link brings the code along, and only one that the server knows", async ({
  page,
  world,
}) => {
  const sandbox = await world.start('returning-player');
  const players = () =>
    sandbox.read<Record<'mobile' | 'referralCode' | 'userId' | 'referredBy', string>[]>('players');
  const inviter = (await players()).find(({ mobile }) => mobile === asha);

  await page.goto(`${sandbox.app}/?code=NOBODY`);
  await expect(page.getByTestId('referral-code')).toHaveValue('NOBODY');
  await expect(page.getByText('Invalid referral code')).toBeVisible();

  await page.goto(`${sandbox.app}/dl/lobby?code=${inviter?.referralCode}`);
  await expect(page.getByText('Referral code applied')).toBeVisible();
  await signUp(page, sandbox);
  const friend = (await players()).find(({ mobile }) => mobile === newcomer);
  expect(friend?.referredBy).toBe(inviter?.userId);
});
