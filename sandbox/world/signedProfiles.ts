import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { isRecord } from '../records';
import { type Clock, minute } from './clock';

/** What the caller-identity service vouches for: who owns this phone. */
interface PhoneOwner {
  phoneNumber: string;
  firstName: string;
}

export interface SignedProfile {
  payload: string;
  signature: string;
  signatureAlgorithm: string;
}

const signatureAlgorithm = 'HmacSHA256';
const validForMs = 10 * minute;

/** The service signs a profile on the phone; the app's server believes only what carries its signature. */
export function createSignedProfiles(clock: Clock) {
  const key = randomBytes(32);
  const sign = (payload: string) => createHmac('sha256', key).update(payload).digest();

  return {
    issue(owner: PhoneOwner): SignedProfile {
      const payload = Buffer.from(JSON.stringify({ ...owner, at: clock.now() })).toString('base64');
      return { payload, signature: sign(payload).toString('base64'), signatureAlgorithm };
    },

    verify({ payload, signature }: SignedProfile): PhoneOwner | undefined {
      const given = Buffer.from(signature, 'base64');
      const expected = sign(payload);
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const profile: unknown = JSON.parse(Buffer.from(payload, 'base64').toString());
      if (!isRecord(profile) || Number(profile.at) < clock.now() - validForMs) return undefined;
      return { phoneNumber: String(profile.phoneNumber), firstName: String(profile.firstName) };
    },
  };
}
