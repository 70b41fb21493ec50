/*
 * Presses through the rendered UPI form and counts the requests that result, to show that the
 * button sends nothing before the declaration and does not repeat a refused id.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { httpRequest } from '@/core/http/httpRequest';
import { withStore } from '@/store/withStore';
import { Upi } from './Upi';

jest.mock('@/core/http/httpRequest');

const Form = withStore(() => <Upi statusUpi={KYC_STATUS.pending} id="asha@ybl" />);

it('sends a declared id, and after a refusal only a changed one', async () => {
  // Stands for every call, so the second try is refused as well.
  jest.mocked(httpRequest).mockRejectedValue([{ code: '1', message: 'No such id', data: null }]);
  render(<Form />);
  const verify = () => act(async () => fireEvent.press(screen.getByText('VERIFY UPI')));
  // Counts by address, so other requests made by the form do not matter.
  const tries = () =>
    jest.mocked(httpRequest).mock.calls.filter(([{ url }]) => url === '/user/kyc/upi').length;
  await verify();
  expect(tries()).toBe(0);
  fireEvent.press(screen.getByText(/^I confirm/));
  await verify();
  // The refusal has disabled the button, so this press adds no request.
  await verify();
  expect(tries()).toBe(1);
  expect(screen.getByText('No such id')).toBeTruthy();
  // Editing clears the refusal but keeps the tick, so one press is enough.
  fireEvent.changeText(screen.getByLabelText('UPI ID'), 'asha@okaxis');
  await verify();
  expect(tries()).toBe(2);
});
