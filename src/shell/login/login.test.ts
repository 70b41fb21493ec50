/*
 * Runs the login by phone number against a faked server and platform, with the real store. A test
 * sets what the server answers in `replies`, starts `logInByPhone` or one of its helpers, and
 * looks at the returned message, the screen navigated to, the paths asked or the login state. The
 * tests go from reading a number, over picking and checking it, to a number that comes with proof
 * and so can do without a code.
 */
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { firebaseService } from '@/core/services/firebaseService';
import { type CallerIdentity, callerIdentityService } from '@/platform/callerIdentity';
import { requestPermission } from '@/platform/permissions';
import { phoneNumberHintPicker } from '@/platform/phoneNumberHint';
import { showToast } from '@/platform/toast';
import { getASReferralCode, setASReferralCode } from '@/referral/referralStorage';
import { store } from '@/store';
import { loadSignedInApp } from '../session/loadSignedInApp';
import { logInByPhone } from './number/logInByPhone';
import { readMobileNumber } from './number/mobileNumber';
import { pickNumber } from './number/pickNumber';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/callerIdentity');
jest.mock('@/platform/phoneNumberHint');
jest.mock('@/platform/toast');
jest.mock('@/platform/alert', () => ({ showAlert: async () => 'proceed' }));
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => 'denied',
  requestPermission: jest.fn(),
}));
jest.mock('../session/loadSignedInApp');

const remote = { enable_truecaller_v1: true, enable_phone_permission: false };
jest.mock('@/core/remoteConfig', () => ({
  ...jest.requireActual('@/core/remoteConfig'),
  // Looks the flag up at each call, so a test can switch it on by assigning to `remote`.
  readRemoteBoolean: (key: keyof typeof remote) => remote[key],
}));

const mobile = '9812345678';
const identity = { success: true, payload: 'p', signature: 's', signatureAlgorithm: 'a' };
const proof = () => ({ identity, firstName: 'Asha' });

/** What the server answers, by path; a list is a refusal. */
let replies: Record<string, unknown>;
const asked: string[] = [];
const navigate = jest.fn();
const enterApp = jest.fn();

beforeEach(() => {
  replies = { '/user/checkStatus': { isUserBlocked: 0 } };
  // Empties the array in place, since the fake request below pushes to this same one.
  asked.length = 0;
  jest.clearAllMocks();
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    asked.push(url);
    // A path without an entry succeeds with empty data, so a test names only the answers that
    // matter to it.
    const reply = replies[url] ?? {};
    // A list stands for a refusal by the server, an `Error` for an answer that got lost.
    if (Array.isArray(reply) || reply instanceof Error) throw reply;
    return { status: { success: true, errors: [] }, data: reply } as never;
  });
  jest.mocked(loadSignedInApp).mockResolvedValue({ enterApp } as never);
  enterApp.mockResolvedValue({ userId: 7, displayName: 'Asha' });
  remote.enable_phone_permission = false;
  // The store is shared by the tests, so a login in one would leave `isIn()` true in the next.
  store.dispatch({ type: 'SET_IS_LOGGED_IN', payload: { isLoggedIn: false } });
});

const isIn = () => store.getState().managedSessionReducer.isLoggedIn;
const logIn = (login: Partial<Parameters<typeof logInByPhone>[0]> = {}) =>
  logInByPhone({
    number: mobile,
    referralCode: 'ABC123',
    isByPlayer: true,
    entryType: 'Manually',
    navigation: { current: ROUTES.LoginScreen, navigate, goBack: () => {} },
    ...login,
  });

// Country code, leading zero and spaces go. `98123-4567` has only nine digits and stays as typed,
// while the eleven of `98123456789` are cut to the first ten.
it.each([
  ['9812345678', '9812345678'],
  ['+91 98123 45678', '9812345678'],
  ['09812345678', '9812345678'],
  ['98123-4567', '98123-4567'],
  ['98123456789', '9812345678'],
])('the field makes %j the number %j', (text, number) => {
  expect(readMobileNumber(text)).toBe(number);
});

