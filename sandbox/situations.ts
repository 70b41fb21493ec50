import type { Account } from './world/accounts';
import { type Purse, purseOf } from './world/ledger';
import { toPaise } from './world/money';
import type { World } from './world/world';

export type Situation = keyof typeof situations;

/** The states in which the sandbox can start, each with the player whose eyes you look through. */
export const situations = {
  'new-player': () => {},

  'returning-player': (world: World) => {
    openAccount(world, asha, { deposits: 500, winnings: 1250, bonus: 100, chips: 10_000 });
  },

  'practice-player': (world: World) => {
    openAccount(world, asha, { chips: 10_000 });
  },

  'low-balance': (world: World) => {
    openAccount(world, asha, { deposits: 5, chips: 20 });
  },
} as const;

export const situationNames = Object.keys(situations) as Situation[];

const asha = { mobile: '9000000001', displayName: 'Asha', firstName: 'Asha' };

type Purses = Partial<Record<Purse, number>>;

function openAccount(
  world: World,
  { mobile, ...details }: Partial<Account> & { mobile: string },
  purses: Purses,
): Account {
  const depositCount = purses.deposits ? 1 : 0;
  const account = world.accounts.open(mobile, { depositCount, ...details });
  for (const [purse, rupees] of Object.entries(purses) as [Purse, number][]) {
    world.ledger.book({
      reference: `opening ${account.userId} ${purse}`,
      reason: 'Opening balance',
      moves: [
        { from: 'outside/opening', to: purseOf(account.userId, purse), amount: toPaise(rupees) },
      ],
    });
  }
  return account;
}
