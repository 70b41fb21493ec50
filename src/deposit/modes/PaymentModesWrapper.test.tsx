/*
 * Tests the list of payment modes, and the AddCash screen around it, against the real store with
 * network, navigation, app state and the payment hook mocked. The helper open fills the store with
 * a gateway answer and renders; press, type and focus then act as the player. Since pay is a mock,
 * no payment runs: the tests read the last Payment passed to it and call its callbacks themselves.
 * Time is faked throughout, so delays and expiry are reached by moving the clock. The tests share
 * one store, which is why open loads the list anew each time.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useOpenScreen } from '@/components/useOpenScreen';
import { httpRequest } from '@/core/http/httpRequest';
import { noteTap } from '@/foundation/hastyTaps';
import { type AppActivity, currentAppState, onAppStateChange } from '@/platform/appState';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import {
  resetTransaction,
  setInstalledUPIPackages,
  setPreferredPaymentModeData,
  setTransactionUndecided,
} from '../depositApi';
import type { AddCashPack } from '../depositRecords';
import { type Pay, type Payment, usePayment } from '../payment/usePayment';
import { AddCash } from './AddCash';
import { PaymentModesWrapper } from './PaymentModesWrapper';

// Jest lifts these calls above the imports, so the modules under test already get the mocks when
// they load.
jest.mock('@react-navigation/native');
jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/appState');
jest.mock('@/platform/toast');
jest.mock('../payment/usePayment');

const pack: AddCashPack = { amount: 500, promoCode: 'ADD500', instantCash: 0, bonus: 0 };
const order = { orderId: 'VQ1', token: 'secret' };

const method = (paymentMethodType: string, paymentMethod: string) => ({
  paymentMethodType,
  paymentMethod,
  description: paymentMethod,
});
const app = (packageName: string) => ({ packageName, appName: packageName });
const card = (cardToken: string, cardNumber: string, cardBrand: string) => ({
  cardToken,
  cardNumber,
  cardBrand,
  cardIssuer: `Bank of ${cardToken}`,
});

const pay = jest.fn<ReturnType<Pay>, [Payment]>();
/**
 * The cast hides that there may be no call yet; a test that reads this before a payment fails on
 * undefined.
 */
const lastPayment = () => pay.mock.calls.at(-1)?.[0] as Payment;

/**
 * Takes the outages of UPI apps by package name, and optionally another element to render in place
 * of the wrapper.
 */
async function open(
  upiDowntimes = {},
  opened = <PaymentModesWrapper amount={pack.amount} pack={pack} />,
) {
  // "absent" is known to the gateway but not to the phone. The two cards differ in the length of
  // their codes: three digits for the first, four for the second.
  const data = {
    customerId: 'vq_1',
    cards: [card('One', '411111XXXXXX1111', 'VISA'), card('Two', '378282XXXXX0005', 'AMEX')],
    paymentModes: {
      paymentMethods: [
        ...['one', 'net.one97.paytm', 'two', 'absent', 'three', 'four'].map((name) =>
          method('UPI', name),
        ),
        method('CARD', 'VISA'),
        method('NB', 'NB_SBI'),
      ],
    },
    paymentDowntimes: { upi: upiDowntimes },
  };
  store.dispatch({ type: 'GET_JUSPAY_LIST_SUCCEEDED', payload: { data } });
  render(<Provider store={store}>{opened}</Provider>);
  // The icons of the apps get a second to appear.
  await act(() => jest.advanceTimersByTimeAsync(1000));
}
/**
 * The async act lets the promises that a tap starts settle before the test goes on.
 */
const press = (name: string | RegExp) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeAll(addGameSlices);
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(usePayment).mockReturnValue(pay);
  jest.mocked(useOpenScreen).mockReturnValue(jest.fn());
  jest.mocked(httpRequest).mockResolvedValue({ status: { success: true, errors: [] }, data: {} });
  // The reset drops the calls of the test before, so counts start at zero; then pay gets a
  // harmless outcome that isn't "failed".
  pay.mockReset().mockResolvedValue({ how: 'left' });
  // In the reverse of the gateway's order, so that a list sorted by the phone would be noticed,
  // and with one app that the gateway doesn't know.
  const apps = ['four', 'three', 'two', 'net.one97.paytm', 'one', 'unknown'].map(app);
  void store.dispatch(setInstalledUPIPackages(apps));
});
afterEach(() => jest.useRealTimers());

