import { fireEvent, render, screen } from '@testing-library/react-native';
import { openUrl } from '@/platform/links';
import { ContactLink } from './ContactLink';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(async () => {}), canOpenUrl: jest.fn() }));

test.each([
  ['0800 123 4567', 'tel:08001234567'],
  ['support@velquaron.example', 'mailto:support@velquaron.example'],
  ['a@b.example,c@d.example', undefined],
  ['a@b.example?subject=x', undefined],
  ['1900 or *21*123#', undefined],
])('%s leads to %s', (text, address) => {
  jest.mocked(openUrl).mockClear();
  render(<ContactLink text={text} size={12} />);
  fireEvent.press(screen.getByText(text));
  expect(jest.mocked(openUrl).mock.calls).toEqual(address ? [[address]] : []);
});
