import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import type { Leaderboard } from './leaderboardsRecords';

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
type LbEvent = Extract<keyof typeof CleverTap & keyof typeof MixPanel, `LB${string}`>;
type Properties = Record<string, unknown>;

/** Tells both analytics services; some properties are for the engagement service alone. */
export function reportLb(event: LbEvent, properties: Properties, forEngagement?: Properties): void {
  tellMixPanel(MixPanel[event], properties);
  tellCleverTap(CleverTap[event], {
    userId: UserInfo.getInstance().getUserId(),
    ...properties,
    ...forEngagement,
  });
}

export const idsOf = ({ id, parentLeaderboard }: Leaderboard) => ({
  leaderboardId: id,
  parentLeaderboardId: parentLeaderboard.id,
});
