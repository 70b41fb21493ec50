/*
 * Makes sure that a player who is barred from play by a verified address can't get rid of the bar
 * by beginning another document.
 */
import { createPhone, startTestSandbox } from '../testing';
import { documentStatus } from '../world/kyc';

test('a verified address that bars play stays when another document is begun', async () => {
  const sandbox = await startTestSandbox();
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const player = sandbox.world.accounts.findByMobile('9000000001');
  if (!player) throw new Error('Asha is missing');
  player.kyc.aadharStatus = documentStatus.verified;
  sandbox.world.bannedStates.add(player.homeState);

  const isBarred = () => phone.refusal('GET /user/checkPermission?action=playGame');
  expect(await isBarred()).toBe('2047');
  expect(await phone.refusal('POST /user/kyc/document', { docType: 'AADHAR' })).toBe('1026');
  // Asked once more, because the refused request must not have reset the verified status.
  expect(await isBarred()).toBe('2047');
  await sandbox.stop();
});
