import { KYC_TYPE } from '@/constants/kyc';
import type { Recorded, Settled } from '@/foundation/http/settle';
import { store } from '@/store';
import { addUpi, getUserBanksList, updateUserKYC, verifyUpi } from './kycApi';
import type { UserKycStatus } from './kycRecords';
import { recordedAs, settleKyc } from './settleKyc';

interface Pan {
  panNumber: string;
  name: string;
  /** "1990-01-31" */
  dob: string;
}

export const verifyPan = ({ panNumber, name, dob }: Pan, isNewScreen = false): Promise<Settled> =>
  settleKyc(
    updateUserKYC({ docType: KYC_TYPE.PAN, panNumber, panUserName: name, dob }, isNewScreen),
    (kyc) => kyc.panNumber === panNumber.toUpperCase() && recordedAs(kyc.panStatus, kyc.panError),
  );

/** The record has one account; those for withdrawals stand in a list. */
async function findAccount(accountNumber: string, kyc: UserKycStatus): Promise<Recorded> {
  if (kyc.bankAccountNumber === accountNumber) return recordedAs(kyc.bankStatus, kyc.bankError);
  const { data } = await store.dispatch(getUserBanksList());
  return recordedAs(data.find((account) => account.accountNumber === accountNumber)?.kycStatus);
}

const findUpiId = (id: string, { upiId, upiStatus, upiError }: UserKycStatus): Recorded =>
  upiId === id && recordedAs(upiStatus, upiError);

export const verifyBankAccount = (
  bankAccountNumber: string,
  bankIFSC: string,
  isNewScreen = false,
): Promise<Settled> =>
  settleKyc(
    updateUserKYC({ docType: KYC_TYPE.BANK, bankAccountNumber, bankIFSC }, isNewScreen),
    (kyc) => findAccount(bankAccountNumber, kyc),
  );

export const verifyUpiId = (upiId: string, isNewScreen = false): Promise<Settled> =>
  settleKyc(verifyUpi({ upiId, consent: true }, isNewScreen), (kyc) => findUpiId(upiId, kyc));

/** Stands for a refusal in a reply that succeeds. */
const REFUSED_IN_REPLY = -1;

/** For withdrawals, beside the accounts that are there. */
export async function addUpiId(id: string): Promise<Settled> {
  const outcome = await settleKyc(addUpi(id), (kyc) => findUpiId(id, kyc));
  const reply = outcome.is === 'done' ? outcome.data : undefined;
  if (!reply?.errorCode) return outcome;
  const data = { errorCode: REFUSED_IN_REPLY };
  return { is: 'refused', errors: [{ code: '', message: reply.error ?? '', data }] };
}
