/*
 * Builds the thunks of the login and logout requests. A login goes either through `generateOtp`
 * and then `validateOtp` with the same mobile number, or through the caller-identity profile. The
 * requests go through `post`, so their promises reject on failure and callers must catch; the
 * setter and the resets reach only the store.
 */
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
import { post, promiseCreator, tellerOf } from './apiCreator';

const BY_TEXT_MESSAGE = 5;
const ENTERED_AT_LOGIN = 4;

/** Whoever sends one of these tells the player what became of it. */
const quiet = { isQuiet: true } as const;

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
  post(
    VALIDATE_OTP,
    '/auth/otpLogin',
    {
      mobile,
      verificationChannel: BY_TEXT_MESSAGE,
      otp,
      referralCode,
      referralChannel: ENTERED_AT_LOGIN,
    },
    { ...quiet, headers },
  );

export const resetValidateOtpData = tellerOf(RESET_VALIDATE_OTP);

export const clearGenerateOtpResult = tellerOf(CLEAR_GEN_OTP_RESULT);

/** What the caller-identity service vouches for. Only the server can tell whether it is genuine. */
const proof = ({ payload, signature, signatureAlgorithm }: CallerIdentity) => ({
  payload,
  signature,
  signatureAlgorithm,
});

/**
 * Both profile requests share one action name, so the store sees the same action types for either.
 * The address in the type arguments picks the one reply type; without it the result would be the
 * union of both.
 */
export const validateTrueProfile = (profile: CallerIdentity) =>
  post<typeof VALIDATE_TRUE_PROFILE, 'POST /auth/validateTrueProfile'>(
    VALIDATE_TRUE_PROFILE,
    '/auth/validateTrueProfile',
    proof(profile),
    quiet,
  );

export const loginTrueProfile = (profile: CallerIdentity, referralCode: string) =>
  post<typeof VALIDATE_TRUE_PROFILE, 'POST /auth/loginTrueProfile'>(
    VALIDATE_TRUE_PROFILE,
    '/auth/loginTrueProfile',
    { ...proof(profile), referralCode },
    quiet,
  );

/**
 * The undefined holds the body's place, so that `quiet` arrives as the fourth argument.
 */
export const logoutSession = () => post(LOGOUT_SESSION, '/auth/logout', undefined, quiet);
