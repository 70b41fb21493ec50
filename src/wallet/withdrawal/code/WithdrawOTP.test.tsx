/*
 * Drives the code screen through the real store and the real placing and confirming of a
 * withdrawal, with only HTTP, clipboard, text messages and navigation replaced. Each test calls
 * open, which scripts the server's answers, brings a withdrawal to the point where it needs a code
 * and renders the screen. The verify helper then types and presses like a player. The checks look
 * at the requests sent, the screen opened, the note shown and what is left in the field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { copyText, readClipboard } from '@/platform/clipboard';
import { onOtpMessage } from '@/platform/otpMessages';
import { store } from '@/store';
import { getWithdrawStatement } from '../../walletApi';
import { placeWithdrawal } from '../placeWithdrawal';
import { WithdrawOTP } from './WithdrawOTP';

jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/clipboard');
jest.mock('@/platform/otpMessages', () => ({
  onOtpMessage: jest.fn(() => () => {}),
  readMessageHash: async () => '',
}));
// The countdown and the waits after a tap run on this clock, so a test moves time itself.
jest.useFakeTimers();

const openScreen = jest.fn();
jest.mocked(useOpenScreen).mockReturnValue(openScreen);

/**
 * An Error stands for an answer that never came, an array of codes and messages for a refusal by
 * the server. The tests keep the two apart because the screen reacts differently to them.
 */
const lostAnswer = new Error('Network Error');
const wish = { amount: 500, accountNumber: 'asha@okaxis' };
const withdrawal = { ...wish, id: 2, createdAt: '2026-12-24T10:42:00Z' };

/**
 * Other calls, such as those for the summary and the list, go through the same mock, so the verify
 * requests are picked out by their URL.
 */
const requests = () =>
  jest.mocked(httpRequest).mock.calls.filter(([{ url }]) => url === '/user/withdrawal/otp/verify');
const codesSent = () => requests().map(([{ body }]) => (body as { code: string }).code);

interface Answers {
  /**
   * What the verify request gets; an Error or an array is thrown, and a missing value counts as an
   * empty success.
   */
  verdict?: unknown;
  /**
   * What the withdrawal list gives once a code has been sent; before that the list is empty.
   */
  list?: unknown;
  clipboard?: string;
}

async function open(answers: Answers) {
  // Turns true with the first verify request. Until then the list holds nothing, so withdrawal 2
  // shows up only as a result of the code.
  let isAsked = false;
  jest.mocked(httpRequest).mockReset();
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    let reply: unknown = {};
    if (url === '/chips/withdrawal' && isAsked) reply = answers.list ?? {};
    if (url === '/user/withdrawal/otp/verify') {
      isAsked = true;
      reply = answers.verdict ?? {};
    }
    // Refusals are arrays and are thrown like lost answers, which is why no successful reply in
    // this test may be an array.
    if (reply instanceof Error || Array.isArray(reply)) throw reply;
    return { data: reply } as never;
  });
  jest.mocked(readClipboard).mockResolvedValue(answers.clipboard ?? '');
  // The screen calls catch on the result of copyText, so the reset mock has to give a promise
  // again.
  jest.mocked(copyText).mockReset().mockResolvedValue();
  openScreen.mockReset();
  await store.dispatch(getWithdrawStatement());
  // The refusal 4012 asks for a code. It leaves the wish waiting in placeWithdrawal, where the
  // screen finds it when it confirms.
  const codeWanted = async () => [{ code: '4012', message: '' }];
  await placeWithdrawal(wish, { send: codeWanted, onAnimationMissing: () => {} });
  render(
    <Provider store={store}>
      <WithdrawOTP />
    </Provider>,
  );
  // Lets the promises begun on mount settle, among them the reading of the clipboard, before a
  // test looks at the field.
  await act(async () => {});
}

const field = () => screen.getByTestId('withdrawal-code');

/**
 * Without an argument the field stays as it is, which lets a test send a code that came from the
 * clipboard or a message.
 */
