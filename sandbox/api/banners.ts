/*
 * Builds the list of banners for a player from their quests and deposits, the weekend event and
 * the offers that are open. Helpers return undefined when their banner doesn't apply, conditions
 * in the list leave false, and a last filter removes both. No state is kept here: the list is
 * worked out anew on each call from the world's clock and the player's standing. Looks that need
 * more than a title and a picture get their texts and times through customizationInfo.
 */
import { toRupees } from '@money';
import { describeEvent } from '../event/calendar';
import { loginDaysOf } from '../quests/dailyLogin';
import { type Mission, missionsOf } from '../quests/missions';
import { claimedAt, standingOf } from '../quests/quest';
import { leaderboardIn, leaderboardPrizes } from '../referral/leaderboard';
import type { Account } from '../world/accounts';
import { timeText } from '../world/clock';
import type { World } from '../world/world';
import { hasShortOffer } from './depositOffer';
import { bonusPercentNow } from './packs';

/** As the app numbers the looks of its banners, and the places that they lead to. */
const templates = { plain: 1, picture: 2, dailyLogin: 3, quest: 4, leaderboard: 6, shortOffer: 8 };
/**
 * Tells apart banners that share a template: the bonus hour and the missions both use the quest
 * look.
 */
const subTypes = { dailyLogin: 1, quest: 2, referral: 3, bonusHour: 4 };
const links = { addCash: 1, earnMoney: 26, pool61: 30, rapid: 31, leaderboard: 32, event: 41 };
const questStatus = { upcoming: 1, running: 3, toClaim: 4 };

/** An offer's banner leads to the terms that stand under the same number. */
export const offerIds = {
  /** The app has a banner for this one built in. */
  deposit: 562,
  friend: 563,
  tournaments: 566,
  dailyRewards: 572,
  scratchCard: 573,
  bonusHour: 1_000_987,
};
/** As the app tells what an offer is about. */
export const offerTypes = { deposit: 1, friend: 2, other: 4, firstDeposit: 6 };

/** What there is to tell a player now, the most urgent first. What has ended is not among it. */
export const bannersFor = (world: World, player: Account, offers: readonly { id: number }[]) => {
  // Only the deposit banner depends on this. With an empty list of offers it is left out, while
  // those for friends and tournaments stay.
  const hasTerms = (id: number) => offers.some((offer) => offer.id === id);
  // Spread first in each banner, so that the banner's own title and type replace these defaults.
  // Spread last, it would blank them.
  const common = { subType: null, title: '', type: 0, customizationInfo: null };
  // This number goes into the titles and also into a file name: 20 asks for
  // banners/deposit-bonus-20, so each percentage that can occur needs its picture.
  const percent = bonusPercentNow(world, player);
  // The order here is the order on the screen, since the filter at the end keeps it.
  return [
    bonusHourBanner(world, player),
    dailyLoginBanner(world, player),
    missionBanner(world, player, furthestMission(world, player)),
    missionBanner(world, player, earnedEventHour(world, player)),
    leaderboardBanner(world),
    ...(player.depositCount === 0 ? firstDepositBanners(world) : []),
    hasShortOffer(world, player) && {
      ...common,
      id: 568,
      templateId: templates.shortOffer,
      title: `Add cash, get ${percent}% more`,
      bannerImageUrl: pictureOf(world, 'promotions/bonus-hour'),
      ctaLink: links.addCash,
    },
    hasTerms(offerIds.deposit) && {
      ...common,
      id: offerIds.deposit,
      type: offerTypes.deposit,
      templateId: templates.plain,
      title: `${percent}% bonus on every deposit`,
      bannerImageUrl: pictureOf(world, `banners/deposit-bonus-${percent}`),
      ctaLink: null,
    },
    describeEvent(world).wowState !== 'noWow' && {
      ...common,
      id: 567,
      templateId: templates.picture,
      title: 'Every weekend: exciting offers, bigger rewards',
      bannerImageUrl: pictureOf(world, 'hof/images/hofStaticBanner'),
      ctaLink: links.event,
    },
    {
      ...common,
      id: 564,
      templateId: templates.picture,
      title: 'Rapid tables',
      bannerImageUrl: pictureOf(world, 'promotions/rapid'),
      ctaLink: links.rapid,
    },
    {
      ...common,
      id: 565,
      templateId: templates.picture,
      title: 'Pool 61',
      bannerImageUrl: pictureOf(world, 'promotions/pool-61'),
      ctaLink: links.pool61,
    },
    {
      ...common,
      id: offerIds.tournaments,
      type: offerTypes.other,
      templateId: templates.plain,
      title: 'Tournaments',
      bannerImageUrl: pictureOf(world, 'banners/tournaments'),
      ctaLink: null,
    },
    {
      ...common,
      id: offerIds.friend,
      type: offerTypes.friend,
      templateId: templates.plain,
      title: 'Bring a friend',
      bannerImageUrl: pictureOf(world, 'banners/bring-a-friend'),
      ctaLink: null,
    },
  ].filter((banner) => !!banner);
};

