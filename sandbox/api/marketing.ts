import { type Call, type Route, signedIn } from '../http/routes';
import { dateOf, hoursOn, wholeDay } from '../quests/days';
import type { Account } from '../world/accounts';
import { Refusal } from '../world/refusal';
import type { World } from '../world/world';
import { bannersFor, depositOfferId } from './banners';
import { depositOfferEndsAt, hasDepositOffer, startTrialOffer } from './depositOffer';
import { bonusPercentNow } from './packs';

export const marketingRoutes: Route[] = signedIn({
  'GET /v6/marketing/promotions': promotions,
  'GET /v7/marketing/promotions': promotions,
});

/** The marketing service answers in a form of its own, which the reply carries whole. */
function promotions({ world, player, input }: Call<Account>) {
  const type = input.optionalText('type') || 'lobby';
  if (type === 'lobby') startTrialOffer(world, player);
  const widgets = widgetsFor(world, player);
  const lists: Record<string, unknown[] | undefined> = {
    lobby: bannersFor(world, player, widgets),
    widgets,
  };
  const list = Object.hasOwn(lists, type) ? lists[type] : undefined;
  if (!list) throw new Refusal('400', `There are no promotions of the kind "${type}"`);
  return { code: 200, data: { [type]: list } };
}

function widgetsFor(world: World, player: Account) {
  const { static: files } = world.hosts;
  const { opensAt } = hoursOn(dateOf(world.clock.now(), wholeDay), wholeDay);
  const common = { creditMessage: '', referralImageUrl: '', startTime: timeText(opensAt) };
  const percent = bonusPercentNow(world, player);
  const depositBonus = {
    ...common,
    id: depositOfferId,
    type: 1,
    title: 'A bonus on every deposit',
    offerText: 'A bonus on every deposit',
    ctaText: 'Add Cash',
    ctaLink: '1',
    priority: 100,
    bannerImageUrl: `${files}/app/offers/deposit-bonus.png`,
    endTime: timeText(depositOfferEndsAt(world, player)),
    tnc: depositBonusTerms(percent),
  };
  const bonusHour = {
    ...common,
    id: 1_000_987,
    type: 4,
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
    id: 1_000_988,
    type: 2,
    title: 'Earn Rs.6000 everytime you refer',
    offerText: 'Earn up to ₹6,000 for every friend',
    ctaText: 'Refer Now',
    ctaLink: '17',
    priority: 80,
    bannerImageUrl: `${files}/app/referral/refer-image.png`,
    endTime: '',
    tnc: invitationTerms,
  };
  const always = [bonusHour, invitation];
  return hasDepositOffer(world, player) ? [depositBonus, ...always] : always;
}

const timeText = (moment: number) => new Date(moment).toISOString();

/** Of the offer in the lists and of the event. */
export const depositBonusTerms = (percent: number) => `<ul>
<li>Every deposit of ₹100 or more brings a bonus of ${percent}%.</li>
<li>Playing cash games releases the bonus into your winnings.</li>
<li>A deposit's bonus expires 7 days after it was given.</li>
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
