/*
 * Keeps the plans of all missions and turns them into missions for one player on one day. A plan
 * says what to do, what it brings and in which hours; missionOn adds the day, the id and the
 * moment from which the player's doings count. missionsOf builds the list to show, and findMission
 * goes the other way, from an id back to its mission. Both go through missionOn, so a mission
 * looks the same when it is listed and when it is claimed. Moving the bonus hour rewrites the
 * plan, and later calls follow it.
 */
import { toPaise } from '@money';
import { weekend } from '../event/calendar';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { dateOf, type Hours, hourOf, hoursOn, weekdays, wholeDay } from '../world/days';
import type { Variant } from '../world/variants';
import { keep, type World } from '../world/world';
import { activatedAt, type Quest } from './quest';
import { doesCount } from './tasks';

export type MissionKind = 'EarnMoney' | 'GamePlay' | 'BonusHour' | 'EventHour';

/**
 * What holds on every day alike. The parts that depend on the day or the player are missing here
 * and are filled in by missionOn.
 */
interface Plan extends Pick<Quest, 'task' | 'reward' | 'paysEachStep'> {
  kind: MissionKind;
  offerText: string;
  tnc?: string;
  /** Missing for what can be done once and at any time. */
  hours?: Hours;
  /** Whether the player's doings count only after a tap on "Activate". */
  waitsForPlayer?: boolean;
  /** So long after that tap, in milliseconds, it is over. */
  lasts?: number;
}

export interface Mission extends Quest, Pick<Plan, 'kind' | 'offerText' | 'tnc'> {}

/** Whoever plays at several tables earns at each. */
const tablesAtOnce = 3;

/** By which the event finds its own among them. */
export const eventMissions = { mission: '15', streak: '16' } as const;

/**
 * These objects are made once for the module, while the factory below builds its own plans anew on
 * each run. A change made to one of these would therefore show wherever they are spread in.
 * moveBonusHour leaves them alone, as none is of the kind BonusHour.
 */
const eventPlans: Record<string, Plan> = {
  [eventMissions.mission]: {
    kind: 'EarnMoney',
    offerText: 'Play 10 cash games this weekend and get ₹100 bonus',
    tnc: '<ul><li>Games that end between Friday, 8 PM, and Sunday, midnight, count.</li><li>Activate the mission before you play.</li><li>The bonus can be claimed until Tuesday, midnight.</li></ul>',
    task: { measure: 'games', target: 10, games: { currency: 'cash' } },
    reward: { title: 'Weekend player', bonus: toPaise(100) },
    hours: weekend,
    waitsForPlayer: true,
  },
  [eventMissions.streak]: {
    kind: 'EarnMoney',
    offerText: 'Win 6 games in a row and get ₹4,000 bonus',
    tnc: '<ul><li>Games at Pool and Deals cash tables for 6 players with an entry fee of ₹100 or more count.</li><li>You have 24 hours from the moment you activate it.</li><li>A game that you lose or drop ends the streak, and the next one begins anew.</li></ul>',
    task: {
      measure: 'streak',
      target: 6,
      games: { currency: 'cash', players: 6, leastStake: toPaise(100) },
    },
    reward: { title: 'WOW Streaks', bonus: toPaise(4000), source: 'wowMission' },
    hours: weekend,
    waitsForPlayer: true,
    lasts: day,
  },
  32: {
    kind: 'EventHour',
    offerText: 'Earn ₹1 of RuvaRozo for every minute at Points cash tables above ₹1',
    task: {
      measure: 'minutes',
      target: 240 * tablesAtOnce,
      games: { currency: 'cash', family: 'points', leastStake: toPaise(2) },
    },
    reward: { title: 'RuvaRozo Hour', bonus: toPaise(1), source: 'gcHour', lifetime: day },
    paysEachStep: true,
    hours: { on: [weekdays.saturday, weekdays.sunday], from: 12.5, lasts: 4, claim: 2 },
  },
};

