import { toPaise } from '@money';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import type { World } from '../world/world';
import { claimedAt, type Quest } from './quest';
import type { Task } from './tasks';

interface DayPlan {
  /** Rupees of bonus for coming. */
  bonus: number;
  /** Rupees of cash for the task. */
  cash: number;
  task: Task;
}

const cashGames = { currency: 'cash' } as const;

/** Together up to 750 rupees, as the offer says. */
const dayPlans: readonly DayPlan[] = [
  { bonus: 20, cash: 50, task: { measure: 'games', target: 3, games: cashGames } },
  { bonus: 30, cash: 75, task: { measure: 'stakes', target: 200, games: cashGames } },
  { bonus: 40, cash: 100, task: { measure: 'kyc', target: 1 } },
  { bonus: 50, cash: 125, task: { measure: 'deposits', target: 500 } },
  { bonus: 60, cash: 200, task: { measure: 'games', target: 10, games: cashGames } },
];

export const loginDays = dayPlans.length;
/** Rupees that coming on each of the days brings. */
export const loginBonus = dayPlans.reduce((sum, { bonus }) => sum + bonus, 0);

export interface LoginDay {
  login: Quest;
  /** Begins once the login's reward is claimed. */
  task: Quest;
}

const firstDepositOf = (world: World, player: Account) =>
  world.ledger.bookingsOf(player.userId).find(({ about }) => about?.kind === 'deposit');

/** How many players were rewarded for coming, and how many opened their five days, since yesterday. */
export function countLogins(world: World) {
  const isRecent = (at?: number) => at !== undefined && at > world.clock.now() - day;
  const players = world.accounts.all();
  return {
    claimed: players.filter((player) =>
      dayPlans.some((_plan, index) => isRecent(claimedAt(world, player, `login-${index + 1}`))),
    ).length,
    opened: players.filter((player) => isRecent(firstDepositOf(world, player)?.at)).length,
  };
}

/** Five days from the first deposit on; nothing before it. */
export function loginDaysOf(world: World, player: Account): LoginDay[] {
  const firstDeposit = firstDepositOf(world, player);
  if (!firstDeposit) return [];
  return dayPlans.map((plan, index) => {
    const opensAt = firstDeposit.at + index * day;
    const endsAt = opensAt + day;
    const stretch = { opensAt, endsAt, claimUntil: endsAt };
    const title = `Daily login, day ${index + 1}`;
    const login: Quest = {
      ...stretch,
      id: `login-${index + 1}`,
      startedAt: opensAt,
      task: { measure: 'login', target: 0 },
      reward: { title, bonus: toPaise(plan.bonus) },
    };
    const task: Quest = {
      ...stretch,
      id: `task-${index + 1}`,
      startedAt: claimedAt(world, player, login.id),
      task: plan.task,
      reward: { title: `${title}: task`, cash: toPaise(plan.cash) },
    };
    return { login, task };
  });
}
