/*
 * Takes money out of a verified player's wallet in the browser, once to the bank and once to a UPI
 * id. Both tests start a sandbox, fill in an amount, confirm with a code and check what the
 * screens tell. The second needs the bank's downtime in place before the page loads anew.
 */
import { expect, test } from './journey';
import { asha, button, tab } from './steps/screen';
import { confirmByCode } from './steps/withdrawing';

test('winnings go to the bank with a code, and the money is followed all the way', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('verified-player', { mobile: asha });
  await tab(page, 'Wallet').tap();
  await button(page, 'Withdraw').tap();
  await expect(page.getByText('IMPS Withdrawal')).toBeVisible();
  await page.getByLabel(/^Enter Amount/).fill('1500.50');
  // Two quick presses must still make one withdrawal, which the count of 1 further down checks.
  await button(page, 'Withdraw Now').dblclick();

  // The answer is lost, but the money is on its way.
  await sandbox.turn('lose-answer', { path: '/api/user/withdrawal/otp/verify', times: 1 });
  await confirmByCode(page, sandbox);
  await sandbox.turn('clock', { minutes: 1 });
  await expect(page.getByText('Withdrawal request completed')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('withdrawal')).toHaveCount(1);
  await page.goBack();
  // This and the 1,500.50 withdrawn make 5,000, so the amount has left the wallet once.
  await expect(page.getByText('₹ 3,499.50')).toBeVisible();
  await button(page, 'View Statement').tap();
  await expect(page.getByTestId('statement-entry').first()).toContainText('Withdrawal');
  await expect(page.getByTestId('statement-entry').first()).toContainText('1,500.50');
});

test('a player whose bank pays out late today takes their UPI id instead', async ({
  page,
  world,
}) => {
  const sandbox = await world.start('verified-player', { mobile: asha });
  const ulmarcExperiments = { withdrawalDiscourageFlowExperiment: { value: 'TEST_A' } };
  await sandbox.turn('account', { mobile: asha, fields: { appConfig: { ulmarcExperiments } } });
  await sandbox.turn('payout-downtime', { banks: { HDFC: 'HDFC Bank' } });
  // The page loads anew after both changes, so that it starts with the altered account and the
  // downtime.
  await page.reload();
  await tab(page, 'Wallet').tap();
  await button(page, 'Withdraw').tap();
  await expect(page.getByText(/^HDFC Bank is currently facing difficulties/)).toBeVisible();
  await page.getByLabel(/^Enter Amount/).fill('2000');
  await button(page, 'Withdraw Now').tap();
  // Nothing has tapped this choice: the other way is expected to be selected beforehand.
  await expect(page.getByRole('radio', { name: /Withdraw using another/ })).toBeChecked();
  await button(page, 'Continue').tap();
  await page.getByRole('button', { name: 'asha@okaxis' }).tap();
  await expect(page.getByText('Instant Withdrawal')).toBeVisible();
  await button(page, 'Withdraw Now').tap();

  await confirmByCode(page, sandbox);
  await expect(page.getByText('asha@okaxis').last()).toBeVisible();
});
