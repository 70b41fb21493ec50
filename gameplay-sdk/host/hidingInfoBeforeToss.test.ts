/*
 * Checks when a table hides its players before the toss, how its progress values are chosen, how
 * messages alternate with pauses, and which animation files are accepted. The tests run the real
 * controller against the real config and store; only HTTP is mocked and the clock is faked.
 * Settings and stored progress start afresh before each test, while the progress reported by the
 * host lives in a map of the controller's module and has to be reset by hand.
 */
import { VARIANT_TYPE } from '../engine/protocol/enums';
import { ConfigController } from '../foundation/config/ConfigController';
import { ENDPOINT } from '../foundation/config/endpoints';
import type { HidingInfoBeforeTossConfig } from '../foundation/config/gamePlayConfig';
import { httpRequest } from '../foundation/http/httpRequest';
import { setHidingInfoBeforeTossTableUiProperty } from '../store/hidingInfoBeforeTossActions';
import { openTable, startStore } from '../testing/store';
import { HidingInfoBeforeTossController as controller } from './hidingInfoBeforeToss';

jest.mock('../foundation/http/httpRequest');

const now = Date.now();
/**
 * The fake clock is set to the same instant, so 20 means a full 20 seconds; a few real
 * milliseconds in between would be rounded down to 19.
 */
const inSeconds = (seconds: number) => now + seconds * 1000;
/**
 * Without an argument the whole feature is unconfigured; with an empty object it is enabled and
 * shows the players for the last 5 seconds.
 */
const configure = (change?: HidingInfoBeforeTossConfig) =>
  ConfigController.setGamePlayConfig({
    hidingInfoBeforeTossConfig: change
      ? { isEnabled: true, showInfoInLastXSeconds: 5, ...change }
      : null,
  });

beforeEach(() => {
  jest.useFakeTimers({ now });
  startStore();
  configure({});
});
afterEach(() => jest.useRealTimers());

const points = { variantType: VARIANT_TYPE.Points, variantId: 11 };
const pool = { variantType: VARIANT_TYPE.Pool101, variantId: 11 };

// With 5 seconds of showing, 20 seconds left give 20 - 5 = 15 and hide, while 5 give 0, which is
// no longer above zero and shows. Points tables ignore the deal count; a pool table hides only
// while its count is missing or 0.
it.each([
  ['hides while players come', points, 'ready', 0, true],
  ['hides until the last seconds', points, 'timerRunning', 20, true],
  ['shows in the last seconds', points, 'timerRunning', 5, false],
  ['hides before the first deal', pool, 'timerRunning', 20, true],
  ['shows before a later deal', { ...pool, dealCount: 2 }, 'timerRunning', 20, false],
  ['shows before a tie-breaker', { ...pool, isTieBreaker: true }, 'timerRunning', 20, false],
  ['shows from the toss on', points, 'toss', 20, false],
  ['never hides at a private table', { ...points, tableType: 'PRIVATE' }, 'ready', 0, false],
  ['never hides in other variants', { ...points, variantId: 12 }, 'ready', 0, false],
] as const)('%s', (_what, common, state, secondsLeft, isHidden) => {
  configure({ applicableVariants: { 11: true } });
  openTable({ common: { tableId: 1, ...common } });
  const preToss = controller.getTableSpecificHidingInfoBeforeTossConfig(
    1,
    state,
    inSeconds(secondsLeft),
  );
  expect(preToss.state).toBe(isHidden ? 'progressBarVisible' : null);
});

