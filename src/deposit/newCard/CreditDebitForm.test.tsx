/*
 * Fills in the form as a player would, presses Continue, and checks what is handed to the payment
 * hook. That hook is mocked and runs none of its callbacks, so the test calls them itself in the
 * order check, request, hand-over. At the end the fields must be empty again.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { type Pay, type Payment, usePayment } from '../payment/usePayment';
import { CreditDebitForm } from './CreditDebitForm';

jest.mock('@react-navigation/native');
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('../payment/usePayment');

const Screen = withStore(CreditDebitForm);

it('hands the card to the gateway with the wish not to save it, and keeps nothing of it', async () => {
  addGameSlices();
  const params = { amount: 500, promotionCode: 'ADD500' };
  jest.mocked(useRoute).mockReturnValue({ key: '', name: '', params });
  const pay = jest.fn<ReturnType<Pay>, [Payment]>().mockResolvedValue({ how: 'left' });
  jest.mocked(usePayment).mockReturnValue(pay);
  jest
    .mocked(httpRequest)
    .mockResolvedValue({ status: { success: true, errors: [] }, data: {} as never });
  await render(<Screen />);

  // Untidy on purpose: 1/2050 has to become month 01 and year 50, and the letter in the code has
  // to vanish.
  const typed = {
    'Card Number': '4111-1111 11111111',
    'Name on Card': ' Asha Rao',
    'Valid Thru (MM/YY)': '1/2050',
    'Enter CVV': '1x23',
  };
  // One act for each field lets the form render in between; enter builds on the card of the latest
  // render, so batched changes would overwrite one another.
  for (const [label, text] of Object.entries(typed)) {
    await act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
  }
  // The choice starts ticked, so one press means not saving.
  await act(async () => fireEvent.press(screen.getByRole('checkbox')));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Continue' })));

  const [{ mayPay, requestFor, onHandOver }] = pay.mock.calls[0] as [Payment];
  expect(await mayPay?.()).toBe(true);
  // Just the first six digits may go out for the check.
  expect(httpRequest).toHaveBeenCalledWith(
    expect.objectContaining({ url: '/payment/validateCard', body: { cardNumber: '411111' } }),
  );
  expect(requestFor({ orderId: 'VQ1', token: 'secret' }).payload).toMatchObject({
    cardNumber: '4111 1111 1111 1111',
    nameOnCard: 'Asha Rao',
    cardExpMonth: '01',
    cardExpYear: '50',
    cardSecurityCode: '123',
    saveToLocker: false,
  });
  act(() => onHandOver?.());
  for (const label of Object.keys(typed)) {
    expect(screen.getByLabelText(label).props.value).toBe('');
  }
});
