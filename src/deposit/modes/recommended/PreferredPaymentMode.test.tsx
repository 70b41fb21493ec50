/*
 * Renders the recommended section with the real store and formatter, and replaces `pay`, the HTTP
 * request and the toast by mocks. Each test opens one group, acts as the player would, and then
 * inspects the payment that `pay` was given. As the mocked `pay` never runs the callbacks in it,
 * the tests call `mayPay` and `requestFor` themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import type { PreferredInstrument, PreferredModeGroup } from '../../depositRecords';
import { formatPreferredModeData } from '../../formatPreferredModeData';
import type { Pay, Payment } from '../../payment/usePayment';
import { PreferredPaymentMode } from './PreferredPaymentMode';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

/**
 * Stands in for the order that a real payment would pass to `requestFor`.
 */
const order = { orderId: 'VQ1', token: 'secret' };
const pay = jest.fn<ReturnType<Pay>, [Payment]>();

const group = (mode: string, ...data: PreferredInstrument[]) => ({
  mode,
  config: { isEnabled: true, maxItemsToShow: 3, order: 1 },
  data,
  downtimes: {},
});
const visa = {
  cardReference: 'visa',
  cardToken: 'token-visa',
  cardNumber: '411111XXXXXX1111',
  cardBrand: 'VISA',
  cardIssuer: 'Bank of Pune',
  cardIsIn: '411111',
};
const wallet = { id: 'w1', wallet: 'PAYTM', token: 'direct', linked: true, currentBalance: 300 };

function open(group: PreferredModeGroup) {
  // The one installed app gives `app.one` the title One Pay, by which the tests find its button.
  const groups = formatPreferredModeData([group], [{ packageName: 'app.one', appName: 'One Pay' }]);
  render(
    <Provider store={store}>
      <PreferredPaymentMode groups={groups} amount={500} promotionCode="ADD500" pay={pay} />
    </Provider>,
  );
}
/**
 * The async `act` lets promises started by the press settle before the test goes on.
 */
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeAll(addGameSlices);
beforeEach(() => {
  // The reset drops the calls of the test before, so that `calls[0]` is this test's own payment;
  // it drops the answer too, which is why that is set again. `left` is not `failed`, so no failure
  // is recorded.
  pay.mockReset().mockResolvedValue({ how: 'left' });
  jest.mocked(httpRequest).mockResolvedValue({ status: { success: true, errors: [] }, data: {} });
});

// Each row gives the instruments, the button to press, the expected mode and the payload field
// that must be filled. The two app rows differ only in `vpaMode`: 9 falls back to `upiIntent`, 10
// is paid as `amazonPay`.
it.each([
  ['a wallet', group('wallets', wallet), /₹300/, 'paytmWallet', 'directWalletToken'],
  [
    'a UPI id',
    group('upiCollect', { id: 1, vpaId: 'asha@ok' }),
    /asha@ok/,
    'upiCollect',
    'custVpa',
  ],
  [
    'an app',
    group('upiIntent', { id: 2, vpaPackageName: 'app.one', vpaMode: 9 }),
    'One Pay',
    'upiIntent',
    'payWithApp',
  ],
  [
    'an app with a mode of its own',
    group('upiIntent', { id: 3, vpaPackageName: 'app.one', vpaMode: 10 }),
    'One Pay',
    'amazonPay',
    'payWithApp',
  ],
])('%s pays with one tap', async (_what, instruments, name, mode, field) => {
  open(instruments);
  await press(name);
  expect(pay).toHaveBeenCalledTimes(1);
  const [payment] = pay.mock.calls[0] as [Payment];
  expect(payment).toMatchObject({ amount: 500, promotionCode: 'ADD500', mode });
  const { payload } = payment.requestFor(order);
  expect(payload).toMatchObject({ orderId: 'VQ1', [field]: expect.stringMatching(/./) });
});

it('a card pays with its code, in digits, once the server takes the card', async () => {
  open(group('cards', visa));
  const field = screen.getByLabelText('Enter CVV');
  act(() => void fireEvent(field, 'focus'));
  // The letter is dropped, which leaves 12: one digit short, so the button stays disabled. `12x3`
  // leaves 123 and enables it.
  await act(async () => fireEvent.changeText(field, '1x2'));
  expect(screen.getByRole('button', { name: /pay now/i })).toBeDisabled();
  await act(async () => fireEvent.changeText(field, '12x3'));
  await press(/pay now/i);
  const [{ mayPay, requestFor }] = pay.mock.calls[0] as [Payment];
  // Only this call sends the card to the server, so it has to come before the check of the request
  // below.
  expect(await mayPay?.()).toBe(true);
  expect(httpRequest).toHaveBeenCalledWith(
    expect.objectContaining({ url: '/payment/validateCard', body: { cardNumber: '411111' } }),
  );
  expect(requestFor(order).payload).toMatchObject({
    cardToken: 'token-visa',
    cardSecurityCode: '123',
  });
});

it('a wallet that the gateway cannot charge gets no order', async () => {
  // Linked and with a token, so it is the name alone that stops the payment.
  open(group('wallets', { ...wallet, wallet: 'Other' }));
  await press(/Other/);
  expect(pay).not.toHaveBeenCalled();
});

it('without instruments there is no section', () => {
  open(group('cards'));
  expect(screen.toJSON()).toBeNull();
});
