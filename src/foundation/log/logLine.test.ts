/*
 * Checks the text that toLogLine makes of its parts: how values are written, which secrets are
 * hidden and what happens with values that JSON cannot take. The time changes, so textOf cuts it
 * off and a test of its own looks at its form.
 */
import { toLogLine } from './logLine';

const textOf = (...parts: unknown[]) =>
  toLogLine(new Date(), parts).split(' - ').slice(1).join(' - ');

const circular: Record<string, unknown> = { name: 'loop' };
circular.self = circular;
const seat = { id: 1 };

const requestError = Object.assign(new Error('status 500'), {
  code: 'ERR_BAD_RESPONSE',
  config: { data: '{"otp":"1234"}', headers: { cookie: 'zp-session-id=abc' } },
  // JSON.stringify calls this and would bring the otp and the cookie into the line; toLogLine goes
  // by the error itself instead.
  toJSON: () => ({ config: requestError.config }),
});

// The two long numbers differ in the last digit: the check sum of the first is 30, a multiple of
// ten, that of the second 31, so only the first is hidden.
it.each([
  ['texts and numbers as they are', ['OTP_SCREEN', 5, true], 'OTP_SCREEN - 5 - true'],
  ['records, lists and null as JSON', [{ a: 1 }, [2], null], '{"a":1} - [2] - null'],
  [
    'an error by what names it',
    [requestError],
    '{"name":"Error","message":"status 500","code":"ERR_BAD_RESPONSE"}',
  ],
  ['a record that holds itself', [circular], '{"name":"loop","self":"[repeated]"}'],
  ['a record that stands in two places', [{ a: seat, b: seat }], '{"a":{"id":1},"b":{"id":1}}'],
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
  [
    'secrets in a text inside a record',
    [{ url: 'ws://games/?sessionId=abc&table=7' }],
    '{"url":"ws://games/?sessionId=[hidden]&table=7"}',
  ],
  ['a card number', ['paid with 4111 1111 1111 1111'], 'paid with [hidden]'],
  ['an order id', ['order 4111111111111112'], 'order 4111111111111112'],
])('writes %s', (_what, parts, expected) => {
  expect(textOf(...parts)).toBe(expected);
});

it('never throws, whatever it is given', () => {
  // Reading x throws inside JSON.stringify; only this part becomes unreadable, and the others are
  // still written.
  const unreadable = Object.defineProperty({}, 'x', {
    enumerable: true,
    get: () => {
      throw new Error('gone');
    },
  });
  expect(textOf(unreadable, 1n, undefined)).toBe('[unreadable] - 1 - undefined');
});

it('begins a line with the local time', () => {
  expect(toLogLine(new Date(), ['x'])).toMatch(
    /^\w{3} \w{3} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4} - x$/,
  );
});
