/*
 * Renders the status screen against a real store with only the HTTP request, navigation and screen
 * opening replaced, so that the answer of the server passes through the reducer before the texts
 * are checked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { withStore } from '@/store/withStore';
import { AddressVerificationStatus } from './AddressVerificationStatus';

/**
 * Jest lifts jest.mock calls above the imports and lets their factories use outer variables only
 * when the name starts with "mock".
 */
const mockOpenScreen = jest.fn();
jest.mock('@/core/http/httpRequest');
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
// useIsFocused must answer true here, or the screen would not load the document.
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: () => true, goBack: jest.fn() }),
  useIsFocused: () => true,
  useRoute: () => ({ name: 'Status' }),
}));

const Status = withStore(AddressVerificationStatus);

async function show(addressData: object | null) {
  jest.mocked(httpRequest).mockResolvedValue({ data: { addressData } } as never);
  render(<Status />);
  // Lets the resolved request settle and the screen draw again before the checks.
  await act(async () => {});
}

// The first row has no document, so the status counts as pending. The last has only a date of
// birth, which is not enough for the details to be drawn.
it.each([
  ['nothing yet', null, [], ['In Progress', 'Retry']],
  [
    'an Aadhaar card in check',
    { status: 2, name: 'Asha' },
    ['Your aadhaar verification is in progress', 'In Progress', 'Asha'],
    ['Retry'],
  ],
  [
    'a verified voter id',
    { status: 4, docType: 'VOTER_ID', id: 'ABC1234567' },
    ['Great! Your Voter ID is verified', 'Voter ID #: ABC1234567'],
    ['Retry', 'In case you need any help, please call'],
  ],
  ['a date of birth alone', { status: 4, dob: '31/01/1990' }, ['Verified'], [/31\/01\/1990/]],
])('shows how it stands with %s', async (_what, document, shown, absent) => {
  await show(document);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of absent) expect(screen.queryByText(text)).toBeNull();
});

it('says why a document was refused, and leads back to the start', async () => {
  await show({ status: 5, docType: 'VOTER_ID', error: { message: 'The card has expired' } });
  expect(screen.getByText('The card has expired')).toBeTruthy();
  fireEvent.press(screen.getByText('Retry'));
  expect(mockOpenScreen).toHaveBeenCalledWith('@ROUTES/GeoStateSelection');
});
