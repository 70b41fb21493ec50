/** With what other screens open the KYC screen. */
export interface KycRouteParameters {
  /** From where the player came; the screens behind this one hand it back. */
  source?: string;
  /** The player wants to send another picture of their PAN card. */
  showUploadImageModal?: boolean;
  /** The player wants to be paid in another way. */
  showBankVerifyMethodModal?: boolean;
  /** The step with which the older screen begins. */
  tab?: string;
  /** A deposit waits for the player's details. */
  showAddCashLimitComplianceMsg?: boolean;
}
