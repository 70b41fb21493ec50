import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { onAppStateChange } from '@/platform/appState';
import { readClipboard } from '@/platform/clipboard';
import { CodeInput, READ_FROM_CLIPBOARD } from './CodeInput';
import { readCode } from './readCode';

jest.mock('@/platform/appState', () => ({ onAppStateChange: jest.fn(() => () => {}) }));
jest.mock('@/platform/clipboard', () => ({ readClipboard: jest.fn() }));

it.each([
  ['a digit is typed', '123', '12', '123'],
  ['a fifth digit is typed', '12345', '1234', '1234'],
  ['a digit is deleted', '12', '123', '12'],
  ['a letter is typed', '12a', '12', '12'],
  ['a code is pasted', '9051', '', '9051'],
  ['a code is pasted after two digits', '129051', '12', '9051'],
  ['a message is pasted', 'Your code is 9051, valid for 10 minutes', '', '9051'],
  ['a spaced code is pasted', '90 51', '', '9051'],
])('reads the code when %s', (_when, text, previous, expected) => {
  expect(readCode(text, previous, 4)).toBe(expected);
});

function Login({ onFill, onEvent }: { onFill: jest.Mock; onEvent: jest.Mock }) {
  const [code, setCode] = useState('');
  return (
    <CodeInput
      testID="code"
      code={code}
      onCodeChanged={setCode}
      onCodeFilled={onFill}
      handleOtpEvent={onEvent}
    />
  );
}

const comeBackWith = async (clipboard: string) => {
  jest.mocked(readClipboard).mockResolvedValue(clipboard);
  const [listener] = jest.mocked(onAppStateChange).mock.calls.at(-1) ?? [];
  await act(async () => listener?.('active'));
};
const shown = () => screen.getByTestId('code').props.value;

it('fills itself with a code that the player has copied, once', async () => {
  const onFill = jest.fn();
  const onEvent = jest.fn();
  render(<Login onFill={onFill} onEvent={onEvent} />);

  await comeBackWith('see you at 8');
  expect(shown()).toBe('');
  await comeBackWith(' 4821 ');
  expect(shown()).toBe('4821');
  expect(onFill).toHaveBeenCalledWith('4821');
  expect(onEvent).toHaveBeenCalledWith(READ_FROM_CLIPBOARD);

  fireEvent.changeText(screen.getByTestId('code'), '');
  await comeBackWith('4821');
  expect(shown()).toBe('');
  expect(onEvent).toHaveBeenCalledTimes(1);
});

it('leaves a code alone that the player is typing', async () => {
  const onEvent = jest.fn();
  render(<Login onFill={jest.fn()} onEvent={onEvent} />);
  fireEvent.changeText(screen.getByTestId('code'), '12');
  await comeBackWith('4821');
  expect(shown()).toBe('12');
  expect(onEvent).not.toHaveBeenCalled();
});

it.each([
  ['905', 0],
  ['9051', 1],
])("sends %s by the keyboard's own key: %d times", (code, times) => {
  const onSubmit = jest.fn();
  render(<CodeInput testID="code" code={code} onCodeChanged={jest.fn()} onSubmit={onSubmit} />);
  fireEvent(screen.getByTestId('code'), 'submitEditing');
  expect(onSubmit).toHaveBeenCalledTimes(times);
});
