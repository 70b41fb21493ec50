import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import {
  setIsAddressVerificationManualFlow,
  setUserAddressVerificationExtractDetails,
  setUserAddressVerificationGeoState,
} from '../addressVerificationActions';
import { VoterIdVerification } from './VoterIdVerification';

const mockOpenScreen = jest.fn();
jest.mock('@/core/http/httpRequest');
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: () => true, goBack: jest.fn() }),
  useIsFocused: () => true,
  useRoute: () => ({ name: 'VoterId' }),
}));

const Verification = withStore(VoterIdVerification);
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

function show(details: { name: string; voterId: string; state: string }, isManual = false) {
  void store.dispatch(setUserAddressVerificationGeoState('Goa'));
  void store.dispatch(setUserAddressVerificationExtractDetails(details));
  void store.dispatch(setIsAddressVerificationManualFlow(isManual));
  render(<Verification />);
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(httpRequest).mockResolvedValue({ data: { name: 'ASHA RAO' } } as never);
});

it('sends no card from another state than the chosen one', async () => {
  show({ name: 'Asha Rao', voterId: 'ABC1234567', state: 'Kerala' });
  await press('Confirm');
  expect(screen.getByText(/does not match the state that you have selected/)).toBeTruthy();
  expect(httpRequest).not.toHaveBeenCalled();
});

it('sends what the player has typed for a card that nobody could read', async () => {
  show({ name: '', voterId: '', state: 'GOA' }, true);
  const type = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  // As keyboards suggest and clipboards paste it.
  type('Name', 'Asha Rao ');
  type('Voter ID number', 'ABC-123456');
  await press('Save Details');
  expect(screen.getByText(/^Please enter the Voter ID number/)).toBeTruthy();
  type('Voter ID number', 'ABC1234567 ');
  await press('Save Details');
  await press('Confirm');

  expect(jest.mocked(httpRequest).mock.lastCall?.[0]).toMatchObject({
    url: '/user/kyc/document',
    body: { name: 'Asha Rao', state: 'GOA', sendToManualPostExtractionFailure: true },
  });
  expect(store.getState().addressVerificationReducer).toMatchObject({
    userAddressVerificationRegisteredDetails: { name: 'ASHA RAO', voterId: 'ABC1234567' },
  });
  expect(mockOpenScreen).toHaveBeenCalledWith('@ROUTES/AddressConfirm');
});

it('goes on when the first answer was lost on the way', async () => {
  const replies = [
    () => Promise.reject(new Error('Network Error')),
    async () => ({ data: { addressData: null } }),
    async () => ({ data: { name: 'ASHA RAO' } }),
  ];
  jest.mocked(httpRequest).mockImplementation((() => replies.shift()?.()) as never);
  show({ name: 'Asha Rao', voterId: 'ABC1234567', state: 'Goa' });
  await press('Confirm');
  expect(mockOpenScreen).toHaveBeenCalledWith('@ROUTES/AddressConfirm');
});
