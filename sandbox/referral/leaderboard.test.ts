/*
 * Follows the highlight flag through one leaderboard and up to the notice of the next, moving the
 * clock between logins.
 */
import { createPhone, startTestSandbox } from '../testing';
import { day } from '../world/clock';

test('the red dot stands while a prize waits for the player, and while a leaderboard is announced', async () => {
  const sandbox = await startTestSandbox();
  const { accounts, clock } = sandbox.world;
  const player = accounts.findByMobile('9000000001');
  accounts.open('9876543210', { referredBy: player?.userId });
  const phone = createPhone(sandbox);
  const hasDotAfter = async (days: number) => {
    clock.move(days * day);
    await phone.logIn('9000000001');
    return (await phone.ask('GET /app/flags/highlight')).data.highlightReferralLeaderboard;
  };
  try {
    expect(await hasDotAfter(0)).toBe(false);
    // The leaderboard is now in its 15th day: it ended after 14, and the friend's sign-up put the
    // player first.
    expect(await hasDotAfter(8)).toBe(true);
    await phone.ask('POST /user/referral/leaderboard/claim', { lbid: 1 });
    expect(await hasDotAfter(0)).toBe(false);
    // 26 days after the first start, the second is two days away and thus announced.
    expect(await hasDotAfter(11)).toBe(true);
  } finally {
    await sandbox.stop();
  }
});
