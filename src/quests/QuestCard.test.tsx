/*
 * Checks the quest card from the outside: what a press sends, what the card says about time and
 * money, and where it leads from a game table. Requests go to a mock that records their addresses
 * in one shared list, which the times helper counts. The list, the toasts and the clock are reset
 * before each test, and a test that needs another answer to a claim calls answerWith again before
 * it renders.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { QUEST_STATUS } from '@/constants/quests';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { QuestCard } from './QuestCard';
import type { Quest } from './questsRecords';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const hour = 3_600_000;
const fromNow = (ms: number) => new Date(Date.now() + ms).toISOString();

/**
 * A quest under way unless changed: opened an hour ago, ends in two hours, two of five done,
 * paying 50 + 25. The changes are spread last, so they win over these values.
 */
const questIn = (status: number, changes: Partial<Quest> = {}): Quest => ({
  questId: 12,
  title: 'Five a day',
  offerText: 'Play five games',
  status,
  activationTime: fromNow(-hour),
  expiryTime: fromNow(2 * hour),
  claimTime: '',
  actionRewardId: 5,
  reward: { bonus: 50, instantCash: 25 },
  progress: { value: 2, total: 5, text: '2/5', isVisible: true, updatedAt: '' },
  cta: { text: 'Go', link: 13 },
  claimText: '',
  tnc: '',
  conditions: [],
  ...changes,
});

const show = (quest: Quest, props: Partial<ComponentProps<typeof QuestCard>> = {}) =>
  render(
    <Provider store={store}>
      <QuestCard quest={quest} {...props} />
    </Provider>,
  );

const asked: string[] = [];
/**
 * Replaces the answer to a claim; other addresses get an empty reply. The address is noted before
 * the answer is made, so requests that fail or hang are counted too.
 */
const answerWith = (claim: () => Promise<unknown>) =>
  jest.mocked(httpRequest).mockImplementation((async ({ url }: { url: string }) => {
    asked.push(url);
    return url === '/quests/claim' ? claim() : { data: {} };
  }) as never);
const times = (url: string) => asked.filter((each) => each === url).length;

const toasts = () => jest.mocked(showToast).mock.calls.map(([text]) => text);

beforeEach(() => {
  jest.useFakeTimers();
  // Emptied in place, because the mock and the times helper hold on to this same array.
  asked.length = 0;
  jest.mocked(showToast).mockClear();
  answerWith(async () => ({ data: {} }));
});

afterEach(() => jest.useRealTimers());

test('a claim is sent once, and congratulated once the list is fresh', async () => {
  let pay = (_reply: object) => {};
  // Keeps the claim pending until the test calls pay, which leaves time for a second press while
  // the first is still on its way.
  answerWith(() => new Promise((resolve) => (pay = resolve)));
  const openModal = jest.fn();
  show(questIn(4), { openModal });
  await act(async () => {
    fireEvent.press(screen.getByText('Go'));
    fireEvent.press(screen.getByText('Go'));
  });
  // Two presses made one claim, and the list is not fetched before the claim is answered.
  expect([times('/quests/claim'), times('/v2/quests')]).toEqual([1, 0]);
  await act(async () => pay({ data: {} }));
  expect([times('/v2/quests'), times('/user/summary')]).toEqual([1, 1]);
  expect(openModal).toHaveBeenCalledTimes(1);
});

test('after a limit the quest is fetched again and can be claimed again', async () => {
  answerWith(() => Promise.reject([{ code: '1808', message: 'No' }]));
  const openModal = jest.fn();
  show(questIn(4), { openModal });
  // Each press has its own act, so the first failure is fully handled before the second try. The
  // second claim goes out only if the card is no longer busy.
  for (const _try of [1, 2]) await act(async () => fireEvent.press(screen.getByText('Go')));
  expect([times('/quests/claim'), times('/v2/quests')]).toEqual([2, 2]);
  expect(toasts().at(-1)).toBe('Claim limit reached!');
  expect(openModal).not.toHaveBeenCalled();
});

