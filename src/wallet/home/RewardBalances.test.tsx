import { render, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { RewardBalances } from './RewardBalances';

jest.mock('@/components/useOpenScreen');

const Balances = withStore(RewardBalances);

it('shows of the bonus what no game has released yet', () => {
  const { userSummary } = store.getState().userSummaryReducer;
  const bonus = { totalAmount: 100.5, releasedAmount: 30.2 };
  store.dispatch({ type: 'GET_USER_SUMMARY_SUCCEEDED', payload: { ...userSummary, bonus } });
  render(<Balances isTestUser={false} />);
  expect(screen.getByText('₹ 70.30')).toBeTruthy();
});
