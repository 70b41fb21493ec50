/*
 * Runs useJoinGame on the real store, with the requests, the navigation and the table join mocked,
 * and checks what the player ends up with. The mocked join puts the question that the hook hands
 * to it and records a seat only after a yes, so the hook's own checks decide each case.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { unknownUser } from '@/store/slices/userDefaults';
import { withStore } from '@/store/withStore';
import { useTableJoin } from '../useTableJoin';
import { useJoinGame } from './useJoinGame';

jest.mock('@/components/useOpenScreen');
jest.mock('@/core/http/httpRequest');
jest.mock('../useTableJoin');

const allowed = { data: {} };
const suspected = [{ code: '2040', message: '' }];

it.each([
  ['a cash game', true, allowed, 1, 'seat'],
  ['no cash game to a player suspected of fraud', true, suspected, 1, 'notice of fraud'],
  ['a practice game to them all the same', false, suspected, 1, 'seat'],
  ['no game to a player whose account is closed', false, allowed, 20, 'notice of closing'],
])('opens %s', async (_what, isCash, answer, userType, outcome) => {
  // An array stands for a failed request and is thrown, while an object is a normal answer.
  jest
    .mocked(httpRequest)
    .mockImplementation(async () => (Array.isArray(answer) ? Promise.reject(answer) : answer));
  const outcomes: string[] = [];
  const openScreen = jest.fn();
  jest.mocked(useOpenScreen).mockReturnValue(openScreen);
  jest.mocked(useTableJoin).mockReturnValue(async (_game, mayJoin) => {
    if (await mayJoin?.()) outcomes.push('seat');
  });
  store.dispatch({ type: 'GET_USER_SUMMARY_SUCCEEDED', payload: { ...unknownUser, userType } });

  const { result } = renderHook(useJoinGame, { wrapper: withStore(({ children }) => children) });
  // The hook's function returns nothing to wait for, so the async act lets its checks finish
  // before the outcomes are read.
  await act(async () => result.current({ variantId: 7, value: 5, players: '2', isCash }));
  if (openScreen.mock.lastCall?.[0] === ROUTES.CyberFraudOverlay) outcomes.push('notice of fraud');
  if (store.getState().deactivateUserType20ModalReducer.isVisible) {
    outcomes.push('notice of closing');
  }
  // Comparing the whole list also catches a seat given together with a notice.
  expect(outcomes).toEqual([outcome]);
});
