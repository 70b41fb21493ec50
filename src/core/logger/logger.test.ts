import { httpRequest } from '../http/httpRequest';
import { UserInfo } from '../identity/userInfo';
import { Logger } from '.';
import { normalizeLogLines } from './logLine';

jest.mock('../http/httpRequest');

const collector = jest.mocked(httpRequest);
const shipped = () => collector.mock.calls.map(([{ body }]) => body as { logs: unknown[] });
const signIn = (userId: number) => UserInfo.getInstance().setUserId(userId);
const write = (lines: number) => {
  for (let line = 1; line <= lines; line += 1) Logger.write('line', line);
};
const textOf = (...args: unknown[]) => normalizeLogLines(args).split(' - ').slice(1).join(' - ');

const circular: Record<string, unknown> = { name: 'loop' };
circular.self = circular;

const requestError = Object.assign(new Error('status 500'), {
  code: 'ERR_BAD_RESPONSE',
  config: { data: '{"otp":"1234"}', headers: { cookie: 'zp-session-id=abc' } },
  toJSON: () => ({ config: requestError.config }),
});

it.each([
  ['texts and numbers as they are', ['OTP_SCREEN', 5, true], 'OTP_SCREEN - 5 - true'],
  ['records, lists and null as JSON', [{ a: 1 }, [2], null], '{"a":1} - [2] - null'],
  [
    'an error by what names it',
    [requestError],
    '{"name":"Error","message":"status 500","code":"ERR_BAD_RESPONSE"}',
  ],
  ['a record that holds itself', [circular], '{"name":"loop","self":"[repeated]"}'],
  [
    'secrets by their names',
    [{ user: { otp: '1234', id: 7 } }],
    '{"user":{"otp":"[hidden]","id":7}}',
  ],
  ['secrets in a query', ['/login?otp=1234&lang=en'], '/login?otp=[hidden]&lang=en'],
  [
    'secrets in JSON inside a record',
    [{ body: '{"accessToken":"x.y","id":7}' }],
    '{"body":"{\\"accessToken\\":\\"[hidden]\\",\\"id\\":7}"}',
  ],
  ['a card number', ['paid with 4111 1111 1111 1111'], 'paid with [hidden]'],
  ['an order id', ['order 4111111111111112'], 'order 4111111111111112'],
])('writes %s', (_what, args, expected) => {
  expect(textOf(...args)).toBe(expected);
});

it('never throws, whatever it is given', () => {
  const unreadable = Object.defineProperty({}, 'x', {
    enumerable: true,
    get: () => {
      throw new Error('gone');
    },
  });
  expect(textOf(unreadable, 1n, undefined)).toBe('[unreadable] - 1 - undefined');
});

it('begins a line with the local time', () => {
  expect(normalizeLogLines(['x'])).toMatch(
    /^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4} - x$/,
  );
});

it('keeps the newest thousand entries until a player is known, then ships in batches', async () => {
  collector.mockResolvedValue({ data: undefined });
  write(1200);
  expect(collector).not.toHaveBeenCalled();

  signIn(42);
  Logger.writeToELK('withdrawal', 'placed');
  expect(shipped()).toHaveLength(1);
  expect(shipped()[0]).toMatchObject({ userId: 42 });
  expect(shipped()[0]?.logs).toHaveLength(1000);
  expect(shipped()[0]?.logs.at(-1)).toEqual({
    type: 'withdrawal',
    log: expect.stringMatching(/ - placed$/),
  });

  write(10);
  expect(collector).toHaveBeenCalledTimes(1);
  collector.mockRejectedValueOnce(new Error('Network Error'));
  write(1);
  await Promise.resolve();
  write(10);
  expect(collector).toHaveBeenCalledTimes(3);
  expect(shipped()[2]?.logs[0]).toContain('Failed to publish logs');
});
