/*
 * Uploads the picture of a card, then asks the server for what stands on it, and turns the result
 * into a Reading. A failure of either step comes back as an error value instead of being thrown,
 * so callers branch on the presence of `card`. The upload must come first, because the extraction
 * request names just the document type and carries no picture. Counts of attempts and timeouts are
 * kept in the store, so they outlast a single call and decide when typing is offered.
 */
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { KYC_TYPE } from '@/constants/kyc';
import { OCR_TIMEOUT_COUNT_FOR_MANUAL_ENTRY } from '@/constants/limits';
import { OCR_TIMEOUT_ERROR_CODES } from '@/constants/serverCodes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { store } from '@/store';
import { getKycUIReducerFromState } from '@/store/selectors';
import { reasonOf } from '@/utils/tellReason';
import { checkIfPasswordProtectedErrFromUploadService } from '../documentRules';
import {
  extractDocumentDetails,
  setExtractPanDetailsErrorCount,
  setOcrTimeoutCount,
  setUploadPanImageCount,
} from '../kycApi';
import { refusalOf } from '../refusalOf';
import { uploadDocument } from '../uploadDocument';
import { type ReadCard, toReadCard } from './panDetails';

/** Why a card cannot be used. */
export interface PanScreenError {
  beCode?: number | string;
  message: string;
  /** The line broke: nothing is wrong with the picture. */
  isLost?: boolean;
}

export type Reading =
  | { card: ReadCard }
  /** After several failures the player may type what stands on the card. */
  | { error: PanScreenError; isTypingOffered?: boolean };

export type Report = (event: string, properties?: object) => void;

/** The app's own code, for reports. */
const UPLOAD_FAILED = 10005;

/**
 * The server's refusals arrive as an array of errors; anything else that was thrown counts as a
 * broken connection.
 */
const isLost = (failure: unknown): boolean => !Array.isArray(failure);

const { PanUploadInitiated, PanUploadFailed, PanUploadSuccessful, PanExtractionFailure } =
  ANALYTIC_EVENTS.MixPanel;

/** Sends the picture of a card and has the server read it; `cover` hides the screen meanwhile. */
export async function readPanCard(
  file: PickedFile,
  report: Report,
  cover: (work: () => Promise<Reading>) => Promise<Reading>,
): Promise<Reading> {
  // Counted before the upload starts, so an attempt that fails is counted as well.
  void store.dispatch(setUploadPanImageCount(getKycUIReducerFromState().uploadPanImageCount + 1));
  report(PanUploadInitiated);
  return cover(async () => {
    try {
      await uploadDocument(KYC_TYPE.PAN, file);
    } catch (failure) {
      // Returning here keeps the extraction from running when no new picture has arrived.
      return failUpload(failure, report);
    }
    report(PanUploadSuccessful);
    // Stands outside the try, so trouble with reading is not reported as a failed upload; extract
    // catches its own failures.
    return extract(report);
  });
}

function failUpload(failure: unknown, report: Report): Reading {
  const message = checkIfPasswordProtectedErrFromUploadService(failure)
    ? ResourceController.get('KYC.Text.PasswordProtectedError')
    : reasonOf(failure);
  report(PanUploadFailed, { errorReason: message });
  return { error: { beCode: UPLOAD_FAILED, message, isLost: isLost(failure) } };
}

async function extract(report: Report): Promise<Reading> {
  try {
    const { data } = await store.dispatch(extractDocumentDetails(KYC_TYPE.PAN));
    return { card: toReadCard(data) };
  } catch (errors) {
    return failExtraction(errors, report);
  }
}

function failExtraction(errors: unknown, report: Report): Reading {
  const { code, message, errorCode } = refusalOf(errors);
  const counts = getKycUIReducerFromState();
  // Worked out once from the state before the dispatch, so store and report agree: after 2 earlier
  // failures, 3 is both stored and reported.
  const extractionAttempt = counts.extractPanDetailsErrorCount + 1;
  const unreadableCount = counts.ocrTimeoutCount + 1;
  void store.dispatch(setExtractPanDetailsErrorCount(extractionAttempt));
  // Each failure raises the attempt count above, but just the listed codes raise the stored count
  // of timeouts.
  if (OCR_TIMEOUT_ERROR_CODES.includes(code)) {
    void store.dispatch(setOcrTimeoutCount(unreadableCount));
  }
  const errorReason = reasonOf(errors);
  Logger.write('A PAN card could not be read', { code, message });
  report(PanExtractionFailure, { errorReason, extractionAttempt });
  return {
    error: { beCode: errorCode, message: errorReason, isLost: isLost(errors) },
    isTypingOffered: unreadableCount >= OCR_TIMEOUT_COUNT_FOR_MANUAL_ENTRY,
  };
}
