/*
 * Takes one player twice through a Points table and checks how the cashier splits the returning
 * money between deposits and winnings.
 */
import { variant } from '../testing/testTable';
import { purseOf } from '../world/ledger';
import { createWorld } from '../world/world';
import { createCashier } from './cashier';
import { openTable } from './table/table';

test('what was won at a Points table can be withdrawn, however often the player came and went', () => {
  const world = createWorld({ port: 0, flavour: 'cash' });
  const { userId } = world.accounts.open('9000000001');
  const deposits = purseOf(userId, 'deposits');
  world.ledger.book({
    reference: 'deposit',
    reason: 'Deposit',
    moves: [{ from: 'outside/payments', to: deposits, amount: 240 }],
  });
  const cashier = createCashier(world);
  const table = openTable(1, variant('points'));
  const pay = (kind: 'join' | 'payout', amount: number) =>
    cashier.book(table, [{ kind, player: userId, amount }]);

  pay('join', 240);
  pay('payout', 160);
  // The first payout leaves 80 of the 240 noted as deposits. This join replaces that note with
  // 160; added to it, the 240 would swallow the whole 232 and leave no winnings.
  pay('join', 160);
  pay('payout', 232);
  expect(world.ledger.balance(deposits)).toBe(160);
  expect(world.ledger.balance(purseOf(userId, 'winnings'))).toBe(72);
});
