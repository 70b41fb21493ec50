import { persistDocument } from '@/address/addressApi';
import {
  setUserAddressVerificationExtractDetails,
  setUserAddressVerificationGeoState,
} from '@/address/addressVerificationActions';
import { isAddressSent } from '@/address/isAddressSent';
import { readCard, sendSides } from '@/address/voterId/readVoterId';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { KYC_TYPE } from '@/constants/kyc';
import { settleKyc } from '@/kyc/settleKyc';
import { uploadDocument } from '@/kyc/uploadDocument';
import { redeemCode } from '@/shell/login/code/redeemCode';
import { USER_NUMBER_ENTER_TYPES } from '@/shell/login/loginConstants';
import { logInByPhone } from '@/shell/login/number/logInByPhone';
import { store } from '@/store';

// The road of somebody who is new here, and of their documents.

/** Asks for the code that lets a number in; tells whether the app went on to where it is entered. */
export async function enterNumber(number: string, referralCode?: string): Promise<boolean> {
  let hasGoneOn = false;
  const navigate = () => {
    hasGoneOn = true;
  };
  const navigation = { navigate, goBack: () => {}, current: '@ROUTES/LoginScreen' } as const;
  const entryType = USER_NUMBER_ENTER_TYPES.manually;
  await logInByPhone({ number, referralCode, isByPlayer: true, entryType, navigation });
  return hasGoneOn;
}

export const enterCode = (number: string, code: string) => redeemCode(number, code, '');

export { verifyBankAccount, verifyPan } from '@/kyc/verifyDocuments';

const pictureOf = (name: string): PickedFile => ({ name, type: 'image/png', uri: name, size: 4 });

const isDone = (work: Promise<unknown>): Promise<boolean> =>
  work.then(
    () => true,
    () => false,
  );

export const sendPanCard = (name: string) => isDone(uploadDocument(KYC_TYPE.PAN, pictureOf(name)));

/** Has both sides of a voter id read, for the form that shows what stands on it. */
export async function readVoterId(): Promise<boolean> {
  if (!(await isDone(sendSides([pictureOf('front.png'), pictureOf('back.png')])))) return false;
  const details = await readCard().catch(() => undefined);
  if (!details) return false;
  await store.dispatch(setUserAddressVerificationGeoState(details.state ?? ''));
  await store.dispatch(setUserAddressVerificationExtractDetails(details));
  return true;
}

export const confirmAddress = () => settleKyc(persistDocument(), isAddressSent);
