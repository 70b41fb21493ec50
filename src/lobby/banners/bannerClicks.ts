/*
 * Turns a press on a banner into analytics events and translates the carousel's place into a
 * screen name. reportBannerClick tells three services and starts with reportBannerToProduct, which
 * a caller can also use alone to leave out the other two.
 */
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { ROUTES } from '@/constants/routes';
import {
  AF_EVENT_PARAMETERS,
  AF_EVENTS,
  analyticManager,
  tellCleverTap,
  tellMixPanel,
} from '@/core/analytics';
import {
  ANALYTIC_EVENTS,
  ANALYTIC_EVENTS_ACTIONS,
  NAVIGATION_SCREENS,
} from '@/core/analytics/events';
import type { LobbyBanner } from '../promotionsRecords';

const { AppsFlyerEvents } = analyticManager;

/** Where a carousel of banners sits. */
export type BannerSource = (typeof PROMOTION_BANNER_SOURCES)[keyof typeof PROMOTION_BANNER_SOURCES];

/**
 * A source other than the earn-money tab counts as the lobby, so a new one lands there without a
 * change here.
 */
export const screenNameOf = (source: BannerSource): string =>
  source === PROMOTION_BANNER_SOURCES.lobbyEarnMoneyTab
    ? NAVIGATION_SCREENS[ROUTES.EarnMoneyTab]
    : NAVIGATION_SCREENS[ROUTES.Lobby];

/** Tells product analytics alone. */
export const reportBannerToProduct = (
  { id, ctaLink }: LobbyBanner,
  source: BannerSource,
  more?: Record<string, unknown>,
): void =>
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.BannerClicked, {
    promotionId: `${id}`,
    tnc: ctaLink,
    from: screenNameOf(source),
    ...more,
  });

export function reportBannerClick(
  banner: LobbyBanner,
  source: BannerSource,
  more?: Record<string, unknown>,
): void {
  // The extra fields go to this service only.
  reportBannerToProduct(banner, source, more);
  AppsFlyerEvents.logEvent(AF_EVENTS.userClickLobbyBanner, {
    [AF_EVENT_PARAMETERS.afSuccess]: true,
  });
  // This event names the lobby screen whatever the source is.
  tellCleverTap(NAVIGATION_SCREENS[ROUTES.Lobby], {
    action: `${ANALYTIC_EVENTS_ACTIONS.CleverTap.promotionBannerClick} ${banner.id}`,
  });
}
