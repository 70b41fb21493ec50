/*
 * Keeps a set of banner ids while the carousel is mounted: one effect adds the current id, the
 * other holds the app-state listener that reads the set.
 */
import { useEffect, useRef } from 'react';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { onAppStateChange } from '@/platform/appState';
import { type BannerSource, screenNameOf } from './bannerClicks';

/** Reports all banners that were in sight so far, each time the player leaves the app. */
export function useSeenBanners(current: number | undefined, source: BannerSource): void {
  // The set fills without a render and is never emptied, so a later report repeats the earlier
  // ids.
  const seen = useRef(new Set<number>()).current;
  useEffect(() => {
    if (current !== undefined) seen.add(current);
  }, [current, seen]);
  useEffect(
    () =>
      onAppStateChange((activity) => {
        if (activity !== 'background') return;
        // Sorted as numbers, since the default order would put 10 before 9.
        tellMixPanel(ANALYTIC_EVENTS.MixPanel.BannerSeen, {
          promotionIds: [...seen].sort((a, b) => a - b).join(' | '),
          from: screenNameOf(source),
        });
      }),
    [seen, source],
  );
}
