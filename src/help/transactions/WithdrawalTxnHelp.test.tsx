/*
 * Renders the help screen for a young and an old withdrawal and checks that only the young one
 * names an expected time, while the amount and the call button are there for both.
 */
import { render, screen } from '@testing-library/react-native';
import { MILLISEC_IN_A_DAY, MILLISEC_IN_AN_HOUR } from '@/constants/timing';
import { withStore } from '@/store/withStore';
import { WithdrawalTxnHelp } from './WithdrawalTxnHelp';

let mockParams: object;
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ params: mockParams }) }));

const Screen = withStore(WithdrawalTxnHelp);

it.each([
  ['an hour', MILLISEC_IN_AN_HOUR, 1],
  ['three and a half days', 3.5 * MILLISEC_IN_A_DAY, 0],
])('a withdrawal of %s names a time only if it has one', (_age, age, count) => {
  // Counted back from now, so the age is the same whenever the test runs.
  const createdAt = new Date(Date.now() - age).toISOString();
  const transactionDetails = { id: 7, amount: 300, accountNumber: 'asha@upi', status: 5 };
  mockParams = { transactionDetails: { ...transactionDetails, createdAt, updatedAt: createdAt } };
  render(<Screen />);
  expect(screen.getByText('₹ 300')).toBeOnTheScreen();
  expect(screen.getByText('Call now')).toBeOnTheScreen();
  expect(screen.queryAllByText(/Expected/)).toHaveLength(count);
});