/**
 * Callers give the path without its ending: promotions/rapid becomes /app/promotions/rapid.png on
 * the static host.
 */
const pictureOf = ({ hosts }: World, file: string) => `${hosts.static}/app/${file}.png`;

/** What the first deposit unlocks. Only the page of what can be earned shows these. */
const firstDepositBanners = (world: World) =>
  [
    {
      id: offerIds.dailyRewards,
      title: 'Daily rewards, up to 750 rupees in five days',
      picture: 'promotions/unlock-rewards',
    },
    {
      id: offerIds.scratchCard,
      title: 'A scratch card, with 500 rupees or more',
      picture: 'promotions/unlock-scratch-card',
    },
  ].map(({ id, title, picture }) => ({
    id,
    type: offerTypes.firstDeposit,
    title,
    subType: null,
    ctaLink: null,
    customizationInfo: null,
    bannerImageUrl: pictureOf(world, picture),
  }));

function bonusHourBanner(world: World, player: Account) {
  // Only the first bonus hour is looked at; without one there is no banner.
  const [hour] = missionsOf(world, player, 'BonusHour');
  if (!hour) return undefined;
  const { state } = standingOf(world, player, hour);
  // Each phase counts down to a different moment: the opening, the end of the hour, or the last
  // moment to claim.
  const phases = {
    upcoming: { text: 'Starts in', end: hour.opensAt, status: questStatus.upcoming },
    running: { text: 'Ends in', end: hour.endsAt, status: questStatus.running },
    done: { text: 'Claim within', end: hour.claimUntil, status: questStatus.toClaim },
  };
  // A state without a phase above has nothing to count down to, so the banner disappears. The cast
  // below relies on this test.
  if (!(state in phases)) return undefined;
  const { text, end, status } = phases[state as keyof typeof phases];
  return {
    id: offerIds.bonusHour,
    templateId: templates.quest,
    subType: subTypes.bonusHour,
    title: hour.reward.title,
    type: 0,
    bannerImageUrl: pictureOf(world, 'promotions/bonus-hour'),
    ctaLink: links.earnMoney,
    customizationInfo: {
      titleText: hour.reward.title,
      subTitleText: hour.offerText,
      data: { progress: { isVisible: true, text }, endTime: timeText(end), status },
    },
  };
}

function dailyLoginBanner(world: World, player: Account) {
  const now = world.clock.now();
  const days = loginDaysOf(world, player);
  // The opening belongs to the day and the end does not, so where one day ends as the next opens,
  // only the new one matches.
  const today = days.findIndex(({ login }) => login.opensAt <= now && now < login.endsAt);
  // If no day matches, the index is -1 and the day undefined, which the next line turns into no
  // banner.
  const day = days[today];
  // Once today's task is claimed, the banner goes away, even if later days still hold rewards.
  if (!day || claimedAt(world, player, day.task.id) !== undefined) return undefined;
  const isClaimed = claimedAt(world, player, day.login.id) !== undefined;
  // Holds the rewards of all days, claimed or not, and so gives the total. Five days make ten
  // rewards; with three claimed, the banner says 3 of 10 and 30 percent.
  const done = days.flatMap(({ login, task }) => [login, task]);
  const claimed = done.filter(({ id }) => claimedAt(world, player, id) !== undefined);
  // The login reward comes first, and the task's reward is advertised once that is claimed.
  const next = isClaimed ? day.task.reward : day.login.reward;
  // A bonus takes precedence over cash, here and in the amount below, so that sign and amount
  // speak of the same reward.
  const sign = next.bonus ? '#BN_ICON#' : '#EC_ICON#';
  return {
    id: 570,
    templateId: templates.dailyLogin,
    subType: subTypes.dailyLogin,
    title: 'Daily login',
    type: 0,
    bannerImageUrl: '',
    ctaLink: links.earnMoney,
    customizationInfo: {
      bgImgUrl: pictureOf(world, 'promotions/daily-login'),
      dlcDay: { number: today + 1, freeRewardClaimed: isClaimed },
      questExpiry: { type: 'timer' },
      expiry: timeText(day.login.endsAt),
      mainTitle: isClaimed ? "Today's task" : 'Your reward for today',
      rewardTitle: `${sign}₹${toRupees(next.bonus ?? next.cash ?? 0)}`,
      progressTitle: `${claimed.length} of ${done.length} claimed`,
      progressPercent: (claimed.length / done.length) * 100,
    },
  };
}

