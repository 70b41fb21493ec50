import {
  IFSC_LENGTH,
  IFSCRegexKYCVerification,
  MINIMUM_AGE,
  PAN_LENGTH,
  PAN_REGEX_WITHOUT_GLOBAL_FLAG,
} from '@/constants/limits';
import { CUSTOM_SERVER_ERROR_CODES, KYC_STATUS } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import type { Moment } from './time';

type Text = string | null | undefined;

const fits = (text: Text, longest: number, pattern: RegExp): boolean =>
  !!text && text.length <= longest && pattern.test(text);

export const validatePanNumber = (pan: Text): boolean =>
  fits(pan, PAN_LENGTH, PAN_REGEX_WITHOUT_GLOBAL_FLAG);

/** The fourth letter tells whose number it is: P stands for a person. */
export const isPersonalPan = (pan: Text): boolean => pan?.[3]?.toUpperCase() === 'P';

export const validateIfscCode = (ifsc: Text): boolean =>
  fits(ifsc, IFSC_LENGTH, IFSCRegexKYCVerification);

export const validVoterId = (voterId: Text): boolean => /^[a-z0-9]{10}$/i.test(voterId ?? '');

export const checkImpsVerificationEntries = (
  account: Text,
  repeatedAccount: Text,
  ifsc: Text,
): boolean => !!account && account === repeatedAccount && validateIfscCode(ifsc);

export function isUserLessThan18Years(birth?: Moment | null): boolean {
  const latestBirth = new Date();
  latestBirth.setFullYear(latestBirth.getFullYear() - MINIMUM_AGE);
  return latestBirth <= new Date(birth ?? 0);
}

/** 98xxxx3210 */
export const getMaskedMobileNumber = (mobile: string): string =>
  `${mobile.slice(0, 2)}xxxx${mobile.slice(6, 10)}`;

/** Players and analytics never see a table's real id. */
export const getMaskedGameId = (id: number | string): number => Number(id) * 2;

export const getMaskedTournamentId = getMaskedGameId;

export const isBlockedAPKSessionError = (errors: unknown): boolean =>
  firstError(errors)?.code === CUSTOM_SERVER_ERROR_CODES.BLOCKED_APK_SESSION_ERROR_CODE;

export const isCyberFraudUser = (permissionResult: unknown): boolean =>
  firstError(permissionResult)?.code === CUSTOM_SERVER_ERROR_CODES.CYBER_FRAUD_USER;

export const checkIfPasswordProtectedErrFromUploadService = (errors: unknown): boolean =>
  firstError(errors)?.message.toLowerCase() === 'password protected file not allowed.';

/** Bank accounts have numbers, UPI ids an "@". */
export const isUpiAccount = (account = ''): boolean => account.includes('@');

export const getBankNameFromIfsc = (ifsc = ''): string => ifsc.slice(0, 4);

/** The bank's entry among those that are down. */
export const isSelectedBankDown = <Bank extends { label: string }>(
  downBanks: readonly Bank[],
  ifsc: string,
): Bank | undefined => downBanks.find(({ label }) => label === getBankNameFromIfsc(ifsc));

/** What to call the bank of an account: banks that are down have a name, all have the IFSC's letters. */
export const getBankName = (
  downBanks: readonly { label: string; name: string }[],
  ifsc: string,
): string => isSelectedBankDown(downBanks, ifsc)?.name || getBankNameFromIfsc(ifsc);

export const getVerifiedBankAccountCount = (accounts: readonly { kycStatus: number }[]): number =>
  accounts.filter(({ kycStatus }) => kycStatus === KYC_STATUS.verified).length;
