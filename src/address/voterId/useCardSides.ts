import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFilesInUse } from '@/components/uploadSheet/filesInUse';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { useLostPhoto } from '@/components/uploadSheet/useLostPhoto';
import { FILE_TYPES } from '@/constants/common';
import { KYC_DOC_SIDE, UPLOAD_METHODS } from '@/constants/kyc';
import { TOAST_DURATIONS } from '@/constants/timing';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import { mayUse, type UploadMethod, useWayPresses, type Way, whyNothing } from '@/kyc/pictureWays';
import ResourceController from '@/locale';
import { reportStep } from '../verificationReports';

const events = ANALYTIC_EVENTS.MixPanel;

/** The front is 0, the back 1. */
type Side = 0 | 1;
const sideNames = [KYC_DOC_SIDE.front, KYC_DOC_SIDE.back] as const;
const steps = ['Front of the voter id', 'Back of the voter id'] as const;

/** Brings the pictures of both sides of a card from the phone. */
export function useCardSides(onPicked: () => void) {
  const [sides, setSides] = useState<readonly [PickedFile?, PickedFile?]>([]);
  const [side, setSide] = useState<Side>(0);
  const [isSourceOpen, setIsSourceOpen] = useState(false);
  const [isPreviewOpen, setIsPreviewOpen] = useState(false);
  const uploadMethod = useRef<UploadMethod>(undefined);
  useFilesInUse(sides);
  const fileType = [sides[0]?.type ?? '', sides[1]?.type ?? ''];
  const docSide = sideNames[side];

  useEffect(() => {
    if (isSourceOpen) reportStep(events.DocumentUploadSourceSelectionPopUpLoaded, { docSide });
  }, [isSourceOpen, docSide]);

  const reportProperties = () => ({ uploadMethod: uploadMethod.current, fileType });
  const reportPreview = useEffectEvent(() =>
    reportStep(events.DocumentPreviewScreenLoaded, reportProperties()),
  );
  useEffect(() => {
    if (isPreviewOpen) reportPreview();
  }, [isPreviewOpen]);

  const take = (file: PickedFile, taken: Side, method: UploadMethod) => {
    uploadMethod.current = method;
    setSides(([front, back]) => (taken === 0 ? [file, back] : [front, file]));
    onPicked();
    if (file.type !== FILE_TYPES.pdf) setIsPreviewOpen(true);
  };
  const takeLost = (taken: Side) => (photo: PickedFile) => {
    setSide(taken);
    take(photo, taken, UPLOAD_METHODS.camera);
  };
  useLostPhoto(steps[0], takeLost(0));
  useLostPhoto(steps[1], takeLost(1));

  const pickBy = async (way: Way) => {
    const { method, pick } = way;
    setIsSourceOpen(false);
    try {
      const file = await pick(steps[side]);
      Logger.write('A side of a voter id was chosen', { type: file.type, size: file.size });
      take(file, side, method);
    } catch (failure) {
      Logger.write('No side of a voter id was chosen', failure);
      const message = ResourceController.get(whyNothing(way, failure));
      ToastMessage({ message, duration: TOAST_DURATIONS.LONG });
      reportStep(events.DocumentSourceSelectionFailure, {
        docSide,
        uploadMethod: method,
        error: failure instanceof Error ? failure.message : undefined,
      });
    }
  };
  const choose = async (way: Way) => {
    if (await mayUse(way)) await pickBy(way);
  };
  const leavePreview = (action: 'retake' | 'useImage') => {
    setIsPreviewOpen(false);
    setIsSourceOpen(action === 'retake');
    reportStep(events.DocumentPreviewScreenCTAClicked, { action });
  };
  return {
    sides,
    forgetSides: () => setSides([]),
    reportProperties,
    askFor: (asked: Side) => {
      setSide(asked);
      setIsSourceOpen(true);
      reportStep(events.AddressDocUploadCTAClicked, { docSide: asked });
    },
    source: {
      isVisible: isSourceOpen,
      handleClose: () => setIsSourceOpen(false),
      ...useWayPresses(choose),
    },
    preview: {
      isVisible: isPreviewOpen,
      file: sides[side],
      onBack: () => setIsPreviewOpen(false),
      onRetake: () => leavePreview('retake'),
      onUse: () => leavePreview('useImage'),
    },
  };
}
