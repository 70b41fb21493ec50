import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { takePhoto } from '@/platform/imagePicker';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { CameraPermissionCheck } from '@/utils/permissions';
import {
  setUserAddressVerificationGeoState,
  setVoterIdOcrErrorCount,
} from '../addressVerificationActions';
import { VoterIdUpload } from './VoterIdUpload';

const mockOpenScreen = jest.fn();
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/imagePicker');
jest.mock('@/platform/files', () => ({ addFileToForm: jest.fn() }));
jest.mock('@/utils/permissions');
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: () => true, goBack: jest.fn() }),
  useIsFocused: () => true,
  useRoute: () => ({ name: 'VoterId' }),
}));

const Upload = withStore(VoterIdUpload);
const limit = 5_242_880;
const unreadable = [{ code: '2086', message: 'We could not read your card' }];

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
    await jest.advanceTimersByTimeAsync(1000);
  });

async function photograph(side: 'front' | 'back', size = limit) {
  jest.mocked(takePhoto).mockResolvedValue({ uri: `file:///${side}`, size } as never);
  await press(`Upload ${side} side of your Voter ID`);
  await press('Take a photo');
  await press('Use This Image');
}

let asked: string[];
function answerReadingWith(answer: () => Promise<unknown>) {
  asked = [];
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    return url === '/user/extractPanDetails' ? answer() : { data: {} };
  }) as never);
}
const flow = () => store.getState().addressVerificationReducer;
const prompt = () => store.getState().verifyAddressDropModalReducer;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(CameraPermissionCheck).mockResolvedValue(true);
  void store.dispatch(setUserAddressVerificationGeoState('Goa'));
  void store.dispatch(setVoterIdOcrErrorCount(0));
  const payload = { voterIdOcrErrorCodesForManualEntry: [2086] };
  store.dispatch({ type: 'GET_APP_CONFIG_SUCCEEDED', payload });
  render(<Upload />);
});
afterEach(() => jest.useRealTimers());

it('sends nothing that is too large', async () => {
  answerReadingWith(async () => ({ data: {} }));
  await photograph('front');
  await photograph('back', limit + 1);
  await press('Upload');
  expect(screen.getByText('Please upload a back side file smaller than 5 MB.')).toBeTruthy();
  expect(asked).toEqual([]);
});

it('takes a card without a state for one that could not be read', async () => {
  answerReadingWith(async () => ({ data: { name: 'Asha Rao', voterId: 'ABC1234567' } }));
  await photograph('front');
  await photograph('back');
  await press('Upload');
  expect(prompt()).toMatchObject({ isVisible: true, dec: 'Error while extracting data' });
  expect(mockOpenScreen).not.toHaveBeenCalled();
});

it('lets the player type what nobody could read three times', async () => {
  answerReadingWith(() => Promise.reject(unreadable));
  for (const count of [1, 2, 3]) {
    await photograph('front');
    await photograph('back');
    await press('Upload');
    expect(flow().voterIdOcrErrorCount).toBe(count);
    if (count < 3) await press('Retry');
  }
  expect(prompt().cta).toBe('Enter Details');
  expect(flow()).toMatchObject({
    isAddressVerificationManualFlow: true,
    userAddressVerificationExtractDetails: { name: '', voterId: '', state: 'Goa' },
  });
});
