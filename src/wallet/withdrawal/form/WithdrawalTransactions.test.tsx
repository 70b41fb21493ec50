import { fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { withStore } from '@/store/withStore';
import { WithdrawalTransactions } from './WithdrawalTransactions';

jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');

const Past = withStore(WithdrawalTransactions);

it('past withdrawals that did not come can be asked for again', async () => {
  jest.mocked(httpRequest).mockRejectedValueOnce(new Error('The server failed'));
  render(<Past />);
  const again = await screen.findByText('Try Again');
  const withdrawal = { id: 1, amount: 500, accountNumber: 'asha@okaxis', status: 8 };
  jest.mocked(httpRequest).mockResolvedValue({ data: { 1: withdrawal } } as never);
  fireEvent.press(again);
  expect(await screen.findByText('₹ 500')).toBeOnTheScreen();
});
