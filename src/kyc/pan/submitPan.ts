/*
 * Sends the confirmed details of a PAN card to the server and turns a refusal into a returned
 * value. Undefined means accepted, so callers have to look at the result instead of catching.
 */
import { dateFormats } from '@/constants/dates';
import { KYC_TYPE } from '@/constants/kyc';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { store } from '@/store';
import { convertDDMMYYYYToJSDate, modifyToFormat } from '@/utils/time';
import { updateUserKYC } from '../kycApi';
import { refusalOf } from '../refusalOf';
import type { PanDetails } from './panDetails';
import type { PanScreenError } from './readPanCard';

/**
 * The details hold the date of birth day first, as in "31/01/1990", while the request wants it
 * year first.
 */
const toRequest = ({ panNumber, name, dob }: PanDetails) => ({
  docType: KYC_TYPE.PAN,
  panNumber,
  panUserName: name,
  dob: modifyToFormat(convertDDMMYYYYToJSDate(dob), dateFormats.YYYYMMDD),
});

/** Sends what the player confirmed, and tells why it was refused, if it was. */
export async function submitPan(details: PanDetails): Promise<PanScreenError | undefined> {
  try {
    await store.dispatch(updateUserKYC(toRequest(details), true));
    return undefined;
  } catch (errors) {
    // A refusal without an errorCode is given 0, and one with an empty message gets the generic
    // text below.
    const { code, message, errorCode = 0 } = refusalOf(errors);
    Logger.write('A PAN was not accepted', { code, message });
    return {
      beCode: errorCode,
      message: message || ResourceController.get('Global.Text.GenericError'),
    };
  }
}
