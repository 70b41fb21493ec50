/*
 * Drives the PAN routes through a phone client, against a sandbox started anew before each test.
 * The name of an uploaded file decides which card the sandbox sees, while the content needs little
 * more than the right first bytes. Most tests upload a card, submit Asha's details with or without
 * changes, and then read the stored KYC state. Checks by hand run on the sandbox clock, which a
 * test moves forward itself.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { documentStatus } from '../world/kyc';

const { refused, inCheck, verified } = documentStatus;

let sandbox: TestSandbox;
/**
 * Replaced halfway through a test when a second player takes over, and the helpers below then
 * speak for that player.
 */
let phone: ReturnType<typeof createPhone>;
beforeEach(async () => {
  sandbox = await startTestSandbox();
  phone = createPhone(sandbox);
  await phone.logIn('9000000001');
});
afterEach(() => sandbox.stop());

/**
 * Gives the message of the refusal, or undefined when the file is taken. Latin-1 keeps \x89 a
 * single byte; as UTF-8 it would become two, and the content would no longer begin like a PNG.
 */
const upload = async (name: string, content = '\x89PNG') => {
  const form = new FormData();
  form.append('file', new Blob([Buffer.from(content, 'latin1')]), name);
  const { status } = await phone.ask('POST /_uploads/api/user/kyc?docType=PAN', form);
  return status.errors[0]?.message;
};
const read = () => phone.ask('GET /user/extractPanDetails?docType=PAN');
/**
 * Later spreads win, so a test names just the fields that it changes. The default for who is
 * looked up at each call and follows a replaced phone.
 */
const submit = (details: object, who = phone) =>
  who.refusal('POST /user/kyc/document', { docType: 'PAN', ...asha, ...details });
const kyc = async () => (await phone.ask('GET /user/kyc')).data;

/**
 * The number is in lower case on purpose of the check: submitPan raises it to upper case before
 * comparing.
 */
const asha = { panNumber: 'abcpr1234f', panUserName: 'Asha Rao', dob: '1990-01-31' };

// The last row has four bytes of signature and 5,242,880 spaces, which puts it just over 5 MB.
test.each([
  ['locked', 'card.pdf', '%PDF /Encrypt', 'Password protected file not allowed.'],
  ['no picture', 'card.png', 'GIF89a', 'Only PNG, JPG and PDF files can be read'],
  ['too large', 'card.png', `\x89PNG${' '.repeat(5_242_880)}`, 'The file is larger than 5 MB'],
])('a file that is %s is refused', async (_why, name, content, message) => {
  expect(await upload(name, content)).toBe(message);
});

test('a PAN is verified when it matches the card, and belongs to one account', async () => {
  expect(await submit({})).toBe('1023');
  await upload('pan-asha (1).png');
  expect((await read()).data).toMatchObject({ dob: '1990-01-31', errorDetails: null });
  // One wrong field is refused by its own code. The refusal is stored, yet it doesn't keep the
  // player from sending the right details next.
  expect(await submit({ dob: '1991-01-31' })).toBe('6086');
  expect(await kyc()).toMatchObject({ panStatus: refused, panError: { code: '6086' } });
  expect(await submit({})).toBeUndefined();
  expect(await kyc()).toMatchObject({ panStatus: verified, panError: null });
  expect(await submit({})).toBe('1025');

  phone = createPhone(sandbox);
  await phone.logIn('9000000002');
  // The second player needs a picture too, or the answer would be 1023 rather than 1024.
  await upload('pan-asha.png');
  expect(await submit({})).toBe('1024');
});

test('cards of firms and children are told, and no typed details get past them', async () => {
  await upload('pan-business.png');
  expect((await read()).data.errorDetails).toMatchObject({ code: '2083' });
  await upload('pan-minor.png');
  expect((await read()).data.errorDetails).toMatchObject({ code: '2084', beErrorCode: '2084' });
  // Asha's details raise no objection by themselves; they are refused because they differ from the
  // child's card in more than one field.
  expect(await submit({})).toBe('6087');
});

test('details of a card that cannot be read are looked at for a while', async () => {
  await upload('holiday.png');
  expect((await read()).status.errors[0]?.code).toBe('2086');
  await submit({});
  expect(await kyc()).toMatchObject({ panStatus: inCheck });
  // Matches the time that a check by hand takes. The short real wait afterwards lets the callback
  // run before the state is read.
  sandbox.world.clock.move(15_000);
  await wait(5);
  expect(await kyc()).toMatchObject({ panStatus: verified });
});

test('completing KYC pays what the app promises, once, while KYC is a must', async () => {
  sandbox.world.configuration.app.KycFeatureMetaInfo.enableKYCMandatory = true;
  await upload('pan-asha.png');
  await submit({});
  // Two ids are sent so that a reward paid a second time would show in the total.
  for (const upiId of ['asha@ybl', 'asha@upi']) await phone.ask('POST /user/kyc/upi', { upiId });
  expect((await phone.ask('GET /user/summary')).data.realChips).toMatchObject({ added: 550 });
});
