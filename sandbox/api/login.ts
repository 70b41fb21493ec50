import { randomUUID } from 'node:crypto';
import { deviceCookie, readCookies, sessionCookie } from '../http/cookies';
import { type Call, deviceOf, forEverybody } from '../http/routes';
import type { Account } from '../world/accounts';
import { fillUpChips } from '../world/chips';
import { hour, minute } from '../world/clock';
import { type CodeOutcome, requireRight } from '../world/codes';
import { sendTextMessage } from '../world/messages';
import { Refusal } from '../world/refusal';
import type { SignedProfile } from '../world/signedProfiles';
import { keep, type World } from '../world/world';

type OpenCall = Call<Account | undefined>;

const mobileRule = { pattern: /^[0-9]{10}$/ };

/** What somebody asks for or guesses elsewhere touches nobody's code: it belongs to the phone that asked. */
const purposeOf = (mobile: string, request: OpenCall['request']) =>
  `login ${mobile} on ${askerOf(request)}`;

const addressOf = ({ socket }: OpenCall['request']) => socket.remoteAddress;

const askerOf = (request: OpenCall['request']) => deviceOf(request) || addressOf(request);

export const loginRoutes = forEverybody({
  'POST /user/checkStatus': (call) => {
    const { world, input } = call;
    // The answer tells which numbers have accounts, so nobody may ask for many.
    refuseHaste(call, 'status');
    const account = world.accounts.findByMobile(input.text('mobile', mobileRule));
    if (!account) throw new Refusal('404', 'This number has no account yet');
    return { isUserBlocked: account.isBlocked ? 1 : 0 };
  },

  'POST /auth/generateOtp': (call) => {
    const { world, input, request } = call;
    refuseHaste(call, 'codes');
    const mobile = input.text('mobile', mobileRule);
    refuseBlocked(world.accounts.findByMobile(mobile));
    const sent = `codes for ${mobile} from ${addressOf(request)}`;
    const code =
      world.limits.allows(sent, 20, 10 * minute) && world.codes.issue(purposeOf(mobile, request));
    if (!code) throw new Refusal('429', 'Too many codes were sent. Please try again later.');
    // The app takes the second word as the code.
    const text = `OTP: ${code} is your code for Velquaron. Do not share it with anyone.`;
    sendTextMessage(world, { to: mobile, text, code });
    return {};
  },

  'POST /auth/otpLogin': (call) => {
    const { world, input, request } = call;
    const mobile = input.text('mobile', mobileRule);
    const guesses = guessesOf(call, mobile);
    if (guesses.areTooMany()) {
      throw new Refusal('429', 'Too many incorrect OTPs. Please try again in an hour.');
    }
    const outcome = redeem(world, purposeOf(mobile, request), input.text('otp', { max: 10 }));
    if (outcome === 'wrong') guesses.countOne();
    requireRight(outcome);
    return logIn(call, mobile);
  },

  'POST /auth/validateTrueProfile': ({ world, input }) => ownerIn(world, readProfile(input)),

  'POST /auth/loginTrueProfile': (call) => {
    const profile = readProfile(call.input);
    const { phoneNumber, firstName } = ownerIn(call.world, profile);
    const login = logIn(call, phoneNumber.replace(/^\+91/, ''), { firstName });
    call.world.signedProfiles.spend(profile);
    return login;
  },

  'GET /user/session': ({ player }) => {
    if (!player) throw new Refusal('401', 'There is no live session');
    return { userId: player.userId };
  },

  'POST /auth/logout': ({ world, request, setCookie }) => {
    const sessionId = readCookies(request.headers.cookie).get(sessionCookie);
    if (sessionId) world.sessions.end(sessionId);
    setCookie(sessionCookie, undefined);
    return {};
  },
});

/** The codes with which phones have logged in last. */
const usedCodesIn = keep(() => new Map<string, { digits: string; repeatableUntil: number }>());

/** A phone that did not hear the answer sends its code again. */
function redeem(world: World, purpose: string, digits: string): CodeOutcome {
  const used = usedCodesIn(world).get(purpose);
  const now = world.clock.now();
  if (used?.digits === digits && now < used.repeatableUntil) return 'right';
  const outcome = world.codes.redeem(purpose, digits);
  if (outcome === 'right') {
    usedCodesIn(world).set(purpose, { digits, repeatableUntil: now + minute });
  }
  return outcome;
}

/** A phone has a narrow limit and an address a wide one: mobile networks give many players the same. */
function refuseHaste({ world: { limits }, request }: OpenCall, what: string) {
  const isCalm =
    limits.allows(`${what} on ${askerOf(request)}`, 30, minute) &&
    limits.allows(`${what} from ${addressOf(request)}`, 600, minute);
  if (!isCalm) {
    throw new Refusal('429', 'Too many attempts. Please try again in a minute.');
  }
}

/**
 * Wrong codes of one phone, for one number, and of a whole address. Phones can be invented, so the
 * last two hold where the first does not; nobody elsewhere can use up what a number's owner has.
 */
function guessesOf({ world: { limits }, request }: OpenCall, mobile: string) {
  const address = addressOf(request);
  const counted: [what: string, most: number][] = [
    [`wrong codes on ${askerOf(request)}`, 15],
    [`wrong codes for ${mobile} from ${address}`, 15],
    [`wrong codes from ${address}`, 500],
  ];
  return {
    areTooMany: () => counted.some(([what, most]) => limits.isReached(what, most, hour)),
    countOne: () => {
      for (const [what, most] of counted) limits.allows(what, most, hour);
    },
  };
}

function logIn(call: OpenCall, mobile: string, details: Partial<Account> = {}) {
  const { world, input, request, setCookie } = call;
  const account =
    world.accounts.findByMobile(mobile) ??
    world.accounts.open(mobile, {
      ...details,
      referredBy: world.accounts.findByReferralCode(referralCodeIn(input))?.userId,
    });
  refuseBlocked(account);
  fillUpChips(world, account);
  setCookie(sessionCookie, world.sessions.begin(account));
  setCookie(deviceCookie, deviceOf(request) || randomUUID());
  return { userId: account.userId };
}

/** Of any length: a wrong one keeps nobody out. */
const referralCodeIn = (input: OpenCall['input']): string =>
  input.optionalText('referralCode', { max: Number.POSITIVE_INFINITY });

function refuseBlocked(account: Account | undefined) {
  if (account?.isBlocked) throw new Refusal('1004', 'User is blocked');
}

function ownerIn(world: World, profile: SignedProfile) {
  const owner = world.signedProfiles.verify(profile);
  if (!owner) throw new Refusal('1005', 'This profile could not be verified');
  return owner;
}

const readProfile = (input: OpenCall['input']): SignedProfile => ({
  payload: input.text('payload', { max: 5000 }),
  signature: input.text('signature', { max: 5000 }),
  signatureAlgorithm: input.text('signatureAlgorithm'),
});
