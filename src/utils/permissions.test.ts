/*
 * Plays permission requests against a mocked phone, alert and popup, and compares both the result
 * and the order of what the player met. Each case calls `phone` first, which empties `met` and
 * sets up the mocks; those write a step into `met` as the code under test calls them. Reading the
 * present state leaves no step, since the player sees nothing of it.
 */
import { showAlert } from '@/platform/alert';
import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';
import * as permissions from './permissions';
import { getUserLocationPermissionResponse } from './position';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/permissions', () => ({
  checkPermission: jest.fn(),
  openSettings: jest.fn(),
  requestPermission: jest.fn(),
}));
jest.mock('./position', () => ({ getUserLocationPermissionResponse: jest.fn() }));

const { RequestLocationPermission, RequestCalendarPermissions } = permissions;

/** What the player met, in order. */
let met: string[];

function phone(state: 'denied' | 'blocked' | 'granted', answer: 'granted' | 'denied' | 'blocked') {
  met = [];
  // Notes the step at the moment of the call and answers at once, so `met` keeps the order in
  // which the code really went.
  const meet = <Answer>(what: string, then: Answer) => {
    met.push(what);
    return Promise.resolve(then);
  };
  jest.mocked(checkPermission).mockResolvedValue(state);
  jest.mocked(requestPermission).mockImplementation((name) => meet(name, answer));
  jest.mocked(openSettings).mockImplementation(() => meet('settings', undefined));
  jest.mocked(showAlert).mockImplementation(() => meet('alert', 'proceed'));
  jest
    .mocked(getUserLocationPermissionResponse)
    .mockImplementation(({ type }) => meet(`popup ${type}`, true as const));
}

const withPopup = () => RequestLocationPermission({ locationPermissionNewUIEnabled: true });
const bothCalendars = () => RequestCalendarPermissions(false, false);

// Each row holds a name, the state found, the player's answer, the expected result, the request
// and the expected steps. A phone permission that is blocked still reaches the system's question
// after the settings, hence its four steps.
it.each([
  ['location', 'denied', 'granted', true, RequestLocationPermission, ['alert', 'location']],
  ['location', 'blocked', 'denied', false, RequestLocationPermission, ['alert', 'settings']],
  ['location by popup', 'denied', 'granted', true, withPopup, ['popup 1', 'location']],
  ['location by popup', 'denied', 'blocked', false, withPopup, ['popup 1', 'location', 'popup 2']],
  ['location by popup', 'blocked', 'denied', false, withPopup, ['popup 2']],
  ['camera', 'denied', 'granted', true, permissions.RequestCameraPermission, ['camera']],
  [
    'camera',
    'blocked',
    'denied',
    false,
    permissions.RequestCameraPermission,
    ['alert', 'settings'],
  ],
  ['storage', 'granted', 'granted', false, permissions.RequestExternalStoragePermission, []],
  ['phone', 'denied', 'granted', true, permissions.RequestPhoneCallPermission, ['alert', 'phone']],
  [
    'phone',
    'blocked',
    'blocked',
    false,
    permissions.RequestPhoneCallPermission,
    ['alert', 'settings', 'alert', 'phone'],
  ],
  ['calendar', 'denied', 'granted', true, bothCalendars, ['calendarWrite', 'calendarRead']],
  ['calendar', 'denied', 'denied', false, bothCalendars, ['calendarWrite']],
  ['calendar', 'blocked', 'blocked', null, bothCalendars, ['settings']],
] as const)(
  '%s is %s, the player says %s: %p',
  async (_what, state, answer, expected, request, steps) => {
    phone(state, answer);
    expect(await request()).toBe(expected);
    expect(met).toEqual(steps);
  },
);

it('closing the popup is a refusal, and the phone does not ask', async () => {
  phone('denied', 'granted');
  // Has to come after `phone`, whose own popup would otherwise replace it. This one rejects
  // without writing a step, so an empty `met` shows that the system's question was never reached.
  jest
    .mocked(getUserLocationPermissionResponse)
    .mockRejectedValue(new Error('locationModalClosed'));
  expect(await withPopup()).toBe(false);
  expect(met).toEqual([]);
});

it('a phone that fails has granted nothing', async () => {
  phone('denied', 'granted');
  // The check rejects before anything is asked, so the "granted" that `phone` prepared must not
  // show up in either result.
  jest.mocked(checkPermission).mockRejectedValue(new Error('No such service'));
  expect(await permissions.CameraPermissionCheck()).toBe(false);
  expect(await permissions.RequestCameraPermission()).toBe(false);
});
