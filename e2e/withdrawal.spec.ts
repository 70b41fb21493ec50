import { expect, test } from './journey';
import { asha, button, tab } from './screen';

test.use({ permissions: ['geolocation'], geolocation: { latitude: 28.61, longitude: 77.21 } });

test('winnings go to the bank with a code, and the money is followed all the way', async ({
  page,
  world,
}) => {
  const { turn, read } = await world.start('verified-player', { mobile: asha });
  await tab(page, 'Wallet').tap();
  await button(page, 'Withdraw').tap();
  await expect(page.getByText('IMPS Withdrawal')).toBeVisible();
  await page.getByLabel(/^Enter Amount/).fill('1500.50');
  await button(page, 'Withdraw Now').dblclick();

  const field = page.getByTestId('withdrawal-code');
  await expect(field).toBeVisible();
  const messages = await read<{ code?: string }[]>('sms');
  const codes = messages.flatMap(({ code }) => code ?? []);
  // The answer is lost, but the money is on its way.
  await turn('lose-answer', { path: '/api/user/withdrawal/otp/verify', times: 1 });
  await field.fill(codes.at(-1) ?? '');
  await button(page, 'Verify and Withdraw').tap();

  await expect(page.getByText('Withdrawal request placed')).toBeVisible();
  await turn('clock', { minutes: 1 });
  await expect(page.getByText('Withdrawal request completed')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('withdrawal')).toHaveCount(1);
  await page.goBack();
  await expect(page.getByText('₹ 3,499.50')).toBeVisible();
  await button(page, 'View Statement').tap();
  await expect(page.getByTestId('statement-entry').first()).toContainText('Withdrawal');
  await expect(page.getByTestId('statement-entry').first()).toContainText('1,500.50');
});
