import { addListener, getOtp } from 'react-native-otp-verify';
import { onOtpMessage } from '.';

jest.mock('react-native-otp-verify');

it('hears the second message, which a player asks for when the first was late', () => {
  let isWaiting = false;
  jest.mocked(getOtp).mockImplementation(async () => {
    isWaiting = true;
    return true;
  });
  const receive = (text: string) => {
    if (!isWaiting) return;
    isWaiting = false;
    jest.mocked(addListener).mock.lastCall?.[0](text);
  };
  const heard = jest.fn();
  onOtpMessage(heard, () => {});
  for (const text of ['Timeout Error.', 'OTP: 1234', 'OTP: 5678']) receive(text);
  expect(heard.mock.calls).toEqual([['OTP: 1234'], ['OTP: 5678']]);
});
