/*
 * Maps the error code that the server sets on a read card to what the app does about it: the field
 * it puts in doubt, the texts of the question, the entry point of the form and the events to
 * report. The lookup goes by the code alone, so a card with some other objection has no flag, and
 * callers must cope with undefined.
 */
import { KYC_VERIFY_NEW_UI_ERROR_CODES } from '@/constants/serverCodes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import type { PanDetails, ReadCard } from './panDetails';

const { businessPan, minorPan } = KYC_VERIFY_NEW_UI_ERROR_CODES.extractPanDetails;
const events = ANALYTIC_EVENTS.MixPanel;

/** Why the form for the details is open, as reports call it. */
export type EntryPoint = 'Edit' | 'Business PAN' | 'Minor PAN' | 'Manual Entry' | '';

/** A detail that speaks against a card, if it was read right. */
interface Flag {
  doubted: keyof PanDetails;
  textKeys: { title: string; question: string };
  entryPoint: EntryPoint;
  readEvent: string;
  askedEvent: string;
  answeredEvent: string;
}

const flags: Record<string, Flag> = {
  [businessPan]: {
    doubted: 'panNumber',
    textKeys: { title: 'KYC.Text.ConfirmPan', question: 'KYC.Text.ConfirmPanConfirmation' },
    entryPoint: 'Business PAN',
    readEvent: events.OCRResponseBusinessPANDetected,
    askedEvent: events.BusinessPANNumberConfirmPopUpLoaded,
    answeredEvent: events.BusinessPANNumberConfirmClicked,
  },
  [minorPan]: {
    doubted: 'dob',
    textKeys: { title: 'KYC.Text.ConfirmDOB', question: 'KYC.Text.ConfirmDOBConfirmation' },
    entryPoint: 'Minor PAN',
    readEvent: events.OCRResponseMinorPANDetected,
    askedEvent: events.MinorPANDOBConfirmPopUpLoaded,
    answeredEvent: events.MinorPANDOBConfirmClicked,
  },
};

/**
 * With no card yet, or with errorDetails null or absent, the key looked up is undefined.
 */
export const flagOf = (card?: ReadCard): Flag | undefined =>
  lookUp(flags, card?.errorDetails?.code);
