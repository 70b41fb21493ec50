import { KYC_STATUS } from '@/constants/serverCodes';

/** Bank accounts have numbers, UPI ids an "@". */
export const isUpiAccount = (account = ''): boolean => account.includes('@');

export const getBankNameFromIfsc = (ifsc = ''): string => ifsc.slice(0, 4);

/** The bank's entry among those that are down. An entry without a label stands for no bank. */
export const isSelectedBankDown = <Bank extends { label: string }>(
  downBanks: readonly Bank[],
  ifsc: string,
): Bank | undefined =>
  downBanks.find(({ label }) => label !== '' && label === getBankNameFromIfsc(ifsc));

/** What to call the bank of an account: banks that are down have a name, all have the IFSC's letters. */
export const getBankName = (
  downBanks: readonly { label: string; name: string }[],
  ifsc: string,
): string => isSelectedBankDown(downBanks, ifsc)?.name || getBankNameFromIfsc(ifsc);

export const getVerifiedBankAccountCount = (accounts: readonly { kycStatus?: number }[]): number =>
  accounts.filter(({ kycStatus }) => kycStatus === KYC_STATUS.verified).length;

/** 98xxxx3210, the number that gets the code for a withdrawal. */
export const getMaskedMobileNumber = (mobile: string): string =>
  `${mobile.slice(0, 2)}xxxx${mobile.slice(6, 10)}`;
