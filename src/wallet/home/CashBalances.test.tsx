/*
 * Presses the buttons of the cash balances against mocked requests and checks which screen opens.
 * Navigation and HTTP are both replaced, so the real wallet actions run between them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { withStore } from '@/store/withStore';
import { CashBalances } from './CashBalances';

jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');

const openScreen = jest.fn();
// Every render gets this same function, so its calls can be checked across presses.
jest.mocked(useOpenScreen).mockReturnValue(openScreen);

const Balances = withStore(CashBalances);
const verified = 4;

it('a withdrawal begins with what the servers know of the player by then', async () => {
  let bankStatus = 2;
  // bankStatus is read when a request is made, not when the mock is set up, so the later
  // assignment changes the next answer without a new render.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => ({
    data: url === '/user/kyc' ? { panStatus: verified, bankStatus, upiStatus: 1 } : {},
  })) as never);
  render(<Balances />);
  // The async act waits for the promises that the press starts; without it the checks would run
  // before the answer is in.
  const withdraw = () => act(async () => fireEvent.press(screen.getByText(/^withdraw$/i)));

  await withdraw();
  expect(openScreen).not.toHaveBeenCalled();
  bankStatus = verified;
  await withdraw();
  expect(openScreen).toHaveBeenCalledWith(ROUTES.WithdrawCash);
});

it.each(['Add Cash', 'Withdraw'])(
  'whoever is suspected of fraud learns of it in place of %s',
  async (button) => {
    // Rejections are lists of errors, and every request of this test fails with this one.
    const refusal = [{ code: '2040', message: '' }];
    jest.mocked(httpRequest).mockRejectedValue(refusal);
    // Drops the calls of earlier tests, since the check below compares the whole list of calls.
    openScreen.mockClear();
    render(<Balances />);
    await act(async () => fireEvent.press(screen.getByText(button)));
    expect(openScreen.mock.calls).toEqual([[ROUTES.CyberFraudOverlay]]);
  },
);
