import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AboveKeyboard, SafeArea } from '.';

it('makes room for the keyboard for as long as it is there', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const tell = (name: string, screenY: number) => {
    const [, listener] = listen.mock.calls.find(([heard]) => heard === name) ?? [];
    act(() => listener?.({ endCoordinates: { screenY } } as never));
  };
  render(<SafeArea />);
  const room = () =>
    StyleSheet.flatten(screen.UNSAFE_getByType(AboveKeyboard).findAllByType(View)[0]?.props.style);
  tell('keyboardDidShow', 380);
  expect(room()).toMatchObject({ paddingBottom: 260 });
  // The system then names the height of what can be seen, which is no place.
  tell('keyboardDidHide', 600);
  expect(room()).toEqual({ flex: 1 });
});
