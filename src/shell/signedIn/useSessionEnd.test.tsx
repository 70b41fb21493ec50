import { act, renderHook } from '@testing-library/react-native';
import { GET_USER_SUMMARY } from '@/core/actionTypes';
import { UserInfo } from '@/core/identity/UserInfo';
import { restartScript } from '@/platform/app';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { useSessionEnd } from './useSessionEnd';

jest.mock('@/platform/app');

const comeSummaryOf = (userId: number) =>
  act(() => {
    store.dispatch({ type: `${GET_USER_SUMMARY}_SUCCEEDED`, payload: { userId } });
  });

it('starts again once the session is another player’s, but never at a table', () => {
  addGameSlices();
  UserInfo.getInstance().setUserId(1);
  const { rerender } = renderHook(useSessionEnd, {
    initialProps: true,
    wrapper: withStore(({ children }) => children),
  });
  comeSummaryOf(1);
  rerender(false);
  comeSummaryOf(2);
  expect(restartScript).not.toHaveBeenCalled();
  rerender(true);
  expect(restartScript).toHaveBeenCalledTimes(1);
});
