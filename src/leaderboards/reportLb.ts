/*
 * Sends leaderboard events to Mixpanel and CleverTap, and picks from a board the ids that go with
 * them.
 */
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import type { SharedEvent } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import type { Leaderboard } from './leaderboardsRecords';

/**
 * Narrows the shared events to names that begin with LB; another name doesn't compile.
 */
type LbEvent = Extract<SharedEvent, `LB${string}`>;
type Properties = Record<string, unknown>;

/** Tells both analytics services; some properties are for the engagement service alone. */
export function reportLb(event: LbEvent, properties: Properties, forEngagement?: Properties): void {
  tellMixPanel(event, properties);
  // Later spreads win, so forEngagement overrides properties, and both override userId.
  tellCleverTap(event, {
    userId: UserInfo.getInstance().getUserId(),
    ...properties,
    ...forEngagement,
  });
}

export const idsOf = ({ id, parentLeaderboard }: Leaderboard) => ({
  leaderboardId: id,
  parentLeaderboardId: parentLeaderboard.id,
});