it('goes on from the progress that the host shows, until the toss', () => {
  openTable({ common: { tableId: 1, ...points } });
  setHidingInfoBeforeTossTableUiProperty(1, {
    gameBubbleProgressValue: 30,
    progressBarValue: 35,
  });
  const progress = (state: 'ready' | 'toss') => {
    const preToss = controller.getTableSpecificHidingInfoBeforeTossConfig(1, state, 0);
    return [preToss.progressBarValue, preToss.gameBubbleProgressValue];
  };
  expect(progress('ready')).toEqual([35, 30]);
  // The larger of the stored and the reported value wins: 40 over 30 here, and 30 again after the
  // reset. From the toss on both bars read 0, whatever is stored.
  controller.setGameBubbleProgressValuesFromBrand(1, 40);
  expect(progress('ready')).toEqual([35, 40]);
  expect(progress('toss')).toEqual([0, 0]);
  controller.resetGameBubbleProgressValueFromBrand(1);
  expect(progress('ready')).toEqual([35, 30]);

  configure({ progressBarData: { preFillRandomAmount: [10, 20] } });
  // A stored value goes before the random ones, so table 1 keeps 35, and table 2, with nothing
  // stored, gets 10 or 20.
  expect(controller.getProgressValueForStartingProgressBar(1)).toBe(35);
  expect([10, 20]).toContain(controller.getProgressValueForStartingProgressBar(2));
});

// 30 seconds left hide for 25, and the missing 80 per cent are spread over 24 steps. With 6 left
// only one second is hidden, and the divisor is kept at 1 or more, so the whole 80 comes at once.
it.each([
  [30, 20, 80 / 24],
  [6, 20, 80],
  [5, 20, 0],
  [30, 100, 0],
])('with %p seconds left and %p per cent done steps by %p', (seconds, progress, step) => {
  expect(controller.getProgressDeltaValue(seconds, progress)).toBe(step);
});

it('shows messages with pauses until both timers are cancelled', () => {
  const messages = { progressBarVisible: ['one', 'two', 'three'], single: ['only'] };
  configure({ messagesData: { messages, duration: 3000, intervals: [1000] } });
  const shown: string[] = [];
  const show = (message: string) => void shown.push(message);
  expect(controller.showMessagesInRandomFashionAndRandomInterval('other', show)).toBeUndefined();
  controller.showMessagesInRandomFashionAndRandomInterval('single', show);
  expect(shown).toEqual(['only']);

  const timers = controller.showMessagesInRandomFashionAndRandomInterval(
    'progressBarVisible',
    show,
  );
  // Each round lasts 3000 ms of message and 1000 ms of pause: texts come at 0 and 4000, blanks at
  // 3000 and 7000. The third text is due at 8000, one millisecond after this point, and must not
  // come once the timers are cleared.
  jest.advanceTimersByTime(7999);
  const message = expect.stringMatching(/one|two|three/);
  expect(shown.slice(1)).toEqual([message, '', message, '']);
  clearTimeout(timers?.addDelayTimeout ?? undefined);
  clearTimeout(timers?.resetMessageTimeout ?? undefined);
  jest.advanceTimersByTime(60_000);
  expect(shown).toHaveLength(5);
});

// An address that starts with two slashes names its own host, so it resolves to another origin and
// gives null before a request is made.
it.each([
  ['an animation', '/game-starts.json', { layers: [] }, { layers: [] }],
  ['an error page', '/game-starts.json', { error: 404 }, null],
  ['a file of another host', '//elsewhere.example/x.json', { layers: [] }, null],
])('fetches from the static host: %s', async (_what, gameStartsLottieUri, reply, expected) => {
  jest.mocked(httpRequest).mockResolvedValue(reply as never);
  configure({ gameStartsLottieUri });
  const lottieConfig = { isEnabled: false, disableFor: { devices: [], osVersions: [] } };
  ConfigController.setGamePlayConfig({ lottieConfig });
  expect(await controller.fetchGameStartsLottie()).toBeNull();
  // This call changes only the animation switch; the path set by configure has to survive it.
  ConfigController.setGamePlayConfig({ lottieConfig: { ...lottieConfig, isEnabled: true } });
  expect(await controller.fetchGameStartsLottie()).toEqual(expected);
  for (const [{ baseURL }] of jest.mocked(httpRequest).mock.calls) {
    expect(baseURL).toBe(ENDPOINT.STATIC_API);
  }
});
