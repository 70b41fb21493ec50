/*
 * Tests the screen that links a wallet by a one-time code, using the real store over a mocked HTTP
 * request. Each test first dispatches `createAuthenticate`, as the player would have done before
 * reaching the screen, then types a code and taps. Requests are held open by hand to see what the
 * screen allows while an answer is out. The store is shared, so state from one test carries into
 * the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { createAuthenticate } from '../depositApi';
import { DirectDebitOtp } from './DirectDebitOtp';

/**
 * Jest moves `jest.mock` calls above this line and lets their factories use outer variables only
 * if the name starts with "mock". The variable is read when the hook runs, by which time it is
 * set.
 */
const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: mockGoBack }) }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const Screen = withStore(DirectDebitOtp);

it('nobody leaves while a wallet is linked: the screen says why not, or goes by itself, once', async () => {
  addGameSlices();
  // Both are replaced whenever a link request starts, so they settle the latest one.
  let answer = (_reply: object) => {};
  let refuse = (_errors: object[]) => {};
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url === '/juspay/link') {
      return new Promise((resolve, reject) => {
        answer = resolve;
        refuse = reject;
      });
    }
    const isList = url === '/juspay/refreshByCustomerId';
    return { data: { data: isList ? { list: [{ linked: true }] } : { walletId: '7' } } };
  }) as never);
  // Awaited, so that the wallet id is in the store before the first tap on link.
  await store.dispatch(createAuthenticate('PAYTM'));
  render(<Screen />);
  fireEvent.changeText(screen.getByLabelText(/OTP/i), '123456');
  const tapLink = () =>
    act(async () => fireEvent.press(screen.getByRole('button', { name: /link/i })));
  await tapLink();
  // A refusal leaves the player on the screen with the server's message. The second tap then opens
  // a new request, which `answer` below settles.
  await act(async () => refuse([{ code: '404', message: 'There is no such wallet' }]));
  expect(screen.getByText('There is no such wallet')).toBeTruthy();
  await tapLink();
  expect(store.getState().loadingReducer.isLoading).toBe(true);
  expect(mockGoBack).not.toHaveBeenCalled();

  await act(async () => answer({ data: { data: { id: '7', linked: true } } }));
  expect(store.getState().loadingReducer.isLoading).toBe(false);
  // Exactly once: a second call would also leave the screen beneath.
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

// Each row names how the first request ends and which address the next tap must ask. With a wallet
// id the tap links, and without one it has to ask for a code again.
it.each([
  ['arrives', '/juspay/link'],
  ['gets lost', '/juspay/createAuthenticate'],
])(
  'no second code replaces the first while it is on its way, and once its answer %s the button works',
  async (how, next) => {
    addGameSlices();
    let end = () => {};
    jest.mocked(httpRequest).mockImplementation(
      ((): Promise<unknown> =>
        new Promise((resolve, reject) => {
          end = () =>
            how === 'arrives' ? resolve({ data: { data: { walletId: '7' } } }) : reject([]);
        })) as never,
    );
    const asked = () => jest.mocked(httpRequest).mock.calls.map(([{ url }]) => url);
    // Drops the calls that earlier tests recorded but keeps the implementation set above.
    jest.mocked(httpRequest).mockClear();
    // Not awaited, because the request must still be open when the player taps. The catch takes
    // the rejection of the second row.
    store.dispatch(createAuthenticate('PAYTM')).catch(() => {});
    render(<Screen />);
    fireEvent.changeText(screen.getByLabelText(/OTP/i), '123456');
    const tapLink = () =>
      act(async () => fireEvent.press(screen.getByRole('button', { name: /link/i })));
    await tapLink();
    // The tap during the open request has sent nothing.
    expect(asked()).toEqual(['/juspay/createAuthenticate']);
    await act(async () => end());
    await tapLink();
    expect(asked()).toEqual(['/juspay/createAuthenticate', next]);
  },
);

it('a code that was sent again links the wallet, though the first answer is still out', async () => {
  addGameSlices();
  // The first request never settles and every later one succeeds, so the wallet id can only come
  // from the code that was sent again.
  jest
    .mocked(httpRequest)
    .mockReset()
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValue({ data: { data: { walletId: '7' } } } as never);
  void store.dispatch(createAuthenticate('PAYTM'));
  render(<Screen />);
  fireEvent.changeText(screen.getByLabelText(/OTP/i), '123456');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /resend/i })));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /link/i })));
  expect(httpRequest).toHaveBeenCalledWith(expect.objectContaining({ url: '/juspay/link' }));
});
