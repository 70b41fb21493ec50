import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { KYC_TYPE } from '@/constants/kyc';
import { VOTER_ID_OCR_ERROR_COUNT_FOR_MANUAL_ENTRY } from '@/constants/limits';
import { extractDocumentDetails } from '@/kyc/kycApi';
import { addFileToForm } from '@/platform/files';
import { store } from '@/store';
import { getAddressVerificationReducer, getAppConfigFromStore } from '@/store/selectors';
import { uploadAddressDoc } from '../addressApi';
import type { AddressDetails } from '../addressReducer';
import { setVoterIdOcrErrorCount } from '../addressVerificationActions';

/** Front and back, in this order. */
export async function sendSides(sides: readonly PickedFile[]): Promise<void> {
  const form = new FormData();
  for (const { uri, name, type } of sides) await addFileToForm(form, 'file', { uri, name, type });
  const { addressDocUploadTimeout } = getAppConfigFromStore();
  await store.dispatch(uploadAddressDoc(KYC_TYPE.VOTER_ID, form, addressDocUploadTimeout));
}

/** Has the server read the card; nothing when it names no state, for then it proves nothing. */
export async function readCard(): Promise<AddressDetails | undefined> {
  const { addressDocExtractionTimeout } = getAppConfigFromStore();
  const { data } = await store.dispatch(
    extractDocumentDetails(KYC_TYPE.VOTER_ID, addressDocExtractionTimeout),
  );
  const details = data as AddressDetails | null;
  return details?.state ? details : undefined;
}

/** Counts a failed reading, and tells whether the player shall type the details instead. */
export function isToBeTyped(code: string): boolean {
  const { voterIdOcrErrorCodesForManualEntry: codes = [], voterIdOcrErrorCountForManualEntry } =
    getAppConfigFromStore();
  if (!codes.map(Number).includes(Number.parseInt(code, 10))) return false;
  const count = getAddressVerificationReducer().voterIdOcrErrorCount + 1;
  void store.dispatch(setVoterIdOcrErrorCount(count));
  return count >= (voterIdOcrErrorCountForManualEntry ?? VOTER_ID_OCR_ERROR_COUNT_FOR_MANUAL_ENTRY);
}
