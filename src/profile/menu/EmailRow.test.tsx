import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { EmailRow } from './EmailRow';

jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => () => {} }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const Row = withStore(EmailRow);
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

const unverified = { userId: 7, displayName: 'Asha', email: 'asha@example.com', emailStatus: 1 };
const sendLink = jest.fn();
let user: object;

beforeEach(() => {
  user = unverified;
  store.dispatch({ type: 'GET_USER_DETAILS_SUCCEEDED', payload: unverified } as never);
  jest
    .mocked(httpRequest)
    .mockImplementation(async ({ method }) => (method ? sendLink() : { data: user }));
  sendLink.mockReset().mockResolvedValue({});
  jest.mocked(showToast).mockClear();
});

it('says that a link was sent only when it was', async () => {
  render(<Row />);

  let refuse: (errors: unknown) => void = () => {};
  sendLink.mockReturnValueOnce(new Promise((_sent, reject) => (refuse = reject)));
  await press('Verify Email');
  expect(screen.queryByText(/asha@example.com/)).toBeNull();
  await act(async () => refuse([{ code: '2001', message: 'Too many mails' }]));
  expect(screen.queryByText(/asha@example.com/)).toBeNull();
  expect(jest.mocked(showToast).mock.calls).toEqual([['Too many mails', 3000]]);

  await press('Verify Email');
  expect(screen.getByText(/asha@example.com/)).toBeOnTheScreen();
  expect(showToast).toHaveBeenCalledTimes(1);
  sendLink.mockRejectedValueOnce(new Error('Network Error'));
  await press('Send Again');
  expect(showToast).toHaveBeenLastCalledWith('Verification Email Sent Successfully', 2000);
});

it('asks no longer for an address that was verified on another device', async () => {
  render(<Row />);
  user = { ...unverified, emailStatus: 2 };
  await press('Verify Email');
  expect(screen.toJSON()).toBeNull();
});
