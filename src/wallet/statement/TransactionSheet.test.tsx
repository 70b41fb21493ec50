/*
 * Renders the transaction sheet for several kinds of entry and checks two things for each: which
 * arrow it shows and what its button says. The rows of the table supply the fields that differ,
 * and the test body fills in the rest. The player's total is 60 throughout, which decides whether
 * a game can be played again.
 */
import { render, screen } from '@testing-library/react-native';
import { withStore } from '@/store/withStore';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { TransactionSheet } from './TransactionSheet';

jest.mock('@/components/useOpenScreen');

const { UpArrowCircled, DownArrowCircled } = SvgIcons;
const Sheet = withStore(TransactionSheet);
/**
 * The part that the game cases share; each adds its own amounts.
 */
const pool = { title: 'Pool Table', isGameTxn: true, transactionType: [1], variantId: 7 };

// The last two cases sit on either side of the total of 60: a buy-in of 60 can still be paid and
// offers Play Again, while 60.01 cannot and leaves Okay.
test.each([
  ['a deposit', { amount: 500, transactionType: [10] }, UpArrowCircled, /^Add ₹500/],
  ['a withdrawal', { amount: -250, transactionType: [20] }, DownArrowCircled, 'Okay'],
  [
    'a game won',
    { ...pool, amountIn: 60, amountOut: 60, finalAmount: 100 },
    UpArrowCircled,
    /^Play Again &/i,
  ],
  [
    'a game lost',
    { ...pool, amountIn: 60, amountOut: 60, finalAmount: 0 },
    DownArrowCircled,
    'Play Again',
  ],
  [
    'a game that the player cannot pay again',
    { ...pool, amountIn: 60.01, amountOut: 60.01, finalAmount: 0 },
    DownArrowCircled,
    'Okay',
  ],
])('%s has its arrow and what to do next', (_what, fields, Arrow, button) => {
  // The fields are spread last, so a game case replaces the title 'Cash' with its own.
  const entry = {
    id: 1,
    date: '2024-12-20T10:00:00Z',
    title: 'Cash',
    modalTitle: 'Cash',
    ...fields,
  };
  // With no joined games or tournaments the entries count as settled; a running one would show
  // dots in place of an arrow.
  const running = { joinedGames: {}, tournaments: {}, now: 0 };
  render(<Sheet entry={entry} isVisible running={running} total={60} handleClose={() => {}} />);
  // Both icons are looked for, so the expectation also fails when the wrong arrow appears beside
  // the right one.
  const arrows = [UpArrowCircled, DownArrowCircled].filter(
    (icon) => screen.UNSAFE_queryAllByType(icon).length > 0,
  );
  expect(arrows).toEqual([Arrow]);
  expect(screen.getByText(button)).toBeTruthy();
});
