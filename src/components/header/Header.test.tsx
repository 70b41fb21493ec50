import { useRoute } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { store } from '@/store';
import { Header, type HeaderProps } from './Header';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: () => true, goBack: mockGoBack }),
  useRoute: jest.fn(),
  useIsFocused: () => true,
}));

function open(props: HeaderProps, route: { name: string; params?: object } = { name: ROUTES.KYC }) {
  jest.mocked(useRoute).mockReturnValue({ key: route.name, ...route });
  const pressed = jest.spyOn(BackHandler, 'addEventListener');
  render(
    <Provider store={store}>
      <Header title="KYC.Text.KYCHeader" {...props} />
    </Provider>,
  );
  // Nobody listens: the navigator goes back by itself.
  return { pressPhoneButton: () => pressed.mock.lastCall?.[1](press) ?? false };
}

const press = { type: 'hardwareBackPress', timeStamp: 0 };
const pressBack = () => fireEvent.press(screen.getByLabelText('Go back'));

beforeEach(() => jest.clearAllMocks());

it('goes back, and leaves the phone’s own button to the navigator', () => {
  const { pressPhoneButton } = open({});
  expect(pressPhoneButton()).toBe(false);
  pressBack();
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

it('asks before a half-finished flow is left', () => {
  const onCloseAction = jest.fn();
  const promptOnBackDetails = { modalHeading: 'Exit KYC?', onCloseAction };
  open({ promptOnBackDetails });
  pressBack();
  expect(screen.getByText('Exit KYC?')).toBeTruthy();
  fireEvent.press(screen.getByText('No'));
  expect(mockGoBack).not.toHaveBeenCalled();

  pressBack();
  fireEvent.press(screen.getByText('Yes, Exit'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(onCloseAction).toHaveBeenCalledTimes(1);
});

it('runs a flow of the screen’s own, also for the phone’s button', () => {
  const customBackPressFn = jest.fn();
  const { pressPhoneButton } = open({ customFlowOnBackPress: { customBackPressFn } });
  pressBack();
  expect(pressPhoneButton()).toBe(true);
  expect(customBackPressFn).toHaveBeenCalledTimes(2);
  expect(mockGoBack).not.toHaveBeenCalled();
});

it.each([
  [NAVIGATION_SOURCE.withdrawal, 1],
  ['KYC', 0],
])('coming from %s, tells the withdrawal screen %d times', (source, times) => {
  const heard = jest.fn();
  const stop = appEventEmitter.on('goingBackToWithdrawal', heard);
  open({}, { name: ROUTES.UpiVerification, params: { source } });
  pressBack();
  stop();
  expect(heard).toHaveBeenCalledTimes(times);
});
