/*
 * Renders the KYC hub with a store and checks what the player can open from it. The network, the
 * pickers, the toast and the navigation are replaced, so a test is steered by two things: the
 * record the KYC request returns and the route parameters. The main concern is when a wish carried
 * by those parameters opens a sheet and when it is dropped.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { httpRequest } from '@/core/http/httpRequest';
import { pickDocument } from '@/platform/filePicker';
import { takePhoto } from '@/platform/imagePicker';
import { showToast } from '@/platform/toast';
import { withStore } from '@/store/withStore';
import { KYCVerification } from './KYCVerification';

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables only if
 * their names start with mock. Both are read inside functions, so later assignments take effect.
 */
const mockOpenScreen = jest.fn();
let mockParameters = {};
jest.mock('@react-navigation/native', () => ({
  // Focus is imitated by an ordinary effect, which runs on mounting and again whenever the
  // callback changes its identity.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useRoute: () => ({ params: mockParameters }),
}));
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/filePicker');
jest.mock('@/platform/imagePicker');
jest.mock('@/platform/toast');
// Both permissions are granted, so a press leads straight on to the mocked picker.
jest.mock('@/utils/permissions', () => ({
  CameraPermissionCheck: async () => true,
  ExternalStoragePermissionCheck: async () => true,
}));

const Hub = withStore(KYCVerification);

/**
 * Answers the KYC request with default statuses overlaid by the given record, and rejects every
 * other request.
 */
async function open(kyc: object) {
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    if (url !== '/user/kyc') throw new Error('Not needed here');
    const nothing = { panStatus: 1, bankStatus: 1, upiStatus: 1 };
    return { data: { ...nothing, ...kyc } } as never;
  });
  render(<Hub />);
  // The empty act lets the pending promises settle, so the page is drawn before the test goes on.
  await act(async () => {});
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(() => {
  jest.clearAllMocks();
  mockParameters = {};
});

it('asks for the PAN first', async () => {
  await open({});
  await press('Add');
  expect(showToast).toHaveBeenCalledWith(expect.stringContaining('verify your PAN'), 3000);
  expect(mockOpenScreen).not.toHaveBeenCalled();
});

it.each([
  ['another picture', { showUploadImageModal: true }, 'Take a photo'],
  ['another way to be paid', { showBankVerifyMethodModal: true }, 'UPI'],
])('forgets the wish for %s once the step is done', async (_what, wish, option) => {
  // Both renders get the same wish, so only the changed record can explain why the sheet stays
  // closed the second time.
  mockParameters = wish;
  await open({});
  expect(screen.getByText(option)).toBeTruthy();
  screen.unmount();
  await open({ panStatus: KYC_STATUS.verified, bankStatus: KYC_STATUS.inProcess });
  expect(screen.queryByText(option)).toBeNull();
});

it('opens the sheet for each wish to send another picture, also over a new load', async () => {
  mockParameters = { showUploadImageModal: true };
  await open({ panStatus: KYC_STATUS.rejected });
  jest.mocked(takePhoto).mockResolvedValue(null);
  await press('Take a photo');
  expect(showToast).toHaveBeenCalledWith('No image captured', expect.anything());
  // A new object with the same content: the hub tells wishes apart by identity, so this one counts
  // as a fresh request.
  mockParameters = { showUploadImageModal: true };
  await act(async () => screen.rerender(<Hub />));
  jest.mocked(pickDocument).mockResolvedValue({
    name: 'pan.pdf',
    type: 'application/pdf',
    uri: 'file://pan.pdf',
    size: 900,
  });
  await press('Choose from files');
  expect(mockOpenScreen).toHaveBeenCalledWith(
    expect.stringContaining('PanVerification'),
    expect.objectContaining({ uploadMethod: 'File', imageUploadModalShown: true }),
  );
});
