import { type Call, signedIn } from '../http/routes';
import { loginTerms } from '../quests/dailyLogin';
import type { Account } from '../world/accounts';
import { day, timeText } from '../world/clock';
import { dateOf, hoursOn, wholeDay } from '../world/days';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { bannersFor, offerIds, offerTypes } from './banners';
import { depositOfferEndsAt, hasDepositOffer, startTrialOffer } from './depositOffer';
import { bonusPercentNow } from './packs';

export const marketingRoutes = signedIn({
  'GET /v6/marketing/promotions': promotions,
  'GET /v7/marketing/promotions': promotions,
});

/** The marketing service answers in a form of its own, which the reply carries whole. */
function promotions({ world, player, input }: Call<Account>) {
  const type = input.optionalText('type') || 'lobby';
  if (type === 'lobby') startTrialOffer(world, player);
  const widgets = widgetsFor(world, player);
  if (type === 'widgets') return { code: 200, data: { widgets } };
  if (type === 'lobby') return { code: 200, data: { lobby: bannersFor(world, player, widgets) } };
  throw new Refusal('400', `There are no promotions of the kind "${type}"`);
}

function widgetsFor(world: World, player: Account) {
  const { static: files } = world.hosts;
  const { opensAt } = hoursOn(dateOf(world.clock.now(), wholeDay), wholeDay);
  const common = { creditMessage: '', referralImageUrl: '', startTime: timeText(opensAt) };
  const percent = bonusPercentNow(world, player);
  const depositBonus = {
    ...common,
    id: offerIds.deposit,
    type: offerTypes.deposit,
    title: 'A bonus on deposits from ₹100',
    offerText: 'A bonus on deposits from ₹100',
    ctaText: 'Add Cash',
    ctaLink: '1',
    priority: 100,
    bannerImageUrl: `${files}/app/offers/deposit-bonus-${percent}.png`,
    endTime: timeText(depositOfferEndsAt(world, player)),
    tnc: depositBonusTerms(percent),
  };
  const bonusHour = {
    ...common,
    id: offerIds.bonusHour,
    type: offerTypes.other,
    title: 'Bonus hour',
    offerText: 'Earn ₹1 of bonus for every minute',
    ctaText: 'Go To Lobby',
    ctaLink: '35',
    priority: 90,
    bannerImageUrl: `${files}/app/offers/bonus-hour.png`,
    endTime: '',
    tnc: bonusHourTerms,
  };
  const invitation = {
    ...common,
    id: offerIds.friend,
    type: offerTypes.friend,
    title: 'Earn Rs.6000 everytime you refer',
    offerText: 'Earn up to ₹6,000 for every friend',
    ctaText: 'Refer Now',
    ctaLink: '17',
    priority: 80,
    bannerImageUrl: `${files}/app/offers/bring-a-friend.png`,
    endTime: timeText(opensAt + aWhile),
    tnc: invitationTerms,
  };
  const tournaments = {
    ...common,
    id: offerIds.tournaments,
    type: offerTypes.other,
    title: 'Tournaments',
    offerText: 'One ticket, many prizes',
    ctaText: 'View Tournaments',
    ctaLink: '20',
    priority: 70,
    bannerImageUrl: `${files}/app/offers/tournaments.png`,
    endTime: timeText(opensAt + aWhile),
    tnc: tournamentTerms,
  };
  const firstDeposit = {
    ...common,
    type: offerTypes.firstDeposit,
    offerText: 'Add cash to unlock it',
    ctaText: 'Add Cash',
    ctaLink: '1',
    priority: 60,
    endTime: timeText(opensAt + aWhile),
  };
  const dailyRewards = {
    ...firstDeposit,
    id: offerIds.dailyRewards,
    title: 'Daily rewards',
    bannerImageUrl: `${files}/app/promotions/unlock-rewards.png`,
    tnc: dailyRewardsTerms,
  };
  const scratchCard = {
    ...firstDeposit,
    id: offerIds.scratchCard,
    title: 'A scratch card',
    bannerImageUrl: `${files}/app/promotions/unlock-scratch-card.png`,
    tnc: scratchCardTerms,
  };
  const always = [bonusHour, invitation, tournaments, dailyRewards, scratchCard];
  return hasDepositOffer(world, player) ? [depositBonus, ...always] : always;
}

/** Nobody is told of an end that is so far ahead. */
const aWhile = 90 * day;

/** Of the offer in the lists and of the event. */
export const depositBonusTerms = (percent: number) => `<ul>
<li>Every deposit of ₹100 or more brings a bonus of ${percent}%.</li>
<li>Playing cash games releases the bonus into your winnings.</li>
<li>A deposit's bonus expires 30 days after it was given.</li>
</ul>`;

const bonusHourTerms = `<ul>
<li>There is one bonus hour every day.</li>
<li>Each full minute at a Points cash table earns ₹1 of bonus.</li>
<li>Claim what you have earned within two hours of its end.</li>
</ul>`;

const invitationTerms = `<ul>
<li>Your friend enters your code, or follows your link, when signing up.</li>
<li>Both of you are rewarded when your friend's deposits reach ₹1, ₹1,000, ₹5,000 and ₹20,000 in all.</li>
<li>You earn ₹150, ₹350, ₹1,500 and ₹4,000; your friend earns ₹100, ₹300, ₹600 and ₹1,000 of bonus.</li>
<li>Your friend has 30 days from signing up.</li>
</ul>`;

const tournamentTerms = `<ul>
<li>Some tournaments are free, others take cash or a ticket.</li>
<li>Tickets come with packs of cash, with missions and as prizes of other tournaments.</li>
<li>Your entry is returned if you withdraw before registration ends.</li>
</ul>`;

const dailyRewardsTerms = `<ul>
<li>Each day has a bonus for coming and cash for a task: up to ₹750 in all.</li>
${loginTerms}
</ul>`;

const scratchCardTerms = `<ul>
<li>Every deposit of ₹500 or more brings a scratch card.</li>
<li>It can be scratched for seven days.</li>
</ul>`;
