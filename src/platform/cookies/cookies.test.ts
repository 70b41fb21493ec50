import CookieManager, { type Cookie } from '@preeternal/react-native-cookie-manager';
import { forgetCookies } from '.';

jest.mock('@preeternal/react-native-cookie-manager', () => ({
  get: jest.fn(),
  clearAll: jest.fn(),
  setFromResponse: jest.fn(),
}));
const { get, clearAll, setFromResponse } = jest.mocked(CookieManager);

beforeEach(() => jest.clearAllMocks());

const origin = 'https://api.example';
const session: Cookie = { name: 'session', value: 'a%2Fb', path: '/', domain: 'api.example' };
const device: Cookie = {
  name: 'device',
  value: 'phone',
  path: '/',
  domain: '.example',
  expires: '2027-01-23T10:00:00.000+00:00',
  secure: true,
  httpOnly: true,
  sameSite: 'lax',
};

it('forgets all sites but one, whose cookies reach as far as before', async () => {
  get.mockResolvedValue({ session, device });
  await forgetCookies(origin);
  expect(clearAll).toHaveBeenCalledTimes(1);
  expect(setFromResponse.mock.calls).toEqual([
    [origin, 'session=a%2Fb; Path=/'],
    [
      origin,
      'device=phone; Path=/; Domain=.example; Expires=Sat, 23 Jan 2027 10:00:00 GMT; Secure; HttpOnly; SameSite=lax',
    ],
  ]);
});

it('signs nobody out where the phone does not tell how far a cookie reaches', async () => {
  get.mockResolvedValue({ session: { name: 'session', value: 'a' } });
  await forgetCookies(origin);
  expect(clearAll).not.toHaveBeenCalled();
});
