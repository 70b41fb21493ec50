/*
 * Covers the bonus hour at the game table: the tab at its edge, the sheet with its claim, and the
 * nudge towards a second game. Each test puts a quest into both the store and the mocked server,
 * so that a refetch agrees with what was rendered first. Claims are answered separately through
 * `answerClaim`, which tests replace to lose or refuse them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { BonusHourGameTableModal } from './BonusHourGameTableModal';
import { BonusHourHandle } from './BonusHourHandle';
import { bonusHourNudge } from './bonusHourNudge';

jest.mock('@/core/http/httpRequest');
// The automatic mock records its calls, which lets a test count the toasts.
jest.mock('@/platform/toast');

const minute = 60_000;
const fromNow = (minutes: number) => new Date(Date.now() + minutes * minute).toISOString();
/**
 * The first variant is listed in the quest's metadata below and the second is not, which makes it
 * the table where the offer does not apply.
 */
const [inHour, other] = [79, 12];

/** A bonus hour that starts in so many minutes. */
const hour = (status: number, startsIn: number, value = 0) => ({
  questId: 7,
  status,
  activationTime: fromNow(startsIn),
  expiryTime: fromNow(startsIn + 60),
  claimTime: fromNow(startsIn + 180),
  progress: { value, updatedAt: fromNow(-1) },
  metadata: { applicableOnGameVariants: { [inHour]: true } },
});

/** What the server says from now on. */
let quest: ReturnType<typeof hour>;
/**
 * Counts requests that reached the claim address, not presses, so it shows which presses were
 * swallowed.
 */
let claims: number;
let answerClaim: () => Promise<unknown>;

const has = (text: string | RegExp) => screen.queryByText(text) !== null;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/**
 * The quest is dispatched before rendering, so the component finds it in the store at its first
 * render.
 */
async function show(view: React.JSX.Element) {
  store.dispatch({
    type: 'GET_USER_QUESTS_BonusHour_SUCCEEDED',
    payload: { quests: [quest] },
  } as never);
  render(<Provider store={store}>{view}</Provider>);
  await act(async () => {});
}
const open = (variantId = inHour) =>
  show(<BonusHourGameTableModal currentTableVariantId={variantId} />);

beforeAll(addGameSlices);
beforeEach(() => {
  jest.useFakeTimers();
  // Clears the calls recorded by earlier tests; otherwise the toast count below would include
  // theirs.
  jest.clearAllMocks();
  claims = 0;
  answerClaim = async () => ({ data: {} });
  // Anything but a claim is answered with the current `quest`, whatever address was asked.
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    if (url !== '/quests/claim') return { data: { quests: [quest] } };
    claims += 1;
    return answerClaim();
  }) as never);
});
afterEach(() => jest.useRealTimers());

// The rows hold functions, so the times are worked out inside the test, after the fake clock has
// started. An undefined text means that no tab may be rendered at all.
it.each<[string, () => typeof quest, string | undefined]>([
  ['begins within the hour', () => hour(1, 59), 'Bonus\nHour'],
  ['begins later', () => hour(1, 180), undefined],
  ['has earned something', () => hour(3, -10, 25), '₹25'],
  ['can be claimed', () => hour(4, -70, 25), 'Claim\nBonus!'],
  ['has earned nothing', () => hour(4, -70), undefined],
  ['has no progress', () => ({ ...hour(4, -70), progress: undefined }) as never, undefined],
  ['was claimed', () => hour(5, -70, 25), undefined],
])('the tab at the table of an hour that %s', async (_which, held, text) => {
  quest = held();
  await show(<BonusHourHandle openGameTableBrandModal={() => {}} currentTableVariantId={inHour} />);
  if (text) expect(has(text)).toBe(true);
  else expect(screen.queryByRole('button')).toBeNull();
});

// The clock stands still while the sheet renders, so countdowns are exact. An hour begun 10
// minutes ago has 50 left, and one begun 70 minutes ago can be claimed for 180 - 70 = 110 more.
it.each<[string, () => typeof quest, number, (string | RegExp)[]]>([
  ['before it', () => hour(1, 10), inHour, ['Now earn ₹1 bonus for every minute', '10m : 00s']],
  ['before it, elsewhere', () => hour(1, 10), other, [/Offer is not applicable/, '10m : 00s']],
  ['in it, elsewhere', () => hour(3, -10, 5), other, [/Offer is not applicable/, '50m : 00s']],
  ['in it, without earnings', () => hour(3, -10), inHour, [/updated shortly/, 'Refresh earnings']],
  ['in it', () => hour(3, -10, 5), inHour, ['₹5', 'Refresh earnings', /Claim at .* today/]],
  ['after it', () => hour(4, -70, 5), other, ['₹5', 'Claim expires in', '110m : 00s']],
])('the sheet %s', async (_when, held, variantId, texts) => {
  quest = held();
  await open(variantId);
  // Comparing the missing texts with an empty list makes a failure name the ones that were not
  // found.
  expect(texts.filter((text) => !has(text))).toEqual([]);
});

// The claim throws although the server now reports the quest as claimed with a progress of 0. The
// congratulation must still name the ₹25 that were on screen before the press.
it('congratulates when only the answer to a claim was lost', async () => {
  quest = hour(4, -70, 25);
  await open();
  answerClaim = async () => {
    quest = hour(5, -70);
    throw new Error('Network Error');
  };
  await act(async () => fireEvent.press(screen.getByText('Claim')));
  expect(has('Congrats, you won ₹25 Bonus!')).toBe(true);
});

// The second press comes 300 ms after the first and is ignored, so there is one request and one
// toast. At 1100 ms the wait is over and the next press sends a second claim.
it('lets a claim that failed be repeated, but takes a double tap as one', async () => {
  quest = hour(4, -70, 25);
  await open();
  answerClaim = () => Promise.reject([{ code: '500', message: 'No' }]);
  const claim = () => act(async () => fireEvent.press(screen.getByText('Claim')));
  await claim();
  await pass(300);
  await claim();
  expect([claims, jest.mocked(showToast).mock.calls.length]).toEqual([1, 1]);
  await pass(800);
  await claim();
  expect(claims).toBe(2);
});

// With a start 179 minutes ago the claim time has one minute left. The clock is not moved here;
// the quest's new status alone changes the text.
it('ends the time for a claim while the player looks', async () => {
  quest = hour(4, -179, 25);
  await open();
  quest = hour(6, -179, 25);
  await act(async () => {
    store.dispatch({
      type: 'GET_USER_QUESTS_BonusHour_SUCCEEDED',
      payload: { quests: [quest] },
    } as never);
  });
  expect(has(/time period for claiming is over/)).toBe(true);
});

it('suggests a second game once in each bonus hour', async () => {
  // The nudge remembers across calls that it was shown, so storage is emptied before the test
  // relies on a first showing.
  await storage.multiRemove(await storage.getAllKeys());
  quest = hour(3, -10);
  await open();
  const { getBrandNudgeMessage, handleSuccessfulShowOfBrandNudgeMessage } = bonusHourNudge;
  expect(await getBrandNudgeMessage(other)).toBeNull();
  const message = await getBrandNudgeMessage(inHour);
  expect(message?.title).toBe('Want to earn 2x the bonus? ✨');
  // Asking for a message does not use it up; it counts as shown only after this call, and the same
  // hour then gives null.
  handleSuccessfulShowOfBrandNudgeMessage(message?.type ?? '');
  expect(await getBrandNudgeMessage(inHour)).toBeNull();
});
