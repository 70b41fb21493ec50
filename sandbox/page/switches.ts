/*
 * Changes the simulated world on a tester's demand: faults, money, players, tournaments, deals,
 * messages and the clock. Each entry joins a description, from which a form can be drawn, to a
 * turn function that reads its input, acts on the world and returns what the caller gets as JSON.
 * The key of an entry is its name in the URL. Entries that concern one player find the account
 * through a shared helper, and those that plant faults share another for path and count. Bad input
 * is reported by throwing.
 */
import { toPaise } from '@money';
import { endDepositOffer } from '../api/depositOffer';
import { gatewayManners } from '../api/gatewayManners';
import { limitsWithoutKyc, releasePayments } from '../api/payments';
import { offerReward } from '../api/rewards';
import { giveTicket } from '../api/tickets';
import type { Input } from '../http/input';
import { change } from '../records';
import { prizes, type SurpriseKind, surpriseKinds } from '../surprises/prizes';
import { giveSurprise } from '../surprises/surprises';
import { organiserOf } from '../tournaments/organiser';
import { callOff } from '../tournaments/registration';
import { timetable } from '../tournaments/timetable';
import { minute } from '../world/clock';
import { giveFreeGame } from '../world/freeGames';
import { purseOf } from '../world/ledger';
import { sendPush } from '../world/messages';
import { payoutDowntimeIn, payoutsIn, roadNames } from '../world/payouts';
import { states } from '../world/places';
import { Refusal } from '../world/refusal';
import { findVariant } from '../world/variants';
import type { World } from '../world/world';

/**
 * One thing a tester can do. The page uses title, what and fields to draw a form; turn stays on
 * the server, since functions do not survive JSON.
 */
interface Switch {
  title: string;
  what: string;
  /** What can be sent with it, with an example for each. */
  fields: Record<string, unknown>;
  /**
   * Reads the sent values through input, because the form sends numbers and flags as text. The
   * result becomes the JSON answer, and an error thrown here reaches the tester as a message.
   */
  turn(world: World, input: Input): unknown;
}

/**
 * Thirteen cards, each a rank and a suit letter: the runs 1s 2s 3s and 5h 6h 7h, the sets of 4 and
 * of 10, and 13d left over. The joker, the open and the closed card do not occur in the hand. Two
 * switches share this example.
 */
const exampleDeal = {
  hand: '1s 2s 3s 5h 6h 7h 4c 4d 4h 10c 10d 10h 13d',
  joker: '2c',
  open: '9d',
  closed: '10s',
};
/**
 * Kept as const so that the chosen name has a narrow type for purseOf; the hint of the money
 * switch lists the same names.
 */
const purses = ['deposits', 'winnings', 'bonus', 'chips'] as const;

