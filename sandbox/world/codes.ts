import { randomInt } from 'node:crypto';
import { type Clock, minute } from './clock';
import type { createLimits } from './limits';

interface Code {
  digits: string;
  expiresAt: number;
  triesLeft: number;
}

const lifetimeMs = 5 * minute;
const triesEach = 5;
const issuedAtMost = { times: 6, withinMs: 10 * minute };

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

    redeem(purpose: string, digits: string): 'right' | 'wrong' | 'expired' {
      const code = codes.get(purpose);
      if (!code || code.triesLeft === 0 || code.expiresAt < clock.now()) return 'expired';
      if (code.digits !== digits) {
        code.triesLeft--;
        return 'wrong';
      }
      codes.delete(purpose);
      return 'right';
    },
  };
}
