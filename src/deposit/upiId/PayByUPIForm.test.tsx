/*
 * Tests the UPI form with its real store and id check, while the HTTP request and the payment hook
 * are mocks. Each request stays open until a test answers it by its UPI id, so answers can come
 * late or out of order. Fake timers stand in for the pause that the check waits for, and `type`
 * must let that pause pass before there is a request to answer.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { VPA_VALIDATION_DEBOUNCE_TIME } from '@/constants/timing';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { type Pay, type Payment, usePayment } from '../payment/usePayment';
import { PayByUPIForm } from './PayByUPIForm';

jest.mock('@react-navigation/native');
jest.mock('@/core/http/httpRequest');
// The listener is told a position at once, on subscribing, and gets a function to unsubscribe that
// does nothing.
jest.mock('@/platform/keyboard', () => ({
  onKeyboardMove: (listener: (top: number) => void) => {
    listener(2000);
    return () => {};
  },
}));
jest.mock('@/platform/toast');
jest.mock('../payment/usePayment');

const Screen = withStore(PayByUPIForm);
const pay = jest.fn<ReturnType<Pay>, [Payment]>();
/** The answers that the server still owes, by UPI id. */
let answers: Record<string, (failure?: unknown) => void>;

const field = () => screen.getByLabelText('Enter UPI ID');
/**
 * Two steps are needed: the first lets the effect for the new text set its timer, the second moves
 * the clock to the end of it.
 */
const type = async (id: string) => {
  await act(async () => fireEvent.changeText(field(), id));
  await act(() => jest.advanceTimersByTimeAsync(VPA_VALIDATION_DEBOUNCE_TIME));
};
/**
 * Without `failure` the request succeeds. An id that was not asked for is passed over silently, so
 * a wrong id here shows up only in a later expectation.
 */
const answer = (id: string, failure?: unknown) => act(async () => answers[id]?.(failure));
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));
const continueButton = () => screen.getByRole('button', { name: 'Continue' });

beforeAll(() => {
  addGameSlices();
  // The bank okaxis is down in every test here, as the downtimes are put in the shared store once.
  const paymentDowntimes = { upi: { okaxis: { isDisabled: true, message: 'Axis is down' } } };
  const data = {
    customerId: '1',
    cards: [],
    paymentModes: { paymentMethods: [] },
    paymentDowntimes,
  };
  store.dispatch({ type: 'GET_JUSPAY_LIST_SUCCEEDED', payload: { data } });
});
beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(useRoute).mockReturnValue({
    key: '',
    name: '',
    params: { amount: 500, promotionCode: 'ADD500' },
  });
  jest.mocked(usePayment).mockReturnValue(pay);
  pay.mockReset().mockResolvedValue({ how: 'left' });
  answers = {};
  jest.mocked(httpRequest).mockImplementation(
    ({ params }) =>
      new Promise((resolve, reject) => {
        // Filed by the id as it was sent, which also proves in the first test that the blanks were
        // gone before the request.
        answers[`${params?.vpa}`] = (failure) =>
          failure ? reject(failure) : resolve({ data: {} } as never);
      }),
  );
  await render(<Screen />);
});
afterEach(() => jest.useRealTimers());

it('asks for money of the id that the server has accepted', async () => {
  await type(' asha@ybl ');
  expect(continueButton()).toBeDisabled();
  await answer('asha@ybl');
  await press('Continue');
  // `requestFor` is run by hand because the mocked `pay` never calls it.
  const [{ mode, requestFor }] = pay.mock.calls[0] as [Payment];
  expect(mode).toBe('upiCollect');
  expect(requestFor({ orderId: 'VQ1', token: 'secret' }).payload).toMatchObject({
    custVpa: 'asha@ybl',
  });
});

it('an answer for an earlier id says nothing of the one in the field', async () => {
  await type('asha@ybl');
  await type('ashaa@ybl');
  await answer('asha@ybl');
  expect(continueButton()).toBeDisabled();
  // An array of errors is the server's own refusal and leads to the "not found" text. The next
  // test rejects with an `Error`, which offers "Verify" instead.
  await answer('ashaa@ybl', [{ code: '4041', message: 'None' }]);
  expect(screen.getByText('Entered UPI ID not found.')).toBeVisible();
});

it.each(['Network Error', 'The server failed with status 500'])(
  'after "%s" the player can ask again',
  async (failure) => {
    await type('asha@ybl');
    await answer('asha@ybl', new Error(failure));
    await press('Verify');
    // Asking again goes through the same pause as typing, so the clock has to move once more.
    await act(() => jest.advanceTimersByTimeAsync(VPA_VALIDATION_DEBOUNCE_TIME));
    await answer('asha@ybl');
    expect(continueButton()).toBeEnabled();
  },
);

it('a bank that is down is not offered and cannot pay', async () => {
  await type('asha@ok');
  expect(screen.getByText('asha@oksbi')).toBeOnTheScreen();
  expect(screen.queryByText('asha@okaxis')).toBeNull();
  await type('asha@okaxis');
  // The server accepts the id, so it is the downtime alone that keeps the button disabled.
  await answer('asha@okaxis');
  expect(screen.getByText('Axis is down')).toBeVisible();
  expect(continueButton()).toBeDisabled();
});

it('a handle ends the name that is typed, or takes the place of another', async () => {
  await type('asha');
  await press('@ybl');
  expect(field().props.value).toBe('asha@ybl');
  // The old handle goes and the name before it stays.
  await press('@paytm');
  expect(field().props.value).toBe('asha@paytm');
});
