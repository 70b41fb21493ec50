import { useRoute } from '@react-navigation/native';

/** With what other screens open the KYC screen. */
export interface KycRouteParameters {
  /** From where the player came; the screens behind this one hand it back. */
  source?: string;
  /** The player wants to send another picture of their PAN card. */
  showUploadImageModal?: boolean;
  /** The player wants to be paid in another way. */
  showBankVerifyMethodModal?: boolean;
}

const none: KycRouteParameters = {};

export const useKycRoute = (): KycRouteParameters =>
  (useRoute().params as KycRouteParameters | undefined) ?? none;
