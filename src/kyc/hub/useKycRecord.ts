import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { KYC_PAGE_SOURCE } from '@/constants/kyc';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firstError } from '@/core/api/firstError';
import { Logger } from '@/core/logger';
import { useAppDispatch } from '@/store';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { getUserKYC } from '../kycApi';
import type { KycRouteParameters } from '../kycRoute';

/**
 * Asks for the player's record whenever the screen comes to the front or is opened with other
 * parameters. Returns the way to ask again.
 */
export function useKycRecord(parameters: KycRouteParameters, onLoaded: () => void) {
  const dispatch = useAppDispatch();
  const { source = KYC_PAGE_SOURCE.default } = parameters;
  const latest = useRef(onLoaded);
  useEffect(() => {
    latest.current = onLoaded;
  });
  const load = useCallback(async () => {
    try {
      await dispatch(getUserKYC());
      latest.current();
    } catch (error) {
      Logger.write('The KYC record did not load', firstError(error));
    }
  }, [dispatch]);
  const reportOpening = useEffectEvent(() => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.KycLandingScreenLoaded, {
      ...getKycPropertiesForMixpanelEvents(),
      source,
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: other parameters open the screen anew.
  useFocusEffect(useCallback(() => void load().then(() => reportOpening()), [load, parameters]));
  return load;
}
