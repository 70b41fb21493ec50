/*
 * These two hooks send requests for a screen and draw nothing. The first loads the KYC record on
 * each focus and, once that attempt has ended, reports the opening to analytics; the second asks
 * for game recommendations on mount and again when the deposit figures change. Neither lets a
 * failure reach the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError } from '@/core/api/firstError';
import { getUserGamesRecommendation, RECOMMENDATION_SOURCE } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { getUserKYC } from '../kycApi';

/** Asks for the player's record whenever the screen comes to the front. Returns the way to ask again. */
export function useKycRecord(source: string = KYC_PAGE_SOURCE.default): () => Promise<void> {
  const dispatch = useAppDispatch();
  // The catch makes this promise resolve even when the request fails, so the opening is still
  // reported after a failed load.
  const load = useCallback(async () => {
    try {
      await dispatch(getUserKYC());
    } catch (error) {
      Logger.write('The KYC record did not load', firstError(error));
    }
  }, [dispatch]);
  // Being an effect event, it reads the newest source without being a dependency, so a changed
  // source alone does not load the record again.
  const reportOpening = useEffectEvent(() => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.KycLandingScreenLoaded, {
      ...getKycPropertiesForMixpanelEvents(),
      source,
    });
  });
  useFocusEffect(useCallback(() => void load().then(() => reportOpening()), [load]));
  return load;
}

/** Who has just deposited for the first time gets other recommendations. */
export function useRecommendedGames(): void {
  const dispatch = useAppDispatch();
  const { addCashCount, added } = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips,
  );
  useEffect(() => {
    // A count of 1 picks ADD_CASH; 0 or 2 does not.
    const source = addCashCount === 1 ? RECOMMENDATION_SOURCE.ADD_CASH : '';
    dispatch(getUserGamesRecommendation(source, added)).catch(noop);
  }, [dispatch, addCashCount, added]);
}