describe('the phone names its number', () => {
  const service = (answer: Partial<CallerIdentity>) =>
    jest.mocked(callerIdentityService).mockReturnValue({
      requestTrueProfile: async () => ({ ...identity, ...answer }),
    });
  const hint = (number: string) =>
    jest.mocked(phoneNumberHintPicker).mockReturnValue({
      requestPhoneNumberHint: async () => number,
    });

  // Each row holds its name, the answer of the caller service, the number the server finds and the
  // result. The foreign `+4479460000` is passed over for the hint `9000000001`. A failure with
  // `errorCode` 14 ends without a number although a hint is ready, and one without that code goes
  // on to the hint.
  it.each([
    ['vouched for', {}, `+91${mobile}`, { number: mobile, proof: expect.anything() }],
    ['vouched for abroad, so hinted', {}, '+4479460000', { number: '9000000001' }],
    ['declined, so typed', { success: false, errorCode: 14 }, '', undefined],
    ['unknown to the service, so hinted', { success: false }, '', { number: '9000000001' }],
  ])('%s', async (_road, answer, phoneNumber, expected) => {
    service(answer);
    hint('+919000000001');
    replies['/auth/validateTrueProfile'] = { phoneNumber };
    expect(await pickNumber()).toEqual(expected);
  });

  it('but a hint from abroad is none', async () => {
    jest.mocked(callerIdentityService).mockReturnValue(null);
    hint('+14155550100');
    expect(await pickNumber()).toBeUndefined();
  });
});

describe('a number', () => {
  // Rows give the status, whether the player asked, the screen and the message. The refusal `404`
  // means no account: unasked, the login stays on the form without a message; asked, it goes on to
  // the code. A status without `isUserBlocked` is handled as blocked.
  it.each([
    [
      'with an account gets a code without a tap',
      { isUserBlocked: 0 },
      false,
      ROUTES.OTPScreen,
      '',
    ],
    ['without one waits for a referral code', [{ code: '404' }], false, undefined, ''],
    ['without one gets a code when asked', [{ code: '404' }], true, ROUTES.OTPScreen, ''],
    ['that is blocked gets none', { isUserBlocked: 1 }, false, undefined, 'User is blocked'],
    ['of unknown state gets none', {}, true, undefined, 'User is blocked'],
    ['that is refused', [{ code: '429', message: 'Later' }], true, undefined, 'Later'],
  ])('%s', async (_what, status, isByPlayer, route, message) => {
    replies['/user/checkStatus'] = status;
    expect(await logIn({ isByPlayer })).toBe(message);
    expect(navigate.mock.lastCall?.[0]).toBe(route);
  });

  it('goes no further without the permission that the app insists on', async () => {
    remote.enable_phone_permission = true;
    jest.mocked(requestPermission).mockResolvedValueOnce('denied');
    expect(await logIn()).toContain('phone permission');
    expect(asked).toEqual([]);

    // A request that throws is not a denial, so the login goes on.
    jest.mocked(requestPermission).mockRejectedValueOnce(new Error('cannot ask'));
    expect(await logIn()).toBe('');
    expect(navigate).toHaveBeenCalledWith(ROUTES.OTPScreen);
  });
});

it('goes on to the code when only the answer got lost', async () => {
  // The code may have been sent although the answer is missing, so the screen opens and a toast
  // prepares the player for the other case.
  replies['/auth/generateOtp'] = new Error('Network Error');
  expect(await logIn()).toBe('');
  expect(navigate).toHaveBeenCalledWith(ROUTES.OTPScreen);
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('If no OTP arrives'), 3000);
});

it('learns from the server why no code is sent', async () => {
  replies['/auth/generateOtp'] = [{ code: '429', message: 'Too many codes were sent.' }];
  expect(await logIn()).toBe('Too many codes were sent.');
});