test('a game table does what it can itself, and is left for the rest', async () => {
  const handleAddTable = jest.fn();
  const onAddCashCTAPress = jest.fn();
  const left: string[] = [];
  const stop = appEventEmitter.on('appNavigation', ({ route }) => left.push(route));
  const table = {
    isGametableQuest: true,
    handleAddTable,
    onAddCashCTAPress,
    currentTableDetails: { currentGameInfo: { tournamentId: 1 }, isPracticeGame: false },
  };
  // 200 of 500 paid in, so the card should pass on 500 - 200 = 300. The default progress of 2 out
  // of 5 is too small for a sum and gives undefined.
  const rupees = { ...questIn(3).progress, value: 200, total: 500 };
  // Link 13 adds a table, link 1 asks for cash, first without a sum and then with one, and link 10
  // leaves for the KYC page. Unmounting after each press keeps a single "Go" on the screen.
  for (const [link, more] of [[13], [1], [1, { progress: rupees }], [10]] as const) {
    const { unmount } = show(questIn(3, { cta: { text: 'Go', link }, ...more }), table);
    await act(async () => fireEvent.press(screen.getByText('Go')));
    unmount();
  }
  expect(handleAddTable).toHaveBeenCalledTimes(1);
  // A deposit begins with what the quest still lacks, unless that is a number of deposits.
  expect(onAddCashCTAPress.mock.calls).toEqual([[undefined], [300]]);
  expect(left).toEqual(['@ROUTES/KYC']);
  stop();
});

/**
 * This and the rows below are worked out when the module loads, before the fake clock starts. They
 * keep an hour or more away from the one-day limit, so the small delay does not change the text.
 */
const longAgo = fromNow(-50 * hour);

// The limit between a countdown and a date is one day: 23 hours gives "Starts In", 25 gives a
// date. A quest waiting for its claim goes by claimTime, here 26 hours off, and not by expiryTime,
// which is 2 hours off and would give a countdown.
it.each<[string, Quest, string | RegExp]>([
  ['opens within a day', questIn(1, { activationTime: fromNow(23 * hour) }), 'Starts In'],
  ['opens later', questIn(1, { activationTime: fromNow(25 * hour) }), /^Starts On \d\d \w{3}$/],
  ['ends within a day', questIn(3), 'Ends in'],
  ['waits for its claim', questIn(4, { claimTime: fromNow(26 * hour) }), /^Ends on \d\d \w{3}$/],
  ['was missed today', questIn(6, { expiryTime: fromNow(-5 * hour) }), 'Ended 5 hrs ago'],
  ['was missed earlier', questIn(6, { expiryTime: longAgo }), /^Ended on \d\d \w{3}$/],
  ['pays both ways', questIn(3), '₹75'],
  ['is being played', questIn(3), '2/5'],
])('a quest that %s says so', (_how, quest, text) => {
  show(quest);
  expect(screen.getByText(text)).toBeTruthy();
});

test('a quest that has ended is asked for once, however often its card is drawn', async () => {
  const quest = questIn(3, { expiryTime: fromNow(-hour) });
  store.dispatch({ type: 'GET_USER_QUESTS_EarnMoney_SUCCEEDED', payload: { quests: [quest] } });
  // The card is drawn anew three times, so what remembers the request must outlive the card.
  for (const _time of [1, 2, 3]) {
    const { unmount } = show(quest);
    await act(() => jest.advanceTimersByTimeAsync(3000));
    unmount();
  }
  expect(times('/v2/quests')).toBe(1);
});

it('the second tap on "Activate" does not follow the task that has come in its place', async () => {
  const handleAddTable = jest.fn();
  const card = (status: number) => (
    <Provider store={store}>
      <QuestCard
        quest={questIn(status)}
        isGametableQuest
        handleAddTable={handleAddTable}
        currentTableDetails={{ currentGameInfo: { tournamentId: 1 }, isPracticeGame: false }}
      />
    </Provider>
  );
  // Rerendering in place swaps the button under the finger, as happens when an activated quest
  // comes back in progress.
  const { rerender } = render(card(QUEST_STATUS.ACTIVATE_NOW));
  const tap = () =>
    act(async () =>
      fireEvent.press(screen.getByRole('button'), { nativeEvent: { pageX: 180, pageY: 400 } }),
    );
  await tap();
  rerender(card(QUEST_STATUS.INPROGRESS));
  await tap();
  expect(handleAddTable).not.toHaveBeenCalled();
  // Half a second later a tap at the same spot counts as meant for the new button.
  act(() => jest.advanceTimersByTime(500));
  await tap();
  expect(handleAddTable).toHaveBeenCalledTimes(1);
});
