/*
 * Runs the location gate on the app's store, with the server, the phone's position and
 * permissions, alerts and toasts mocked. `begin` sets up one world and empties `seen`; the mocks
 * and two listeners that last for the whole run then add what the player sees, in order. The table
 * checks one pass per row, and the tests after it check overlapping passes, turning back and
 * leaving a table. The store is shared, so a test has to call `begin` before it passes the gate.
 */
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { appEventEmitter } from '@/core/appEventEmitter';
import { httpRequest } from '@/core/http/httpRequest';
import { showAlert } from '@/platform/alert';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { readPosition } from '@/platform/position';
import { showToast } from '@/platform/toast';
import { store } from '@/store';
import { sleep } from '@/utils/callbacks';
import { LOCATION_OCCASIONS, type LocationOccasion } from './occasions';
import { passLocationGate } from './passLocationGate';
import { closeLocationQuestion } from './useLocationAnswers';

jest.mock('@/core/http/httpRequest');
jest.mock('@/core/services/gressoClient', () => ({ gressoClient: { getLocationFailed() {} } }));
jest.mock('@/platform/alert');
jest.mock('@/platform/permissions');
jest.mock('@/platform/position');
jest.mock('@/platform/toast');

const allowed = { data: { isAllowed: true } };
const barred = { data: { isAllowed: false, state: 'Assam' } };
/**
 * This and the next one are both thrown, yet the gate must tell them apart: this gives
 * 'noConnection', the other 'serverFailure'.
 */
const lostConnection = new Error('Network Error');
const brokenServer = new Error('The server failed with status 502');

interface World {
  /** The server's answers to the positions sent, in order. */
  replies?: object[];
  /**
   * Where it is false, refusals come as alerts and toasts, except for an occasion whose `popup` is
   * 'always', such as the withdrawal.
   */
  hasPopup?: boolean;
  /**
   * Gives a barred player a second look, which takes the next of the `replies`. The withdrawal
   * gets none, being `isFresh`.
   */
  hasRetry?: boolean;
  isAtTable?: boolean;
  isPositionKnown?: boolean;
  permission?: 'granted' | 'denied';
}

/** What the player saw, in order. */
let seen: string[];

function begin({
  replies = [allowed],
  hasPopup = false,
  hasRetry = false,
  isAtTable = false,
  isPositionKnown = true,
  permission = 'granted',
}: World) {
  seen = [];
  const config = { locationPermissionNewUIEnabled: hasPopup };
  store.dispatch({ type: 'GET_APP_CONFIG_SUCCEEDED', payload: config });
  const location = { useRecursionFlow: hasRetry, delayInRecursionFlow: 1 };
  store.dispatch({ type: 'GET_APP_LOCATION_CONFIG_SUCCEEDED', payload: location });
  void store.dispatch(setIsInGameplay(isAtTable));

  jest.mocked(checkPermission).mockResolvedValue(permission);
  // Asking does not help in these worlds: a permission that is denied at the check stays denied.
  jest.mocked(requestPermission).mockResolvedValue('denied');
  jest.mocked(showToast).mockImplementation((text) => void seen.push(text));
  jest.mocked(showAlert).mockImplementation(async () => {
    seen.push('alert');
    return 'proceed';
  });
  const coords = { latitude: 26.1, longitude: 91.7, accuracy: 20 };
  // Also drops a one-time value that an earlier test queued, which a new mockResolvedValue alone
  // would leave in place.
  jest.mocked(readPosition).mockReset();
  if (isPositionKnown) jest.mocked(readPosition).mockResolvedValue({ coords, timestamp: 0 });
  else jest.mocked(readPosition).mockRejectedValue(new Error('No signal'));
  // A copy, because shift() uses it up while the caller's own array should stay whole.
  const answers = [...replies];
  jest.mocked(httpRequest).mockImplementation(async () => {
    const reply = answers.shift();
    // Arrays are lists of API errors and are thrown like an Error, as in the row of the ended
    // session. A request beyond the last reply gets undefined.
    if (reply instanceof Error || Array.isArray(reply)) throw reply;
    return reply as never;
  });
}

/** The player closes whatever popup opens, and notes it. */
const stopClosing = store.subscribe(() => {
  const { visiblity, locationPermissionData } = store.getState().locationPermissionPopUpTypeReducer;
  // closeLocationQuestion dispatches, which calls this listener again from within. By then the
  // popup is hidden, and this return ends the chain.
  if (!visiblity) return;
  const { type, screenName, bannedState = '' } = locationPermissionData;
  // Type 3 on scratchCard with the state Assam gives 'popup 3 scratchCard Assam'. Without a state,
  // trim() takes off the last space, as in 'popup 4 addCash'.
  seen.push(`popup ${type} ${screenName} ${bannedState}`.trim());
  closeLocationQuestion();
});
afterAll(stopClosing);

/**
 * Any navigation event is noted as 'lobby', whatever it carries.
 */
const stopListening = appEventEmitter.on('appNavigation', () => seen.push('lobby'));
afterAll(stopListening);

const { dailyLoginCash, deposit, lobbySurprise, wowScratchCard, withdrawal } = LOCATION_OCCASIONS;
/**
 * These are matchers, which toEqual accepts inside the list of what was seen, so the rows need
 * only a part of each message.
 */
const notAllowed = expect.stringContaining('not allowed');
const wentWrong = expect.stringContaining('Something went wrong');
const unreachable = expect.stringContaining('Unable to reach server');
const needsPermission = expect.stringContaining('Location permission required');

