/*
 * Runs the event's cards with the real store and a faked network, and checks what they offer,
 * where they lead and how often they ask the servers. Each test calls show, which puts the event's
 * state into the store and renders one card; presses and advanced timers then drive it. Requests
 * and routes are gathered in lists that are emptied before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { QUEST_STATUS } from '@/constants/quests';
import { ROUTES } from '@/constants/routes';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import ResourceController from '@/locale';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import type { WowFeature } from '../eventState';
import { getWowState } from '../wowApi';
import { featureCards } from './featureCards';

// Its answers are supplied before each test, further down.
jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');
/**
 * Jest lifts its mocks above the other code and lets their factories use outer variables only if
 * the name begins with mock.
 */
const mockModal = jest.fn();
// Records the props of each render and draws nothing.
jest.mock('@/rewards/ScratchCardModal', () => ({
  ScratchCardModal: (props: object) => mockModal(props) ?? null,
}));
// Lets the player's action go on at once, without asking where they are.
jest.mock('@/location/passLocationGate', () => ({
  passLocationGate: (_occasion: unknown, goOn: () => Promise<unknown>) => goOn(),
}));

const hour = 3_600_000;
/**
 * A negative number lies in the past: -1 is an hour ago, while 0.001 is 3.6 seconds ahead.
 */
const fromNow = (hours: number) => new Date(Date.now() + hours * hour).toISOString();

const asked: string[] = [];
/**
 * Unlike the lists, the answers outlive a test. The state of the event is set anew by each show,
 * and a test that sets others has to put them back.
 */
const answers: Record<string, () => unknown> = {};
const times = (url: string) => asked.filter((each) => each === url).length;

const routes: string[] = [];
appEventEmitter.on('appNavigation', ({ route }) => routes.push(route));
const explain = jest.fn();

// The clock is faked before anything renders, so that countdowns and waits move only when a test
// advances them.
beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
  routes.length = 0;
  explain.mockClear();
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    // A request that no test has prepared gets empty data instead of failing.
    return answers[url]?.() ?? { data: {} };
  }) as never);
});
afterEach(() => jest.useRealTimers());

/**
 * The state has to be in the store before the card renders, since the cards look there to learn
 * whether the event is live. The returned replace renders the same card with other data, as a new
 * answer from the server would.
 */
async function show(feature: WowFeature, data: object | null, wowState = 'live') {
  answers['/wow/v2/config'] = () => ({ data: { wowState: { wowState } } });
  await store.dispatch(getWowState());
  const Card = featureCards[feature];
  const card = (shown: object | null) => (
    <Provider store={store}>
      <Card data={shown} priority={1} onCardPress={explain} />
    </Provider>
  );
  const { rerender } = render(card(data));
  return { replace: (other: object | null) => rerender(card(other)) };
}
/**
 * The async act also lets the promises that a press starts settle before the test goes on.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

// Each row holds the feature, its data, the button's title while live and the route it opens.
it.each<[WowFeature, object | null, string, string]>([
  ['addCash', { offerText: '20% on top' }, 'Add Cash', ROUTES.Packs],
  ['allOffers', null, 'View All', ROUTES.AllOffers],
  ['tournament', null, 'View All', ROUTES.Lobby],
])('%s leads on while the event is live, and explains itself before', async (...row) => {
  const [feature, data, title, route] = row;
  await show(feature, data);
  await press(title);
  expect(routes).toEqual([route]);
  expect(explain).not.toHaveBeenCalled();
  screen.unmount();

  // The first card was unmounted, so this button can only belong to the second.
  await show(feature, data, 'preLive');
  await press('Know More');
  expect(explain).toHaveBeenCalledWith(feature);
  // Still the one route from the live card, so explaining opened no screen.
  expect(routes).toHaveLength(1);
});

it('the missions are asked for on the way to them, whichever tab the lobby shows', async () => {
  await show('missions', { questId: 5, status: QUEST_STATUS.ACTIVATE_NOW, reward: {}, cta: {} });
  await press('View All');
  expect(routes).toEqual([ROUTES.EarnMoneyQuests]);
  expect(times('/v2/quests')).toBe(1);
});

const { READY_TO_CLAIM, INPROGRESS, MISSED } = QUEST_STATUS;
/**
 * The claim time lies two hours after the end: an hour from -5 to -4 could be claimed until -2,
 * which has passed by the phone's clock.
 */
