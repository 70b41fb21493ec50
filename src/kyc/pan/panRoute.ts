import type { PickedFile } from '@/components/uploadSheet/pickedFile';

/** With what the KYC screen opens this one. */
export interface PanRouteParameters {
  docData: PickedFile;
  uploadMethod?: string;
  /** The picture takes the place of an earlier one. */
  imageUploadModalShown: boolean;
  /** From where the player came to KYC. */
  kycMainSource?: string;
}
