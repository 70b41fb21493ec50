/*
 * Renders the referral tab on the app's real store, while requests, toasts and the clipboard are
 * mocked. A test sets mockParameters or referrals first and then calls open, because the mocks
 * read both only when the screen asks for them. The store outlives each test, so the two tab
 * choices are put back before every one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { httpRequest } from '@/core/http/httpRequest';
import { firebaseService } from '@/core/services/firebaseService';
import { setCurrentReferralTab } from '@/lobby/lobbyActions';
import { copyText } from '@/platform/clipboard';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { Referral } from './Referral';
import type { ReferralInvite, ReferralMilestone } from './referralRecords';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with "mock". useRoute
 * reads it at each call, so a test can set it just before it renders.
 */
let mockParameters: object | undefined;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: mockParameters }),
}));
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
jest.mock('@/platform/clipboard');

const day = 86_400_000;
/**
 * Negative days lie in the past: inDays(-2) is this moment two days ago.
 */
const inDays = (days: number) => new Date(Date.now() + days * day).toISOString();

/**
 * The one status fills both the outer field and the nested one. With 2 the whole amount counts as
 * released; with another status nothing does.
 */
const milestone = (status: number, cash: number, endsInDays: number): ReferralMilestone => ({
  status,
  endTime: inDays(endsInDays),
  amount: { icAmount: cash },
  releasedAmount: status === 2 ? { icAmount: cash } : undefined,
  milestone: { text: 'First cash deposit', subText: '', status },
});
/**
 * The bare number doubles as the id, while mobile bears the +91 that the row takes off before
 * showing it.
 */
const invite = (mobile: string, status: number, action: ReferralMilestone[]): ReferralInvite => ({
  id: mobile,
  mobile: `+91${mobile}`,
  createdAt: inDays(-10),
  referralStatus: { status },
  invalidReason: 0,
  action,
});

/**
 * The address of each request in the order they were made; emptied in place before each test.
 */
const asked: string[] = [];
let referrals: ReferralInvite[];
const open = async () => {
  await render(
    <Provider store={store}>
      <Referral />
    </Provider>,
  );
  // The content is drawn only after the next frame, and the replies come later still. A real wait
  // inside act lets both settle before a test looks for text.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
};

beforeEach(async () => {
  mockParameters = undefined;
  asked.length = 0;
  referrals = [];
  jest.mocked(showToast).mockClear();
  // Reads referrals when a request runs, not when the mock is set up, so a test may still assign
  // it before open. Addresses other than the invitations get an empty object.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    const stats = { validReferred: 1, potentialRewardAmount: { icAmount: 2500.5 } };
    return { data: url === '/user/referral' ? { referrals, stats } : {} };
  }) as never);
  // With the lobby already on the referral tab, mounting the screen asks for the invitations at
  // once.
  await store.dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.referral));
  await store.dispatch(setCurrentReferralTab(0));
});

it('each visit asks for the invitations, and a link chooses the tab', async () => {
  mockParameters = { referralTab: 'myInvites' };
  await open();
  expect(store.getState().lobbyReducer.currentReferralTab).toBe(1);
  // Other requests are logged too, so the count keeps to this one address.
  const times = () => asked.filter((url) => url === '/user/referral').length;
  expect(times()).toBe(1);
  // Leaving the tab must ask for nothing; only the return below brings the count to 2.
  await act(() => store.dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.games)));
  expect(times()).toBe(1);
  await act(() => store.dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.referral)));
  expect(times()).toBe(2);
});

it('a friend is shown with what they have brought and can still bring', async () => {
  referrals = [
    invite('9000000003', 2, [milestone(2, 50, 5)]),
    invite('9000000004', 4, [milestone(2, 1500.1, -2), milestone(1, 4500.2, -1)]),
    invite('9000000005', 3, [milestone(1, 50, -1)]),
  ];
  await open();
  await act(() => store.dispatch(setCurrentReferralTab(1)));
  expect(screen.getByText('You won ₹50 cash')).toBeOnTheScreen();
  // The missed sum is the unpaid milestone of 4500.2 that ended a day ago. The 1500.1 already paid
  // to the same friend is no part of it.
  expect(screen.getByText(/^Expired on .* • Missed ₹4500.2$/)).toBeOnTheScreen();
  expect(screen.getByText('Expired • Missed reward')).toBeOnTheScreen();
  // This amount comes from the stats in the mocked reply, 2500.5, and not from the three
  // invitations.
  expect(screen.getByText('Earn your ₹2,500.50 Referral Reward')).toBeOnTheScreen();
  expect(screen.getByText('Remind your 1 friend to complete next milestones')).toBeOnTheScreen();
  // Released are 50 and 1500.1, together 1550.1, which the total shows without its decimals.
  expect(screen.getByText('₹1,550')).toBeOnTheScreen();
});

it('a friend without milestones is shown like any other', async () => {
  // The type demands a list, so the cast is needed to try out a reply with null in its place.
  referrals = [{ ...invite('9000000006', 1, []), action: null as never }];
  await open();
  expect(screen.getByText('9000000006')).toBeOnTheScreen();
});

it('says that the code is copied only when it is', async () => {
  await open();
  const copyCode = () => act(() => fireEvent.press(screen.getAllByText('CODE')[0] as never));
  const lastToast = () => jest.mocked(showToast).mock.lastCall?.[0];
  await copyCode();
  expect(lastToast()).toBe('Some error occurred, Please try again...');
  store.getState().userDetailsReducer.userDetails.referralCode = 'ABC234';
  // The code was written straight into the state object, which tells no subscriber. Opening the
  // screen anew makes it read the code.
  screen.unmount();
  await open();
  await copyCode();
  expect(copyText).toHaveBeenCalledWith('ABC234');
  expect(lastToast()).toBe('Referral code copied!');
  // Rejects a single time: even with a code at hand, a failed copy must end in the error toast.
  jest.mocked(copyText).mockRejectedValueOnce(new Error('refused'));
  await copyCode();
  expect(lastToast()).toBe('Some error occurred, Please try again...');
});

it('a link that is copied before it has come is copied when it comes', async () => {
  store.getState().userDetailsReducer.userDetails.referralCode = 'ABC234';
  // Stands in until the promise below hands over its resolve. A promise runs its executor at once,
  // so arrive is the real one before the screen opens.
  let arrive = (_link: string) => {};
  const build = jest
    .spyOn(firebaseService, 'dynamicLinksBuildShortLink')
    .mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  await open();
  // The result is kept and awaited only after arrive, since the copy cannot finish before the link
  // has come.
  const copyLink = fireEvent.press(screen.getAllByText('LINK')[0] as never);
  expect(showToast).not.toHaveBeenCalled();
  arrive('https://sho.rt/1');
  await act(() => copyLink);
  expect(copyText).toHaveBeenLastCalledWith('https://sho.rt/1');
  expect(jest.mocked(showToast).mock.lastCall?.[0]).toBe('Referral Link copied!');
  // The press that waited must not have set off a second build.
  expect(build).toHaveBeenCalledTimes(1);
});