// Without "absent" the gateway's order gives one, Paytm, two, three, four; the cut after four
// drops the last. Going by the phone's order would have kept "four" and lost "one".
it('offers the first four apps that both the gateway and the phone have', async () => {
  await open();
  for (const name of ['one', 'Paytm', 'two', 'three']) expect(screen.getByText(name)).toBeVisible();
  for (const name of ['absent', 'four', 'unknown']) expect(screen.queryByText(name)).toBeNull();
});

// Both rows hand the gateway a package name to pay with, but the mode they are booked under
// differs.
it.each([
  ['Paytm', 'paytm', 'net.one97.paytm'],
  ['one', 'upiIntent', 'one'],
])('%s pays as %s', async (name, mode, payWithApp) => {
  await open();
  await press(name);
  expect(lastPayment()).toMatchObject({ amount: 500, promotionCode: 'ADD500', mode });
  expect(lastPayment().requestFor(order).payload).toMatchObject({ orderId: 'VQ1', payWithApp });
});

// A tap is noted at a spot before the list opens. A touch on the same spot 700 ms after it is
// ignored, one 1100 ms after it pays, so the limit lies between the two.
it('pays with nothing that a slow second tap hits, on the button that led here', async () => {
  const [x, y, tappedAt] = [180, 600, performance.now()];
  noteTap({ x, y, at: tappedAt }, {});
  await open();
  const touch = (timestamp: number) =>
    act(async () =>
      fireEvent.press(screen.getByRole('button', { name: 'one' }), {
        nativeEvent: { pageX: x, pageY: y, timestamp },
      }),
    );
  await touch(tappedAt + 700);
  expect(pay).not.toHaveBeenCalled();
  await touch(tappedAt + 1100);
  expect(pay).toHaveBeenCalledTimes(1);
});

// An outage entry alone doesn't block an app; isDisabled does. The names are patterns because the
// warning's text may become part of the button's name.
it('an app that is down takes no tap, an unsteady one does', async () => {
  await open({
    one: { isDisabled: true, message: 'Down' },
    two: { isDisabled: false, message: '' },
  });
  await press(/^one/);
  expect(pay).not.toHaveBeenCalled();
  expect(screen.getByText('Observing high failure rate')).toBeVisible();
  await press(/^two/);
  expect(pay).toHaveBeenCalledTimes(1);
});

const codeFields = () => screen.getAllByLabelText('Enter CVV');
/**
 * Fires the change as the native field would, with the raw text, so the cleaning in CvvField is
 * part of what is tested.
 */
const type = (at: number, text: string) =>
  act(async () => fireEvent.changeText(codeFields()[at] as never, text));
const focus = (at: number) => act(async () => fireEvent(codeFields()[at] as never, 'focus'));

// "1a2" is cleaned to "12", one digit short, so the button stays disabled. With "123" the payment
// carries the code, and the field keeps it through mayPay; only onHandOver empties it.
it('a saved card pays with its code, which is gone once the gateway has it', async () => {
  await open();
  await focus(0);
  await type(0, '1a2');
  expect(screen.getByRole('button', { name: /pay now/i })).toBeDisabled();
  await type(0, '123');
  await press(/pay now/i);
  const { requestFor, onHandOver, mayPay } = lastPayment();
  expect(requestFor(order).payload).toMatchObject({ cardToken: 'One', cardSecurityCode: '123' });
  expect(await mayPay?.()).toBe(true);
  expect(codeFields()[0]?.props.value).toBe('123');
  act(() => onHandOver?.());
  expect(codeFields()[0]?.props.value).toBe('');
});

// Three digits bring up the error, and pressing the button must not reach pay; the fourth digit
// makes the same press count.
it('a card whose code has four digits is not paid with three', async () => {
  await open();
  await focus(1);
  await type(1, '123');
  expect(screen.getByText('Invalid CVV')).toBeVisible();
  await press(/pay now/i);
  expect(pay).not.toHaveBeenCalled();
  await type(1, '1234');
  await press(/pay now/i);
  expect(pay).toHaveBeenCalledTimes(1);
});

