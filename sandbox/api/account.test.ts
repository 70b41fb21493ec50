/*
 * Checks, with a fresh sandbox for each test, that an e-mail address is verified only through the
 * latest link mailed to it, and that a display name can't copy another player's or a bot's.
 * Requests go through a phone, while the mailed links are read straight from the world's journal.
 */
import { newBot } from '../games/bots/names';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = await startTestSandbox();
});
afterEach(() => sandbox.stop());

const linksIn = ({ world }: TestSandbox) =>
  world.journal.read('mail').map(({ content }) => (content as { link: string }).link);

test('an address is verified by the last link that was sent to it, and stays so', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const save = async (email: string) =>
    (await phone.ask('POST /user/personal', { email })).data.emailStatus;
  const open = async (link = '') => (await fetch(link)).status;

  expect(await save('asha@example.com')).toBe(1);
  expect(await save('asha@example.org')).toBe(1);
  const [first, second] = linksIn(sandbox);
  // Saving the second address has replaced the first link, which therefore gives 404. The second
  // link works once and then gives 404 too.
  expect([await open(first), await open(second), await open(second)]).toEqual([404, 200, 404]);
  expect(await save('asha@example.org')).toBe(2);
  expect(linksIn(sandbox)).toHaveLength(2);

  // Two mails have gone out so far, so the loop sends the third to the fifth, and the sixth is
  // refused.
  for (let sent = 2; sent < 5; sent++) await save(`asha${sent}@example.com`);
  expect(await phone.refusal('POST /user/personal', { email: 'asha@example.net' })).toBe('2001');
});

test('nobody takes the name of another player or of a bot, whom they may meet at a table', async () => {
  const phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  const names = Array.from({ length: 72 }, () => newBot().name);
  expect(new Set(names).size).toBe(names.length);
  const name = names.at(-1) ?? '';
  // Only a bot's whole name is reserved, so its first word alone is accepted below.
  const [firstName = ''] = name.split(' ');
  for (const [displayName, refusal] of [
    ['Ravi', '2031'],
    [name.toUpperCase(), '2031'],
    [firstName, undefined],
  ]) {
    expect(await phone.refusal('POST /user/personal', { displayName })).toBe(refusal);
  }
});
