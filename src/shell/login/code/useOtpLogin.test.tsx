/*
 * Renders `useOtpLogin` with the real store and faked messages, and follows which codes reach the
 * server. The server refuses each of them, so no try ends in a login and the codes can be compared
 * one after another.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { onOtpMessage, readMessageHash } from '@/platform/otpMessages';
import { store } from '@/store';
import { loadSignedInApp } from '../../session/loadSignedInApp';
import { useOtpLogin } from './useOtpLogin';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/otpMessages');
jest.mock('../../session/loadSignedInApp');

const inStore = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

it('redeems the code of a text message at once, and each message once', async () => {
  jest.mocked(loadSignedInApp).mockRejectedValue(new Error('not needed'));
  // A rejected list counts as a refusal, which leaves the session unset; once it was set, later
  // codes would no longer be redeemed.
  jest.mocked(httpRequest).mockRejectedValue([{ code: '1002', message: 'Wrong' }]);
  jest.mocked(readMessageHash).mockResolvedValue('');
  let receive = (_text: string) => {};
  const stopListening = jest.fn();
  jest.mocked(onOtpMessage).mockImplementation((listener) => {
    receive = listener;
    return stopListening;
  });
  const { result, unmount } = renderHook(useOtpLogin, { wrapper: inStore });
  // Picks the codes out of the login requests, in the order sent; other paths are ignored.
  const redeemed = () =>
    jest
      .mocked(httpRequest)
      .mock.calls.filter(([{ url }]) => url === '/auth/otpLogin')
      .map(([{ body }]) => (body as { otp: string }).otp);

  await act(async () => {
    receive('OTP: 1234 is your code');
    receive('OTP: 1234 is your code');
  });
  expect(redeemed()).toEqual(['1234']);
  // What the player types afterwards waits for the button.
  await act(async () => result.current.setCode('5678'));
  expect(redeemed()).toEqual(['1234']);
  await act(async () => result.current.verify());
  expect(redeemed()).toEqual(['1234', '5678']);

  // Whoever asked for another code gets both messages at last, the older one first.
  await act(async () => {
    // `1357` is under way when `2468` comes. The second is kept as the newer code and redeemed
    // once the first is refused; a repeat of the same code, as with `1234` above, is not.
    receive('OTP: 1357 is your code');
    receive('OTP: 2468 is your code');
  });
  expect(redeemed().slice(2)).toEqual(['1357', '2468']);

  unmount();
  expect(stopListening).toHaveBeenCalledTimes(1);
});