// A row holds its title, the world, the occasion, the expected answer and all that the player saw.
// The last list is compared whole, so an extra popup or toast fails the row too. In the third row
// the popup says scratchCard because `barredScreenName` replaces the wheel's name there.
it.each<[string, World, LocationOccasion, string, unknown[]]>([
  ['allowed', {}, deposit, 'allowed', []],
  ['barred', { replies: [barred] }, dailyLoginCash, 'barred', [notAllowed]],
  [
    'barred, by popup',
    { replies: [barred], hasPopup: true },
    wowScratchCard,
    'barred',
    ['popup 3 scratchCard Assam', 'lobby'],
  ],
  [
    'allowed at the second look',
    { replies: [barred, allowed], hasRetry: true },
    deposit,
    'allowed',
    [],
  ],
  [
    'barred for good',
    { replies: [barred, barred], hasRetry: true },
    dailyLoginCash,
    'barred',
    [notAllowed],
  ],
  [
    'a withdrawal is barred at once',
    { replies: [barred], hasRetry: true },
    withdrawal,
    'barred',
    ['popup 3 withdrawalCash Assam'],
  ],
  ['no position', { isPositionKnown: false }, lobbySurprise, 'noPosition', [wentWrong, 'lobby']],
  [
    'no position, by popup',
    { isPositionKnown: false, hasPopup: true },
    deposit,
    'noPosition',
    ['popup 4 addCash'],
  ],
  [
    'a lost connection',
    { replies: [lostConnection], hasPopup: true },
    deposit,
    'noConnection',
    [unreachable],
  ],
  [
    'a broken server',
    { replies: [brokenServer], hasPopup: true },
    deposit,
    'serverFailure',
    [wentWrong],
  ],
  ['an ended session', { replies: [[{ code: '401', message: '' }]] }, deposit, 'dropped', []],
  [
    'no permission',
    { permission: 'denied' },
    dailyLoginCash,
    'noPermission',
    ['alert', needsPermission],
  ],
  [
    'no permission, by popup',
    { permission: 'denied', hasPopup: true },
    dailyLoginCash,
    'noPermission',
    ['popup 1 reward'],
  ],
  [
    'barred at a table, where no popup shows',
    { replies: [barred], hasPopup: true, isAtTable: true },
    dailyLoginCash,
    'barred',
    [notAllowed],
  ],
  [
    'no position, told late to a player who sits at a table by now',
    { isPositionKnown: false, isAtTable: true },
    lobbySurprise,
    'noPosition',
    [wentWrong],
  ],
  [
    'no permission at a table, which no question covers',
    { permission: 'denied', isAtTable: true },
    dailyLoginCash,
    'noPermission',
    [expect.stringContaining('in the lobby')],
  ],
])('%s', async (_what, world, occasion, answer, shown) => {
  begin(world);
  const goOn = jest.fn();
  const verdict = await passLocationGate(occasion, goOn);
  expect(verdict.answer).toBe(answer);
  expect(seen).toEqual(shown);
  // Even after a second look the work runs once, and after any other answer not at all.
  expect(goOn).toHaveBeenCalledTimes(answer === 'allowed' ? 1 : 0);
  expect(store.getState().loadingReducer.isLoading).toBe(false);
});

it('lets one pass at a time, under the loader, and the next one after a failure', async () => {
  begin({ replies: [allowed, allowed] });
  // The promise below replaces this at once, as its executor runs synchronously.
  let fail = (_error: Error) => {};
  const work = new Promise((_resolve, reject) => {
    fail = reject;
  });
  // Not awaited, since the gate has to be still occupied when the second pass is tried.
  const claim = passLocationGate(dailyLoginCash, () => work);
  const second = jest.fn();
  expect(await passLocationGate(deposit, second)).toEqual({ answer: 'dropped' });
  // Lets the mocked answers settle, so that the claim is past the search, whose loader can be
  // left, and waits in `work`.
  await sleep(0);
  // Nobody turns back from a claim.
  expect(store.getState().loadingReducer).toMatchObject({ isLoading: true, onBack: undefined });

  fail(new Error('Not claimed'));
  await expect(claim).rejects.toThrow('Not claimed');
  expect(store.getState().loadingReducer.isLoading).toBe(false);
  await passLocationGate(deposit, second);
  expect(second).toHaveBeenCalledTimes(1);
});

it('lets the player turn back while the phone looks for its position, and come again', async () => {
  begin({});
  // This search never ends by itself, so only turning back can finish the pass. It holds for one
  // call; the last pass gets the position from `begin`.
  jest.mocked(readPosition).mockReturnValueOnce(new Promise(() => {}));
  const goOn = jest.fn();
  const search = passLocationGate(deposit, goOn);
  await sleep(0);
  // Were there no way back, nothing would be called here and the next line would wait until the
  // test times out.
  store.getState().loadingReducer.onBack?.();
  expect(await search).toEqual({ answer: 'dropped', hasTurnedBack: true });
  expect(store.getState().loadingReducer.isLoading).toBe(false);
  expect(goOn).not.toHaveBeenCalled();
  await passLocationGate(deposit, goOn);
  expect(goOn).toHaveBeenCalledTimes(1);
});

it('stays open for whoever leaves a table while a reward is claimed there', async () => {
  begin({ replies: [allowed, allowed], isAtTable: true });
  // It must start before the player leaves: the gate looks at the table when the pass begins, and
  // so takes no turn for this claim. Otherwise the deposit would be answered 'dropped', because
  // the claim never ends.
  void passLocationGate(dailyLoginCash, () => new Promise(() => {}));
  void store.dispatch(setIsInGameplay(false));
  const goOn = jest.fn();
  expect(await passLocationGate(deposit, goOn)).toEqual({ answer: 'allowed' });
  expect(goOn).toHaveBeenCalledTimes(1);
});
