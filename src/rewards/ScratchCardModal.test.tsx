/*
 * Plays whole rounds with a scratch card: scratching, answering questions, closing and losing the
 * connection. Only the requests and the toast are mocked; the store and the components are real.
 * The mocked server answers from variables that a test may change midway, and it notes every
 * decision about the prize in `decisions`. What counts in most tests is that list: `true` asks for
 * the payment, `false` gives the prize up.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { ScratchCardModal } from './ScratchCardModal';

jest.mock('@/core/http/httpRequest');
jest.mock('@/platform/toast');

const card = { allocationId: 7, configId: 1, allocationType: 1, state: 1 };
const allocatedReward = { rewardType: 1, reward: 50, rewardId: 101 };
/**
 * The same prize before and after payment; the two differ in `rewardState` alone.
 */
const [held, paid] = [1, 3].map((rewardState) => ({ claimId: 'c', rewardState, allocatedReward }));
/**
 * The right answer is `a` throughout, so "yes second" is right for the second question and "no
 * second" wrong.
 */
const questions = ['first', 'second', 'third'].map((question, id) => ({
  id,
  question,
  answers: { a: `yes ${question}`, b: `no ${question}` },
  correctAnswer: 'a',
}));

const onClose = jest.fn();
let decisions: boolean[];
let ask: () => Promise<unknown>;
let answerDisburse: () => Promise<unknown>;
/** How the server says that the prize stands. */
let recalled: typeof held;
beforeEach(() => {
  jest.useFakeTimers();
  onClose.mockClear();
  jest.mocked(showToast).mockClear();
  decisions = [];
  ask = async () => ({ data: { questions } });
  recalled = held;
  answerDisburse = async () => ({ data: { variableReward: paid } });
  // The variables are read when a request comes in, not when the mock is set up. That lets a test
  // change the answer between two presses.
  jest.mocked(httpRequest).mockImplementation((async (request: {
    url: string;
    body: { disburse: boolean };
  }) => {
    // Also asked after a payment whose answer was lost, which is how the sheet learns whether the
    // prize was paid after all.
    if (request.url === '/variableReward/claim') return { data: { variableReward: recalled } };
    if (request.url === '/variableRewards/questions') return ask();
    if (request.url !== '/variableReward/disburse') return { data: {} };
    // Noted before the answer is given, so requests that fail or hang are counted too.
    decisions.push(request.body.disburse);
    return answerDisburse();
  }) as never);
});
afterEach(() => jest.useRealTimers());

/**
 * The async form lets promises settle between the timers, and `act` has React apply the updates
 * that follow.
 */
const wait = (ms = 1000) => act(() => jest.advanceTimersByTimeAsync(ms));

function open() {
  render(
    <Provider store={store}>
      <ScratchCardModal modalData={card} isVisible onClose={onClose} />
    </Provider>,
  );
  return screen.getByRole('button', { name: 'Scratch Now' });
}

async function scratch() {
  const cover = open();
  const finger = (name: string, locationX: number, locationY: number) =>
    fireEvent(cover, name, { nativeEvent: { locationX, locationY } });
  // Seven strokes across the card, at heights 20 to 140 and from 0 to 260, rub off enough for it
  // to count as scratched.
  for (let y = 20; y <= 140; y += 20) {
    finger('responderGrant', 0, y);
    finger('responderMove', 260, y);
    finger('responderRelease', 260, y);
  }
  await wait();
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await wait();
}
async function answer(option: string) {
  fireEvent.press(screen.getByText(option));
  await press('Submit Answer');
}

test('a right answer has the prize paid', async () => {
  await scratch();
  expect(screen.getByText('3/3 Chances Left')).toBeTruthy();
  await answer('no first');
  await press("Let's Try Again");
  expect(screen.getByText('2/3 Chances Left')).toBeTruthy();
  await answer('yes second');
  expect(screen.getByText("You've done it!")).toBeTruthy();
  expect(decisions).toEqual([true]);
  // Closing after the payment must not send a second decision.
  await press('Close');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(decisions).toEqual([true]);
});

test('a screen reader takes the cover off with one press', async () => {
  fireEvent(open(), 'accessibilityAction', { nativeEvent: { actionName: 'activate' } });
  await wait();
  expect(screen.queryByRole('button', { name: 'Scratch Now' })).toBeNull();
  await answer('yes first');
  expect(decisions).toEqual([true]);
});

test('the last wrong answer gives the prize up', async () => {
  await scratch();
  await answer('no first');
  await press("Let's Try Again");
  await answer('no second');
  await press("Let's Try Again");
  await answer('no third');
  expect(screen.getByText('That was the last chance!')).toBeTruthy();
  await press('OK');
  expect(decisions).toEqual([false]);
});

test.each([
  ['before the questions have come', () => new Promise(() => {})],
  ['early', async () => ({ data: { questions } })],
])('whoever leaves %s is warned', async (_when, answerQuestions) => {
  ask = answerQuestions;
  await scratch();
  await press('Close');
  expect(onClose).not.toHaveBeenCalled();
  // Going back to the claim decides nothing yet; only the refusal further down sends `false`.
  await press('Claim ₹50 Now');
  expect(decisions).toEqual([]);
  await press('Close');
  fireEvent.press(screen.getByText("No, I don't want the reward"));
  await wait();
  expect(decisions).toEqual([false]);
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('leaving while the prize is being paid takes nothing back', async () => {
  // The payment stays unanswered, so the list must still hold the one `true` after closing: a
  // `false` here would take back a prize that may be on its way.
  answerDisburse = () => new Promise(() => {});
  await scratch();
  await answer('yes first');
  await press('Close');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(decisions).toEqual([true]);
});

const lost = () => Promise.reject(new Error('Network Error'));

test('a prize that was paid unheard is told as paid', async () => {
  // The server pays but its answer is lost: `recalled` changes first, and then the request fails.
  answerDisburse = () => {
    recalled = paid;
    return lost();
  };
  await scratch();
  await answer('yes first');
  expect(screen.getByText("You've done it!")).toBeTruthy();
  expect(showToast).not.toHaveBeenCalled();
});

test('a prize that may be paid is not threatened with loss, and can be asked for again', async () => {
  // Here `recalled` stays as it was, so the sheet cannot tell whether the payment will still come.
  answerDisburse = lost;
  await scratch();
  await answer('yes first');
  expect(jest.mocked(showToast).mock.lastCall?.[0]).toMatch(/^That did not go through/);
  answerDisburse = async () => ({ data: { variableReward: paid } });
  await press('RETRY');
  expect(screen.getByText("You've done it!")).toBeTruthy();
  // The second half starts with a fresh sheet but keeps the same list, as `beforeEach` does not
  // run in between.
  screen.unmount();

  answerDisburse = lost;
  await scratch();
  await answer('yes first');
  await press('Close');
  expect(onClose).toHaveBeenCalledTimes(1);
  // One for the first try, one for the retry and one for the second sheet; closing added no
  // `false`.
  expect(decisions).toEqual([true, true, true]);
});
