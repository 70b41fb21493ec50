import { StackRouter, useNavigation } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { useExitQuestion } from './useExitQuestion';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

const { Lobby, GeoStateSelection, VoterIdUpload, VoterIdVerification } = ROUTES;

it.each([
  ['back to its start', [Lobby, GeoStateSelection, VoterIdUpload, VoterIdVerification]],
  ['there, too, after a visit to a table has closed it', [Lobby, VoterIdVerification]],
])('who leaves a verification comes %s', (_where, open) => {
  const routeNames = [Lobby, GeoStateSelection, VoterIdUpload, VoterIdVerification];
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  const router = StackRouter({});
  const state = router.getRehydratedState({ routes: open.map((name) => ({ name })) }, options);
  const dispatch = jest.fn();
  jest.mocked(useNavigation).mockReturnValue({ dispatch } as never);
  const { result } = renderHook(useExitQuestion);
  result.current.onCloseAction?.();
  const next = router.getStateForAction(state, dispatch.mock.lastCall?.[0], options);
  expect(next?.routes.map(({ name }) => name)).toEqual([Lobby, GeoStateSelection]);
});
