/*
 * Tests that an empty list is held for a while and then fetched again in the same running app. The
 * hook runs against the real store, with only the request mocked and the clock set by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { useStatementMonths } from './useStatementMonths';

jest.mock('@/core/http/httpRequest');

it('who had no statement on Sunday finds one on Monday, without a restart', async () => {
  // Months count from 0, so this is noon on 27 December 2026, a Sunday.
  jest.useFakeTimers({ now: new Date(2026, 11, 27, 12) });
  const answer = (data: object[]) => jest.mocked(httpRequest).mockResolvedValue({ data } as never);
  const { result, rerender } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => useStatementMonths(isOpen, () => {}),
    {
      initialProps: { isOpen: false },
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(Provider, { store, children }),
    },
  );
  // The hook asks when isWanted turns true, so each opening has to start from closed.
  const open = async () => {
    rerender({ isOpen: false });
    await act(async () => rerender({ isOpen: true }));
  };
  answer([]);
  await open();
  await open();
  expect(httpRequest).toHaveBeenCalledTimes(1);

  const december = { month: 'DEC,2026', statements: [] };
  answer([december]);
  // A day later, well past the hour for which a list is held.
  jest.setSystemTime(new Date(2026, 11, 28, 12));
  await open();
  expect(result.current.months).toEqual([december]);
});
