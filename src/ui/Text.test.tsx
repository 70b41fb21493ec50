import { fireEvent, render, screen } from '@testing-library/react-native';
import { HASTY_TAPS_MS } from '@/foundation/hastyTaps';
import { Text } from './Text';
import { TouchableView } from './TouchableView';

it('a link does not hear the second tap on the button before it', () => {
  jest.useFakeTimers();
  const call = jest.fn();
  render(
    <>
      <TouchableView onPress={() => {}}>
        <Text>Help</Text>
      </TouchableView>
      <Text onPress={call}>Call us</Text>
    </>,
  );
  const tap = (text: string) =>
    fireEvent.press(screen.getByText(text), { nativeEvent: { pageX: 180, pageY: 600 } });
  tap('Help');
  tap('Call us');
  expect(call).not.toHaveBeenCalled();
  jest.advanceTimersByTime(HASTY_TAPS_MS);
  tap('Call us');
  expect(call).toHaveBeenCalledTimes(1);
});
