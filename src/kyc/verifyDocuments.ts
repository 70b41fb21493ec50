import { KYC_TYPE } from '@/constants/kyc';
import { KYC_STATUS } from '@/constants/serverCodes';
import { type Recorded, type Settled, settleState } from '@/foundation/http/settle';
import { store } from '@/store';
import { isAccepted } from '@/utils/kycStatusHelpers';
import { addUpi, fetchVpaList, getUserBanksList, updateUserKYC, verifyUpi } from './kycApi';
import type { UserKycStatus } from './kycRecords';
import { settleKyc } from './settleKyc';

/** The same number under another IFSC is another account. */
const bankAccount = (accountNumber: string, ifsc?: string): string =>
  `${accountNumber} ${ifsc}`.toUpperCase();

/** The three documents of the record, each with fields of its own. */
const fieldsOf = {
  pan: ({ panNumber, panStatus, panError, panUpdatedAt }: UserKycStatus) =>
    [panNumber, panStatus, panError, panUpdatedAt] as const,
  bank: ({ bankStatus, bankError, bankUpdatedAt, ...bank }: UserKycStatus) =>
    [
      bankAccount(bank.bankAccountNumber, bank.bankIFSC),
      bankStatus,
      bankError,
      bankUpdatedAt,
    ] as const,
  upi: ({ upiId, upiStatus, upiError, upiUpdatedAt }: UserKycStatus) =>
    [upiId, upiStatus, upiError, upiUpdatedAt] as const,
};

/** Finds a document by its number. One that was refused before may have been sent with other details. */
const findDocument =
  (kind: keyof typeof fieldsOf, wanted: string) =>
  (record: UserKycStatus, before: UserKycStatus): Recorded => {
    const [number, status, error, updatedAt] = fieldsOf[kind](record);
    if (number !== wanted) return false;
    const isNew = updatedAt !== fieldsOf[kind](before)[3];
    if (status !== KYC_STATUS.rejected || !isNew) return isAccepted(status);
    return [{ code: error?.code ?? '', message: error?.message ?? '' }];
  };

interface Pan {
  panNumber: string;
  name: string;
  /** "1990-01-31" */
  dob: string;
}

export const verifyPan = ({ panNumber, name, dob }: Pan, isNewScreen = false): Promise<Settled> =>
  settleKyc(
    updateUserKYC({ docType: KYC_TYPE.PAN, panNumber, panUserName: name, dob }, isNewScreen),
    findDocument('pan', panNumber.toUpperCase()),
  );

export const verifyBankAccount = (
  bankAccountNumber: string,
  bankIFSC: string,
  isNewScreen = false,
): Promise<Settled> => {
  const wanted = bankAccount(bankAccountNumber, bankIFSC);
  return settleKyc(
    updateUserKYC({ docType: KYC_TYPE.BANK, bankAccountNumber, bankIFSC }, isNewScreen),
    async (...records) => {
      const recorded = findDocument('bank', wanted)(...records);
      if (recorded) return recorded;
      // The record has one account; those for withdrawals stand in a list.
      const { data } = await store.dispatch(getUserBanksList({ isQuiet: true }));
      return data.some(
        ({ accountNumber, ifsc, kycStatus }) =>
          bankAccount(accountNumber, ifsc) === wanted && isAccepted(kycStatus),
      );
    },
  );
};

export const verifyUpiId = (upiId: string, isNewScreen = false): Promise<Settled> =>
  settleKyc(verifyUpi({ upiId, consent: true }, isNewScreen), findDocument('upi', upiId));

/** Stands for a refusal in a reply that succeeds. */
const REFUSED_IN_REPLY = -1;

async function sendUpiId(id: string) {
  const reply = await store.dispatch(addUpi(id));
  if (!reply.data?.errorCode) return reply;
  const data = { errorCode: REFUSED_IN_REPLY };
  return [{ code: '', message: reply.data.error ?? '', data }];
}

/** For withdrawals, beside the accounts that are there. The record of KYC need not know of it. */
export const addUpiId = (id: string): Promise<Settled> =>
  settleState(sendUpiId(id), async () => {
    const { data } = await store.dispatch(fetchVpaList());
    return data.some(({ accountNumber }) => accountNumber === id);
  });
