import { useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useKycLottie } from '../useKycLottie';
import { useWorkCover } from '../useWorkCover';
import { type EntryPoint, flagOf } from './flaggedCards';
import { isSameDetails, type PanDetails } from './panDetails';
import { submitPan } from './submitPan';
import { usePanCard } from './usePanCard';

const textKeys = { verifying: 'KYC.Text.VerifyingPAN' } as const;

/** Takes the picture of a card to a submitted PAN, by way of what the player corrects. */
export function usePanVerification() {
  const parameters = useScreenParameters<typeof ROUTES.PanVerification>();
  const { docData, kycMainSource } = parameters;
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const verifying = useWorkCover(useKycLottie()?.panVerification, texts.verifying);
  const [form, setForm] = useState<EntryPoint>();
  const [isEdited, setIsEdited] = useState(false);
  const { card, setCard, error, setError, reports, uploadSheet } = usePanCard(parameters, () =>
    setForm('Manual Entry'),
  );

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
    const refusal = await verifying.cover(() => submitPan(card));
    if (refusal) setError(refusal);
    else openScreen(ROUTES.KYC, { source: kycMainSource });
  });

  return {
    docData,
    card,
    error,
    form,
    uploadSheet,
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
