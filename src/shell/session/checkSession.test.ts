/*
 * Runs checkSession against a mocked HTTP layer and the real store, whose loading flag stands for
 * a login under way. The flag alone decides between the two outcomes of an unanswered check.
 */
import { showLoading } from '@/core/actions/loadingActions';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { checkSession } from './checkSession';
import { loadSignedInApp } from './loadSignedInApp';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('./loadSignedInApp');

it.each([
  ['shows that the server cannot be reached', false, 'unreachable'],
  ['leaves the form to whoever has sent their number', true, 'signedOut'],
])('a check without an answer %s', async (_what, isSending, state) => {
  jest.mocked(httpRequest).mockRejectedValue(new Error('Network Error'));
  await store.dispatch(showLoading(isSending));
  expect(await checkSession()).toBe(state);
});

it('leaves the player to a login that has brought the session while the check went on', async () => {
  // A session with data would normally let the player in, so only the loading flag can bring about
  // 'signedOut' here.
  jest.mocked(httpRequest).mockResolvedValue({ data: { userId: 7 } } as never);
  await store.dispatch(showLoading(true));
  expect(await checkSession()).toBe('signedOut');
  expect(loadSignedInApp).not.toHaveBeenCalled();
});
