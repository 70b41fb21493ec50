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

/**
 * The service signs the profile of the phone's owner; the app's server believes only what carries
 * its signature, and lets it open one login.
 */
export function createSignedProfiles(clock: Clock) {
  const key = randomBytes(32);
  const spent = new Set<string>();
  let phoneOwner: PhoneOwner | undefined;
  const signatureOf = (payload: string) => createHmac('sha256', key).update(payload).digest();

  return {
    /** Nobody, until the tester says whose phone this is. */
    phoneOwner: () => phoneOwner,

    setPhoneOwner(owner: PhoneOwner) {
      phoneOwner = owner;
    },

    /** Signs for the phone's owner, once. */
    sign(): SignedProfile | undefined {
      if (!phoneOwner) return undefined;
      const content = JSON.stringify({ ...phoneOwner, at: clock.now() });
      phoneOwner = undefined;
      const payload = Buffer.from(content).toString('base64');
      return { payload, signature: signatureOf(payload).toString('base64'), signatureAlgorithm };
    },

    verify({ payload, signature }: SignedProfile): PhoneOwner | undefined {
      if (spent.has(payload)) return undefined;
      const given = Buffer.from(signature, 'base64');
      const expected = signatureOf(payload);
      if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
      const profile: unknown = JSON.parse(Buffer.from(payload, 'base64').toString());
      if (!isRecord(profile) || Number(profile.at) < clock.now() - validForMs) return undefined;
      return { phoneNumber: String(profile.phoneNumber), firstName: String(profile.firstName) };
    },

    /** After a login with this profile there is no second one. */
    spend({ payload }: SignedProfile) {
      spent.add(payload);
    },
  };
}
