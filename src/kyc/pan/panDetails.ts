import { dateFormats } from '@/constants/dates';
import { convertDDMMYYYYToJSDate, modifyToFormat } from '@/utils/time';
import { isPersonalPan, isUserLessThan18Years, validatePanNumber } from '../documentRules';
import type { ExtractedDocument } from '../kycRecords';

/** What stands on a PAN card, as the player may correct it. */
export interface PanDetails {
  panNumber: string;
  name: string;
  /** "31/01/1990" */
  dob: string;
}

export const nothingRead: PanDetails = { panNumber: '', name: '', dob: '' };

/** A card that was read, though the server does not take it as it is. */
type CardObjection = NonNullable<ExtractedDocument['errorDetails']>;

export interface ReadCard extends PanDetails {
  errorDetails?: CardObjection | null;
}

export const toReadCard = (read: ExtractedDocument): ReadCard => ({
  panNumber: read.panNumber ?? '',
  name: read.name ?? '',
  dob: read.dob ? modifyToFormat(read.dob, dateFormats.DDMMYYYY) : '',
  errorDetails: read.errorDetails,
});

export const isSameDetails = (a: PanDetails, b: PanDetails): boolean =>
  (Object.keys(nothingRead) as (keyof PanDetails)[]).every((field) => a[field] === b[field]);

/** Whether the details can be those of a player; the server compares them with the card. */
export function arePanDetailsComplete({ panNumber, name, dob }: PanDetails): boolean {
  const birth = convertDDMMYYYYToJSDate(dob);
  return (
    !!name &&
    validatePanNumber(panNumber) &&
    isPersonalPan(panNumber) &&
    !!birth &&
    !isUserLessThan18Years(birth)
  );
}
