/*
 * Renders the reward rows on the real store, filled by dispatching the answer of the user summary
 * request.
 */
import { render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { unknownUser } from '@/store/slices/userDefaults';
import { withStore } from '@/store/withStore';
import { RewardBalances } from './RewardBalances';

jest.mock('@/components/useOpenScreen');

const Balances = withStore(RewardBalances);

it('shows no amount before the server has told one', () => {
  // A summary with null realChips must count as unknown: neither row may show a digit, although
  // effectiveBalance is 50.
  const payload = { userId: 1, effectiveBalance: 50, realChips: null };
  store.dispatch({ type: 'GET_USER_SUMMARY_SUCCEEDED', payload });
  render(<Balances isTestUser={false} />);
  expect(screen.queryByText(/\d/)).toBeNull();
});

it('shows of the bonus what no game has released yet', () => {
  // 100.50 granted less 30.20 released leaves 70.30, shown with both decimals.
  const bonus = { totalAmount: 100.5, releasedAmount: 30.2 };
  store.dispatch({
    type: 'GET_USER_SUMMARY_SUCCEEDED',
    payload: { ...unknownUser, bonus },
  });
  render(<Balances isTestUser={false} />);
  expect(screen.getByText('₹ 70.30')).toBeTruthy();
});
