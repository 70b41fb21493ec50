import { randomUUID } from 'node:crypto';
import { type Paise, toPaise } from '@money';
import type { Account } from './accounts';
import { purseOf } from './ledger';
import type { World } from './world';

const fullPurse = toPaise(10_000);

/** Practice is free: a new player has chips, and whoever holds too few for a table gets new ones. */
export function fillUpChips({ ledger }: World, { userId }: Account, needed: Paise = 1): void {
  const purse = purseOf(userId, 'chips');
  const held = ledger.balance(purse);
  if (held >= needed) return;
  ledger.book({
    reference: `chips ${randomUUID()}`,
    reason: 'Practice chips',
    moves: [{ from: 'house/chips', to: purse, amount: Math.max(fullPurse, needed) - held }],
  });
}
