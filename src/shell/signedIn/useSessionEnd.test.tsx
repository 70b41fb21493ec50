/*
 * Checks both ways in which the hook learns of another player, a summary with a different id and a
 * word from another window. Each case begins in the lobby, moves to a table, and returns.
 */
import { act, renderHook } from '@testing-library/react-native';
import { GET_USER_SUMMARY } from '@/core/actionTypes';
import { UserInfo } from '@/core/identity/UserInfo';
import { sendRequest } from '@/foundation/http/sendRequest';
import { restartScript } from '@/platform/app';
import { buildConfig } from '@/platform/build';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { unknownUser } from '@/store/slices/userDefaults';
import { withStore } from '@/store/withStore';
import { useSessionEnd } from './useSessionEnd';

jest.mock('@/platform/app');
/**
 * The factory below is hoisted above the imports, and Jest lets it use an outer variable only if
 * the name begins with "mock".
 */
let mockComeOther: () => void;
jest.mock('@/profile/forgetPlayer', () => ({
  onOtherPlayer: (listener: () => void) => {
    mockComeOther = listener;
    return () => {};
  },
}));

const comeSummaryOf = (userId: number | string) =>
  act(() => {
    store.dispatch({ type: `${GET_USER_SUMMARY}_SUCCEEDED`, payload: { ...unknownUser, userId } });
  });

it.each([
  ['the balance tells it', () => comeSummaryOf(2)],
  ['another window tells it', () => act(() => mockComeOther())],
])(
  'starts again once the session is another player’s, but never at a table: %s',
  async (_how, tell) => {
    // The mocks are shared by both cases, so the restart counted in the first would spoil the
    // second.
    jest.clearAllMocks();
    addGameSlices();
    UserInfo.getInstance().setUserId(1);
    // The same player as the number 1 above, but as text: it must not pass for somebody else.
    comeSummaryOf('1');
    const { rerender } = renderHook(useSessionEnd, {
      initialProps: true,
      wrapper: withStore(({ children }) => children),
    });
    expect(restartScript).not.toHaveBeenCalled();
    rerender(false);
    tell();
    expect(restartScript).not.toHaveBeenCalled();
    // What they claim would go into the other one's purse.
    const claim = sendRequest({ baseURL: buildConfig.hosts.api, url: '/claimReward' });
    await expect(claim).rejects.toMatchObject([{ code: '401' }]);
    // Back in the lobby the restart put off at the table takes place, once.
    rerender(true);
    expect(restartScript).toHaveBeenCalledTimes(1);
  },
);
