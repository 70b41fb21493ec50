import type { UserKycStatus } from '@/kyc/kycRecords';
import { isAccepted } from '@/utils/kycStatusHelpers';

/** Whether the server has all that it needs. A refused document waits to be sent anew. */
export const isAddressSent = ({ addressData }: UserKycStatus): boolean =>
  isAccepted(addressData?.status);
