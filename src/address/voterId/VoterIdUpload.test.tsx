import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { takePhoto } from '@/platform/imagePicker';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { CameraPermissionCheck } from '@/utils/permissions';
import {
  setUserAddressVerificationGeoState,
  setVoterIdOcrErrorCount,
} from '../addressVerificationActions';
import { setVerifyAddressDropModalVisibility } from '../promptActions';
import { VoterIdUpload } from './VoterIdUpload';

const mockOpenScreen = jest.fn();
jest.mock('@/platform/pictures', () => ({
  resizeImage: async ({ uri }: { uri: string }) => uri,
}));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/imagePicker');
jest.mock('@/platform/files', () => ({ addFileToForm: jest.fn(), deleteFile: async () => {} }));
jest.mock('@/utils/permissions');
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: () => true, goBack: jest.fn() }),
  useIsFocused: () => true,
  useRoute: () => ({ name: 'VoterId' }),
}));

const Upload = withStore(VoterIdUpload);
const unreadable = [{ code: '2086', message: 'We could not read your card' }];

const press = (name: string) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
    await jest.advanceTimersByTimeAsync(1000);
  });

async function photograph(side: 'front' | 'back') {
  const photo = { uri: `file:///${side}`, name: `${side}.jpg`, type: 'image/jpeg', size: 900 };
  jest.mocked(takePhoto).mockResolvedValue(photo as never);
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
  void store.dispatch(setVerifyAddressDropModalVisibility(false));
  const payload = { voterIdOcrErrorCodesForManualEntry: [2086] };
  store.dispatch({ type: 'GET_APP_CONFIG_SUCCEEDED', payload });
  render(<Upload />);
});
afterEach(() => jest.useRealTimers());

it('sends the same pictures again after the line was lost', async () => {
  const read = jest.fn().mockRejectedValueOnce(new Error('Network Error'));
  answerReadingWith(read.mockResolvedValue({ data: { name: 'Asha Rao', state: 'Goa' } }));
  await photograph('front');
  await photograph('back');
  await press('Upload');
  expect(screen.getByText(/Check your internet connection/)).toBeTruthy();
  expect(prompt().isVisible).toBe(false);
  await press('Retry');
  expect(mockOpenScreen).toHaveBeenCalledWith('@ROUTES/VoterIdVerification');
  expect(asked.filter((path) => path.startsWith('/_uploads'))).toHaveLength(2);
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
  // After a visit to a table, the question stands in the lobby.
  screen.unmount();
  const opened = jest.fn();
  const stop = appEventEmitter.on('appNavigation', opened);
  prompt().handleCustomActionSuccess?.();
  stop();
  expect(opened).toHaveBeenCalledWith({ route: '@ROUTES/VoterIdVerification' });
});
