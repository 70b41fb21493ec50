/*
 * Checks with fake timers that the scroll event is sent once, and only after the layout has come
 * to rest.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { appEventEmitter } from '@/core/appEventEmitter';
import { setQuestIdToScrollTo } from '@/lobby/lobbyActions';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { useQuestInView } from './useQuestInView';

/**
 * Only layout.y is filled in, as the hook reads nothing else from the event; the cast covers the
 * rest.
 */
const at = (y: number) => ({ nativeEvent: { layout: { y } } }) as LayoutChangeEvent;

it('the page scrolls once to the quest that a link leads to, though it is the first one', async () => {
  jest.useFakeTimers();
  const scroll = jest.fn();
  const stopListening = appEventEmitter.on('scrollEarnMoney', scroll);
  const wrapper = withStore(({ children }: PropsWithChildren) => children);
  const { result } = renderHook(useQuestInView, { wrapper });
  await act(async () => void store.dispatch(setQuestIdToScrollTo(12)));
  act(() => result.current.onListLayout(at(300)));
  act(() => result.current.onQuestLayout(at(90), 13));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // Quest 13 has been measured, but 12 is wanted, so no timer was set.
  expect(scroll).not.toHaveBeenCalled();

  // Quest 12 lies at 0, which must count as a measured place. The list then moves from 300 to 500
  // before the timer fires, so the scroll goes to 500 + 0 = 500.
  act(() => result.current.onQuestLayout(at(0), 12));
  // A card above has come late.
  act(() => result.current.onListLayout(at(500)));
  // Longer than the hook's rest of 400 ms, so the timer fires and sets the wanted id back to 0.
  // The later move to 600 therefore starts no new timer.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  act(() => result.current.onListLayout(at(600)));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(scroll.mock.calls).toEqual([[{ verticalCoordinate: 500 }]]);
  stopListening();
  jest.useRealTimers();
});
