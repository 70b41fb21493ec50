/*
 * Runs enterApp with mocked requests and a mocked SDK, then looks at what it leaves in UserInfo
 * and in storage. The summary's number comes first, and the session's stands in where that gives
 * 0.
 */
import { httpRequest } from '@/core/http/httpRequest';
import { UserInfo } from '@/core/identity/UserInfo';
import { storage } from '@/platform/storage';
import { enterApp } from './enterApp';

jest.mock('@/core/http/httpRequest');
jest.mock('@/sdk-host/SdkInitializer', () => {
  const done = async () => {};
  return { askAheadForSdk: done, fetchForSdk: done, SdkInitializer: done };
});

// At a table nobody else's cards and turns are theirs: without their number they could only watch.
it.each([
  ['as a text', { userId: '7' }, {}],
  ['in the session alone', { userId: null }, { userId: 7 }],
  ['in the session, and no summary', null, { userId: '7' }],
])('knows a player whose number comes %s', async (_where, summary, session) => {
  // UserInfo is shared by all rows: without the reset, a 7 from the row before would let the next
  // one pass.
  UserInfo.getInstance().setUserId(0);
  jest.mocked(httpRequest).mockResolvedValue({ data: summary } as never);
  await enterApp(jest.fn(), undefined, session);
  expect(UserInfo.getInstance().getUserId()).toBe(7);
});

it('tells other windows whose session it is before any answer comes', async () => {
  // This promise never settles, so enterApp never finishes and must not be awaited.
  jest.mocked(httpRequest).mockReturnValue(new Promise(() => {}));
  void enterApp(jest.fn(), undefined, { userId: 9 });
  await new Promise(setImmediate);
  expect(await storage.getItem('LAST_PLAYER')).toBe('9');
});
