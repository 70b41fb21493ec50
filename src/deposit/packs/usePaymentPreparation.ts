import { useEffect } from 'react';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { Logger } from '@/core/logger';
import { gressoClient, sulvaneFeatures } from '@/core/services/gressoClient';
import { listUpiApps } from '@/platform/installedApps';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import {
  getPaymentModePromotions,
  getPreferredPaymentModes,
  resetHyperSdkProcessResult,
  resetSetSelectedPack,
  setInstalledUPIPackages,
  setPreferredPaymentModeData,
} from '../depositApi';
import { formatPreferredModeData } from '../formatPreferredModeData';
import { usePaymentMethods } from '../payment/usePaymentMethods';

async function findUpiApps() {
  try {
    return await listUpiApps();
  } catch (error) {
    Logger.write('Packs: UPI apps fetch error:', error);
    return [];
  }
}

function reportMissingModes(error: unknown): void {
  void gressoClient.recordSulvaneEvents(sulvaneFeatures.preferredModesFetchFailed);
  const text = 'Packs, error received while fetching preferred payment modes';
  Logger.writeToELK(ELK_LOG_TYPES.preferredPaymentModesFail, text, error);
}

/** Whoever has paid must see so, whatever the network is like by then. */
function fetchNextScreens(): void {
  import('../modes/AddCash').catch(noop);
  import('../success/AddCashSuccess').catch(noop);
}

/** Keeps the list of recommended instruments true to what the server and the phone say. */
function usePreferredModes(): void {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(
    (state) => state.paymentReducer.preferredPaymentModes.preferredPaymentModesData,
  );
  const apps = useAppSelector(
    (state) => state.paymentReducer.installedUPIPackages.installedUPIPackagesData,
  );
  useEffect(() => {
    void dispatch(setPreferredPaymentModeData(formatPreferredModeData(groups, apps ?? [])));
  }, [groups, apps, dispatch]);
}

/**
 * Fetches what the payment modes will show while the player still chooses an amount. A list that
 * doesn't come is asked for again there. The answer asks for the list of payment methods anew.
 */
export function usePaymentPreparation(): () => void {
  const dispatch = useAppDispatch();
  usePreferredModes();
  useEffect(() => {
    void findUpiApps().then((apps) => dispatch(setInstalledUPIPackages(apps)));
    dispatch(getPreferredPaymentModes()).catch(reportMissingModes);
    dispatch(getPaymentModePromotions()).catch(noop);
    fetchNextScreens();
    return () => {
      void dispatch(resetHyperSdkProcessResult());
      void dispatch(resetSetSelectedPack());
    };
  }, [dispatch]);
  return usePaymentMethods();
}
