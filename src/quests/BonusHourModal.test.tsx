/*
 * Checks the lobby's bonus hour modal through the life of a quest: running, claimable, claimed,
 * missed and replaced by the next one. `hold` moves the quest on as a server answer would, and
 * `answerClaim` decides how a claim ends. The texts and the state of the claim button then tell
 * which view is shown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { BonusHourModal } from './BonusHourModal';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const minute = 60_000;
const fromNow = (minutes: number) => new Date(Date.now() + minutes * minute).toISOString();

/**
 * By default the hour ended 10 minutes ago and can be claimed for 20 more. `changes` is spread
 * last, so it can replace any field, such as the quest's id to make it the next hour.
 */
const hour = (status: number, value: number, changes = {}) => ({
  questId: 1,
  status,
  activationTime: fromNow(-70),
  expiryTime: fromNow(-10),
  claimTime: fromNow(20),
  progress: { value, total: 60, updatedAt: fromNow(-5) },
  ...changes,
});
type Hour = ReturnType<typeof hour>;

/** What the server says from now on, and what it has told already. */
let now: Hour;
/**
 * Sets the server's answer and the store together, so a refetch during the test does not bring
 * back an older quest.
 */
const hold = (quest: Hour) => {
  now = quest;
  store.dispatch({ type: 'GET_USER_QUESTS_BonusHour_SUCCEEDED', payload: { quests: [quest] } });
};

const show = (source: 'bonusHourBubble' | 'offersTnC' = 'bonusHourBubble') =>
  render(
    <Provider store={store}>
      <BonusHourModal isVisible source={source} handleClose={() => {}} />
    </Provider>,
  );
const has = (text: string | RegExp) => screen.queryByText(text) !== null;
/**
 * The comparison with false is deliberate: without a button the chain yields undefined, which must
 * count as not claimable, just like a disabled button.
 */
const isClaimable = () =>
  screen.queryByRole('button', { name: 'Claim' })?.props.accessibilityState?.disabled === false;

let claims = 0;
const answerClaim = (answer: () => Promise<unknown>) =>
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url === '/quests/claim') {
      claims += 1;
      return answer();
    }
    return { data: { quests: [now] } };
  }) as never);
beforeEach(() => {
  jest.useFakeTimers();
  claims = 0;
  answerClaim(async () => ({ data: {} }));
});

afterEach(() => jest.useRealTimers());

// The row that is over by the phone alone has a claim time one minute past but still status 4, and
// it must stay claimable: the server's status decides, not the device's clock.
it.each<[string, Hour, { shows?: string | RegExp; canClaim?: boolean }]>([
  ['runs without earnings', hour(3, 0), { shows: 'Refresh earnings' }],
  ['runs', hour(3, 12), { shows: /^Last updated at .* • Claim at .* today$/ }],
  ['is over', hour(4, 12), { shows: 'Claim expires in', canClaim: true }],
  ['is over without earnings', hour(4, 0), {}],
  [
    'is over by the phone alone',
    hour(4, 12, { claimTime: fromNow(-1) }),
    { shows: '₹12', canClaim: true },
  ],
  ['was claimed', hour(5, 12, { claimTime: fromNow(-1) }), { shows: /you won ₹12 Bonus!/ }],
])('a bonus hour that %s', (_how, quest, { shows, canClaim = false }) => {
  hold(quest);
  show();
  if (shows) expect(has(shows)).toBe(true);
  else expect(has('Bonus earned')).toBe(false);
  // Rows that leave out `canClaim` also assert that no enabled claim button is present.
  expect(isClaimable()).toBe(canClaim);
});

// Both presses land in one act, before the first claim has ended, and only one request may go out.
// The server then reports a progress of 0, yet the message keeps the ₹12 that were claimed.
test('a reward is claimed once, and the next hour starts afresh', async () => {
  hold(hour(4, 12));
  show();
  const button = screen.getByText('Claim');
  now = hour(5, 0);
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(claims).toBe(1);
  expect(has(/you won ₹12 Bonus!/)).toBe(true);

  // A new quest id ends the congratulation, and the amount shown is that of the new hour.
  await act(async () => hold(hour(3, 4, { questId: 2, claimTime: fromNow(90) })));
  expect(has(/you won/)).toBe(false);
  expect(has('₹4')).toBe(true);
});

// The claimable quest gives way to another id without ever having been seen as claimed, so it
// counts as missed. The notice lasts while the next hour is upcoming and goes when that one runs.
test('a reward that is not claimed in time is told as missed', async () => {
  hold(hour(4, 12));
  show();
  await act(async () => hold(hour(1, 0, { questId: 2 })));
  expect(has(/^Oops!/)).toBe(true);
  expect(isClaimable()).toBe(false);

  await act(async () => hold(hour(3, 4, { questId: 2, claimTime: fromNow(90) })));
  expect(has(/^Oops!/)).toBe(false);
  expect(has('Refresh earnings')).toBe(true);
});

// Here status 5 is seen in between without a press in this modal, and that is enough to keep the
// notice away.
test('a reward that was claimed elsewhere is not missed', async () => {
  hold(hour(4, 12));
  show();
  await act(async () => hold(hour(5, 12)));
  await act(async () => hold(hour(1, 0, { questId: 2 })));
  expect(has(/^Oops!/)).toBe(false);
});

test('a claim that is refused can be repeated', async () => {
  answerClaim(() => Promise.reject([{ code: '500', message: 'Not now' }]));
  hold(hour(4, 12));
  show();
  // Each press is awaited, so the refused claim has ended before the next one starts; pressed
  // together, they would count as one.
  for (const _try of [1, 2]) await act(async () => fireEvent.press(screen.getByText('Claim')));
  expect(claims).toBe(2);
  expect(jest.mocked(showToast).mock.calls[0]?.[0]).toBe('Not now');
  expect(has(/you won/)).toBe(false);
});
