/*
 * Runs the whole PAN screen against the app's store, with the server replaced by a table of
 * answers per address. open mounts the screen with a picture in its route parameters and lets the
 * first requests settle; press and sentTo then act on it and read back what was sent. The cases
 * cover submitting, refusals, lost answers, unreadable cards and cards of a business.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { setOcrTimeoutCount } from '../kycApi';
import { PanVerification } from './PanVerification';

/**
 * Jest lifts jest.mock above the imports and lets its factories refer to outer variables whose
 * names begin with mock.
 */
const mockOpenScreen = jest.fn();
/**
 * Read at render time, so open can set it before mounting.
 */
let mockParameters = {};
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ canGoBack: () => true, goBack: jest.fn() }),
  useIsFocused: () => true,
  useRoute: () => ({ name: 'PAN', params: mockParameters }),
}));
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('@/platform/files', () => ({ addFileToForm: jest.fn(), deleteFile: async () => {} }));
jest.mock('@/platform/pictures', () => ({ resizeImage: async () => 'file://small.jpg' }));

const Screen = withStore(PanVerification);
const card = { name: 'Asha Rao', panNumber: 'ABCPR1234F', dob: '1990-01-31' };
/**
 * A refusal is thrown as a list of errors, which is how it differs from a lost answer.
 */
const refusal = (code: string, message: string) => [{ code, message, data: null }];

interface Answers {
  upload?: object;
  read?: object;
  submit?: object;
  kyc?: object;
}

/**
 * Looked up at each request, so a test can change an answer between two of them.
 */
let answers: Record<string, object>;

/** Opens the screen with a picture. An array refuses the request, and an error loses its answer. */
async function open({ upload = {}, read = card, submit = {}, kyc = {} }: Answers) {
  mockParameters = {
    docData: { name: 'pan.png', type: 'image/png', uri: 'file://pan.png', size: 900 },
    imageUploadModalShown: false,
    kycMainSource: 'withdrawal',
  };
  answers = {
    '/_uploads/api/user/kyc': upload,
    '/user/extractPanDetails': read,
    '/user/kyc/document': submit,
    '/user/kyc': kyc,
  };
  // Anything but an array or an Error arrives as data, and an address without an entry answers
  // with an empty object.
  jest.mocked(httpRequest).mockImplementation(async ({ url }) => {
    const answer = answers[url] ?? {};
    if (Array.isArray(answer) || answer instanceof Error) throw answer;
    return { data: answer } as never;
  });
  render(<Screen />);
  // Lets the promises started on mount settle before a test looks at the screen.
  await act(async () => {});
}

const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const sentTo = (path: string) =>
  jest.mocked(httpRequest).mock.calls.filter(([{ url }]) => url === path);

// The store outlives a test, and a count left over would open the manual form too early.
beforeEach(() => {
  jest.clearAllMocks();
  void store.dispatch(setOcrTimeoutCount(0));
});

it('submits what stands on the card, once, and goes back to KYC', async () => {
  await open({});
  const confirm = screen.getByText('Confirm PAN Details');
  // Both presses happen before the first request can settle.
  await act(async () => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  // The name goes out as panUserName; the other details keep their keys.
  const { name: panUserName, ...details } = card;
  expect(sentTo('/user/kyc/document')).toEqual([
    [expect.objectContaining({ body: { docType: 'PAN', panUserName, ...details } })],
  ]);
  expect(mockOpenScreen.mock.calls).toEqual([[ROUTES.KYC, { source: 'withdrawal' }]]);
});

it.each([
  ['a locked file', { upload: refusal('423', 'password protected FILE not allowed.') }, /password/],
  ['a file of another kind', { upload: refusal('415', 'No picture') }, 'No picture'],
  ['an unreadable card', { read: refusal('2086', 'We could not read it') }, 'We could not read it'],
])('after %s asks for another picture', async (_what, answers, reason) => {
  await open(answers);
  expect(screen.getByText(reason)).toBeTruthy();
  await press('Retake Image');
  const wish = { showUploadImageModal: true, source: 'withdrawal' };
  expect(mockOpenScreen).toHaveBeenCalledWith(ROUTES.KYC, wish);
});

const lost = new Error('Network Error');

it('sends the same picture again after the line was lost', async () => {
  await open({ upload: lost });
  expect(screen.getByText(/Check your internet connection/)).toBeTruthy();
  // The second try finds the line working, with no new picture taken.
  answers['/_uploads/api/user/kyc'] = {};
  await press('Retry');
  expect(screen.getByText(card.panNumber)).toBeTruthy();
});

// The answer to submit is lost in both cases; a record holding the PAN moves on to KYC once, while
// one with an empty number stays and shows the toast.
it.each([
  ['there', { panNumber: card.panNumber, panStatus: 4 }, 1, ''],
  ['not there', { panNumber: '', panStatus: 1 }, 0, 'That did not go through. Please try again.'],
])('after a lost answer goes by the record: the PAN is %s', async (_where, kyc, moves, told) => {
  await open({ submit: lost, kyc });
  await press('Confirm PAN Details');
  expect(mockOpenScreen).toHaveBeenCalledTimes(moves);
  expect(screen.getByText('Confirm PAN Details')).toBeTruthy();
  expect(jest.mocked(showToast).mock.lastCall?.[0] ?? '').toBe(told);
});

it('lets the player type after the third card that nobody can read', async () => {
  const read = refusal('2086', 'We could not read it');
  // The count lives in the store, so it grows from 1 to 2 although the screen is unmounted between
  // rounds; the third reading opens the form.
  for (const round of [1, 2]) {
    await open({ read });
    expect(screen.queryByText('Save Details')).toBeNull();
    expect(store.getState().userKYCUIReducer.ocrTimeoutCount).toBe(round);
    screen.unmount();
  }
  await open({ read });
  expect(screen.getByText('Save Details')).toBeTruthy();
});

it('tells why a PAN is refused, and shows no details that cannot be used', async () => {
  await open({ submit: refusal('1024', 'This PAN belongs to another account') });
  await press('Confirm PAN Details');
  expect(screen.getByText('This PAN belongs to another account')).toBeTruthy();
  expect(screen.queryByText('Confirm PAN Details')).toBeNull();
});

describe('a card of a business', () => {
  // These details come inside a successful answer, so the card is read and yet flagged.
  const errorDetails = { code: '2083', message: 'Use your own card', beErrorCode: '2083' };
  const read = { ...card, panNumber: 'ABCFR1234F', errorDetails };

  it('cannot be used once the player confirms its number', async () => {
    await open({ read });
    expect(screen.getByText('Is your PAN ABCFR1234F?')).toBeTruthy();
    await press('Yes');
    expect(screen.getByText('Use your own card')).toBeTruthy();
  });

  // The corrected number, with P for F as its fourth letter, brings no second question.
  it('is one of a person if its number was read wrong', async () => {
    await open({ read });
    await press('No');
    fireEvent.changeText(screen.getByLabelText('PAN Number'), card.panNumber);
    await press('Save Details');
    expect(screen.queryByText(/^Is your PAN/)).toBeNull();
    await press('Confirm PAN Details');
    expect(sentTo('/user/kyc/document')).toHaveLength(1);
  });
});