/** By the last digits of their ids. */
const plansIn = keep(
  (): Record<string, Plan> => ({
    11: {
      kind: 'EarnMoney',
      offerText: 'Verify your PAN and a bank account and get ₹50',
      tnc: '<ul><li>Your PAN and a bank account must both be verified.</li><li>Every player can earn this once.</li></ul>',
      task: { measure: 'kyc', target: 1 },
      reward: { title: 'Complete your KYC', cash: toPaise(50) },
    },
    12: {
      kind: 'EarnMoney',
      offerText: 'Add ₹500 today and get ₹50 bonus',
      tnc: '<ul><li>Activate the mission before you add cash.</li><li>What you add until midnight counts together.</li><li>Claim the bonus before midnight.</li></ul>',
      task: { measure: 'deposits', target: 500 },
      reward: { title: 'Fill your purse', bonus: toPaise(50) },
      hours: wholeDay,
      waitsForPlayer: true,
    },
    13: {
      kind: 'EarnMoney',
      offerText: 'Play 5 cash games today and get ₹25 bonus',
      tnc: '<ul><li>All cash games that end before midnight count.</li><li>Claim the bonus before midnight.</li></ul>',
      task: { measure: 'games', target: 5, games: { currency: 'cash' } },
      reward: { title: 'Five a day', bonus: toPaise(25) },
      hours: wholeDay,
    },
    14: {
      kind: 'EarnMoney',
      offerText: 'Play 2 Pool cash games this evening and get a ticket to the Sunday Cup',
      tnc: '<ul><li>Pool cash games between 6 PM and 9 PM count.</li><li>Claim the ticket before midnight.</li></ul>',
      task: { measure: 'games', target: 2, games: { currency: 'cash', family: 'pool' } },
      reward: {
        title: 'Pool evening',
        ticket: { code: 'SUNDAY', tournament: 'Sunday Cup', worth: 25 },
      },
      hours: { from: 18, lasts: 3, claim: 3 },
    },
    21: {
      kind: 'GamePlay',
      offerText: 'Play 3 Points cash games and get ₹15 bonus',
      task: { measure: 'games', target: 3, games: { currency: 'cash', family: 'points' } },
      reward: { title: 'Points player', bonus: toPaise(15) },
      hours: wholeDay,
      waitsForPlayer: true,
    },
    22: {
      kind: 'GamePlay',
      offerText: 'Play Pool for ₹100 in entry fees and get ₹10',
      task: { measure: 'stakes', target: 100, games: { currency: 'cash', family: 'pool' } },
      reward: { title: 'Pool player', cash: toPaise(10) },
      hours: wholeDay,
    },
    23: {
      kind: 'GamePlay',
      offerText: 'Play 2 practice games and get ₹5 bonus',
      task: { measure: 'games', target: 2, games: { currency: 'practice' } },
      reward: { title: 'Practice makes perfect', bonus: toPaise(5) },
      hours: wholeDay,
    },
    31: {
      kind: 'BonusHour',
      offerText: 'Earn ₹1 of bonus for every minute at Points cash tables',
      task: {
        measure: 'minutes',
        target: 60 * tablesAtOnce,
        games: { currency: 'cash', family: 'points' },
      },
      reward: { title: 'Bonus hour', bonus: toPaise(1), source: 'gcHour', lifetime: day },
      paysEachStep: true,
      hours: { from: 20, lasts: 1, claim: 2 },
    },
    ...eventPlans,
  }),
);

/** On this day and on every other. */
export function moveBonusHour(world: World, startsAt: number) {
  // Writes into the hours object of the plan, so a plan of this kind needs one of its own. If it
  // used wholeDay, the missions that share that object would move too. A start at half past three
  // in the afternoon sets from to 15.5, and the length and the time to claim stay as they were.
  for (const { kind, hours } of Object.values(plansIn(world))) {
    if (kind === 'BonusHour' && hours) hours.from = hourOf(startsAt);
  }
}

/**
 * Stands in for the hours of a plan that has none. Opening at 0 makes such a mission count as
 * begun at any time, and the infinite ends keep it from running out.
 */
const always = {
  opensAt: 0,
  endsAt: Number.POSITIVE_INFINITY,
  claimUntil: Number.POSITIVE_INFINITY,
};

