import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Ellipses } from '@/foundation/ui/Ellipses';
import { Gradient } from '@/platform/gradient';
import { ConfigController } from '../config/ConfigController';
import { setSDKCallbacks } from '../hostCallbacks';
import { ButtonGeneric, ButtonPrimary } from './Button';
import { getDisplayName } from './displayName';
import { fontFace, getFont, Text } from './Text';

const steps: string[] = [];
const act = () => void steps.push('acted');
const face = () => screen.UNSAFE_getByType(Gradient).props.colors;

beforeEach(() => {
  steps.length = 0;
  setSDKCallbacks({ logEvent: (name) => void steps.push(`recorded ${name}`) });
});

it('records its event, then acts; disabled it does neither and looks the part', () => {
  const button = { testID: 'button', title: 'Play', eventName: 'Played', onPress: act };
  render(<ButtonPrimary {...button} />);
  fireEvent.press(screen.getByTestId('button'));
  expect(steps).toEqual(['recorded Played', 'acted']);
  expect(face()).toEqual(['#E8D3AF', '#CEA879']);

  screen.rerender(<ButtonPrimary {...button} disabled />);
  fireEvent.press(screen.getByTestId('button'));
  expect(steps).toHaveLength(2);
  expect(face()).toEqual(['#746686', '#4F4563']);
});

it('shows its own content before the title, and only dots while it waits', () => {
  const button = { size: 'xlg', title: 'Pay', bgGradientColors: ['red', 'blue'] } as const;
  const price = () => <Text>₹500</Text>;
  render(<ButtonGeneric {...button} renderTitle={price} onPress={act} />);
  expect(screen.getByText('₹500')).toBeTruthy();
  expect(StyleSheet.flatten(screen.getByText('Pay').props.style).color).toBe('#222B45');

  screen.rerender(<ButtonGeneric {...button} renderTitle={price} isLoading onPress={act} />);
  expect(screen.queryByText(/Pay|₹500/)).toBeNull();
  expect(screen.UNSAFE_getByType(Ellipses).props.size).toBe('xlg');
});

it("writes in the host's typeface and names what it wraps", () => {
  expect([getFont(), getFont('bold-italic')]).toEqual(['Barlow-SemiBold', 'Barlow-BoldItalic']);
  // The letters of Hindi come from another typeface, in this weight.
  expect(fontFace('bold').fontWeight).toBe('700');
  ConfigController.init({ additionalParams: { fontFamily: 'Lato' } });
  expect(getFont('regular')).toBe('Lato-Regular');
  expect(getDisplayName('withError', ButtonPrimary)).toBe('withError(ButtonPrimary)');
  expect(getDisplayName('withError', '')).toBe('withError(Unknown)');
});
