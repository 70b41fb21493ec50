/*
 * Recognises two refusals by the code of the first error; where `firstError` finds none, both give
 * false.
 */
import { CUSTOM_SERVER_ERROR_CODES } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';

export const isBlockedAPKSessionError = (errors: unknown): boolean =>
  firstError(errors)?.code === CUSTOM_SERVER_ERROR_CODES.BLOCKED_APK_SESSION_ERROR_CODE;

export const isCyberFraudUser = (permissionResult: unknown): boolean =>
  firstError(permissionResult)?.code === CUSTOM_SERVER_ERROR_CODES.CYBER_FRAUD_USER;
