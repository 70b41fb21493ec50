import { act, render, screen } from '@testing-library/react-native';
import { httpRequest } from '@/core/http/httpRequest';
import type { WebPageProps } from '@/platform/htmlView/types';
import { store } from '@/store';
import { withStore } from '@/store/withStore';
import { setVerifyAddressDropModalVisibility } from '../promptActions';
import { AadharVerification } from './AadharVerification';

const mockOpenScreen = jest.fn();
/**
 * Holds the props of the last page rendered; undefined means that no page was opened.
 */
let mockPage: WebPageProps | undefined;
jest.mock('@/core/http/httpRequest');
jest.mock('@/components/useOpenScreen', () => ({ useOpenScreen: () => mockOpenScreen }));
jest.mock('@/platform/htmlView', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage = props;
    return null;
  },
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const Verification = withStore(AadharVerification);
const site = 'https://aadhaar.example/visit';
/**
 * The async form also lets promises settle between timers, which the chain of requests and waits
 * needs.
 */
const seconds = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 1000));
const prompt = () => store.getState().verifyAddressDropModalReducer;

let statusChecks: number;
async function show(link: string | undefined, userDocument?: object) {
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url === '/user/kyc/document') return { data: { link } };
    // Whatever is not the request for the link counts as a status check.
    statusChecks += 1;
    return { data: { userDocument } };
  }) as never);
  render(<Verification />);
  // No time passes, but the answer with the link gets through before the test goes on.
  await seconds(0);
}
/**
 * Acts as the site does when it sends the player back, through the handler that the page was
 * given.
 */
const finish = () => act(async () => mockPage?.onNavigate?.(`${site}/callback`));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  statusChecks = 0;
  mockPage = undefined;
  // The store outlives each test, so a prompt left open would show up in the next.
  void store.dispatch(setVerifyAddressDropModalVisibility(false));
});
afterEach(() => jest.useRealTimers());

it.each([
  ['no address', undefined],
  ['an unsafe address', 'http://aadhaar.example'],
  ['a script', 'javascript:alert(1)'],
])('opens no page for %s, and offers another try', async (_what, link) => {
  await show(link);
  expect(mockPage).toBeUndefined();
  expect(prompt().isVisible).toBe(true);
});

it('a late refusal breaks off nothing that the player has gone on to', async () => {
  let refuse = (_errors: object[]) => {};
  // The first request stays open until the test refuses it; later ones get an empty answer.
  jest
    .mocked(httpRequest)
    .mockResolvedValue({ data: {} } as never)
    .mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)));
  const { unmount } = render(<Verification />);
  unmount();
  refuse([{ code: '1', message: 'No answer from the site' }]);
  await seconds(10);
  expect(prompt().isVisible).toBe(false);
});

it('goes on with what the server has learnt once the site is done', async () => {
  const registeredDetails = { name: 'Asha Rao', aadharId: '1234' };
  await show(site, { documentStatus: 2, registeredDetails });
  // While the site is still open no status is asked for, however long the player takes.
  await seconds(10);
  expect(statusChecks).toBe(0);
  await finish();
  await seconds(10);
  expect(statusChecks).toBe(1);
  expect(mockOpenScreen).toHaveBeenCalledWith('@ROUTES/AddressConfirm');
  expect(
    store.getState().addressVerificationReducer.userAddressVerificationRegisteredDetails,
  ).toEqual(registeredDetails);
});

it.each([
  ['goes on once, however many answers come late', 10, 1],
  ['takes nobody away who has left before the answer', 3, 0],
])('%s', async (_what, stay, moves) => {
  await show(site, { documentStatus: 2, registeredDetails: {} });
  const answer = { data: { userDocument: { documentStatus: 2, registeredDetails: {} } } };
  // Set only after the link has arrived, so just the status answers take three seconds.
  jest
    .mocked(httpRequest)
    .mockImplementation(
      () => new Promise((resolve) => setTimeout(() => resolve(answer as never), 3000)),
    );
  await finish();
  // After 10 seconds the first answer has come while the screen was up, and later ones must not
  // move the player again. After 3 seconds the screen goes first, and the wait below lets the
  // answer come too late.
  await seconds(stay);
  screen.unmount();
  await seconds(10);
  expect(mockOpenScreen).toHaveBeenCalledTimes(moves);
});

it.each([
  ['a refusal', { documentStatus: 5, rejectionMessage: 'Not allowed' }, 'Not allowed', 1],
  ['no verdict', { documentStatus: 1 }, '', 1],
  ['no answer for long', undefined, '', 16],
])('ends with a prompt after %s', async (_what, document, reason, checks) => {
  await show(site, document);
  await finish();
  // Long enough for the checks to run out: a document that comes back with status 5 or 1 ends them
  // after one, while a missing one is asked for 16 times.
  await seconds(40);
  expect(prompt()).toMatchObject({ isVisible: true, dec: reason });
  expect(statusChecks).toBe(checks);
  expect(mockOpenScreen).not.toHaveBeenCalled();
});
