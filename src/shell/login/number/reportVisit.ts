import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { reportToProduct } from '../report';
import { getIsNewAppInstalledFlagFromAS, setIsNewAppInstalledFlagFromAS } from './newInstall';

/** Tells that the login screen has shown, and whether for the first time on this phone. */
export async function reportVisit(): Promise<void> {
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.LanguageChange, { fromScreen: ROUTES.LoginScreen });
  const isNewAppInstalled = await getIsNewAppInstalledFlagFromAS();
  reportToProduct('UserPhoneNumberEntryScreenLoad', { isNewAppInstalled });
  await setIsNewAppInstalledFlagFromAS();
}
