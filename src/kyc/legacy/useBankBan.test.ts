/*
 * Shows that the hook drops an answer for an account that has since been replaced. The mocked
 * request keeps one resolver for each call, so the test decides when each answer arrives.
 */
import { act, renderHook } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { withStore } from '@/store/withStore';
import { useBankBan } from './useBankBan';

jest.mock('@/core/http/httpRequest');

it('believes no late answer about the account that was typed before', async () => {
  jest.useFakeTimers();
  // Index 0 answers for the first account and index 1 for the second.
  const answers: ((data: object) => void)[] = [];
  jest
    .mocked(httpRequest)
    .mockImplementation(
      () => new Promise((resolve) => answers.push((data) => resolve({ data } as never))),
    );
  const { result, rerender } = renderHook(
    ({ account }: { account: string }) => useBankBan(account, 'HDFC0000123', true),
    {
      initialProps: { account: '123456789' },
      wrapper: withStore(({ children }) => children),
    },
  );
  // Has to outlast the debounce, or no request is made.
  const wait = () => act(() => jest.advanceTimersByTimeAsync(5000));
  await wait();
  rerender({ account: '987654321' });
  await wait();

  // If believed, this would give 'none'.
  await act(async () => answers[0]?.({ banned: false }));
  expect(result.current).toBeUndefined();
  // Banned, but a digital bank with a declaration, hence 'declaration'.
  await act(async () => answers[1]?.({ banned: true, digitalBank: true, showDeclaration: true }));
  expect(result.current).toBe('declaration');
  jest.useRealTimers();
});