/**
 * Number-like keys are listed in ascending order, so the event's 15 and 16 come after 14 although
 * they are spread in last.
 */
export const missionsOf = (world: World, player: Account, kind: MissionKind): Mission[] =>
  Object.entries(plansIn(world))
    .filter(([, plan]) => plan.kind === kind)
    .map(([number, plan]) => {
      // Picks the day whose stretch still runs or can be claimed, or else the next one. A finished
      // mission thus stays in the list until its time to claim is over. Plans without hours use
      // day 0.
      const date = plan.hours ? dateOf(world.clock.now(), plan.hours) : 0;
      return missionOn(world, player, date, number, plan);
    })
    // Nobody waits for days to play.
    .filter(({ opensAt }) => opensAt < world.clock.now() + day);

/** Whether a table earns its players a bonus for their time right now. */
export function isInBonusHour(world: World, variant: Variant): boolean {
  const now = world.clock.now();
  return Object.values(plansIn(world)).some(({ hours, task }) => {
    // Goes by what is measured and not by the kind, so the event's hour counts like the daily one.
    // The measure is checked first because other tasks, such as kyc, have no games to compare.
    if (task.measure !== 'minutes' || !hours || !doesCount(variant, task.games)) return false;
    const { opensAt, endsAt } = hoursOn(dateOf(now, hours), hours);
    // The day found above may have a stretch that is over but can still be claimed, or one yet to
    // come. The daily bonus hour runs from 20 to 21 and can be claimed until 23: at 22 its day is
    // still today's, but the table earns nothing more. The end itself no longer belongs to the
    // hour.
    return opensAt <= now && now < endsAt;
  });
}

/** Finds a mission of any day, as a claim may come again after midnight. */
export function findMission(world: World, player: Account, id: string): Mission | undefined {
  // The last two digits are the plan's number and what stands before them is the day: "2045313" is
  // plan 13 on day 20453, and "11" is plan 11 without a day. Hence the keys of the plans must have
  // two digits. An id of another form leaves the number empty, and no plan is found.
  const [, date, number = ''] = /^(\d*)(\d\d)$/.exec(id) ?? [];
  const plans = plansIn(world);
  const plan = Object.hasOwn(plans, number) ? plans[number] : undefined;
  // A plan without hours ignores the day in the id. For "2045311" the mission built here has the
  // id "11", so the comparison below turns it down, as it does a day written with leading zeros.
  const mission = plan && missionOn(world, player, plan.hours ? Number(date) : 0, number, plan);
  // Written in another way, the same mission would be paid again.
  return mission?.id === id ? mission : undefined;
}

/**
 * Takes the hours, the wait and the duration out of the plan, so that they shape the mission
 * without being copied into it.
 */
function missionOn(
  world: World,
  player: Account,
  date: number,
  number: string,
  { hours, waitsForPlayer, lasts = Number.POSITIVE_INFINITY, ...rest }: Plan,
): Mission {
  // Day 0 is left out of the id, so a mission that can be done once has the same id on every day.
  // findMission reads this form back, and the two have to change together.
  const id = `${date || ''}${number}`;
  const stretch = hours ? hoursOn(date, hours) : always;
  // Stays undefined until the player activates a mission that waits for it. Activation is looked
  // up by this id, so it holds for one day's mission and not for the next. Other missions start
  // when their stretch opens.
  const startedAt = waitsForPlayer ? activatedAt(world, player, id) : stretch.opensAt;
  // The order of the spreads matters: endsAt replaces the one from the stretch, and a source in
  // the plan replaces "missions". The end is the earlier of two moments. The streak lasts a day,
  // so activated on Saturday at 10 it ends on Sunday at 10 at the latest, and sooner if its
  // stretch closes first. Without activation or a duration the sum is infinite and the stretch
  // decides. The time to claim is not shortened.
  return {
    ...rest,
    ...stretch,
    id,
    startedAt,
    endsAt: Math.min(stretch.endsAt, (startedAt ?? Number.POSITIVE_INFINITY) + lasts),
    reward: { source: 'missions', ...rest.reward },
  };
}