// A preferred UPI id that arrives after the list has been drawn must not appear, as it would shift
// the rows. Offers do appear, under both card and net banking, so a shield catches taps for a
// moment; after 500 ms it is gone.
it('the order stays when more is known later, and no tap counts that was meant for what stood there', async () => {
  await open();
  const headings = () => screen.getAllByRole('header').map(({ props }) => props.children);
  const before = headings();
  const config = { isEnabled: true, maxItemsToShow: 3, order: 1 };
  const upiId = { mode: 'upiCollect', config, data: [{ id: 1, vpaId: 'asha@ok' }], downtimes: {} };
  await act(async () => store.dispatch(setPreferredPaymentModeData([upiId])));
  expect(screen.queryByText('asha@ok')).toBeNull();
  const offer = { minAmount: 100, promotionText: '5% back', questId: 1, tnc: '' };
  const paymentModeData = { creditCards: [offer], netBanking: [offer] };
  const payload = { tnc: '', expiryTime: '', paymentModeData };
  act(() => void store.dispatch({ type: 'PAYMENT_MODE_PROMOTIONS_SUCCEEDED', payload }));
  expect(screen.getAllByText('Offer: 5% back')).toHaveLength(2);
  expect(headings()).toEqual(before);
  expect(screen.getByTestId('hasty-tap-shield')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(screen.queryByTestId('hasty-tap-shield')).toBeNull();
});

it('the offers of a day that ends on the screen make way for the next, though the phone was asleep', async () => {
  const day = 86_400_000;
  jest.mocked(useRoute).mockReturnValue({ key: '', name: '', params: { pack } });
  jest.mocked(currentAppState).mockReturnValue('active');
  jest.mocked(httpRequest).mockImplementation(async () => {
    // The next UTC midnight: a moment 0.4 into day 20000 gives the start of day 20001. A span of
    // 24 hours therefore crosses exactly one expiry.
    const expiryTime = new Date((Math.floor(Date.now() / day) + 1) * day).toISOString();
    return { status: { success: true, errors: [] }, data: { expiryTime, paymentModeData: {} } };
  });
  // Counts only requests whose address ends in "activate", since the mock answers every other
  // request too.
  const starts = () =>
    jest.mocked(httpRequest).mock.calls.filter(([{ url }]) => /activate$/.test(`${url}`)).length;
  // Sets the state that can be asked for before telling the listeners, so one that checks
  // currentAppState on the news sees the new value.
  const move = (activity: AppActivity) => {
    jest.mocked(currentAppState).mockReturnValue(activity);
    for (const [hear] of jest.mocked(onAppStateChange).mock.calls) hear(activity);
  };
  await open({ one: { isDisabled: false, message: '' } }, <AddCash />);
  expect(starts()).toBe(1);
  await act(() => jest.advanceTimersByTimeAsync(day));
  expect(starts()).toBe(2);

  await act(async () => move('background'));
  // Moves the clock without running timers, as when a phone sleeps. The expiry must then be
  // noticed on the return to the foreground, not by a timer that fired on time.
  jest.setSystemTime(Date.now() + day);
  await act(async () => move('active'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(starts()).toBe(3);

  // A payment earns what was offered when it began, however long its bank takes.
  act(() => void store.dispatch(setTransactionUndecided()));
  // A whole day passes with the transaction undecided and no new request is made; once it is
  // reset, the overdue one follows within a second.
  await act(() => jest.advanceTimersByTimeAsync(day));
  expect(starts()).toBe(3);
  act(() => void store.dispatch(resetTransaction()));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(starts()).toBe(4);

  // A server that has no new offers yet names no end, or one that is past, another one each time.
  jest.mocked(httpRequest).mockImplementation(async () => {
    // The current call is already counted when this runs, so odd requests get no end and even ones
    // get an end a second in the past.
    const expiryTime = starts() % 2 ? '' : new Date(Date.now() - 1000).toISOString();
    return { status: { success: true, errors: [] }, data: { expiryTime, paymentModeData: {} } };
  });
  await act(() => jest.advanceTimersByTimeAsync(day));
  const before = starts();
  // Steps of one second let React apply its updates after each, so timers set by a render start on
  // time. Three more requests in 150 seconds show that an expiry already past leads to spaced
  // retries, not to a request on every tick.
  for (let second = 0; second < 150; second++) {
    await act(() => jest.advanceTimersByTimeAsync(1000));
  }
  expect(starts()).toBe(before + 3);
});
