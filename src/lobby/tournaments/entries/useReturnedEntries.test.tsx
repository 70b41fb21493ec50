import { act, renderHook } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { setInfoModalVisibility } from '@/overlays/overlayActions';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { withStore } from '@/store/withStore';
import { useReturnedEntries } from './useReturnedEntries';

jest.mock('@/core/http/httpRequest');
jest.mock('@/sdk-host/SdkInitializer');

const message = () => {
  const { isVisible, message } = store.getState().infoModalReducer;
  return isVisible && message;
};
const list = (status: number, waitlistPosition: number, entryFee = 10) =>
  act(async () => {
    const facts = { status, userStatus: { waitlistPosition }, entryFee, entryFeeType: 1 };
    const tournaments = { 7: { ...facts, displayName: 'Sunday_Cup' } };
    store.dispatch({
      type: 'GET_TOURNAMENTS_SUCCEEDED',
      payload: { tournaments, order: [7] },
    } as never);
    await new Promise(setImmediate);
  });

it('tells once that an entry is back, and reads the balance anew', async () => {
  addGameSlices();
  jest.mocked(httpRequest).mockResolvedValue({ data: {} } as never);
  renderHook(useReturnedEntries, { wrapper: withStore(({ children }) => children) });
  await list(3, 0);
  expect(message()).toBe(false);
  jest.mocked(httpRequest).mockClear();

  await list(7, 0);
  expect(message()).toBe('Sunday Cup was cancelled. Your entry has been returned.');
  expect(httpRequest).toHaveBeenCalledTimes(1);

  await act(() => store.dispatch(setInfoModalVisibility(false)));
  await list(7, 0, 11);
  expect(message()).toBe(false);
});
