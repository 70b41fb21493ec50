import { claimOffer } from '../api/rewards';
import { signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { isKycComplete } from '../world/kyc';
import { requirePermission } from '../world/permissions';
import { requirePermissionHere } from '../world/positions';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { type LoginDay, loginDaysOf, loginTerms } from './dailyLogin';
import { findMission, type Mission, missionsOf } from './missions';
import { activatePaymentOffers, openPaymentOffers } from './paymentOffers';
import { activate, claim, claimedAt, type QuestState, standingOf } from './quest';
import { loginDayRecord, missionRecord } from './questRecords';

const kinds = ['EarnMoney', 'GamePlay', 'BonusHour', 'PaymentMode'] as const;
const kycRequired = '7001';
const overallStates = { running: 2, completed: 3 };
const bonusValidity = 30;

export const questRoutes = signedIn({
  'GET /v2/quests': ({ world, player, input }) => {
    const kind = input.values.type === undefined ? 'EarnMoney' : input.oneOf('type', kinds);
    if (kind === 'PaymentMode') return describePaymentOffers(world, player);
    return {
      quests: readyFirst(world, player, missionsOf(world, player, kind)).map((mission) =>
        missionRecord(world, player, mission),
      ),
    };
  },

  'POST /quests/activate': ({ world, player, input }) => {
    activate(world, player, missionNamed(world, player, input.text('questId')));
    return {};
  },

  'POST /quests/claim': ({ world, player, input }) => {
    requirePermission(world, player, 'claimReward');
    claim(world, player, missionNamed(world, player, input.text('questId')));
    return {};
  },

  'POST /quests/paymentMode/activate': ({ world, player }) => {
    activatePaymentOffers(world, player);
    return {};
  },

  'GET /quests/user': ({ world, player }) => {
    const days = loginDaysOf(world, player);
    return days.length > 0 ? [describeDailyLogin(world, player, days)] : [];
  },

  'POST /claimReward': ({ world, player, input }) => {
    requirePermissionHere(world, player, 'dlcClaimReward');
    const id = input.text('actionRewardId');
    const quest = loginDaysOf(world, player)
      .flatMap(({ login, task }) => [login, task])
      .find((each) => each.id === id);
    if (!quest) claimOffer(world, player, id);
    else if (quest.reward.cash && !isKycComplete(player.kyc)) {
      throw new Refusal(kycRequired, 'Please verify your KYC to claim this reward');
    } else claim(world, player, quest);
    return {};
  },
});

const urgency: Record<QuestState, number> = {
  done: 0,
  running: 1,
  waiting: 1,
  upcoming: 2,
  claimed: 3,
  missed: 3,
};

/** What can be claimed stands above what is still to be done, and what is over below. */
function readyFirst(world: World, player: Account, missions: Mission[]): Mission[] {
  const urgencyOf = (mission: Mission) => urgency[standingOf(world, player, mission).state];
  return missions.sort((a, b) => urgencyOf(a) - urgencyOf(b));
}

function missionNamed(world: World, player: Account, id: string): Mission {
  const mission = findMission(world, player, id);
  if (!mission) throw new Refusal('404', 'There is no such mission');
  return mission;
}

function describeDailyLogin(world: World, player: Account, days: readonly LoginDay[]) {
  const lastTask = days.at(-1)?.task;
  const now = world.clock.now();
  const end = lastTask?.endsAt ?? now;
  const isFinished = lastTask !== undefined && claimedAt(world, player, lastTask.id) !== undefined;
  return {
    id: 'daily-login',
    title: 'Daily login cash',
    name: 'Daily login cash',
    offerText: 'Come every day and get up to ₹750',
    overallStatus: isFinished || now >= end ? overallStates.completed : overallStates.running,
    tnc: `<ol>${loginTerms}</ol>`,
    // A day longer, so that players see what they have earned.
    isDlcActive: now < end + day,
    actionRewardsData: days.map((each) => loginDayRecord(world, player, each)),
  };
}

function describePaymentOffers(world: World, player: Account) {
  const offers = openPaymentOffers(world, player);
  const [first] = offers;
  const tnc =
    '<p>The bonus comes with the deposit, once a day for each way to pay, and stays for 30 days.</p>';
  return {
    tnc,
    expiryTime: first ? new Date(first.quest.endsAt).toISOString() : '',
    paymentModeData: Object.fromEntries(
      offers.flatMap(({ ways, minAmount, maxAmount, percent, limit, quest }) => {
        const offer = {
          questId: Number(quest.id),
          minAmount,
          maxAmount,
          promotionText: `${percent}% bonus, up to ₹${limit}`,
          tnc,
          reward: {
            ticketList: [],
            bonusList: [{ bonusAmountPercent: percent, bonusAmountLimit: limit, bonusValidity }],
            instantCashList: [],
          },
        };
        return Object.keys(ways).map((name) => [name, [offer]]);
      }),
    ),
  };
}
