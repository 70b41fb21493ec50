/*
 * Lends the player's phone to a friend, who signs up with the player's code and then sends a card,
 * a bank account and an address. Each step registers a claim with the books, which pairs what the
 * app told with a function that counts what the world really holds. The steps run one after
 * another because they share one app, signed in as the friend, and a failed sign-up skips the
 * rest. Either way the player is signed in again at the end.
 */
import { sessionCookie } from '../../../sandbox/http/cookies';
import { claimedAt } from '../../../sandbox/quests/quest';
import type { Account } from '../../../sandbox/world/accounts';
import { minute } from '../../../sandbox/world/clock';
import { documentStatus, type KycRecord } from '../../../sandbox/world/kyc';
import { purseOf } from '../../../sandbox/world/ledger';
import type { TextMessage } from '../../../sandbox/world/messages';
import { panCards } from '../../../sandbox/world/panCards';
import { ROUTES } from '../../../src/constants/routes';
import { setCookie } from '../../phone/cookies';
import { openByLink } from '../../phone/dynamicLinks';
import { takeToast } from '../../phone/toast';
import { between, chance } from '../../random';
import type { Claim } from '../books';
import { claimDaily } from './claims';
import { type Errand, enter, rest } from './errand';

/** By their numbers friends and their documents are known. */
let lastFriend = 0;

/** Signs a friend up on the player's phone, by invitation, and sends the friend's documents. */
export async function bringFriend(errand: Errand) {
  errand.isPhoneLent = true;
  setCookie(sessionCookie, '');
  // The counter is raised first and padded to eight digits, so the first friend gets 9800000001
  // and the second 9800000002.
  const number = `98${`${++lastFriend}`.padStart(8, '0')}`;
  if (await signUp(errand, number)) {
    // The cast rests on signUp having returned true; without an account the next steps would fail
    // on friend.mobile.
    const friend = errand.world.accounts.findByMobile(number) as Account;
    await sendPan(errand, friend);
    await sendBankAccount(errand, friend);
    await sendAddress(errand, friend);
    await claimFirstDay(errand, friend);
  }
  errand.signIn();
  errand.isPhoneLent = false;
}

async function signUp({ app, books, world, player }: Errand, number: string): Promise<boolean> {
  const invitation = books.claim(`the invitation of ${number}`, () =>
    Number(world.accounts.findByMobile(number)?.referredBy === player.userId),
  );
  const isTyped = chance() < 0.5;
  openByLink(isTyped ? undefined : `https://velquaron.example/?code=${player.referralCode}`);
  // Looked up anew on each try, so a code from a repeated request wins over an older one. Texts to
  // other numbers are passed over.
  const code = () =>
    world.journal
      .read('sms')
      .map(({ content }) => content as TextMessage)
      .findLast(({ to }) => to === number)?.code ?? '';
  for (let tries = 0; tries < 5; tries++) {
    const hasGoneOn = await app.enterNumber(number, isTyped ? player.referralCode : undefined);
    await rest(between(2000, 20_000));
    // A number that was not taken uses up a try, and so does a failed code below; both go back to
    // entering the number.
    if (!hasGoneOn) continue;
    const { is } = await app.enterCode(number, code());
    if (is !== 'done') continue;
    invitation.told = 'done';
    return true;
  }
  return false;
}

/**
 * 'nothing sent' differs from undefined: the first leaves the claim as it was, the second says
 * that something went out and its end is unknown.
 */
type Attempt = () => Promise<Claim['told'] | 'nothing sent'>;

/** Has a document of the friend accepted, or gives up after some tries. */
async function keepTrying(
  { books }: Errand,
  { kyc, mobile }: Account,
  what: KycStatus,
  send: Attempt,
) {
  const claim = books.claim(`the ${what} of ${mobile}`, () => Number(isAccepted(kyc, what)));
  for (let tries = 0; tries < 4 && claim.told !== 'done'; tries++) {
    // After a refusal about three in ten give up. An unknown outcome is tried again as long as
    // tries remain.
    if (claim.told === 'refused' && chance() < 0.3) return;
    const told = await send();
    if (told !== 'nothing sent') claim.told = told;
    await rest(between(500, minute));
  }
}

type Settled = Awaited<ReturnType<Errand['app']['verifyPan']>>;
const toldOf = ({ is }: Settled): Claim['told'] =>
  is === 'done' ? 'done' : is === 'unknown' ? undefined : 'refused';

type KycStatus = 'panStatus' | 'bankStatus' | 'voterIdStatus';

/**
 * A document still in check counts too, because the friend has by then been told that it went
 * through.
 */
const isAccepted = (kyc: KycRecord, what: KycStatus): boolean =>
  kyc[what] === documentStatus.inCheck || kyc[what] === documentStatus.verified;

async function sendPan(errand: Errand, friend: Account) {
  const { app } = errand;
  const card = `soak-${friend.mobile}.png`;
  // A mobile ending in 0001 gives SOAPK0001F. The same details go onto the card and into
  // verifyPan, so the two agree.
  const details = {
    panNumber: `SOAPK${friend.mobile.slice(-4)}F`,
    name: 'Meera Iyer',
    dob: '1990-01-31',
  };
  panCards[card] = { what: 'The card of a friend', ...details };
  await keepTrying(errand, friend, 'panStatus', async () =>
    (await app.sendPanCard(card)) ? toldOf(await app.verifyPan(details)) : 'nothing sent',
  );
}

async function sendBankAccount(errand: Errand, friend: Account) {
  const account = `77${friend.mobile}`;
  await keepTrying(errand, friend, 'bankStatus', async () =>
    toldOf(await errand.app.verifyBankAccount(account, 'HDFC0000123')),
  );
}

async function sendAddress(errand: Errand, friend: Account) {
  const { app, opened } = errand;
  await keepTrying(errand, friend, 'voterIdStatus', async () => {
    if (!(await app.readVoterId())) return 'nothing sent';
    const form = await enter(app.openVoterIdForm());
    // Emptied in place, since the errand keeps this same array. What it holds after submit was
    // opened during this try.
    opened.length = 0;
    takeToast();
    await form.now.submit();
    await rest(200);
    form.close();
    // The status screen settles it, the confirm screen needs one more call, and with neither the
    // claim keeps its last answer.
    if (opened.includes(ROUTES.AddressVerificationStatus)) return 'done';
    if (!opened.includes(ROUTES.AddressConfirm)) return 'nothing sent';
    return toldOf(await app.confirmAddress());
  });
}

/** Whoever has added cash is rewarded for coming. */
async function claimFirstDay(errand: Errand, friend: Account) {
  const { books, world } = errand;
  // Booked straight into the ledger, not paid through the app, so network faults cannot keep the
  // friend from having added cash.
  world.ledger.book({
    reference: `first deposit of ${friend.mobile}`,
    reason: 'Cash added',
    moves: [{ from: 'outside/opening', to: purseOf(friend.userId, 'deposits'), amount: 100_00 }],
    about: { kind: 'deposit', title: 'Cash added' },
  });
  const reward = 'login-1';
  await claimDaily(
    errand,
    reward,
    books.claim(`the first day of ${friend.mobile}`, () =>
      Number(claimedAt(world, friend, reward) !== undefined),
    ),
  );
}