const bonusHour = (starts: number, ends: number, status: number, value = 10) => ({
  questId: 7,
  status,
  activationTime: fromNow(starts),
  expiryTime: fromNow(ends),
  claimTime: fromNow(ends + 2),
  progress: { value },
  reward: { bonus: value },
});

// Each row gives start and end in hours from now, then status, progress and the button expected.
// The last two pairs share their times or status and differ in one value, which shows what
// decides.
it.each([
  ['has not begun', 1, 2, INPROGRESS, 10, 'Know More'],
  ['runs', -1, 1, INPROGRESS, 0, 'Play Now'],
  ['has earned something', -2, -1, READY_TO_CLAIM, 10, 'Claim Now'],
  ['has earned nothing', -2, -1, READY_TO_CLAIM, 0, 'Know More'],
  ['is over by the phone alone', -5, -4, READY_TO_CLAIM, 10, 'Claim Now'],
  ['can no longer be claimed', -5, -4, MISSED, 10, 'Know More'],
])('an hour that %s', async (_which, starts, ends, status, value, title) => {
  await show('gcHour', bonusHour(starts, ends, status, value));
  expect(screen.getByRole('button', { name: title })).toBeTruthy();
});

it('a claim is sent once, however often it is tapped, and the card is read anew', async () => {
  await show('gcHour', bonusHour(-2, -1, READY_TO_CLAIM));
  const button = screen.getByRole('button', { name: 'Claim Now' });
  // Both presses fall into one act, so the second comes before the button could be drawn as busy.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(times('/quests/claim')).toBe(1);
  // Two seconds are enough for the wait between the claim and the new reading.
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(times('/wow/userData')).toBe(1);
});

it.each([
  ['gone', null],
  ['followed by the next one', { questId: 8, status: INPROGRESS }],
])('a claim without an answer counts as unknown when its hour is %s', async (_now, data) => {
  // The request fails without saying whether the claim was carried out.
  answers['/quests/claim'] = () => {
    throw new Error('lost');
  };
  // Neither a missing hour nor another quest, 8 instead of 7, tells what became of the claim.
  answers['/wow/userData'] = () => ({ data: { wowData: [{ feature: 'gcHour', data }] } });
  await show('gcHour', bonusHour(-2, -1, READY_TO_CLAIM));
  await press('Claim Now');
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  const text = ResourceController.get('Global.Text.NotKnownYet');
  expect(showToast).toHaveBeenLastCalledWith(text, expect.anything());
  // Put back, so that the tests below do not meet a failing claim.
  answers['/quests/claim'] = answers['/wow/userData'] = () => undefined;
});

it('an hour that the phone expects too early is asked about once', async () => {
  // Starts in 3.6 seconds, so the countdown ends well within the minute that follows.
  await show('gcHour', bonusHour(0.001, 1, INPROGRESS));
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  // The card's data never changes here, and still the end of the countdown leads to a single
  // request.
  expect(times('/wow/userData')).toBe(1);
  expect(screen.getByRole('button', { name: 'Play Now' })).toBeTruthy();
});

const scratchCard = (hours: number) => ({
  size: 1,
  scratchCard: {
    allocationId: 3,
    configId: 1,
    allocationType: 1,
    expiresAt: fromNow(hours),
  },
});

it('a scratch card that is open stays as it is when it expires or is replaced', async () => {
  // Expires after 3.6 seconds, while the card is already open.
  const { replace } = await show('scratchCard', scratchCard(0.001));
  await press('Scratch Now');
  const opened = expect.objectContaining({
    isVisible: true,
    modalData: expect.objectContaining({ allocationId: 3 }),
  });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  replace({ size: 0, scratchCard: {} });
  expect(mockModal).toHaveBeenLastCalledWith(opened);
  // Nothing is read anew as long as the card is open; closing it is what brings the request below.
  expect(times('/wow/userData')).toBe(0);

  // Closes by the handler from the latest render, as the mocked modal has no button to press.
  await act(async () => mockModal.mock.lastCall?.[0].onClose());
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(times('/wow/userData')).toBe(1);
});

it('a scratch card can be opened while the server offers it, whatever the phone’s clock says', async () => {
  // Expired an hour ago by the phone, yet still in the server's data.
  const { replace } = await show('scratchCard', scratchCard(-1));
  expect(screen.getByRole('button', { name: 'Scratch Now' })).toBeTruthy();
  // With a size of 0 there is no card to scratch, so only the explanation is left.
  replace({ size: 0, scratchCard: {} });
  await press('Know More');
  expect(explain).toHaveBeenCalledWith('scratchCard');
});