/** The sandbox's page draws a form for each of these, and tests turn them over HTTP. */
export const switches: Record<string, Switch> = {
  fail: {
    title: 'Fail a path',
    what: 'Breaks a path with an HTTP status, or refuses with a code. The app knows "2039" on /api/user/session (this build is blocked) and "1016" on /api/auth/otpLogin (too old to log in).',
    fields: { path: '/api/user/summary', times: 1, status: 500, code: '', message: '' },
    turn: (world, input) => {
      // The form sends a blank field as empty text, which becomes undefined here and so counts as
      // not given.
      const code = input.optionalText('code') || undefined;
      // Tested as text first, so that a blank field is not read as a number.
      const status = input.optionalText('status') ? input.number('status') : undefined;
      // A status that was given wins. Without one, a code alone is answered with 200, as a refusal
      // inside a normal answer, and no code means 500. The form starts with 500 filled in, so a
      // tester who wants code "2039" with 200 must empty that field.
      world.faults.add({
        ...faultyPath(input),
        code,
        status: status ?? (code ? 200 : 500),
        message: input.optionalText('message') || undefined,
      });
      return world.faults.all();
    },
  },
  delay: {
    title: 'Answer late',
    what: 'Answers a path late.',
    fields: { path: '/api/*', ms: 3000, times: '' },
    turn: (world, input) => {
      // The delay is in milliseconds: 3000 holds the answer back for three seconds. A blank times
      // leaves the count undefined.
      world.faults.add({ ...faultyPath(input), delayMs: input.number('ms') });
      return world.faults.all();
    },
  },
  drop: {
    title: 'Break the line',
    what: 'Breaks the line when a path is asked for, as a lost network does.',
    fields: { path: '/api/user/session', times: 1 },
    turn: (world, input) => {
      // Answers with the whole list of faults, so the tester also sees those planted earlier.
      world.faults.add({ ...faultyPath(input), drop: true });
      return world.faults.all();
    },
  },
  'lose-answer': {
    title: 'Lose the answer',
    what: 'Does what a path asks for and breaks the line before the answer, so that the app cannot know.',
    fields: { path: '/api/claimReward', times: 1 },
    turn: (world, input) => {
      // Differs from dropping the line in that the request still takes effect, which lets a tester
      // see how the app copes with a repeated claim.
      world.faults.add({ ...faultyPath(input), loseAnswer: true });
      return world.faults.all();
    },
  },
  'clear-faults': {
    title: 'Clear all faults',
    what: 'Everything answers as it should again.',
    fields: {},
    turn: (world) => {
      world.faults.clear();
      // Read again after clearing, so the answer shows what is really left.
      return world.faults.all();
    },
  },
  disconnect: {
    title: 'Cut connections',
    what: 'Cuts open connections of one player, or of everybody: "lobby", "table", "room" or all of them.',
    fields: { mobile: '', to: '' },
    turn: (world, input) => {
      const mobile = input.optionalText('mobile');
      // A number without an account is refused here. If it were passed over, userId would stay
      // undefined and the filter below would match the lines of everybody.
      const userId = mobile ? accountOf(world, input).userId : undefined;
      const to = input.optionalText('to');
      // A blank field matches any line, so with both blank the whole list is hit; with both given,
      // a line must match both.
      const hit = world.connections
        .all()
        .filter((line) => (!userId || line.userId === userId) && (!to || line.to === to));
      // The filter made a new array, so lines that leave the world's list while being cut do not
      // disturb this loop.
      for (const line of hit) line.cut();
      return { cut: hit.length };
    },
  },
  'end-deposit-offer': {
    title: 'End the offer on deposits',
    what: 'The next one starts at midnight in India.',
    fields: {},
    turn: (world) => {
      endDepositOffer(world);
      return {};
    },
  },
  'end-sessions': {
    title: 'End sessions',
    what: 'Ends all sessions of a player on the server.',
    fields: { mobile: '9000000001' },
    turn: (world, input) => {
      // Ends the sessions only; the account itself stays as it is.
      world.sessions.endAllOf(accountOf(world, input));
      return {};
    },
  },
  'phone-owner': {
    title: 'Say whose phone this is',
    what: 'The caller identity service vouches for this number at the next login, once. The app asks it when "enable_truecaller_v1" is on.',
    fields: { mobile: '9000000001', firstName: 'Asha' },
    turn: (world, input) => {
      // Takes exactly ten digits and adds the country code: 9000000001 becomes +919000000001. No
      // account is looked up, so a number that has not signed up yet can be vouched for too.
      const phoneNumber = `+91${input.text('mobile', { pattern: /^[0-9]{10}$/ })}`;
      world.signedProfiles.setPhoneOwner({
        phoneNumber,
        firstName: input.optionalText('firstName'),
      });
      return { phoneNumber };
    },
  },
  account: {
    title: 'Change a player',
    what: 'Sets fields of a player, also inside "kyc" and "appConfig".',
    fields: { mobile: '9000000001', fields: { userType: 20 } },
    turn: (world, input) => {
      const account = accountOf(world, input);
      // Changes the account object in place, so the answer below shows the player with the new
      // values.
      change(account, input.record('fields'));
      return account;
    },
  },
  money: {
    title: 'Give or take money',
    what: `Gives a player money, or takes it with a minus. Purses: ${purses.join(', ')}.`,
    fields: { mobile: '9000000001', purse: 'deposits', amount: 100 },
    turn: (world, input) => {
      // The purse is checked against the known names before the player is looked up or any money
      // is booked.
      const name = input.oneOf('purse', purses);
      const purse = purseOf(accountOf(world, input).userId, name);
      const amount = toPaise(input.number('amount'));
      // The other side of the booking, from which given money comes and to which taken money goes.
      const tester = 'outside/tester';
      // The sign chooses the direction and the move itself carries the absolute amount. An input
      // of -100 rupees moves 10000 paise from the purse to the tester.
      const [from, to] = amount < 0 ? ([purse, tester] as const) : ([tester, purse] as const);
      // The random part gives each turn its own reference, so giving the same amount twice makes
      // two separate bookings.
      world.ledger.book({
        reference: `tester ${crypto.randomUUID()}`,
        reason: 'Set by a tester',
        moves: [{ from, to, amount: Math.abs(amount) }],
        // The wallet counts a bonus by the rewards that brought it.
        about:
          name === 'bonus' && amount > 0
            ? { kind: 'reward', title: 'Bonus' }
            : { kind: 'adjustment', title: 'Adjustment' },
      });
      return {};
    },
  },
  payouts: {
    title: 'Choose how withdrawals go',
    what: `From now on each withdrawal goes this way: ${roadNames.join(', ')}. Slow ones take 3 hours; stuck ones come back after 7 days.`,
    fields: { road: 'failed' },
    turn: (world, input) => {
      // Checked against the known roads first, so an unknown name throws and leaves the earlier
      // choice in place.
      payoutsIn(world).road = input.oneOf('road', roadNames);
      return {};
    },
  },
  'payout-downtime': {
    title: 'Slow withdrawals down',
    what: 'Lets UPI, IMPS or single banks pay out late, or stops all new withdrawals. Banks go by the first letters of their IFSC.',
    fields: { isImpsDown: true, isUpiDown: false, isPaused: false, banks: { HDFC: 'HDFC Bank' } },
    // Writes all four settings on each turn, so this is the full state and not an addition to it.
    // The banks are replaced as a whole: to slow a second bank down, send the first one along with
    // it.
    turn: (world, input) =>
      Object.assign(payoutDowntimeIn(world), {
        isImpsDown: input.flag('isImpsDown'),
        isUpiDown: input.flag('isUpiDown'),
        isPaused: input.flag('isPaused'),
        banks: input.record('banks'),
      }),
  },
  reward: {
    title: 'Offer a reward',
    what: 'Lets a player claim a reward under an id.',
    fields: { mobile: '9000000001', id: 'reward-1', title: 'A reward', cash: 10, bonus: 20 },
    turn: (world, input) => {
      // Cash and bonus are entered in rupees and stored in paise, so 10 becomes 1000. Either may
      // be left out and then counts as 0, which allows a reward of one sort only.
      offerReward(world, accountOf(world, input), input.text('id'), {
        title: input.text('title'),
        cash: toPaise(input.number('cash', 0)),
        bonus: toPaise(input.number('bonus', 0)),
      });
      return {};
    },
  },
  ticket: {
    title: 'Give a ticket',
    what: 'Gives a player a ticket for a tournament.',
    fields: { mobile: '9000000001', tournament: 'Evening Cup', worth: 10 },
    turn: (world, input) => {
      // The worth goes on as the number that was sent, without the conversion to paise that money
      // and rewards get here.
      giveTicket(world, accountOf(world, input), input.text('tournament'), input.number('worth'));
      return {};
    },
  },
  tournament: {
    title: 'Announce a tournament',
    what: 'Plans one more tournament of a name that the list knows. It is open at once, and starts in so many minutes.',
    fields: { name: 'Quick Fire', minutes: 2 },
    turn: (world, input) => {
      const name = input.text('name');
      // The name must match exactly, capitals included. The timetable entry supplies everything
      // but the start.
      const offer = timetable.find((each) => each.name === name);
      if (!offer) throw new Refusal('404', `There is no tournament "${name}"`);
      // Counted from the sandbox's clock and not the machine's, so moving that clock brings the
      // start nearer. Two minutes are 120000 ms.
      const startsAt = world.clock.now() + input.number('minutes') * minute;
      // This id is what the switch for calling a tournament off asks for.
      return { tournamentId: organiserOf(world).announce(offer, startsAt).id };
    },
  },
  'call-off': {
    title: 'Call a tournament off',
    what: 'Ends a tournament that has not begun. Everybody gets their entry back.',
    fields: { tournamentId: 501 },
    turn: (world, input) => {
      // The organiser finds the tournament by its id, and calling it off is left to the
      // registration code, which the tournaments share.
      callOff(world, organiserOf(world).find(input.number('tournamentId')));
      return {};
    },
  },
  surprise: {
    title: 'Give a surprise',
    what: 'Gives a player a scratchCard or a spin of the wheel. It holds one of six prizes, counted from 1: the first is cash, for which the player answers a question, the second a bonus without one.',
    fields: { mobile: '9000000001', kind: 'scratchCard', prize: 1, minutes: 60 },
    turn: (world, input) => {
      // Object.keys is typed as plain strings, so the cast gives the chosen kind the type that
      // indexes the prizes.
      const kind = input.oneOf('kind', Object.keys(surpriseKinds) as SurpriseKind[]);
      // Testers count from 1 and the array from 0, so prize 1 is the element at index 0.
      const prize = prizes[kind][input.number('prize') - 1];
      // Without a given time the surprise ends 60 minutes from now on the sandbox's clock.
      const endsAt = world.clock.now() + input.number('minutes', 60) * minute;
      return giveSurprise(world, accountOf(world, input), kind, { prize, endsAt });
    },
  },
  'free-game': {
    title: 'Give a free game',
    what: 'Makes a seat free for a player, from a moment on and for some minutes; with 0 until they take it.',
    fields: { mobile: '9000000001', variantId: 79, inMinutes: 0, minutes: 60 },
    // The start may lie ahead: inMinutes 30 begins the offer in half an hour, and 0 begins it now.
    turn: (world, input) => {
      const startTime = world.clock.now() + input.number('inMinutes', 0) * minute;
      // 0 minutes is falsy and becomes Infinity, an offer without an end. With 60, the end is
      // 3600000 ms after the start, not after now.
      const endTime = startTime + (input.number('minutes', 60) * minute || Infinity);
      const variantId = input.number('variantId');
      giveFreeGame(world, accountOf(world, input), { variantId, startTime, endTime });
      return {};
    },
  },
  configuration: {
    title: 'Change the configuration',
    what: 'Sets fields of a configuration record: app, highlightFlags, location, kyc, gamePlay, event, appUpdate or remote.',
    fields: { record: 'remote', fields: { add_cash_min_amount: 50 } },
    turn: ({ configuration }, input) => {
      // The allowed names come from the configuration itself, so a record added there can be
      // changed without touching this switch.
      const names = Object.keys(configuration) as (keyof typeof configuration)[];
      const record = configuration[input.oneOf('record', names)];
      // Changes the live record in place; whoever reads the configuration next sees the new
      // values.
      change(record, input.record('fields'));
      return record;
    },
  },
  'deposit-limits': {
    title: 'Limit deposits',
    what: 'Sets how many rupees a player without KYC may add at once, and in all.',
    fields: { perDeposit: 1000, total: 5000 },
    // Writes into the limits that the payments code keeps for this world, and answers with them.
    // Both amounts are read by the input's own rupees reader.
    turn: (world, input) =>
      Object.assign(limitsWithoutKyc(world), {
        perDeposit: input.rupees('perDeposit'),
        total: input.rupees('total'),
      }),
  },
  gateway: {
    title: 'Change the payment gateway',
    what: 'Lets payments wait for their banks until this is turned back, secures no more cards, or takes ways to pay down: a UPI app or handle, a wallet, a bank.',
    fields: {
      holdsPayments: false,
      securesCards: true,
      downtimes: {
        upi: { 'com.phonepe.app': { isDisabled: false, message: 'Payments are slow' } },
        wallets: {},
        netBanking: { NB_HDFC: { isDisabled: true, message: 'The bank is down' } },
      },
    },
    turn: (world, input) => {
      // The manners belong to the world and are changed in place, so the payment code sees them at
      // once.
      const manners = gatewayManners(world);
      // The three empty groups are laid down first and the sent ones over them. Sending only upi
      // therefore clears the downtimes of wallets and netBanking, while all three groups still
      // exist.
      Object.assign(manners, {
        holdsPayments: input.flag('holdsPayments'),
        securesCards: input.flag('securesCards'),
        downtimes: { upi: {}, wallets: {}, netBanking: {}, ...input.record('downtimes') },
      });
      // Comes after the new settings are in place. Any turn with holdsPayments off lets waiting
      // payments go on, also one meant to change only the downtimes.
      if (!manners.holdsPayments) releasePayments(world);
      return manners;
    },
  },
  'ban-state': {
    title: 'Ban a state',
    what: 'Bars playing for money in a state, or allows it again.',
    fields: { state: 'Karnataka', isBanned: true },
    turn: ({ bannedStates }, input) => {
      // Only a known state is taken, so a misspelt name throws instead of being banned without
      // effect.
      const state = input.oneOf('state', states);
      if (input.flag('isBanned')) bannedStates.add(state);
      else bannedStates.delete(state);
      // Spread into an array because a Set would turn into {} as JSON.
      return [...bannedStates];
    },
  },
  clock: {
    title: 'Move the clock',
    what: 'Moves the clock of all servers. What falls due on the way happens at once. The app follows when its page is loaded again.',
    fields: { minutes: 60 },
    turn: ({ clock }, input) => {
      // Minutes become milliseconds here: 60 gives 3600000.
      const ms = input.number('minutes') * minute;
      // Fails before the clock has moved out of the calendar.
      const now = new Date(clock.now() + ms).toISOString();
      clock.move(ms);
      return { now };
    },
  },
  'next-deal': {
    title: 'Fix the next deal',
    what: 'Fixes cards of the next deal at a table with a player: their hand, the joker, the open card and the first of the closed deck. The player begins, unless "first" is false.',
    fields: { deal: exampleDeal },
    turn: ({ games }, input) => {
      // The deal is handed over as sent; reading the cards is the work of the games code.
      games.fixNextDeal(input.record('deal'));
      return {};
    },
  },
  'your-turn': {
    title: 'Seat a player on turn',
    what: 'Opens a table where it is the player’s turn, with these cards. Resume the game to see it. Scores of a Pool game, the player’s first, bring it near its end: a drop ends the deal.',
    fields: { mobile: '9000000001', variantId: 81, deal: exampleDeal, scores: '' },
    turn: (world, input) => {
      // The variant is settled before anything else, so that no table is opened for a game that
      // does not exist.
      const variant = findVariant(input.number('variantId'));
      // Friends begin a private game themselves.
      if (!variant || variant.isPrivate) throw new Refusal('404', 'There is no such game');
      // Anything that is not a digit separates the scores: "180, 40" gives [180, 40], and a blank
      // field gives an empty list. The order matters, since the first score is the player's.
      const scores = input.optionalText('scores').split(/\D+/).filter(Boolean).map(Number);
      world.games.prepareTable(accountOf(world, input), variant, input.record('deal'), scores);
      return {};
    },
  },
  reallocate: {
    title: 'Move a player to another table',
    what: 'Does what the server does when too few are left at a Points table. The next game must be counting down.',
    fields: { mobile: '9000000001' },
    turn: (world, input) => {
      // Looks the player up and leaves the move, with its condition on the countdown, to the games
      // code.
      world.games.reallocate(accountOf(world, input));
      return {};
    },
  },
  push: {
    title: 'Send a push message',
    what: 'Sends a push message to every running app.',
    fields: { channel: 'Promotions', title: 'Hello', body: 'Your table is waiting', data: {} },
    turn: (world, input) => ({
      heardBy: sendPush(world, {
        channel: input.text('channel'),
        title: input.text('title'),
        body: input.optionalText('body'),
        data: input.record('data'),
      }),
    }),
  },
  link: {
    title: 'Open a link',
    what: 'Opens a link in every running app, as a tap on a dynamic link does.',
    fields: { url: '/dl/lobby?gamesTab=1' },
    turn: ({ phones, hosts }, input) => {
      // A path is resolved against the app's address, so "/dl/lobby?gamesTab=1" opens in the app.
      // A full URL keeps its own host, and text that makes no URL throws before anything is sent.
      const url = new URL(input.text('url', { max: 2000 }), hosts.app).href;
      return { heardBy: phones.send({ kind: 'link', content: { url } }) };
    },
  },
  'in-app-button': {
    title: 'Tap an in-app button',
    what: 'Taps a button of a message that the engagement service shows inside the app.',
    fields: { payload: { screen: '/dl/add-cash/packs' } },
    turn: ({ phones }, input) => {
      // The payload goes to the apps unchanged, so its shape must be the one that the app expects
      // of a button.
      const content = input.record('payload');
      return { heardBy: phones.send({ kind: 'inAppButton', content }) };
    },
  },
};

function faultyPath(input: Input) {
  const times = input.optionalText('times') ? input.number('times') : undefined;
  return { path: input.text('path', { pattern: /^\// }), times };
}

/**
 * Finds the player named by mobile and throws if there is none, so callers can use the result
 * without a check of their own.
 */
function accountOf({ accounts }: World, input: Input) {
  const account = accounts.findByMobile(input.text('mobile'));
  if (account) return account;
  throw new Refusal('404', 'This number has no account', null, 404);
}
