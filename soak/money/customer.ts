import { toPaise, toRupees } from '@money';
import { offerReward } from '../../sandbox/api/rewards';
import { claimedAt } from '../../sandbox/quests/quest';
import { prizes } from '../../sandbox/surprises/prizes';
import { giveSurprise } from '../../sandbox/surprises/surprises';
import { documentStatus } from '../../sandbox/world/kyc';
import type { TextMessage } from '../../sandbox/world/messages';
import { savePayoutAccount } from '../../sandbox/world/payoutAccounts';
import { payoutsIn, roadNames } from '../../sandbox/world/payouts';
import { VARIABLE_REWARD_STATUS } from '../../src/constants/rewards';
import { ROUTES } from '../../src/constants/routes';
import { onScreenOpened } from '../phone/navigation';
import { between, chance, oneOf } from '../random';
import type { Bank } from './bank';
import type { Books, Claim, Deposit, Withdrawal } from './books';
import type { App } from './startApp';

const minute = 60_000;
/** Nobody looks at a loader for longer, in seconds. */
const patience = 240;
/** Whoever still waits then has left the screen. */
const longestStay = 20 * minute;

/** As the app numbers the states of missions. */
const [toActivate, toClaim] = [2, 4];

const rest = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms));

/** A screen is there a moment after the tap that opens it. */
async function enter<Screen>(screen: Screen): Promise<Screen> {
  await rest(300);
  return screen;
}

// By its amount a withdrawal is known, and a reward by its title.
let lastAmount = toPaise(100);
let lastReward = 0;

