import { KYC_STATUS } from '@/constants/serverCodes';
import type { UserKycStatus } from '@/kyc/kycRecords';
import { isInProcess } from '@/utils/kycStatusHelpers';

/** Whether the server has all that it needs. A refused document waits to be sent anew. */
export const isAddressSent = ({ addressData }: UserKycStatus): boolean =>
  isInProcess(addressData?.status) || addressData?.status === KYC_STATUS.verified;