/** The mission that the player has come furthest with. */
function furthestMission(world: World, player: Account): Mission | undefined {
  // Compares shares, not counts: 3 of 4 is 0.75 and goes ahead of 5 of 10, which is 0.5.
  const shareOf = (mission: Mission) =>
    standingOf(world, player, mission).value / mission.task.target;
  // The banner shows a countdown and a progress bar, so missions without a finite end and those
  // with a single step are left out. Equal shares keep their order from missionsOf, and with no
  // mission left the result is undefined.
  return missionsOf(world, player, 'EarnMoney')
    .filter((each) => ['running', 'done'].includes(standingOf(world, player, each).state))
    .filter(({ endsAt, task }) => Number.isFinite(endsAt) && task.target > 1)
    .sort((a, b) => shareOf(b) - shareOf(a))[0];
}

/**
 * An event hour gets a banner from here only when its reward can be claimed, not while it is still
 * running.
 */
const earnedEventHour = (world: World, player: Account): Mission | undefined =>
  missionsOf(world, player, 'EventHour').find(
    (hour) => standingOf(world, player, hour).state === 'done',
  );

/**
 * Accepts undefined so that the result of either search can be passed straight in.
 */
function missionBanner(world: World, player: Account, mission: Mission | undefined) {
  if (!mission) return undefined;
  const { id, kind, endsAt, claimUntil, offerText, reward, task } = mission;
  const { value, state } = standingOf(world, player, mission);
  // Being done changes the total, the subtitle, the end time and the status together. With 3 of 5
  // reached, a running mission shows 3/5 and counts down to its end; once done, it shows 3/3 and
  // counts down to the last moment to claim.
  const isDone = state === 'done';
  // An hour that is over is done, however much of it was earned.
  const total = isDone ? value : task.target;
  // The id is converted to a number, so a mission that gets a banner must have an id made of
  // digits.
  return {
    id: Number(id),
    templateId: templates.quest,
    subType: subTypes.quest,
    title: reward.title,
    type: 0,
    bannerImageUrl: pictureOf(world, 'promotions/mission'),
    // Only the event's own page lists its hour.
    ctaLink: kind === 'EventHour' ? links.event : links.earnMoney,
    customizationInfo: {
      titleText: reward.title,
      subTitleText: isDone ? 'Claim your reward' : offerText,
      data: {
        progress: { isVisible: true, text: `${value}/${total}`, value, total },
        endTime: timeText(isDone ? claimUntil : endsAt),
        status: isDone ? questStatus.toClaim : questStatus.running,
      },
    },
  };
}

function leaderboardBanner(world: World) {
  const { startTime, endTime } = leaderboardIn(world);
  const now = world.clock.now();
  // The banner shows from the start up to, but not including, the end. A leaderboard still to come
  // is left out, which is why the upcoming flag below can be fixed at false.
  if (now < startTime || endTime <= now) return undefined;
  // The first prize is the one advertised, with 0 if there are none. The en-IN format groups
  // digits the Indian way: 100000 becomes 1,00,000.
  const [first = 0] = leaderboardPrizes;
  return {
    id: 571,
    templateId: templates.leaderboard,
    subType: subTypes.referral,
    title: 'Referral leaderboard',
    type: 0,
    bannerImageUrl: '',
    ctaLink: links.leaderboard,
    customizationInfo: {
      bgImgUrl: pictureOf(world, 'promotions/leaderboard'),
      rewardTitle: `Win ₹${first.toLocaleString('en-IN')}`,
      rewardSubtitle: 'Bring the most friends to Velquaron',
      expiry: timeText(endTime),
      isUpcomingStatus: false,
    },
  };
}
