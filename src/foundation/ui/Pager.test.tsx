import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { Pager } from './Pager';

const WIDTH = 300;
const names = ['Points', 'Pool', 'Deals'];

let choose: (page: number) => void;
const onPageChange = jest.fn();

function Games({ isEndless }: { isEndless?: boolean }) {
  const [page, setPage] = useState(0);
  choose = setPage;
  return (
    <Pager
      page={page}
      onPageChange={(next) => {
        onPageChange(next);
        setPage(next);
      }}
      width={WIDTH}
      isEndless={isEndless}
      advanceAfterMs={isEndless ? 5000 : undefined}
    >
      {names.map((name) => (
        <Text key={name}>{name}</Text>
      ))}
    </Pager>
  );
}

const row = () => screen.UNSAFE_getByType(ScrollView);
const scrollThrough = (...places: number[]) => {
  for (const place of places) {
    fireEvent.scroll(row(), { nativeEvent: { contentOffset: { x: place * WIDTH, y: 0 } } });
  }
};

beforeEach(() => {
  jest.useFakeTimers();
  onPageChange.mockClear();
});
afterEach(() => jest.useRealTimers());

it('tells which page a swipe leads to, once it stands', () => {
  render(<Games />);
  scrollThrough(0.3, 0.9);
  expect(onPageChange).not.toHaveBeenCalled();
  scrollThrough(1.003, 1);
  expect(onPageChange.mock.calls).toEqual([[1]]);
});

it('takes no page that passes by on the way to a chosen one for a choice', () => {
  render(<Games />);
  act(() => choose(2));
  scrollThrough(0.5, 1, 1.5, 2);
  expect(onPageChange).not.toHaveBeenCalled();
  scrollThrough(1.5, 1);
  expect(onPageChange.mock.calls).toEqual([[1]]);
});

it('stays where it is when a page is asked for that does not exist', () => {
  render(<Games />);
  act(() => choose(7));
  expect(screen.getByText('Points')).toBeVisible();
  scrollThrough(0.5, 1);
  expect(onPageChange.mock.calls).toEqual([[1]]);
});

it('stays at the chosen page when its first layout is reported late, to a handler from before', () => {
  render(<Games />);
  const { onLayout } = row().props;
  act(() => choose(2));
  onLayout({ nativeEvent: { layout: { width: WIDTH } } });
  const { scrollTo } = row().instance;
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 2 * WIDTH, animated: false });
});

it('keeps its page while it is hidden, though a browser takes it back to the first one then', () => {
  render(<Games />);
  act(() => choose(2));
  const layOut = (width: number) =>
    fireEvent(row(), 'layout', { nativeEvent: { layout: { width } } });
  layOut(WIDTH);
  scrollThrough(2);
  layOut(0);
  scrollThrough(0);
  layOut(WIDTH);
  expect(onPageChange).not.toHaveBeenCalled();
  expect(row().instance.scrollTo).toHaveBeenLastCalledWith({ x: 2 * WIDTH, animated: false });
});

it('goes round by itself, but not under a finger', () => {
  render(<Games isEndless />);
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  for (const place of [2, 3, 4]) {
    wait(5000);
    scrollThrough(place);
  }
  expect(onPageChange.mock.calls).toEqual([[1], [2], [0]]);
  fireEvent(row(), 'touchStart');
  wait(20_000);
  expect(onPageChange).toHaveBeenCalledTimes(3);
  fireEvent(row(), 'touchEnd');
  wait(5000);
  expect(onPageChange).toHaveBeenLastCalledWith(1);
});
