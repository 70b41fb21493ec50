/*
 * Shows that the free games are asked for again when the app becomes active. The app state module
 * is mocked, so the test takes the listener that the hook registered and calls it by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { onAppStateChange } from '@/platform/appState';
import { withStore } from '@/store/withStore';
import { useFreeGamesList } from './useFreeGamesList';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/appState');

it('a game that was given while the player was in another app is free when they return', async () => {
  jest.mocked(httpRequest).mockResolvedValue({ data: {} } as never);
  await renderHook(useFreeGamesList, { wrapper: withStore(({ children }) => children) });
  expect(httpRequest).toHaveBeenCalledTimes(1);
  // The last registered listener belongs to the latest render.
  const [tell] = jest.mocked(onAppStateChange).mock.lastCall ?? [];
  await act(async () => tell?.('active'));
  expect(httpRequest).toHaveBeenCalledTimes(2);
});
