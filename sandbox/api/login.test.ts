import { createPhone, startTestSandbox, type TestSandbox } from '../testing';
import { minute } from '../world/clock';

let sandbox: TestSandbox;
beforeEach(async () => {
  sandbox = await startTestSandbox();
});
afterEach(() => sandbox.stop());

const asha = '9000000001';

test('a player logs in with the code from the message, sees the balance, and logs out', async () => {
  const phone = createPhone(sandbox);
  expect(await phone.refusal('POST /user/checkStatus', { mobile: asha })).toBeUndefined();
  const { data: login } = await phone.logIn(asha);

  const { data: summary } = await phone.ask('GET /user/summary');
  expect(summary).toMatchObject({
    userId: login.userId,
    displayName: 'Asha',
    realChips: { added: 500, withdrawable: 1250 },
    effectiveBalance: 1750,
  });
  const oldCookies = new Map(phone.cookies);
  await phone.ask('POST /auth/logout');
  for (const [name, value] of oldCookies) phone.cookies.set(name, value);
  expect(await phone.refusal('GET /user/session')).toBe('401');
});

test('a new number gets an account with a masked name, and its friend is remembered', async () => {
  const phone = createPhone(sandbox);
  const mobile = '9876543210';
  const friend = sandbox.world.accounts.findByMobile(asha);
  expect(await phone.refusal('POST /user/checkStatus', { mobile })).toBe('404');

  await phone.logIn(mobile, { referralCode: friend?.referralCode });
  const { data: summary } = await phone.ask('GET /user/summary');
  expect(summary.displayName).toMatch(/^\dXX\d{3}XX\dX$/);
  expect(summary.practiceChips).toBe(10_000);
  expect(sandbox.world.accounts.findByMobile(mobile)?.referredBy).toBe(friend?.userId);
});

describe('a code', () => {
  const tryCode = (phone: ReturnType<typeof createPhone>, otp = '') =>
    phone.refusal('POST /auth/otpLogin', { mobile: asha, otp });
  const wrong = (code = '') => String((Number(code) + 1) % 10_000).padStart(4, '0');

  async function phoneWithCode() {
    const phone = createPhone(sandbox);
    await phone.ask('POST /auth/generateOtp', { mobile: asha });
    return phone;
  }

  test('works once, and for a moment again, should the answer have got lost', async () => {
    const phone = await phoneWithCode();
    expect(await tryCode(phone, phone.lastCode())).toBeUndefined();
    expect(await tryCode(phone, phone.lastCode())).toBeUndefined();
    sandbox.world.clock.move(minute);
    expect(await tryCode(phone, phone.lastCode())).toBe('1003');
  });

  test('is gone after five wrong tries', async () => {
    const phone = await phoneWithCode();
    for (let i = 0; i < 5; i++) expect(await tryCode(phone, wrong(phone.lastCode()))).toBe('1002');
    expect(await tryCode(phone, phone.lastCode())).toBe('1006');
  });

  test('expires', async () => {
    const phone = await phoneWithCode();
    sandbox.world.clock.move(6 * minute);
    expect(await tryCode(phone, phone.lastCode())).toBe('1003');
  });

  test('is not sent without end', async () => {
    const phone = createPhone(sandbox);
    const send = () => phone.refusal('POST /auth/generateOtp', { mobile: asha });
    for (let i = 0; i < 6; i++) expect(await send()).toBeUndefined();
    expect(await send()).toBe('429');
    sandbox.world.clock.move(11 * minute);
    expect(await send()).toBeUndefined();
  });

  test("stays good while others ask for the same number's codes and guess them", async () => {
    const owner = await phoneWithCode();
    const code = owner.lastCode();
    const stranger = createPhone(sandbox, 'stranger');
    const ask = () => stranger.refusal('POST /auth/generateOtp', { mobile: asha });
    for (let i = 0; i < 6; i++) expect(await ask()).toBeUndefined();
    expect(await ask()).toBe('429');
    expect(await tryCode(stranger, wrong(stranger.lastCode()))).toBe('1002');
    expect(await tryCode(owner, code)).toBeUndefined();
  });

  const numberFor = (i: number) => String(9_100_000_000 + i);
  const deviceFor = (i: number) => `guesser ${i}`;
  test.each([
    ['for many numbers on one phone', 15, numberFor, () => 'guesser'],
    ['for one number on many phones', 15, () => asha, deviceFor],
    ['for many numbers on many phones of one address', 500, numberFor, deviceFor],
  ])('is not guessed %s', async (_, most, numberFor, deviceFor) => {
    const guess = async (i: number) => {
      const mobile = numberFor(i);
      sandbox.world.clock.move(minute / 20);
      const phone = createPhone(sandbox, deviceFor(i));
      await phone.ask('POST /auth/generateOtp', { mobile });
      return phone.refusal('POST /auth/otpLogin', { mobile, otp: wrong(phone.lastCode()) });
    };
    for (let i = 0; i < most; i++) expect(await guess(i)).toBe('1002');
    expect(await guess(most)).toBe('429');
    sandbox.world.clock.move(61 * minute);
    expect(await guess(most + 1)).toBe('1002');
  });
});

test("the caller identity service signs only the phone's own number, for one login", async () => {
  const phone = createPhone(sandbox);
  const sign = async () => {
    const reply = await fetch(`${sandbox.urls.services}/caller-identity/profile`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ phoneNumber: '+919000000002' }),
    });
    return (await reply.json()).data;
  };
  expect(await sign()).toBeNull();
  sandbox.world.signedProfiles.setPhoneOwner({ phoneNumber: `+91${asha}`, firstName: 'Asha' });
  const profile = await sign();
  expect(await sign()).toBeNull();

  expect((await phone.ask('POST /auth/validateTrueProfile', profile)).data.phoneNumber).toBe(
    `+91${asha}`,
  );
  expect(await phone.refusal('POST /auth/loginTrueProfile', profile)).toBeUndefined();
  expect(await phone.refusal('POST /auth/loginTrueProfile', profile)).toBe('1005');
});
