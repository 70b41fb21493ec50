/*
 * Renders the daily rewards card against the real store with the HTTP layer mocked, and checks
 * what is requested and shown after a claim and after a day runs out. Each test first calls
 * `answer` to set the replies, then `show` to put a programme in the store and render it; only
 * then is there a button for `claim` to press. Fake timers drive the clock, so the end of a day is
 * reached by advancing it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { firebaseService } from '@/core/services/firebaseService';
import { passLocationGate } from '@/location/passLocationGate';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { Dlc } from './Dlc';

jest.mock('@/core/http/httpRequest');
// With the tab closed the card does not fetch on mount, so the reads of '/quests/user' that the
// tests count come from a claim or from the end of a day.
jest.mock('@/lobby/useIsTabOpen', () => ({ useIsTabOpen: () => false }));
jest.mock('@/location/passLocationGate');
jest.mock('@/platform/htmlView', () => ({ HtmlView: () => null }));
jest.mock('@/platform/toast');

const hour = 3_600_000;
const fromNow = (ms: number) => new Date(Date.now() + ms).toISOString();

/** The first day is over or active; on the second the player can always come. */
const programme = (firstLogin: number, isSecondDay = false) => ({
  isDlcActive: true,
  overallStatus: 2,
  tnc: '',
  actionRewardsData: [0, 1].map((index) => ({
    isActive: index === (isSecondDay ? 1 : 0),
    primaryAction: {
      id: `login-${index + 1}`,
      status: index === 0 ? firstLogin : 2,
      amount: { bonusAmount: 20 + 10 * index },
      activationTime: fromNow(index === 0 || isSecondDay ? -hour : hour),
      expiryTime: fromNow(2 * hour),
    },
    secondaryAction: { id: `task-${index + 1}`, status: 1, amount: { icAmount: 50 } },
  })),
});

/**
 * The requested urls in order; `answer` empties the list and `times` counts in it, so a test must
 * call `answer` before it renders.
 */
let asked: string[];
/** What the server does with a claim; afterwards it tells of the programme as `next`. */
function answer(claim: () => Promise<unknown>, next: object) {
  asked = [];
  const replies: Record<string, object> = { '/quests/user': [next], '/user/kyc': {} };
  // A claim runs the function that the test gave, which may also reject. A url without an entry in
  // `replies` resolves with undefined data.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    if (url === '/claimReward') return claim();
    return { data: replies[url] };
  }) as never);
}
const times = (url: string) => asked.filter((each) => each === url).length;

/**
 * The programme goes into the store before the render, because the card draws no days until there
 * is one.
 */
async function show(firstLogin = 2) {
  store.dispatch({ type: 'GET_USER_DLC_QUEST_SUCCEEDED', payload: [programme(firstLogin)] });
  render(
    <Provider store={store}>
      <Dlc />
    </Provider>,
  );
}
/**
 * Both presses happen inside one `act`, before React renders the effect of the first, so a second
 * press that got through would show up as a second '/claimReward'.
 */
async function claim() {
  await act(async () => {
    const button = screen.getByText('Claim Now');
    fireEvent.press(button);
    fireEvent.press(button);
  });
  // Moves the clock on and flushes promises, so that what the claim started can settle before the
  // assertions.
  await act(() => jest.advanceTimersByTimeAsync(1500));
}

beforeEach(() => {
  jest.useFakeTimers();
  // One value answers for all remote settings, so `enable_dlc` reads as on.
  const on = { text: 'true', number: 0, boolean: true, source: 'remote' } as const;
  jest.spyOn(firebaseService, 'remoteConfigGetValue').mockReturnValue(on);
  jest.mocked(passLocationGate).mockImplementation(async (_occasion, goOn) => {
    await goOn();
    return { answer: 'allowed' };
  });
  jest.mocked(showToast).mockClear();
});
afterEach(() => jest.useRealTimers());

// The reply after the claim already has the second day active with a bonus of 30. The sheet must
// still name day 1 and its 20 + 10 * 0 = 20.
test('a reward is claimed once, and its own day is congratulated though the next has begun', async () => {
  answer(async () => ({ data: {} }), programme(4, true));
  await show();
  await claim();
  expect([times('/claimReward'), times('/quests/user')]).toEqual([1, 1]);
  expect(screen.getByText('Day 1 of Daily Rewards')).toBeTruthy();
  expect(screen.getByText('₹20 Bonus!')).toBeTruthy();
});

// The KYC refusal is the row without a toast: it opens the KYC modal instead, which is why
// `!toast` gives the expected visibility.
it.each([
  ['lost', [{ code: '500', message: '' }], 'Something went wrong. Please try again!'],
  ['refused without KYC', [{ code: '7001', message: '' }], undefined],
])('after a claim that was %s the programme is read again', async (_how, error, toast) => {
  answer(() => Promise.reject(error), programme(4));
  await show();
  await claim();
  expect(times('/quests/user')).toBe(1);
  expect(screen.queryByText('Claim Now')).toBeNull();
  expect(jest.mocked(showToast).mock.calls[0]?.[0]).toBe(toast);
  expect(store.getState().verifyKYCModalReducer.isVisible).toBe(!toast);
});

it.each([
  ['a reward', 2, /₹20 /],
  ['nothing left', 4, /^Come back tomorrow/],
])(
  'the next day takes over from one with %s while the player looks',
  async (_what, login, text) => {
    answer(async () => ({ data: {} }), programme(4, true));
    await show(login);
    expect(screen.getByText(text)).toBeTruthy();
    // The first day expires after two hours, and the extra second carries the clock past that end.
    // The programme read then has day 2 active, with 20 + 10 * 1 = 30 of bonus.
    await act(() => jest.advanceTimersByTimeAsync(2 * hour + 1000));
    expect(times('/quests/user')).toBe(1);
    expect(screen.getByText('Collect your ₹30 Bonus')).toBeTruthy();
  },
);
