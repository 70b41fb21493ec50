import type { CallerIdentity } from '@/platform/callerIdentity';
import {
  CLEAR_GEN_OTP_RESULT,
  GENERATE_OTP,
  LOGOUT_SESSION,
  RESET_VALIDATE_OTP,
  SET_LOGIN_USERNAME,
  VALIDATE_OTP,
  VALIDATE_TRUE_PROFILE,
} from '../actionTypes';
import { apiCreator, promiseCreator, withCatch } from './apiCreator';

const BY_TEXT_MESSAGE = 5;
const ENTERED_AT_LOGIN = 4;

// Whoever sends one of these tells the player what became of it.
const post = <Data>(action: string, url: string, body?: object, headers?: Record<string, string>) =>
  apiCreator<Data>({
    action,
    url,
    method: 'POST',
    body,
    headers,
    isQuiet: true,
    extraParams: withCatch,
  });

export const setLoginUsername = (mobileNumber: string) =>
  promiseCreator({ type: SET_LOGIN_USERNAME, payload: { mobileNumber } });

export const generateOtp = (mobile: string) =>
  post(GENERATE_OTP, '/auth/generateOtp', { mobile, verificationChannel: BY_TEXT_MESSAGE });

export const validateOtp = (
  mobile: string,
  otp: string,
  referralCode: string | null,
  headers: Record<string, string>,
) =>
  post<{ userId: number }>(
    VALIDATE_OTP,
    '/auth/otpLogin',
    {
      mobile,
      verificationChannel: BY_TEXT_MESSAGE,
      otp,
      referralCode,
      referralChannel: ENTERED_AT_LOGIN,
    },
    headers,
  );

export const resetValidateOtpData = () =>
  promiseCreator({ type: RESET_VALIDATE_OTP, payload: undefined });

export const clearGenerateOtpResult = () =>
  promiseCreator({ type: CLEAR_GEN_OTP_RESULT, payload: undefined });

/** What the caller-identity service vouches for. Only the server can tell whether it is genuine. */
const proof = ({ payload, signature, signatureAlgorithm }: CallerIdentity) => ({
  payload,
  signature,
  signatureAlgorithm,
});

interface VerifiedProfile {
  /** With the country's prefix. */
  phoneNumber: string;
  firstName?: string;
}

export const validateTrueProfile = (profile: CallerIdentity) =>
  post<VerifiedProfile>(VALIDATE_TRUE_PROFILE, '/auth/validateTrueProfile', proof(profile));

export const loginTrueProfile = (profile: CallerIdentity, referralCode: string) =>
  post(VALIDATE_TRUE_PROFILE, '/auth/loginTrueProfile', { ...proof(profile), referralCode });

export const logoutSession = () => post(LOGOUT_SESSION, '/auth/logout');
