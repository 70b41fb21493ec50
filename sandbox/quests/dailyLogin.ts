import { toPaise } from '@money';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { dateOf, hourOf, hoursOn, wholeDay } from '../world/days';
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

/** So many hours after midnight a first day is too short to begin, and takes the next one along. */
const lateEvening = 20;

export const loginTerms = `<li>The five days begin with your first deposit.</li>
<li>Each day ends at midnight. If you add cash for the first time after 8 PM, your first day lasts until the next midnight.</li>
<li>Each reward can be claimed on its own day. For cash your KYC must be verified.</li>`;

/** Five days from the first deposit on, each until midnight; nothing before it. */
export function loginDaysOf(world: World, player: Account): LoginDay[] {
  const firstDeposit = firstDepositOf(world, player);
  if (!firstDeposit) return [];
  const isLate = hourOf(firstDeposit.at) >= lateEvening;
  const firstDate = dateOf(firstDeposit.at, wholeDay) + (isLate ? 1 : 0);
  return dayPlans.map((plan, index) => {
    const { opensAt: midnight, endsAt } = hoursOn(firstDate + index, wholeDay);
    const opensAt = index === 0 ? firstDeposit.at : midnight;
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
