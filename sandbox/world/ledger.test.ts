import { createClock } from './clock';
import { createLedger, type Holder, Overdrawn, purseOf } from './ledger';

const asha = 1;
const deposits = purseOf(asha, 'deposits');
const winnings = purseOf(asha, 'winnings');

function ledgerWith(purses: { deposits: number; winnings: number }) {
  const ledger = createLedger(createClock());
  ledger.book({
    reference: 'opening',
    reason: 'Opening balance',
    moves: [
      { from: 'outside/bank', to: deposits, amount: purses.deposits },
      { from: 'outside/bank', to: winnings, amount: purses.winnings },
    ],
  });
  return ledger;
}

test('a stake is paid from deposits first, and comes back the way it went', () => {
  const ledger = ledgerWith({ deposits: 3000, winnings: 5000 });
  const stake = ledger.cashFrom(asha, 4000, 'pot/7');
  ledger.book({ reference: 'join 7', reason: 'Stake', moves: stake });
  expect([deposits, winnings, 'pot/7' as Holder].map(ledger.balance)).toEqual([0, 4000, 4000]);

  ledger.reverse('join 7', 'Game cancelled');
  expect([deposits, winnings, 'pot/7' as Holder].map(ledger.balance)).toEqual([3000, 5000, 0]);
});

test('a booking that would overdraw a purse or a pot books nothing at all', () => {
  const ledger = ledgerWith({ deposits: 3000, winnings: 5000 });
  const settle = () =>
    ledger.book({
      reference: 'settle 7',
      reason: 'Winnings',
      moves: [
        { from: deposits, to: 'pot/7', amount: 1000 },
        { from: 'pot/7', to: winnings, amount: 1001 },
      ],
    });
  expect(settle).toThrow(Overdrawn);
  expect([deposits, winnings].map(ledger.balance)).toEqual([3000, 5000]);
});

test('an event is paid once, however often it is booked', () => {
  const ledger = ledgerWith({ deposits: 3000, winnings: 5000 });
  const claim = (amount: number) =>
    ledger.book({
      reference: 'gift 1',
      reason: 'Gift',
      moves: [{ from: 'house/rewards', to: winnings, amount }],
    });
  claim(500);
  claim(500);
  expect(ledger.balance(winnings)).toBe(5500);
  expect(() => claim(700)).toThrow('already booked');
});

test.each([0, -5, 0.5, Number.NaN])('%d paise cannot be booked', (amount) => {
  const moves = [{ from: deposits, to: winnings, amount }];
  const ledger = ledgerWith({ deposits: 3000, winnings: 5000 });
  expect(() => ledger.book({ reference: 'x', reason: 'x', moves })).toThrow(RangeError);
});