// `undefined` leaves the choice to the link, so `LINKED` is stored; an empty string means that the
// player removed the code, and `null` is read back.
it.each([
  ['the link brings along, though the form does not show it yet', undefined, 'LINKED'],
  ['the player has typed', 'TYPED1', 'TYPED1'],
  ['the player has taken away', '', null],
])('a login takes the referral code that %s', async (_whose, referralCode, sent) => {
  const link = { url: 'https://velquaron.example/?code=LINKED' };
  jest.spyOn(firebaseService, 'dynamicLinksGetInitialLink').mockResolvedValue(link);
  await logIn({ referralCode });
  expect(await getASReferralCode()).toBe(sent);
});

describe('a proven number', () => {
  // The first player has the name `Asha` but goes there because no account was found. The second
  // has an account, and the form of `9XX123XX4X` sends them there with `changeDisplayName`.
  it.each([
    ['of a new player', [{ code: '404' }], 'Asha', { suggestedName: 'Asha' }],
    [
      'of a player without a name',
      { isUserBlocked: 0 },
      '9XX123XX4X',
      { changeDisplayName: true, suggestedName: 'Asha' },
    ],
  ])('%s leads to the choice of one', async (_whose, status, displayName, params) => {
    replies['/user/checkStatus'] = status;
    enterApp.mockResolvedValue({ userId: 7, displayName });
    await logIn({ proof: proof() });
    expect(navigate).toHaveBeenCalledWith(ROUTES.InitProfileScreen, params);
    expect(isIn()).toBe(false);
  });

  it('of a known player leads into the lobby, and takes the referral code along once', async () => {
    await setASReferralCode('ABC123');
    await logIn({ proof: proof(), isByPlayer: false });
    expect(isIn()).toBe(true);
    expect(asked).not.toContain('/auth/generateOtp');
    // Removed once the login is accepted, so a later one does not send it again.
    expect(await getASReferralCode()).toBeNull();
  });

  it('is not proven twice when only the way in failed', async () => {
    const login = { proof: proof() };
    // Fails only once: the first login is accepted but cannot enter the app, the second passes the
    // same proof and gets in without a single request.
    enterApp.mockRejectedValueOnce(new Error('The server failed with status 502'));
    await logIn(login);
    expect(jest.mocked(showToast).mock.lastCall?.[0]).toContain('went wrong');
    expect(isIn()).toBe(false);

    asked.length = 0;
    await logIn(login);
    expect(isIn()).toBe(true);
    expect(asked).toEqual([]);
  });

  it('whose answer got lost leads into no other account, though that one is signed in', async () => {
    replies['/auth/loginTrueProfile'] = new Error('Network Error');
    // After the lost answer the session is looked up. Its number `9000000002` is not the one
    // proven, so nobody gets in; with `mobile` itself it counts as a login.
    replies['/user/personal'] = { userId: 8, mobile: '9000000002' };
    await logIn({ proof: proof() });
    expect(isIn()).toBe(false);
    replies['/user/personal'] = { userId: 7, mobile };
    await logIn({ proof: proof() });
    expect(isIn()).toBe(true);
  });

  it('that the server does not take needs a code', async () => {
    replies['/auth/loginTrueProfile'] = [{ code: '1005', message: 'Not verified' }];
    expect(await logIn({ proof: proof() })).toBe('');
    expect(navigate).toHaveBeenCalledWith(ROUTES.OTPScreen);
  });

  it('that an old app sends offers the newer one', async () => {
    // This refusal opens the update dialog and asks for no code, unlike `1005` above.
    replies['/auth/loginTrueProfile'] = [{ code: '1016', message: 'Too old' }];
    expect(await logIn({ proof: proof() })).toBe('');
    expect(store.getState().updateAppReducer.updateModalState.showUpdateModal).toBe(true);
    expect(asked).not.toContain('/auth/generateOtp');
  });
});
