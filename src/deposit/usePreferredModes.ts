import { useEffect } from 'react';
import { hasSameContent } from '@/foundation/keepEqual';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { setPreferredPaymentModeData } from './depositApi';
import { formatPreferredModeData } from './formatPreferredModeData';

/** Keeps the list of recommended instruments true to what the server and the phone say. */
export function usePreferredModes(): void {
  const dispatch = useAppDispatch();
  const groups = useAppSelector(
    (state) => state.paymentReducer.preferredPaymentModes.preferredPaymentModesData,
  );
  const apps = useAppSelector(
    (state) => state.paymentReducer.installedUPIPackages.installedUPIPackagesData,
  );
  useEffect(() => {
    const list = formatPreferredModeData(groups, apps ?? []);
    const held = store.getState().paymentReducer.preferredModes.preferredModesData;
    // The same list again would empty the codes that are being typed.
    if (!hasSameContent(held, list)) {
      void dispatch(setPreferredPaymentModeData(list));
    }
  }, [groups, apps, dispatch]);
}
