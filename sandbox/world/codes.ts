import { randomInt } from 'node:crypto';
import { type Clock, minute } from './clock';
import type { createLimits } from './limits';
import { Refusal } from './refusal';

interface Code {
  digits: string;
  expiresAt: number;
  triesLeft: number;
}

const lifetimeMs = 5 * minute;
const triesEach = 5;
const issuedAtMost = { times: 6, withinMs: 10 * minute };

export type CodeOutcome = 'right' | 'wrong' | 'expired' | 'blocked';

const refusals = {
  wrong: new Refusal('1002', 'Incorrect OTP. Please try again.'),
  expired: new Refusal('1003', 'This OTP is no longer valid. Please ask for a new one.'),
  blocked: new Refusal('1006', 'Too many incorrect OTPs. Please ask for a new one.'),
};

export function requireRight(outcome: CodeOutcome): void {
  if (outcome !== 'right') throw refusals[outcome];
}

/** One-time codes, of four digits unless told otherwise: random, short-lived, used once, and gone after a few wrong tries. */
export function createCodes(clock: Clock, limits: ReturnType<typeof createLimits>) {
  const codes = new Map<string, Code>();

  return {
    /** Replaces an earlier code for the same purpose. Gives nothing when too many were asked for. */
    issue(purpose: string, length = 4): string | undefined {
      const { times, withinMs } = issuedAtMost;
      if (!limits.allows(`code ${purpose}`, times, withinMs)) return undefined;
      const digits = String(randomInt(10 ** length)).padStart(length, '0');
      codes.set(purpose, { digits, expiresAt: clock.now() + lifetimeMs, triesLeft: triesEach });
      return digits;
    },

    redeem(purpose: string, digits: string): CodeOutcome {
      const code = codes.get(purpose);
      if (!code || code.expiresAt < clock.now()) return 'expired';
      if (code.triesLeft === 0) return 'blocked';
      if (code.digits !== digits) {
        code.triesLeft--;
        return 'wrong';
      }
      codes.delete(purpose);
      return 'right';
    },
  };
}
