/*
 * Keeps logins in memory, as a map from random session ids to user ids. The account is looked up
 * anew at each call, so a block works at once, without ending any session.
 */
import { randomBytes } from 'node:crypto';
import type { Account, Accounts } from './accounts';

export function createSessions(accounts: Accounts) {
  const players = new Map<string, number>();

  return {
    begin(account: Account): string {
      const sessionId = randomBytes(24).toString('base64url');
      players.set(sessionId, account.userId);
      return sessionId;
    },

    /** The player behind a session; nobody once it has ended or the account is blocked. */
    playerOf(sessionId: string | undefined): Account | undefined {
      const userId = sessionId === undefined ? undefined : players.get(sessionId);
      const account = userId === undefined ? undefined : accounts.find(userId);
      // The entry stays in the map, so the session can work again after the block.
      return account?.isBlocked ? undefined : account;
    },

    end: (sessionId: string) => players.delete(sessionId),

    endAllOf(account: Account) {
      // A Map may lose entries while it is iterated; none of the others is skipped.
      for (const [sessionId, userId] of players) {
        if (userId === account.userId) players.delete(sessionId);
      }
    },
  };
}
