/*
 * Holds the yes-or-no rules for what a player enters or uploads during KYC. The code checks share
 * one helper for length and pattern, and the age check compares a birth with a limit derived from
 * the server's time.
 */
import {
  IFSC_LENGTH,
  IFSCRegexKYCVerification,
  MINIMUM_AGE,
  PAN_LENGTH,
  PAN_REGEX_WITHOUT_GLOBAL_FLAG,
} from '@/constants/limits';
import { firstError } from '@/core/api/firstError';
import { serverNow } from '@/foundation/serverClock';
import type { Moment } from '@/utils/time';

type Text = string | null | undefined;

/**
 * Missing or empty text fails before the pattern is tried. A pattern given here must not be
 * global, since test would then carry its lastIndex into the next call.
 */
const fits = (text: Text, longest: number, pattern: RegExp): boolean =>
  !!text && text.length <= longest && pattern.test(text);

export const validatePanNumber = (pan: Text): boolean =>
  fits(pan, PAN_LENGTH, PAN_REGEX_WITHOUT_GLOBAL_FLAG);

/** The fourth letter tells whose number it is: P stands for a person. */
export const isPersonalPan = (pan: Text): boolean => pan?.[3]?.toUpperCase() === 'P';

export const validateIfscCode = (ifsc: Text): boolean =>
  fits(ifsc, IFSC_LENGTH, IFSCRegexKYCVerification);

export const checkImpsVerificationEntries = (
  account: Text,
  repeatedAccount: Text,
  ifsc: Text,
): boolean => !!account && account === repeatedAccount && validateIfscCode(ifsc);

export function latestBirthOfAdult(): Date {
  const date = new Date(serverNow());
  date.setFullYear(date.getFullYear() - MINIMUM_AGE);
  return date;
}

/**
 * The limit itself counts as under age. A missing birth becomes the start of 1970 and so yields
 * false, which means callers must check separately that a birth was given.
 */
export const isUserLessThan18Years = (birth?: Moment | null): boolean =>
  latestBirthOfAdult() <= new Date(birth ?? 0);

/**
 * The whole message must match, apart from its case; without an error the answer is false.
 */
export const checkIfPasswordProtectedErrFromUploadService = (errors: unknown): boolean =>
  firstError(errors)?.message.toLowerCase() === 'password protected file not allowed.';
