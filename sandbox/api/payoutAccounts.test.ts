/*
 * Checks how bank accounts and UPI ids become places to withdraw to, starting from a player who is
 * verified already. The account number decides how the sandbox bank answers: one is refused at
 * once, another stays in check until the clock is moved. Whether an account can be used is seen
 * from a withdrawal, which is refused with 4011 for an account still in check and with 4012 when
 * just its code is lacking. Some tests bring in a second phone to see what happens when two
 * players claim the same account.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { documentStatus } from '../world/kyc';

const { refused, inCheck, verified } = documentStatus;

let sandbox: TestSandbox;
let phone: ReturnType<typeof createPhone>;
beforeEach(async () => {
  sandbox = await startTestSandbox('verified-player');
  phone = createPhone(sandbox);
  await phone.logIn('9000000001');
  await phone.tellPosition('newWithdrawal');
});
afterEach(() => sandbox.stop());

/**
 * The default IFSC is in lower case, which the route has to accept.
 */
const submit = (bankAccountNumber: string, bankIFSC = 'hdfc0000123') =>
  phone.ask('POST /user/kyc/document', { docType: 'BANK', bankAccountNumber, bankIFSC });
const kyc = async () => (await phone.ask('GET /user/kyc')).data;
/**
 * Reduces the list to pairs of number and status and keeps its order, so the tests also notice
 * when accounts change places. The cast is needed because data isn't typed as a list.
 */
const banks = async () => {
  const { data } = await phone.ask('GET /user/banks/list');
  const accounts = data as unknown as { accountNumber: string; kycStatus: number }[];
  return accounts.map(({ accountNumber, kycStatus }) => [accountNumber, kycStatus]);
};
/** A withdrawal that only waits for its code goes to a good account. */
const withdrawTo = (accountNumber: string) =>
  phone.refusal('POST /chips/withdrawal', { amount: 100, accountNumber });

/**
 * The account that this player has verified from the start.
 */
const own = '123456789012';

test('a verified account stays while a new one is refused or checked', async () => {
  const { status } = await submit('500000000003');
  expect(status.errors[0]).toMatchObject({ code: '6093', data: { errorCode: '6093' } });
  await submit('500000000001');
  // The KYC state goes on showing the verified account, although two others were sent after it.
  expect(await kyc()).toMatchObject({ bankStatus: verified, bankAccountNumber: own });
  expect(await banks()).toEqual([
    [own, verified],
    ['500000000003', refused],
    ['500000000001', inCheck],
  ]);
  // The new account can't be used while in check, and the old one isn't blocked by it.
  expect(await withdrawTo('500000000001')).toBe('4011');
  expect(await withdrawTo(own)).toBe('4012');

  // Ends the check at the bank. The short real wait lets the callback finish before the next
  // request.
  sandbox.world.clock.move(15_000);
  await wait(5);
  expect(await withdrawTo('500000000001')).toBe('4012');
  // Sending the verified account again with another IFSC must not cost it its status or its place
  // in the list.
  await submit(own, 'BARD0000001');
  expect((await banks())[0]).toEqual([own, verified]);
  // This time the new IFSC is taken over, and the list shows it in upper case.
  await submit(own, 'sbin0001234');
  const { data: list } = await phone.ask('GET /user/banks/list');
  expect(list).toContainEqual(expect.objectContaining({ accountNumber: own, ifsc: 'SBIN0001234' }));
});

test('a UPI id is added once, and refused inside a reply that succeeds', async () => {
  const add = async (upiHandle: string) =>
    (await phone.ask('POST /chips/bank/validateAndStoreUPI', { upiHandle })).data.errorCode;
  // The request itself succeeds here, so the code has to be read from the data and not from a
  // refusal.
  expect(await add('other@okaxis')).toBe('4087');
  await add('asha@ybl');
  // Adding the same id again raises no error, and the list below still shows it once.
  expect(await add('asha@ybl')).toBeUndefined();
  expect((await phone.ask('GET /chips/vpa/list')).data).toEqual([
    { accountNumber: 'asha@okaxis' },
    { accountNumber: 'asha@ybl' },
  ]);
  const stranger = createPhone(sandbox);
  await stranger.logIn('9000000002');
  // The KYC route refuses outright where the other one answers with a code in its data. The
  // refusal is stored along with the name found for the id.
  expect(await stranger.refusal('POST /user/kyc/upi', { upiId: 'asha@ybl' })).toBe('4087');
  expect((await stranger.ask('GET /user/kyc')).data).toMatchObject({
    upiStatus: refused,
    upiName: 'Asha Rao',
    upiError: { code: '4087' },
  });
});

test('an account that two players send while the bank takes its time belongs to the first', async () => {
  const other = createPhone(sandbox);
  await other.logIn('9000000002');
  await submit('500000000001');
  // Written out because submit speaks for the first phone. Both requests are made before the clock
  // moves, so neither account is verified yet when the second arrives.
  await other.ask('POST /user/kyc/document', {
    docType: 'BANK',
    bankAccountNumber: '500000000001',
    bankIFSC: 'hdfc0000123',
  });
  // One move makes both checks due, and the first player's must win.
  sandbox.world.clock.move(15_000);
  await wait(5);
  expect((await banks()).at(-1)).toEqual(['500000000001', verified]);
  expect((await other.ask('GET /user/kyc')).data).toMatchObject({
    bankStatus: refused,
    bankError: { code: '6093' },
  });
});

test('an account of a digital bank is taken with its declaration only', async () => {
  const { status } = await submit('700000000001', 'DIGB0000001');
  expect(status.errors[0]).toMatchObject({ code: '6094' });
  // Names the same account and IFSC as the submission that follows it.
  const declaration = { consent: 1, accountNumber: '700000000001', ifsc: 'DIGB0000001' };
  await phone.ask('POST /chips/request/consent', declaration);
  await submit('700000000001', 'DIGB0000001');
  // The clock hasn't been moved, so with the declaration the account can be used at once.
  expect(await withdrawTo('700000000001')).toBe('4012');
});
