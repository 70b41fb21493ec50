/*
 * Plays the sheet against a mocked HTTP layer and follows one bank account from its check until it
 * can be chosen. Only the sheet's own repeated request can bring the changed status, because
 * nothing else in the test loads the list again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { withStore } from '@/store/withStore';
import { SelectWithdrawalMethod } from './SelectWithdrawalMethod';

jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');
jest.useFakeTimers();

const Sheet = withStore(SelectWithdrawalMethod);

it('says that an account is being checked, and lets the player choose it once it is good', async () => {
  const bank = { accountNumber: '500000000001', ifsc: 'HDFC0000123', name: 'Asha', kycStatus: 2 };
  // Every answer holds a copy of the account, so changing it below does not touch what was already
  // delivered.
  jest
    .mocked(httpRequest)
    .mockImplementation(
      async ({ url }) => ({ data: url === '/user/banks/list' ? [{ ...bank }] : [] }) as never,
    );
  const choose = jest.fn();
  render(<Sheet amount={500} hideModal={() => {}} setWithdrawalAccount={choose} />);
  await act(async () => {});
  fireEvent.press(screen.getByText(/500000000001/));
  expect(choose).not.toHaveBeenCalled();
  expect(screen.getByText('Verification in progress')).toBeOnTheScreen();

  bank.kycStatus = 4;
  // One full interval of the sheet's polling passes.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.queryByText('Verification in progress')).toBeNull();
  fireEvent.press(screen.getByText(/500000000001/));
  expect(choose).toHaveBeenCalledWith('500000000001');
});