/** A player who moves money, and goes by nothing but what the app says. */
export function createCustomer(app: App, { world, player }: Bank, books: Books) {
  const opened: string[] = [];
  const complaints: string[] = [];
  onScreenOpened(({ name }) => opened.push(name));

  /** Some tap twice. */
  function tap<Result>(action: () => Promise<Result>): Promise<Result> {
    const done = action();
    if (chance() < 0.3) void action();
    return done;
  }

  async function addCash() {
    const packs = await app.readPacks();
    if (packs.length === 0 || !(await app.mayDeposit())) return;
    const pack = oneOf(packs);
    const deposit: Deposit = { ...pack, told: undefined };
    books.note.deposit(deposit);
    const modes = await enter(app.openPaymentModes());
    const paying = tap(() =>
      modes.now({
        amount: pack.amount,
        promotionCode: pack.promoCode,
        mode: 'upiCollect',
        requestFor(order) {
          deposit.orderId ??= order.orderId;
          return app.requestFor(order);
        },
      }),
    );
    const stay = chance() < 0.1 ? between(100, minute) : longestStay;
    const end = await Promise.race([paying, rest(stay)]);
    modes.close();
    if (end?.how === 'paid') deposit.told = 'done';
    if (end?.how === 'failed' || end?.how === 'notOrdered') deposit.told = 'refused';
    if (end?.how !== 'paid') return;
    const success = await enter(app.openSuccess());
    await rest(5000);
    success.close();
  }

  async function withdraw() {
    payoutsIn(world).road = oneOf(roadNames);
    lastAmount += between(1, 99);
    const withdrawal: Withdrawal = { amount: toRupees(lastAmount), told: undefined };
    books.note.withdrawal(withdrawal);
    const form = await enter(app.openWithdrawal());
    await rest(5000);
    form.now.chooseAccount(payee());
    for (let tries = 0; tries < 3; tries++) {
      form.now.typeAmount(`${withdrawal.amount}`);
      await rest(200);
      opened.length = 0;
      await tap(() => form.now.withdraw());
      await rest(200);
      if (opened.includes(ROUTES.WithdrawOTP)) await confirm(withdrawal);
      else withdrawal.told = whatIsTold(form.now.note);
      if (withdrawal.told) break;
      await rest(between(1000, minute));
    }
    form.close();
  }

  /** An account that was paid before needs no code. */
  function payee(): string {
    if (chance() < 0.5) return '123456789012';
    const accountNumber = `asha${lastAmount}@okaxis`;
    savePayoutAccount(player, {
      accountNumber,
      ifsc: '',
      name: 'Asha Rao',
      kycStatus: documentStatus.verified,
    });
    return accountNumber;
  }

  const lastCode = (): string => {
    const messages = world.journal.read('sms').map(({ content }) => content as TextMessage);
    return messages.findLast(({ code }) => code)?.code ?? '';
  };

  async function confirm(withdrawal: Withdrawal) {
    const screen = await enter(app.openWithdrawalCode());
    for (let tries = 0; tries < 3 && !withdrawal.told; tries++) {
      await rest(between(1000, 20_000));
      screen.now.typeCode(lastCode());
      await rest(200);
      await tap(() => screen.now.verify());
      await rest(200);
      withdrawal.told = whatIsTold(screen.now.note);
    }
    screen.close();
  }

  function whatIsTold(note?: { text: string; isError: boolean }): Withdrawal['told'] {
    if (opened.includes(ROUTES.WithdrawalTxnDetails)) return 'done';
    if (!note || note.text === app.textOf('WithdrawScreen.Text.MayBePlaced')) return undefined;
    return note.isError ? 'refused' : 'done';
  }

  async function claimReward() {
    const title = `Reward ${++lastReward}`;
    offerReward(world, player, title, { title, cash: between(1, 100_00) });
    const claim: Claim = { title, paid: () => books.countRewards(title), told: undefined };
    books.note.claim(claim);
    const reward = await enter(
      app.openDailyReward(() => {
        claim.told = 'done';
      }),
    );
    for (let tries = 0; tries < 3 && !claim.told; tries++) {
      await tap(() => reward.now.startDlcClaim(title));
      await rest(between(500, minute));
    }
    reward.close();
  }

  async function doMission() {
    const mission = (await app.readMissions()).find(
      ({ status }) => status === toActivate || status === toClaim,
    );
    if (!mission) return;
    const { questId, title } = mission;
    const claim: Claim = {
      title: `${title} ${questId}`,
      paid: () => Number(claimedAt(world, player, `${questId}`) !== undefined),
      told: undefined,
    };
    const screen = await enter(
      app.openMission(mission, () => {
        claim.told = 'done';
      }),
    );
    await tap(mission.status === toClaim ? screen.now.claim : screen.now.activate);
    if (claim.told) books.note.claim(claim);
    screen.close();
  }

  async function scratchCard() {
    const [cash, bonus] = prizes.scratchCard;
    const { id } = giveSurprise(world, player, 'scratchCard', { prize: oneOf([cash, bonus]) });
    const card = (await app.readScratchCards()).find(({ allocationId }) => allocationId === id);
    if (!card) return;
    const claim: Claim = {
      title: `scratch card ${id}`,
      paid: () => Number(world.ledger.find(`surprise ${id}`) !== undefined),
      told: undefined,
    };
    books.note.claim(claim);
    const prize = await enter(app.openScratchCard(card));
    const isWon = () => prize.now.state.rewardState === VARIABLE_REWARD_STATUS.RELEASED;
    await tap(() => prize.now.claim());
    for (let tries = 0; tries < 5 && !isWon(); tries++) {
      await rest(between(500, minute));
      const { failed, questions, current } = prize.now.state;
      const question = questions[current];
      if (failed) await tap(() => prize.now.retry());
      else if (question) {
        prize.now.choose(question.correctAnswer);
        await rest(200);
        prize.now.submit();
      }
    }
    if (isWon()) claim.told = 'done';
    prize.close();
  }

  const errands = [addCash, addCash, withdraw, withdraw, claimReward, doMission, scratchCard];

  let secondsCovered = 0;
  setInterval(() => {
    secondsCovered = app.isCovered() ? secondsCovered + 1 : 0;
    if (secondsCovered === patience) complaints.push('a loader stays, and nothing comes of it');
  }, 1000);

  // The lobby asks now and then as well, and no older answer may take the place of a newer one.
  setInterval(() => void app.refreshBalance(), 30_000);
  setInterval(() => complaints.push(...balanceProblems()), 1000);

  let balanceSeenAt = 0;
  async function lookIntoWallet() {
    for (let tries = 0; tries < 3; tries++) {
      const askedAt = Date.now();
      if (await app.refreshBalance()) {
        balanceSeenAt = askedAt;
        return;
      }
      await rest(between(500, 5000));
    }
  }

  /** Once money has moved unseen, the wallet may be behind. */
  function balanceProblems(): string[] {
    if (books.lastChange() >= balanceSeenAt) return [];
    const [{ added, withdrawable }, truth] = [app.shownBalance(), books.balance()];
    if (added === truth.added && withdrawable === truth.withdrawable) return [];
    return [
      `the wallet shows ${added} and ${withdrawable}, there is ${truth.added} and ${truth.withdrawable}`,
    ];
  }

  return {
    /** Goes about something to its end, and looks into the wallet. */
    async runErrand() {
      await oneOf(errands)().catch((error) => complaints.push(`${error.stack}`));
      await lookIntoWallet();
    },

    problems: () => [...new Set(complaints.splice(0))],
  };
}

export type Customer = ReturnType<typeof createCustomer>;
