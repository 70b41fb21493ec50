import { useEffect, useEffectEvent } from 'react';
import { type WOW_FEATURES, WOW_STATES } from '@/constants/wow';
import { analyticManager, tellMixPanel } from '@/core/analytics';
import { useAppSelector } from '@/store';
import { getWowStateDataFromStore } from '@/store/selectors';
import type { WowFeatureEntry } from './wowRecords';

export type WowFeature = keyof typeof WOW_FEATURES;

export const useEventState = (): string | undefined =>
  useAppSelector((state) => state.wowStateReducer.wowState.wowState);

export const useIsEventLive = (): boolean => useEventState() === WOW_STATES.live;

export const useFeatureEntry = (feature: string | undefined): WowFeatureEntry | undefined =>
  useAppSelector((state) =>
    state.wowDataReducer.wowData.find((entry) => entry.feature === feature),
  );

interface ReportDetails {
  sectionName?: string;
  cardRank?: number;
  ctaText?: string;
  /** From where a page was opened, or by what. */
  source?: string;
  isHofFlow?: boolean;
}

/** Tells the product's analysts what a player does about the event, and in which phase. */
export function reportToEvent(
  name: string,
  { sectionName, cardRank, ctaText, ...rest }: ReportDetails = {},
): void {
  const { getWowProperties } = analyticManager.MixPanelEvents;
  const { wowState: wowLiveState } = getWowStateDataFromStore();
  const properties = getWowProperties({ wowLiveState, sectionName, cardRank, ctaText });
  tellMixPanel(name, { ...properties, ...rest });
}

/** Reports a page once the phase of the event is known. */
export function usePageReport(name: string, details: ReportDetails): void {
  const isKnown = !!useEventState();
  const report = useEffectEvent(() => reportToEvent(name, details));
  useEffect(() => {
    if (isKnown) report();
  }, [isKnown]);
}
