import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { isKycVerified } from '@/utils/kycStatusHelpers';

/** Leads from a game that costs more than the player has to a deposit of what is missing. */
export function useOpenPacks(from?: string): (missing: number) => void {
  const openScreen = useOpenScreen();
  return (minAmount) => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.AddCashViewLoaded, {
      from,
      kycStatus: isKycVerified(),
    });
    openScreen(ROUTES.Packs, { minAmount });
  };
}
