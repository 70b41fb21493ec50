import { DisplayNameEnforcementRegex, USER_NAME_CHAR_LIMIT } from '@/constants/limits';

/** Tells the name that a new account starts with from one that a player chose. */
export const isNameMatchingInvalidPattern = (name: string | null | undefined): boolean =>
  !!name && DisplayNameEnforcementRegex.test(name);

export function isValidNameLength(name: string): boolean {
  const { length } = name.trim();
  return length >= USER_NAME_CHAR_LIMIT.min && length <= USER_NAME_CHAR_LIMIT.max;
}
