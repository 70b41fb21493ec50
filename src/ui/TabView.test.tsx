import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { TabView } from './TabView';

it('leaves the choice to its owner, and a tab that is not seen keeps what was typed there', () => {
  const onIndexChange = jest.fn();
  const tabs = (selectedTab: number) => (
    <TabView
      tabData={['Today', 'This week'].map((title) => ({
        title,
        content: <TextInput placeholder={title} />,
      }))}
      selectedTab={selectedTab}
      onIndexChange={onIndexChange}
    />
  );
  const { rerender } = render(tabs(0));
  const input = screen.getByPlaceholderText('Today');

  fireEvent.press(screen.getByRole('tab', { name: 'Today' }));
  expect(onIndexChange).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('tab', { name: 'This week' }));
  expect(onIndexChange.mock.calls).toEqual([[1]]);
  expect(input).toBeVisible();

  rerender(tabs(1));
  expect(screen.queryByPlaceholderText('Today')).toBeNull();
  rerender(tabs(0));
  expect(screen.getByPlaceholderText('Today')).toBe(input);
});
