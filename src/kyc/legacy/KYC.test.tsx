/*
 * Drives the whole KYC screen against a store, with the network and the device replaced by mocks.
 * A test opens the screen with a record, types and presses as a player would, then checks the
 * texts shown or the bodies sent. The variables record and answers play the server: they are read
 * at the time of each request, so a test can change them midway.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import { pickDate } from '@/platform/datePicker';
import { takePhoto } from '@/platform/imagePicker';
import { resizeImage } from '@/platform/pictures';
import { showToast } from '@/platform/toast';
import { withStore } from '@/store/withStore';
import { KYC } from './KYC';

/**
 * Jest lifts jest.mock above the other statements and lets a factory use outer variables only if
 * their names begin with "mock". It is read when useRoute is called, so open can still set it.
 */
let mockParameters = {};
jest.mock('@react-navigation/native', () => ({ useRoute: () => ({ params: mockParameters }) }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/datePicker');
jest.mock('@/platform/files', () => ({ addFileToForm: jest.fn(), deleteFile: async () => {} }));
jest.mock('@/platform/imagePicker');
jest.mock('@/platform/pictures');
jest.mock('@/platform/toast');
jest.mock('@/utils/permissions', () => ({ CameraPermissionCheck: async () => true }));

const Screen = withStore(KYC);
/**
 * Status 1 is pending, so this is a player who has submitted nothing.
 */
const nothing = { panStatus: 1, bankStatus: 1, upiStatus: 1, panNumber: '', panUserName: '' };
const photo = { name: 'a.jpg', type: 'image/jpeg', uri: 'file://a', size: 9, width: 1, height: 1 };

/**
 * Replacing this object changes what the next read of /user/kyc returns; the record already in the
 * store stays as it was.
 */
let record = {};
let answers: Record<string, unknown> = {};

/**
 * Empties answers, so a test must fill in its own replies after this call and not before.
 */
async function open(kyc: object, tab?: string) {
  record = { ...nothing, bankAccountNumber: '', bankIFSC: '', panDob: '', ...kyc };
  answers = {};
  mockParameters = { tab };
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    const data = url === '/user/kyc' ? record : (answers[url] ?? {});
    // An array is thrown as an error instead of being returned, so a list cannot be given as an
    // ordinary reply here.
    if (Array.isArray(data)) throw data;
    return { data } as never;
  });
  render(<Screen />);
  // Lets the promises started by the first render settle, so that the record has arrived before
  // the test goes on.
  await act(async () => {});
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Gives the bodies in the order of the calls; an empty list means that nothing was sent to that
 * path.
 */
const bodiesTo = (path: string) =>
  jest
    .mocked(httpRequest)
    .mock.calls.filter(([{ url }]) => url === path)
    .map(([{ body }]) => body);

/**
 * The camera's answer must be set before the presses, because the second one starts the capture.
 * Null plays a camera that returns no picture.
 */
async function photograph(document: string, picture: typeof photo | null = photo) {
  jest.mocked(takePhoto).mockResolvedValue(picture);
  await press(document);
  await press('Capture Image');
}

beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks forgets calls but not queued results. Without mockReset, a rejection that one
  // test queued and did not use up would hit the next test.
  jest.mocked(resizeImage).mockReset().mockResolvedValue('file://light');
});

// The first press has all details but no picture and must send nothing. Months count from 0 in
// Date, so (1990, 0, 31) has to arrive as 1990-01-31.
it('submits a PAN once there are a picture and all details', async () => {
  await open({});
  type('Name on PAN card', 'Asha Rao');
  type('PAN number', 'abcpr1234f');
  jest.mocked(pickDate).mockResolvedValue(new Date(1990, 0, 31));
  await act(async () => fireEvent.press(screen.getByLabelText(/^Date of birth/)));
  await press('VERIFY PAN');
  expect(bodiesTo('/user/kyc/document')).toEqual([]);

  await photograph('Upload PAN card');
  // Set before the press, so that the record read after the submission shows the PAN in process.
  record = { ...record, panStatus: 2 };
  await press('VERIFY PAN');
  const details = { panNumber: 'abcpr1234f', panUserName: 'Asha Rao', dob: '1990-01-31' };
  expect(bodiesTo('/user/kyc/document')).toEqual([{ docType: 'PAN', ...details }]);
  expect(screen.getAllByText('Verification in progress')).toHaveLength(1);
});

// The third picture is sound in itself; it fails because resizing is made to reject. None of the
// three may reach the upload.
it.each([
  ['none', null, 'Please select a document to upload'],
  ['an empty one', { ...photo, size: 0 }, 'Please use another camera app'],
  ['one that nobody can draw', photo, /can't read this file/],
])('tells what is wrong with a picture: %s', async (_what, picture, error) => {
  jest.mocked(resizeImage).mockRejectedValueOnce(new Error('No picture'));
  await open({}, 'pan');
  await photograph('Upload PAN card', picture);
  expect(screen.getByText(error)).toBeTruthy();
  expect(bodiesTo('/_uploads/api/user/kyc')).toHaveLength(0);
});

// The server's name changes to OTHER while the player has typed ASHA RAO, and the typed one must
// remain.
it('wants a new picture of a refused card, and keeps what the player types meanwhile', async () => {
  await open({ panStatus: 5, panStatusReason: 16, panUserName: 'ASHA' });
  await press('Step 1 - Verify PAN Card');
  expect(screen.getByText('Password protected document not allowed')).toBeTruthy();
  expect(screen.getByText('Please upload document again')).toBeTruthy();
  type('Name on PAN card', 'ASHA RAO');
  record = { ...record, panUserName: 'OTHER', panNumber: 'ABCPR1234F' };
  screen.rerender(<Screen />);
  await photograph('Upload PAN card');
  const name = screen.getByLabelText('Name on PAN card', { includeHiddenElements: false });
  expect(name.props.value).toBe('ASHA RAO');
});

// Both banks are reported as banned; the digitalBank and showDeclaration flags turn the refusal
// into a request for a declaration.
it.each([
  ['barred', { banned: true, digitalBank: false, showDeclaration: false }, /is not allowed$/],
  [
    'digital',
    { banned: true, digitalBank: true, showDeclaration: true },
    /^I confirm that my bank/,
  ],
])('asks about the bank: %s', async (_kind, ban, text) => {
  // The answer about the bank appears only after a delay, which the test skips by advancing the
  // clock by 200.
  jest.useFakeTimers();
  await open({ panStatus: 4 }, 'bank');
  answers['/chips/bank/banned'] = ban;
  type('Bank account number', '123456789012');
  type('IFSC code', 'DIGB0000001');
  await act(async () => jest.advanceTimersByTime(200));
  expect(screen.getByText(text)).toBeTruthy();
  jest.useRealTimers();
});

// The PAN is still pending here, so the press must end in a toast and post nothing.
it('sends no bank account before the PAN', async () => {
  await open({}, 'bank');
  type('Bank account number', '123456789012');
  await photograph('Upload bank proof');
  await press('VERIFY BANK ACCOUNT');
  expect(showToast).toHaveBeenCalledWith('Please submit your PAN details first', 2000);
  expect(bodiesTo('/user/kyc/document')).toEqual([]);
});
