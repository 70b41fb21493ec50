import { tellMixPanel } from '@/core/analytics';
import { getAppKycConfigReducer } from '@/store/selectors';
import { getKycStatusForMixpanelEvents } from '@/utils/kycStatusHelpers';

/** Whether the screens offer to call support. */
export const isCallOffered = (): boolean =>
  !!getAppKycConfigReducer().enhancedAddressVerificationFlowEnabled;

export const reportStep = (event: string, properties: Record<string, unknown> = {}): void =>
  tellMixPanel(event, {
    ...getKycStatusForMixpanelEvents(),
    ...properties,
  });
