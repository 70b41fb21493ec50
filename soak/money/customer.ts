import { onScreenOpened } from '../phone/navigation';
import { between, oneOf } from '../random';
import type { Bank } from './bank';
import type { Books } from './books';
import { addCash } from './errands/addCash';
import { bringFriend } from './errands/bringFriend';
import { claimReward, doMission, scratchCard } from './errands/claims';
import { enterTournament } from './errands/enterTournament';
import { type Errand, rest } from './errands/errand';
import { withdraw } from './errands/withdraw';
import type { App } from './startApp';

/** Nobody looks at a loader for longer, in seconds. */
const patience = 240;

const errands = [
  addCash,
  addCash,
  withdraw,
  withdraw,
  claimReward,
  doMission,
  scratchCard,
  bringFriend,
  enterTournament,
];

/** A player who moves money, and goes by nothing but what the app says. */
export function createCustomer(app: App, bank: Bank, books: Books) {
  const errand: Errand = { ...bank, app, books, opened: [], isPhoneLent: false };
  const complaints: string[] = [];
  onScreenOpened(({ name }) => errand.opened.push(name));
  void app.arrive();

  let secondsCovered = 0;
  setInterval(() => {
    secondsCovered = app.isCovered() ? secondsCovered + 1 : 0;
    if (secondsCovered === patience) complaints.push('a loader stays, and nothing comes of it');
  }, 1000);

  // The lobby asks now and then as well, and no older answer may take the place of a newer one.
  setInterval(() => errand.isPhoneLent || void app.refreshBalance(), 30_000);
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
    // Whoever had the phone may have left their own balance.
    if (errand.isPhoneLent) balanceSeenAt = 0;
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
      await oneOf(errands)(errand).catch((error) => complaints.push(`${error.stack}`));
      await lookIntoWallet();
    },

    problems: () => [...new Set(complaints.splice(0))],
  };
}

export type Customer = ReturnType<typeof createCustomer>;
