/*
 * Shows the promotion banners as an endless pager with a dot for each, and renders nothing while
 * there are none. The source names the lobby tab the banners stand on; whether that tab is open
 * decides both if the current banner counts as seen and if the pager moves on by itself. A refresh
 * is requested once on mounting, and its result arrives through useShownBanners.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { PROMOTIONS_BANNER_AURO_SCROLL_INTERVAL } from '@/constants/timing';
import { quietly } from '@/foundation/http/followRequest';
import { Pager } from '@/ui/Pager';
import { COLORS, SIZES } from '@/ui/theme';
import type { BannerSource } from './banners/bannerClicks';
import { DynamicBanners } from './banners/DynamicBanners';
import { useBannerWidth } from './banners/useBannerWidth';
import { useSeenBanners } from './banners/useSeenBanners';
import { useShownBanners } from './banners/useShownBanners';
import { refreshBanners } from './refreshBanners';
import { useIsTabOpen } from './useIsTabOpen';

/**
 * The Record type demands a tab for each BannerSource, so a new source will not compile until it
 * is listed here.
 */
const tabs: Readonly<Record<BannerSource, number>> = {
  [PROMOTION_BANNER_SOURCES.lobbyGamesTab]: LOBBY_TAB_INDEXES.games,
  [PROMOTION_BANNER_SOURCES.lobbyEarnMoneyTab]: LOBBY_TAB_INDEXES.earnMoney,
};

interface LobbyBannersProps {
  source: BannerSource;
  /** Without it only the plain banners show. */
  showAllPromotions: boolean;
}

/** The operator's promotions, one after the other. */
export function LobbyBanners({ source, showAllPromotions }: LobbyBannersProps) {
  const width = useBannerWidth();
  const banners = useShownBanners(showAllPromotions);
  // Can point past the end of a list that has shrunk, so current is used for display: page 4 with
  // 3 banners gives 4 % 3 = 1. With no banners the divisor 1 gives 0, where 0 % 0 would be NaN.
  const [page, setPage] = useState(0);
  const isInSight = useIsTabOpen(tabs[source]);
  // A newer list may be shorter.
  const current = page % (banners.length || 1);
  // Passes undefined while the tab is not open, so that a hidden banner is not named as seen.
  useSeenBanners(isInSight ? banners[current]?.id : undefined, source);
  // The void keeps the effect from returning a value, which React would take for a cleanup
  // function.
  useEffect(() => void quietly(refreshBanners), []);

  // Turning a page renders this component again; the memo keeps the same elements until the
  // banners or the source change.
  const pages = useMemo(
    () =>
      banners.map((banner) => (
        <DynamicBanners key={banner.id} bannerItem={banner} screen={source} />
      )),
    [banners, source],
  );
  if (!banners.length) return null;
  return (
    <View style={[styles.band, { width }]}>
      <Pager
        page={current}
        onPageChange={setPage}
        width={width}
        isEndless
        advanceAfterMs={
          isInSight && banners.length > 1 ? PROMOTIONS_BANNER_AURO_SCROLL_INTERVAL : undefined
        }
      >
        {pages}
      </Pager>
      {banners.length > 1 ? (
        <View pointerEvents="none" style={styles.dots}>
          {banners.map(({ id }, place) => (
            <View key={id} style={[styles.dot, place === current && styles.currentDot]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The dots lie over the lower edge of the banners and add no height to the band; they take no
 * touches, so swipes and taps there still reach the pager.
 */
const styles = StyleSheet.create({
  band: { alignSelf: 'center', marginTop: SIZES.s_8 },
  dots: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: SIZES.s_4,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: SIZES.s_4,
  },
  dot: {
    width: SIZES.s_5,
    height: SIZES.s_5,
    borderRadius: SIZES.s_5,
    backgroundColor: COLORS.white,
    opacity: 0.3,
  },
  currentDot: { opacity: 1 },
});
