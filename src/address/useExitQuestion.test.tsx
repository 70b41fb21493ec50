import { CommonActions, StackRouter, useNavigation } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { setIsAddressVerificationManualFlow } from './addressVerificationActions';
import { VoterIdVerification } from './voterId/VoterIdVerification';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
  useIsFocused: () => true,
  useRoute: () => ({ name: 'VoterId' }),
}));

jest.useFakeTimers();

const { Lobby, GeoStateSelection, VoterIdUpload } = ROUTES;
const routeNames = [Lobby, GeoStateSelection, VoterIdUpload, ROUTES.VoterIdVerification];
const Verification = withStore(VoterIdVerification);

it.each([
  ['the screen', 'Go back', routeNames],
  ['its form', 'Close', routeNames],
  ['the screen after a visit to a table', 'Go back', [Lobby, ROUTES.VoterIdVerification]],
  ['its form after a visit to a table', 'Close', [Lobby, ROUTES.VoterIdVerification]],
  [
    'the screen that follows a visit to a table',
    'Go back',
    [Lobby, VoterIdUpload, ROUTES.VoterIdVerification],
  ],
])('who leaves %s comes to the start, over the lobby', async (_what, button, open) => {
  const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
  const router = StackRouter({});
  let state = router.getRehydratedState({ routes: open.map((name) => ({ name })) }, options);
  type Action = CommonActions.Action;
  const dispatch = (step: Action | ((now: typeof state) => Action)) => {
    const action = typeof step === 'function' ? step(state) : step;
    const next = router.getStateForAction(state, action, options) ?? state;
    state = router.getRehydratedState(next, options);
  };
  const goBack = () => dispatch(CommonActions.goBack());
  jest.mocked(useNavigation).mockReturnValue({ dispatch, goBack, canGoBack: () => true } as never);
  void store.dispatch(setIsAddressVerificationManualFlow(true));
  render(<Verification />);
  fireEvent.press(screen.getByLabelText(button));
  await act(async () => fireEvent.press(screen.getByText('Yes, Exit')));
  expect(state.routes.map(({ name }) => name)).toEqual([Lobby, GeoStateSelection]);
});
