import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { tellMixPanel } from '@/core/analytics';
import { MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';

/** With what the KYC screen opens this one. */
export interface PanRouteParameters {
  docData: PickedFile;
  uploadMethod?: string;
  /** The picture takes the place of an earlier one. */
  imageUploadModalShown: boolean;
  /** From where the player came to KYC. */
  kycMainSource?: string;
}

export type Report = (event: string, properties?: object) => void;

const { reupload, upload } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

/** Reports the steps of one picture on its way to a verified PAN. */
export const reporterFor =
  ({ docData, uploadMethod, imageUploadModalShown }: PanRouteParameters): Report =>
  (event, properties) =>
    tellMixPanel(event, {
      ...getKycPropertiesForMixpanelEvents(),
      source: imageUploadModalShown ? reupload : upload,
      uploadMethod,
      fileType: docData.type,
      ...properties,
    });
