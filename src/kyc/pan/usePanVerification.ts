import { useEffect, useEffectEvent, useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { dateFormats } from '@/constants/dates';
import { KYC_TYPE } from '@/constants/kyc';
import { ROUTES } from '@/constants/routes';
import { Logger } from '@/core/logger';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { convertDDMMYYYYToJSDate, modifyToFormat } from '@/utils/time';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { updateUserKYC } from '../kycApi';
import { refusalOf } from '../refusalOf';
import { useKycLottie } from '../useKycLottie';
import { useWorkCover } from '../useWorkCover';
import { type EntryPoint, flagOf } from './flaggedCards';
import { isSameDetails, type PanDetails, type ReadCard } from './panDetails';
import { type PanScreenError, readPanCard } from './readPanCard';
import { usePanReports } from './usePanReports';
import { useUploadCover } from './useUploadCover';

const textKeys = {
  uploading: 'KYC.Text.Lottie.UploadingPAN',
  verifying: 'KYC.Text.VerifyingPAN',
  error: 'Global.Text.GenericError',
} as const;

const toRequest = ({ panNumber, name, dob }: PanDetails) => ({
  docType: KYC_TYPE.PAN,
  panNumber,
  panUserName: name,
  dob: modifyToFormat(convertDDMMYYYYToJSDate(dob), dateFormats.YYYYMMDD),
});

/** Takes the picture of a card to a submitted PAN, by way of what the player corrects. */
export function usePanVerification() {
  const parameters = useScreenParameters<typeof ROUTES.PanVerification>();
  const { docData, kycMainSource } = parameters;
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const uploading = useUploadCover(texts.uploading);
  const verifying = useWorkCover(useKycLottie()?.panVerification, texts.verifying);
  const [card, setCard] = useState<ReadCard>();
  const [error, setError] = useState<PanScreenError>();
  const [form, setForm] = useState<EntryPoint>();
  const [isTypedByHand, setIsTypedByHand] = useState(false);
  const [isEdited, setIsEdited] = useState(false);
  const reports = usePanReports(parameters, { card, error, isTypedByHand });

  const read = useEffectEvent(async () => {
    const reading = await readPanCard(docData, reports.report, uploading.cover);
    if ('card' in reading) {
      setCard(reading.card);
      reports.cardRead(reading.card);
      return;
    }
    setError(reading.error);
    if (!reading.isTypingOffered) return;
    setIsTypedByHand(true);
    setForm('Manual Entry');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each picture is read once.
  useEffect(() => void read(), [docData]);

  /** Without a correction, the server's objection to the card stands. */
  const giveUpCard = () => {
    setForm(undefined);
    if (!card?.errorDetails) return;
    const { beErrorCode, message } = card.errorDetails;
    setError({ beCode: beErrorCode, message });
  };
  const save = (details: PanDetails) => {
    const isSameCard = card?.panNumber === details.panNumber && card.dob === details.dob;
    reports.detailsSaved(details);
    setCard({ ...details, errorDetails: isSameCard ? card.errorDetails : undefined });
    setIsEdited(!card || !isSameDetails(card, details));
    setError(undefined);
    setForm(undefined);
  };
  const edit = () => {
    setForm('Edit');
    reports.editPressed();
  };
  const submit = useOneAtATime(async () => {
    if (!card) return;
    // A server may have read less than the whole card.
    if (!card.panNumber || !card.name || !card.dob) return edit();
    reports.submitted(isEdited);
    try {
      await verifying.cover(() => dispatch(updateUserKYC(toRequest(card), true)));
      openScreen(ROUTES.KYC, { source: kycMainSource });
    } catch (errors) {
      const { code, message, errorCode = 0 } = refusalOf(errors);
      Logger.write('A PAN was not accepted', { code, message });
      setError({ beCode: errorCode, message: message || texts.error });
    }
  });

  return {
    docData,
    card,
    error,
    form,
    isUploading: uploading.sheet.isVisible,
    uploadSheet: { ...uploading.sheet, title: texts.uploading },
    isVerifying: verifying.isWorking,
    edit,
    save,
    giveUpCard,
    submit: () => void submit(),
    reports,
    confirmFlag: () => {
      reports.questionAnswered('yes');
      giveUpCard();
    },
    denyFlag: () => {
      reports.questionAnswered('no');
      setForm(flagOf(card)?.entryPoint ?? '');
    },
    retake: () => {
      reports.retakePressed();
      openScreen(ROUTES.KYC, { showUploadImageModal: true, source: kycMainSource });
    },
  };
}