async function verify(code?: string) {
  if (code) fireEvent.changeText(field(), code);
  const button = screen.getByRole('button', { name: 'Verify and Withdraw' });
  await act(async () => {
    // Two presses before anything can settle; the expectations of a single code show that the
    // second one is dropped.
    fireEvent.press(button);
    fireEvent.press(button);
    await jest.advanceTimersByTimeAsync(5000);
  });
}

// A lost answer followed by a list that has the withdrawal must end just like a plain success: one
// request, one screen.
it.each([
  ['the code is right', {}],
  ['the answer is lost but the list has the withdrawal', lostAnswer],
])('shows the withdrawal when %s', async (_what, verdict) => {
  await open({ verdict, list: { 2: withdrawal } });
  await verify('1234');
  expect(codesSent()).toEqual(['1234']);
  const params = { transactionDetails: withdrawal, source: 'WithdrawalOtp' };
  expect(openScreen.mock.calls).toEqual([[ROUTES.WithdrawalTxnDetails, params]]);
});

it('sends the same request again after a lost answer, and a new one for another code', async () => {
  await open({ verdict: lostAnswer, list: lostAnswer });
  // Both the verdict and the list are lost, so the outcome stays open after each try. The second
  // 1234 must carry the request id of the first, while 5678 gets its own.
  for (const code of ['1234', '1234', '5678']) await verify(code);
  const names = requests().map(([{ headers }]) => headers?.['zp-request-id']);
  expect(names[1]).toBe(names[0]);
  expect(names[2]).not.toBe(names[0]);
});

// The last column is what stays in the field. A code is cleared once the withdrawal is known to be
// placed, even if its details are missing, and kept when it was refused or its fate is unknown.
it.each([
  ['the code is wrong', [{ code: '2007', message: 'Not right' }], {}, 'Not right', '1234'],
  ['only the list is lost', {}, lostAnswer, /^Your withdrawal request is placed/, ''],
  ['both answers are lost', lostAnswer, lostAnswer, /^We could not find out/, '1234'],
])('stays and says so when %s', async (_what, verdict, list, told, codeLeft) => {
  await open({ verdict, list });
  await verify('1234');
  expect(openScreen).not.toHaveBeenCalled();
  expect(screen.getByText(told)).toBeTruthy();
  expect(field().props.value).toBe(codeLeft);
  expect(httpRequest).toHaveBeenCalledWith(expect.objectContaining({ url: '/user/summary' }));
  // Any typing takes the note away, since it spoke of the earlier attempt.
  fireEvent.changeText(field(), '5');
  expect(screen.queryByText(told)).toBeNull();
});

it('takes the code from the clipboard, and a newer one from a text message', async () => {
  await open({ clipboard: '4321' });
  expect(field().props.value).toBe('4321');
  expect(copyText).toHaveBeenCalledWith('');
  // The receiver that the screen registered last; calling it plays the arrival of a text message.
  const [receive] = jest.mocked(onOtpMessage).mock.lastCall ?? [];
  await act(async () => receive?.('OTP: 9876 confirms your withdrawal'));
  await verify();
  expect(codesSent()).toEqual(['9876']);
});

it('offers another code after half a minute, also if the player was in another app meanwhile', async () => {
  // Four characters long but not four digits, so the text must not reach the field.
  await open({ clipboard: '12.5' });
  expect(field().props.value).toBe('');
  expect(screen.getByText('Resend in 30 sec')).toBeTruthy();
  // Moves the clock without running timers, as when the app is suspended. One more second of
  // timers then completes the 30, which passes only if the countdown goes by the clock and not by
  // its ticks.
  jest.setSystemTime(Date.now() + 29_000);
  await act(async () => jest.advanceTimersByTime(1000));
  // The code may be on its way all the same.
  jest.mocked(httpRequest).mockRejectedValueOnce(lostAnswer);
  await act(async () => fireEvent.press(screen.getByText('Resend OTP')));
  // A lost answer to the resend request still starts a new wait, and does not count as a failure.
  expect(screen.getByText('Resend in 30 sec')).toBeTruthy();
});
