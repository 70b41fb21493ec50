/*
 * Gathers the analytics of the verification screen in one place. Most events pass through
 * `report`, which adds the player's KYC properties and where the picture came from, and lets the
 * properties of the event itself override these. The returned functions are called by the screen's
 * steps and draw on the card, error and typing state of the latest render. A new error is the
 * exception: an effect reports it without being called.
 */
import { useEffect, useEffectEvent } from 'react';
import { KYC_VERIFY_NEW_UI_ERROR_CODES } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { getKycUIReducerFromState } from '@/store/selectors';
import { getKycPropertiesForMixpanelEvents } from '@/utils/kycStatusHelpers';
import { type EntryPoint, flagOf } from './flaggedCards';
import type { PanDetails, ReadCard } from './panDetails';
import type { PanRouteParameters } from './panRoute';
import type { PanScreenError, Report } from './readPanCard';

const events = ANALYTIC_EVENTS.MixPanel;
const { businessPan, minorPan } = KYC_VERIFY_NEW_UI_ERROR_CODES.extractPanDetails;

interface Situation {
  card?: ReadCard;
  error?: PanScreenError;
  isTypedByHand: boolean;
}

const { reupload, upload } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

/** Reports the steps of one picture on its way to a verified PAN. */
const reporterFor =
  ({ docData, uploadMethod, imageUploadModalShown }: PanRouteParameters): Report =>
  (event, properties) =>
    tellMixPanel(event, {
      ...getKycPropertiesForMixpanelEvents(),
      source: imageUploadModalShown ? reupload : upload,
      uploadMethod,
      fileType: docData.type,
      ...properties,
    });

/** What the product's makers learn about a player on the way to a verified PAN. */
export function usePanReports(parameters: PanRouteParameters, situation: Situation) {
  const { card, error, isTypedByHand } = situation;
  const report = reporterFor(parameters);
  // Takes the card as an argument because `cardRead` runs before a render has seen the new card.
  // Without a card the result is personal and not minor, since an absent code equals neither of
  // the two.
  const reading = (of: ReadCard | undefined) => ({
    isMinor: of?.errorDetails?.code === minorPan,
    isPersonal: of?.errorDetails?.code !== businessPan,
    extractionSuccessful: !isTypedByHand,
    manualEntryFlow: isTypedByHand,
    manualEntryReason: isTypedByHand ? 'OCR-timeout' : 'Edit',
  });
  // Reads the store at the time of the call, as a failed reading may have raised the count since
  // the last render.
  const unreadableCards = () => ({ ocrTimeoutCount: getKycUIReducerFromState().ocrTimeoutCount });
  const flag = flagOf(card);

  // An effect event, so the effect below depends on the error alone and a render that changes
  // something else does not report the same failure twice.
  const failed = useEffectEvent(({ message, beCode }: PanScreenError) =>
    report(events.PANVerificationFailureScreenLoaded, {
      failureReason: message,
      failureErrorCode: beCode,
      status: 'failed',
      resolutionAction: 'reupload',
    }),
  );
  useEffect(() => {
    if (error) failed(error);
  }, [error]);

  return {
    report,
    cardRead: (read: ReadCard) => {
      report(events.ViewExtractedPanDetailsLoaded, { ...reading(read), ...unreadableCards() });
      // Looked up from the argument, because `flag` above still belongs to the card of the last
      // render.
      const found = flagOf(read);
      if (found) report(found.readEvent, { editedDetails: false });
    },
    // The question can also be shown for an objection that has no flag; then nothing is reported.
    questionAsked: () => {
      if (flag) report(flag.askedEvent, { editedDetails: false });
    },
    questionAnswered: (selection: 'yes' | 'no') => {
      if (flag) report(flag.answeredEvent, { selection });
    },
    editPressed: () => report(events.EditExtractedPanDetailsCTAClicked),
    formOpened: (entryPoint: EntryPoint) =>
      report(events.EditExtractedPanDetailsLoaded, { ...reading(card), entryPoint }),
    // Compares with the card as it was before the save. If the details were typed with no card
    // read, all three fields count as edited.
    detailsSaved: (details: PanDetails) =>
      report(events.SaveEditedPanDetailsClicked, {
        ...reading(card),
        ...unreadableCards(),
        panNumberEdited: details.panNumber !== card?.panNumber,
        dobEdited: details.dob !== card?.dob,
        nameEdited: details.name !== card?.name,
      }),
    retakePressed: () =>
      report(events.ChangePANCTAClicked, { editedDetails: false, disabledReason: error?.message }),
    submitted: (editedDetails: boolean) =>
      report(events.VerifyPanSubmittedCTAClicked, { editedDetails }),
    // Bypasses `report`, so this event carries no source, upload method or file type.
    exitAnswered: (selection: 'continue' | 'cancel') =>
      tellMixPanel(events.PANBackCTAPopUpUserResponse, {
        ...getKycPropertiesForMixpanelEvents(),
        selection,
        panVerificationFailureReason: error?.message ?? '',
      }),
  };
}
