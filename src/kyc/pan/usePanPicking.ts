/*
 * Leads from the choice of a source to the verification screen. A press on a way goes through
 * `choose`, which settles permission, then `pickBy`, which fetches the file, then `take`, which
 * remembers it and either shows a preview or goes straight on to `verify`. A photo recovered by
 * useLostPhoto joins the same path at `take`. Failures end in a report, and a failed pick also
 * shows a toast.
 */
import { useRef, useState } from 'react';
import { forgetFile } from '@/components/uploadSheet/filesInUse';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { useLostPhoto } from '@/components/uploadSheet/useLostPhoto';
import { useOpenScreen } from '@/components/useOpenScreen';
import { FILE_TYPES } from '@/constants/common';
import { UPLOAD_METHODS } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';
import type { KycRouteParameters } from '../kycRoute';
import { mayUse, type UploadMethod, useWayPresses, type Way, whyNothing } from '../pictureWays';
import { photographCard } from './photographCard';

const { PanSourceSelectionLoaded, PanSourceSelectionFailure, PanSelected } =
  ANALYTIC_EVENTS.MixPanel;

const step = 'PAN card';

/** Brings the picture of a PAN card from the phone to its verification. */
export function usePanPicking({ source: kycMainSource, showUploadImageModal }: KycRouteParameters) {
  const openScreen = useOpenScreen();
  const [isSourceOpen, setIsSourceOpen] = useState(false);
  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  const [picked, setPicked] = useState<PickedFile>();
  // A ref, because `verify` may run in the same pass as `take` and must already see the new
  // method; state would still hold the one from the last render.
  const uploadMethod = useRef<UploadMethod>(undefined);

  const report = (event: string, method: UploadMethod, properties = {}) => {
    const { upload, reupload } = MIX_PANEL_ACTION_VALUE_CONSTANTS;
    tellMixPanel(event, {
      ...getKycPropertiesForMixpanelEvents(),
      source: showUploadImageModal ? reupload : upload,
      uploadMethod: method,
      ...properties,
    });
  };

  const verify = (docData: PickedFile | undefined) => {
    // Nothing may have been picked yet when the preview calls this.
    if (!docData) return;
    setIsPreviewOpen(false);
    openScreen(ROUTES.PanVerification, {
      docData,
      imageUploadModalShown: !!showUploadImageModal,
      uploadMethod: uploadMethod.current,
      kycMainSource,
    });
  };

  const take = (file: PickedFile, method: UploadMethod) => {
    uploadMethod.current = method;
    setPicked(file);
    // A PDF skips the preview. The file is handed over directly, since `picked` does not change
    // until the next render.
    if (file.type === FILE_TYPES.pdf) verify(file);
    else setIsPreviewOpen(true);
    report(PanSelected, method, { fileType: file.type });
  };
  useLostPhoto(step, (photo) => take(photo, UPLOAD_METHODS.camera));

  const pickBy = async (way: Way) => {
    const { method, pick, logContext } = way;
    // Closed before the camera or picker opens, so the sheet is gone whether the pick succeeds or
    // fails.
    setIsSourceOpen(false);
    try {
      // The camera goes through photographCard instead of the way's own `pick`, so that the end of
      // the app's window is noticed while the camera is open.
      const file = await (method === UPLOAD_METHODS.camera ? photographCard(step) : pick());
      Logger.write('A document was chosen', logContext, { type: file.type, size: file.size });
      take(file, method);
    } catch (error) {
      Logger.write('No document was chosen', logContext, error);
      // A file that was picked but cannot be used gets its own text; other failures get the
      // general text of the way.
      const message = ResourceController.get(whyNothing(way, error));
      ToastMessage({ message, duration: TOAST_DURATIONS.LONG });
      report(PanSourceSelectionFailure, method, { errorReason: 'unable to initialize' });
    }
  };

  /** One that is used leaves with the screen of its verification. */
  const leavePreview = () => {
    setIsPreviewOpen(false);
    // A picture that is turned down is released here.
    if (picked) void forgetFile(picked);
  };

  const choose = async (way: Way) => {
    // Picking is not awaited, so the report below goes out without waiting for a file. After a
    // refused permission both reports are sent, the failure first.
    if (await mayUse(way)) void pickBy(way);
    else report(PanSourceSelectionFailure, way.method, { errorReason: 'no permission' });
    report(PanSourceSelectionLoaded, way.method);
  };

  return {
    openSource: () => setIsSourceOpen(true),
    source: {
      isVisible: isSourceOpen,
      handleClose: () => setIsSourceOpen(false),
      ...useWayPresses(choose),
    },
    preview: {
      isVisible: isPreviewOpen,
      file: picked,
      onBack: leavePreview,
      onRetake: () => {
        // The rejected picture is let go before the player chooses a source again.
        leavePreview();
        setIsSourceOpen(true);
      },
      onUse: () => verify(picked),
    },
  };
}
