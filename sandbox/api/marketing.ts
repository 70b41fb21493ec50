import { type Call, type Route, signedIn } from '../http/routes';
import type { Account } from '../world/accounts';
import { day } from '../world/clock';
import { Refusal } from '../world/refusal';
import { bannersFor } from './banners';

export const marketingRoutes: Route[] = signedIn({
  'GET /v6/marketing/promotions': promotions,
  'GET /v7/marketing/promotions': promotions,

  'GET /wow/v2/config': ({ world }) => ({ wowState: world.configuration.event }),
  'GET /wow/userData': () => ({ wowData: [] }),
  'GET /wow/hofData': () => ({}),
});

/** The marketing service answers in a form of its own, which the reply carries whole. */
function promotions({ world, player, input }: Call<Account>) {
  const type = input.optionalText('type') || 'lobby';
  const { static: files } = world.hosts;
  const now = world.clock.now();

  const lists: Record<string, unknown[] | undefined> = {
    lobby: bannersFor(world, player),
    widgets: [
      {
        id: 1,
        type: 1,
        title: 'A bonus on every deposit',
        offerText: 'A bonus on every deposit',
        ctaText: 'Add Cash',
        ctaLink: '1',
        creditMessage: '',
        priority: 100,
        bannerImageUrl: `${files}/app/banners/deposit-bonus.png`,
        referralImageUrl: '',
        startTime: new Date(now - day).toISOString(),
        endTime: new Date(now + 30 * day).toISOString(),
        tnc: depositBonusTerms,
      },
    ],
  };
  const list = Object.hasOwn(lists, type) ? lists[type] : undefined;
  if (!list) throw new Refusal('400', `There are no promotions of the kind "${type}"`);
  return { code: 200, data: { [type]: list } };
}

const depositBonusTerms = `<ul>
<li>Every deposit of ₹100 or more brings a bonus of 10%.</li>
<li>Playing cash games releases the bonus into your winnings.</li>
<li>A bonus expires 30 days after it was given.</li>
</ul>`;
