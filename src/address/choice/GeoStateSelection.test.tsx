/*
 * Runs the state selection against the real store, with HTTP and navigation mocked, through an
 * empty reply, a retry, a banned state and an allowed one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { GeoStateSelection } from './GeoStateSelection';

/**
 * Jest lifts jest.mock above the other code and lets a factory use outer variables whose names
 * begin with mock.
 */
const mockOpenScreen = jest.fn();
jest.mock('@/core/http/httpRequest');
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@react-navigation/native', () => ({
  useIsFocused: () => true,
  useRoute: () => ({ name: 'State' }),
}));

const Selection = withStore(GeoStateSelection);
const answerWith = (states: object) =>
  jest.mocked(httpRequest).mockResolvedValue({ data: states } as never);
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

it('asks again for states that did not come, and lets only an allowed one be chosen', async () => {
  answerWith({});
  render(<Selection />);
  // Lets the empty reply settle, so that the retry button is there to press.
  await act(async () => {});
  answerWith({ allowedStates: ['Goa', 'Kerala'], bannedStates: ['Assam'] });
  await press('Retry');

  // A banned tile sets no choice, so Continue stays disabled and opens nothing.
  await press('Assam');
  await press('Continue');
  expect(mockOpenScreen).not.toHaveBeenCalled();
  await press('Kerala');
  await press('Continue');
  expect(mockOpenScreen).toHaveBeenCalledWith('@ROUTES/UploadAddressDocument');
  expect(store.getState().addressVerificationReducer.userAddressVerificationGeoState).toBe(
    'Kerala',
  );
});
