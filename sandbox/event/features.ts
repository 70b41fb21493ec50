import { depositBonusTerms } from '../api/marketing';
import { bonusPercentNow } from '../api/packs';
import { eventMissions, type MissionKind, missionsOf } from '../quests/missions';
import { standingOf } from '../quests/quest';
import { missionRecord } from '../quests/questRecords';
import type { SurpriseKind } from '../surprises/prizes';
import {
  describeSurprise,
  stateOf,
  surpriseStates,
  surprisesOf,
  wheelSegments,
} from '../surprises/surprises';
import type { Account } from '../world/accounts';
import type { World } from '../world/world';
import { giveEventSpin } from './eventSurprises';

interface Feature {
  feature: string;
  data: Record<string, unknown> | null;
  /** Whether something can be taken right now. */
  isReady?: boolean;
}

/** What the event offers a player, with what they can take right now before the rest. */
export function featuresFor(world: World, player: Account) {
  const { mission, streak } = eventMissions;
  const features: Feature[] = [
    addCash(world, player),
    wheel(world, player),
    scratchCard(world, player),
    quest(world, player, 'gcHour', 'EventHour'),
    { feature: 'leaderboard', data: { leaderBoardEnabled: true } },
    missions(world, player, quest(world, player, 'missions', 'EarnMoney', mission)),
    quest(world, player, 'wowMission', 'EarnMoney', streak),
    { feature: 'tournament', data: null },
    { feature: 'referral', data: null },
    { feature: 'allOffers', data: null },
  ];
  return features
    .sort((a, b) => Number(b.isReady ?? false) - Number(a.isReady ?? false))
    .map(({ feature, data }, index) => ({
      feature,
      data,
      isEnabled: true,
      priority: index + 1,
    }));
}

function addCash(world: World, player: Account): Feature {
  const percent = bonusPercentNow(world, player);
  if (percent === 0) return { feature: 'addCash', data: { offerText: '', tnc: '' } };
  const offerText = `${percent}% RuvaRozo on every deposit`;
  return { feature: 'addCash', data: { offerText, tnc: depositBonusTerms(percent) } };
}

/** The surprises of the event that the player can open. */
function openSurprises(world: World, player: Account, kind: SurpriseKind) {
  const open = surprisesOf(world, player).filter(
    (surprise) =>
      surprise.kind === kind &&
      surprise.isOfEvent &&
      stateOf(world, surprise) === surpriseStates.active,
  );
  const first = open[0] ? describeSurprise(world, open[0]) : {};
  return { size: open.length, first, isReady: open.length > 0 };
}

function wheel(world: World, player: Account): Feature {
  giveEventSpin(world, player);
  const { size, first, isReady } = openSurprises(world, player, 'wheel');
  const data = { size, spinTheWheel: first, rewardPool: wheelSegments };
  return { feature: 'spinTheWheel', data, isReady };
}

function scratchCard(world: World, player: Account): Feature {
  const { size, first, isReady } = openSurprises(world, player, 'scratchCard');
  return { feature: 'scratchCard', data: { size, scratchCard: first }, isReady };
}

function quest(
  world: World,
  player: Account,
  feature: string,
  kind: MissionKind,
  number = '',
): Feature {
  const mission = missionsOf(world, player, kind).find(({ id }) => id.endsWith(number));
  if (!mission) return { feature, data: null };
  const isReady = standingOf(world, player, mission).state === 'done';
  return { feature, data: missionRecord(world, player, mission), isReady };
}

/** The card also counts the missions that wait to be activated. */
function missions(world: World, player: Account, { data, ...feature }: Feature): Feature {
  const waiting = missionsOf(world, player, 'EarnMoney').filter(
    (mission) => standingOf(world, player, mission).state === 'waiting',
  );
  return { ...feature, data: data && { ...data, newQuestCount: waiting.length } };
}
