/*
 * Serves the signed-in player's summary of money and progress, and lets them read and change their
 * personal details. A change is gathered from the fields that were sent, each checked on its own,
 * and reaches the account in a single update at the very end, so a refusal on the way leaves the
 * account as it was. Balances come from the world's ledger and are turned into rupees just before
 * they are returned.
 */
import { toRupees } from '@money';
import { isNameOfBot } from '../games/bots/names';
import { signedIn } from '../http/routes';
import { update } from '../records';
import type { Account } from '../world/accounts';
import { sendVerificationMail } from '../world/emails';
import { purseOf } from '../world/ledger';
import { Refusal } from '../world/refusal';
import { countTickets } from '../world/tickets';
import type { World } from '../world/world';
import { bonusOf } from './rewards';

const nameTaken = '2031';
const nameNotAllowed = '2032';
/**
 * Covers two cases: an address of the wrong shape, and an address to which no further mail may be
 * sent now.
 */
const emailNotAllowed = '2001';
const emailTaken = '2003';

export const accountRoutes = signedIn({
  'GET /user/summary': ({ world, player }) => summaryOf(world, player),

  'GET /user/personal': ({ player }) => personalRecord(player),

  'POST /user/personal': ({ world, player, input }) => {
    const { values } = input;
    const changes: Partial<Account> = {};
    // The test is for presence, so a field that was left out keeps its value.
    if ('displayName' in values) {
      changes.displayName = acceptedName(world, player, input.optionalText('displayName'));
    }
    if ('email' in values) {
      const email = acceptedEmail(world, player, input.optionalText('email'));
      // Saving the verified address again keeps status 2 and sends no mail. A different address,
      // or the same one while unverified, gets status 1 and needs a new link.
      const isVerified = player.emailStatus === 2 && email === player.email;
      Object.assign(changes, { email, emailStatus: isVerified ? 2 : 1 });
    }
    for (const field of ['firstName', 'lastName'] as const) {
      if (field in values) changes[field] = input.optionalText(field, { max: 50 });
    }
    // This has to come before the update: when no mail can be sent, neither the address nor the
    // names from the same request are saved.
    if (changes.emailStatus === 1) requireMail(world, player, changes.email ?? '');
    update(player, changes);
    return personalRecord(player);
  },

  'GET /user/firstCashAppLoginStatus': ({ player }) => {
    // The flag is read before it is set, so the first request gets true and later ones get false.
    // This GET changes the account.
    const isFirstCashLogin = !player.hasOpenedCashApp;
    player.hasOpenedCashApp = true;
    return { isFirstCashLogin };
  },
});

function summaryOf(world: World, player: Account) {
  const rupeesIn = (purse: 'deposits' | 'winnings' | 'chips') =>
    toRupees(world.ledger.balance(purseOf(player.userId, purse)));
  return {
    userId: player.userId,
    displayName: player.displayName,
    userType: player.userType,
    realChips: {
      withdrawable: rupeesIn('winnings'),
      added: rupeesIn('deposits'),
      addCashCount: player.depositCount,
    },
    bonus: bonusOf(world, player),
    tickets: countTickets(world, player),
    practiceChips: rupeesIn('chips'),
    effectiveBalance: toRupees(world.ledger.cashOf(player.userId)),
    isPromotionAvailable: false,
    location: player.state ?? null,
    floatingIcons: null,
    club: null,
    referral: null,
  };
}

const personalRecord = (player: Account) => ({
  userId: player.userId,
  status: 1,
  referralCode: player.referralCode,
  displayName: player.displayName,
  firstName: player.firstName,
  lastName: player.lastName,
  email: player.email,
  emailStatus: player.emailStatus,
  mobile: player.mobile,
  mobileStatus: 2,
});

function acceptedName(world: World, player: Account, name: string): string {
  // The length counts UTF-16 units, so a vowel sign counts beside its letter: रवि counts as 3 and
  // just passes.
  if (name.length < 3 || name.length > 20) {
    throw new Refusal(nameNotAllowed, 'Please choose a name of 3 to 20 characters');
  }
  // \p{M} admits combining marks; without it, names in scripts that write vowels as signs would be
  // refused.
  if (!/^[\p{L}\p{M}\p{N} ._-]+$/u.test(name)) {
    throw new Refusal(nameNotAllowed, 'Please use letters and numbers only');
  }
  if (world.accounts.isNameTaken(name, player) || isNameOfBot(name)) {
    throw new Refusal(nameTaken, 'This name is already taken. Please choose another one.');
  }
  return name;
}

function requireMail(world: World, { userId }: Account, email: string) {
  if (sendVerificationMail(world, userId, email)) return;
  const message = 'We have sent you several links already. Please try again in an hour.';
  throw new Refusal(emailNotAllowed, message);
}

function acceptedEmail(world: World, player: Account, email: string): string {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) {
    throw new Refusal(emailNotAllowed, 'Please enter a valid e-mail address');
  }
  // The player is left out of the search, or saving their own address again would be refused as
  // taken.
  const isTaken = world.accounts.all().some((other) => other !== player && other.email === email);
  if (isTaken) throw new Refusal(emailTaken, 'This e-mail address belongs to another account');
  return email;
}
