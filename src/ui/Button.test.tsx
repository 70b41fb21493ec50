/*
 * Renders the buttons and checks three things: the order of recording and acting, the disabled
 * state and the loading state. The analytics recorder is replaced by a spy before each test, so no
 * real event goes out.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { analyticManager } from '@/core/analytics';
import { Gradient } from '@/platform/gradient';
import { ButtonGeneric, ButtonPrimary } from './Button';
import { Ellipses } from './Ellipses';
import { Text } from './Text';

/**
 * The spy and the press handler both write here, which makes their order comparable.
 */
const steps: string[] = [];
beforeEach(() => {
  // Emptied in place, since the closures below hold on to this same array.
  steps.length = 0;
  jest
    .spyOn(analyticManager.CleverTapEvents, 'recordEvent')
    .mockImplementation((name) => void steps.push(`recorded ${name}`));
});

const press = () => fireEvent.press(screen.getByTestId('button'));
/**
 * Throws unless exactly one Gradient is drawn. It reads from whatever was rendered last, so the
 * second render in a test is seen alone.
 */
const bodyColors = () => screen.UNSAFE_getByType(Gradient).props.colors;

it('records its event, then acts', () => {
  const eventObject = { source: 'wallet' };
  render(
    <ButtonPrimary
      testID="button"
      title="Add cash"
      eventName="AddCashClicked"
      eventObject={eventObject}
      onPress={() => steps.push('acted')}
    />,
  );
  press();
  expect(steps).toEqual(['recorded AddCashClicked', 'acted']);
  expect(analyticManager.CleverTapEvents.recordEvent).toHaveBeenCalledWith(
    'AddCashClicked',
    eventObject,
  );
});

it('refuses presses and looks the part while disabled', () => {
  const act = jest.fn();
  render(<ButtonPrimary testID="button" title="Withdraw" disabled onPress={act} />);
  press();
  expect(act).not.toHaveBeenCalled();
  expect(bodyColors()).toEqual(['#746686', '#4F4563']);
  // A generic button brings its own disabled colors, and these must win over bgGradientColors.
  render(
    <ButtonGeneric
      bgGradientColors={['red', 'red']}
      disabled
      disabledBgGradientColors={['grey', 'black']}
      onPress={act}
    />,
  );
  expect(bodyColors()).toEqual(['grey', 'black']);
});

it('shows dots of its own size in place of all labels while loading, and still takes presses', () => {
  const act = jest.fn();
  render(
    <ButtonPrimary
      testID="button"
      size="xxxlg"
      title="Pay"
      renderTitle={() => <Text>₹500</Text>}
      isLoading
      onPress={act}
    />,
  );
  // The dots must replace the plain title as well as what renderTitle draws, so both are looked
  // for.
  expect(screen.queryByText('Pay')).toBeNull();
  expect(screen.queryByText('₹500')).toBeNull();
  expect(screen.UNSAFE_getByType(Ellipses).props.size).toBe('xxxlg');
  // Loading alone does not block a press; only disabled does.
  press();
  expect(act).toHaveBeenCalledTimes(1);
});
