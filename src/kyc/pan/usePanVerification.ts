/*
 * Holds the state of the verification screen: the card as read or corrected, the error, and the
 * form with the reason it is open. An objection from the server first raises the question.
 * Answering yes, or closing it, turns the objection into the error, while answering no opens the
 * form. Saving replaces the card and clears the error, and submitting sends the card and returns
 * to the KYC screen once it is verified.
 */
import { useState } from 'react';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { dateFormats } from '@/constants/dates';
import { ROUTES } from '@/constants/routes';
import { Logger } from '@/core/logger';
import { useResourceController } from '@/locale';
import { reasonOf, tellUnsettled } from '@/utils/tellReason';
import { convertDDMMYYYYToJSDate, modifyToFormat } from '@/utils/time';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { refusalOf } from '../refusalOf';
import { useWorkCover } from '../useWorkCover';
import { verifyPan } from '../verifyDocuments';
import { type EntryPoint, flagOf } from './flaggedCards';
import { isSameDetails, type PanDetails } from './panDetails';
import { usePanCard } from './usePanCard';

const textKeys = { verifying: 'KYC.Text.VerifyingPAN' } as const;

/**
 * The card keeps its date day first for the form; verification gets it year first.
 */
const toPan = ({ dob, ...details }: PanDetails) => ({
  ...details,
  dob: modifyToFormat(convertDDMMYYYYToJSDate(dob), dateFormats.YYYYMMDD),
});

/** Takes the picture of a card to a submitted PAN, by way of what the player corrects. */
export function usePanVerification() {
  const parameters = useScreenParameters<typeof ROUTES.PanVerification>();
  const { docData, kycMainSource } = parameters;
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const verifying = useWorkCover('panVerification', texts.verifying);
  const [form, setForm] = useState<EntryPoint>();
  const [isEdited, setIsEdited] = useState(false);
  const { card, setCard, error, setError, reports, ...reading } = usePanCard(parameters, () =>
    setForm('Manual Entry'),
  );

  /** Without a correction, the server's objection to the card stands. */
  const giveUpCard = () => {
    setForm(undefined);
    // A card without an objection, or no card at all, leaves the error as it was, so closing the
    // form does no more than close it.
    if (!card?.errorDetails) return;
    const { beErrorCode, message } = card.errorDetails;
    // Setting the error also hides the question, which shows just while there is none.
    setError({ beCode: beErrorCode, message });
  };
  const save = (details: PanDetails) => {
    // Only the number and the date of birth can answer the objection. Changing the date from
    // 01/01/2010 to 01/01/2001 drops it; correcting the name alone keeps it, and the question
    // comes back once the form closes.
    const isSameCard = card?.panNumber === details.panNumber && card.dob === details.dob;
    reports.detailsSaved(details);
    setCard({ ...details, errorDetails: isSameCard ? card.errorDetails : undefined });
    // Details typed without a card count as edited.
    setIsEdited(!card || !isSameDetails(card, details));
    setError(undefined);
    setForm(undefined);
  };
  const edit = () => {
    setForm('Edit');
    reports.editPressed();
  };
  const showRefusal = (errors: unknown) => {
    const { code, errorCode = 0 } = refusalOf(errors);
    Logger.write('A PAN was not accepted', code);
    setError({ beCode: errorCode, message: reasonOf(errors) });
  };
  const submit = useOneAtATime(async () => {
    if (!card) return;
    // A server may have read less than the whole card.
    if (!card.panNumber || !card.name || !card.dob) return edit();
    // Reached just with all three fields filled; an incomplete card opens the form instead and no
    // submission is reported.
    reports.submitted(isEdited);
    const outcome = await verifying.cover(() => verifyPan(toPan(card), true));
    if (outcome.is === 'done') openScreen(ROUTES.KYC, { source: kycMainSource });
    else tellUnsettled(outcome, showRefusal);
  });

  return {
    docData,
    card,
    error,
    form,
    ...reading,
    verifyingSheet: verifying.sheet,
    edit,
    save,
    giveUpCard,
    submit: () => void submit(),
    reports,
    question: {
      isVisible:
        !!card?.errorDetails && !error && form === undefined && !reading.uploadSheet.isVisible,
      card,
      onAsk: reports.questionAsked,
      // Yes confirms that the doubted detail was read correctly, so the objection holds and the
      // card is given up.
      onYes: () => {
        reports.questionAnswered('yes');
        giveUpCard();
      },
      onNo: () => {
        reports.questionAnswered('no');
        // An objection without a flag gives '', which still opens the form. For this reason an
        // open form is told by comparing with undefined, not by truthiness.
        setForm(flagOf(card)?.entryPoint ?? '');
      },
      handleClose: giveUpCard,
    },
    retake: () => {
      reports.retakePressed();
      // The KYC screen gets the flag under which the next picture is reported as a reupload.
      openScreen(ROUTES.KYC, { showUploadImageModal: true, source: kycMainSource });
    },
  };
}
