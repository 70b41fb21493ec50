/*
 * Checks whether a player may take a seat where they are, and what they are asked and told on the
 * way. The alert, the permissions, the position and the server are mocked, and each mock, like the
 * host's callbacks, writes what happened to one shared list. Tests compare that whole list, so a
 * missing, repeated or misplaced prompt, event or refusal fails them. Each case describes only how
 * it differs from a player who has granted the permission, is found and is allowed.
 */
import { showAlert } from '@/platform/alert';
import {
  checkPermission,
  openSettings,
  type PermissionState,
  requestPermission,
} from '@/platform/permissions';
import { readPosition } from '@/platform/position';
import { sdkUserApi } from '../api/sdkUserApi';
import { GAME_TYPE } from '../engine/protocol/enums';
import { ConfigController } from '../foundation/config/ConfigController';
import type { AdditionalParams } from '../foundation/config/initParams';
import { setSDKCallbacks } from '../foundation/hostCallbacks';
import { readRefusal } from '../foundation/refusal';
import { validateLocation } from './location';

jest.mock('@/platform/alert');
jest.mock('@/platform/permissions');
jest.mock('@/platform/position');
jest.mock('../api/sdkUserApi');

const submit = jest.mocked(sdkUserApi.storeSubmitLocation);
const coords = { latitude: 12.9, longitude: 77.5, accuracy: 20 };

/** What the player, the phone, the host and the server did, in order. */
let steps: string[];
const step = (text: string) => void steps.push(text);

/**
 * What is left out is the good case. permission is what the phone says before anybody asks, answer
 * what the system prompt brings, and hostPrompt the screen of a host that asks by itself.
 */
interface Situation {
  host?: AdditionalParams;
  permission?: PermissionState;
  answer?: PermissionState;
  position?: Promise<never>;
  server?: Promise<unknown>;
  hostPrompt?: () => Promise<unknown>;
}

const reply = (isAllowed: boolean) => Promise.resolve({ data: { isAllowed, state: 'Assam' } });

/**
 * The list starts anew with each call, so one test can ask several times and look only at the last
 * run.
 */
async function ask(situation: Situation, gameType: keyof typeof GAME_TYPE = 'cash') {
  const { host = {}, permission = 'granted', answer = 'granted', position, server } = situation;
  steps = [];
  ConfigController.init({ additionalParams: { isCashApp: true, ...host } });
  setSDKCallbacks({
    logEvent: (name) => step(`event ${name}`),
    logMixpanelEvent: (name) => step(`event ${name}`),
    onError: (name) => step(`error ${name}`),
  });
  jest.mocked(checkPermission).mockResolvedValue(permission);
  // The step gives back undefined, and the template turns that into a text, so the mock resolves
  // with a string.
  jest.mocked(showAlert).mockImplementation(async () => `${step('alert')}`);
  jest.mocked(openSettings).mockImplementation(async () => step('settings'));
  jest.mocked(requestPermission).mockImplementation(async () => {
    step('system prompt');
    return answer;
  });
  jest.mocked(readPosition).mockReturnValue(position ?? Promise.resolve({ coords, timestamp: 0 }));
  submit.mockReturnValue((server ?? reply(true)) as never);

  // Without a host prompt the question carries undefined instead of a function, as from a host
  // that has no screen of its own.
  const { hostPrompt } = situation;
  const question = {
    gameType: GAME_TYPE[gameType],
    action: 'playGame',
    getUserLocationPermissionResponse:
      hostPrompt &&
      (({ type }) => {
        step(`host prompt ${type}`);
        return hostPrompt();
      }),
  } as const satisfies Parameters<typeof validateLocation>[0];
  // Refusals go into the same list as events, which fixes their order too. A refusal without a
  // name is written with its code, as in 401 below.
  const refuse: Parameters<typeof validateLocation>[1] = (refusal) => {
    const { code, name = code, message } = readRefusal(refusal);
    step(`${name}: ${message}`);
  };
  const isAllowed = await validateLocation(question, refuse);
  return { isAllowed, steps };
}

/**
 * With this switch the host asks for the permission on its own screen, and some refusals come in
 * other words.
 */
const brand = { brandLocationPermissionHandlingEnabled: true };
const yes = async () => true;
/**
 * A host reports the player's no by rejecting, not by a value.
 */
const no = async () => {
  throw new Error();
};
/**
 * Used for brands that ask by themselves, while the next text is for all others. Both have the
 * form that ask writes: name, colon, message.
 */
const declined =
  'USER_DECLINE_LOCATION_PERMISSION: user closes the allow location permission pop up';
const missing =
  'MISSING_LOCATION_PERMISSIONS: Please grant location permissions before joining game';
const noCoordinates = 'UNABLE_TO_GET_LOCATION: won,t able to fetch user Coordinates';
/**
 * The system prompt stands between two events, one when it is shown and one when it is answered.
 */
const prompted = [
  'event LocationAccessAndroidNativeScreenShown',
  'system prompt',
  'event LocationAccessAndroidNativeScreenResponse',
];

// In the second case the permission is blocked and yet nobody is prompted, because coordinates
// from the host make the phone's own position unnecessary.
it.each<[string, Situation, string[]]>([
  ['the permission is given when asked for', { permission: 'denied' }, ['alert', ...prompted]],
  ['the host knows the position', { host: { location: coords }, permission: 'blocked' }, []],
])('lets a player in: %s', async (_why, situation, expected) => {
  expect(await ask(situation)).toEqual({ isAllowed: true, steps: expected });
  // The server gets the coordinates as texts, whether the phone or the host supplied them.
  expect(submit).toHaveBeenCalledWith('12.9', '77.5', '20', 'playGame');
});

it('measures the position anew after a refusal, and then reuses it for a minute', async () => {
  const age = () => jest.mocked(readPosition).mock.lastCall?.[0]?.maximumAge;
  // The refusal drops what was remembered, so the next reading sets no maximum age. Only after an
  // allowed one may the following reading be up to 60,000 ms old.
  await ask({ server: reply(false) });
  await ask({});
  expect(age()).toBeUndefined();
  await ask({});
  expect(age()).toBe(60_000);
});

it('tells a position that is not found apart from a table that does not come', async () => {
  const noPosition = Promise.reject(new Error('No satellites'));
  jest.mocked(readPosition).mockReturnValue(noPosition);
  const refuse = jest.fn();
  // Called directly because ask writes a refusal's name and would hide its code. The name is
  // TRY_AGAIN, as in the table below, and only the code says that the position was the trouble.
  await validateLocation({ gameType: GAME_TYPE.cash, action: 'playGame' }, refuse);
  expect(refuse.mock.calls).toEqual([[expect.objectContaining({ code: 'LOCATION_NOT_FOUND' })]]);
});

it('asks nobody about a practice table', async () => {
  // Calls from earlier tests are still counted, so they are cleared before checking that none is
  // made.
  submit.mockClear();
  // Both the phone and the server would refuse a cash game here, which shows that practice skips
  // the two checks.
  const refused = { permission: 'blocked', server: reply(false) } as const;
  expect(await ask(refused, 'practice')).toEqual({ isAllowed: true, steps: [] });
  expect(submit).not.toHaveBeenCalled();
});

// The order differs by cause: a missing position is refused first and reported to the host as an
// error afterwards, a failing server the other way round. The brand's words replace those for the
// position and for the ban, but a silent server is INTERNAL_ERROR for everyone. If the player
// agrees on the host's first screen and the system still says no, the host is asked a second time,
// with type 2, before the refusal.
it.each<[string, Situation, string[]]>([
  [
    'the player says no',
    { permission: 'denied', answer: 'denied' },
    ['alert', ...prompted, missing, 'event MissingLocationPermissions'],
  ],
  [
    'the system no longer asks',
    { permission: 'blocked' },
    ['alert', 'settings', missing, 'event MissingLocationPermissions'],
  ],
  [
    "the player says no on the host's screen",
    { host: brand, permission: 'denied', hostPrompt: no },
    ['host prompt 1', declined, 'event MissingLocationPermissions'],
  ],
  [
    'the player says yes to the host and no to the system',
    { host: brand, permission: 'denied', answer: 'blocked', hostPrompt: yes },
    ['host prompt 1', ...prompted, 'host prompt 2', declined, 'event MissingLocationPermissions'],
  ],
  [
    'the phone finds no position',
    { position: Promise.reject(new Error('No satellites')) },
    ['TRY_AGAIN: No satellites', 'error TryAgain'],
  ],
  [
    'the phone finds no position, in the words of the brand',
    { host: brand, position: Promise.reject(new Error('No satellites')) },
    [noCoordinates, 'error TryAgain'],
  ],
  [
    'money games are banned there',
    { server: reply(false) },
    [
      'GAMEPLAY_LOCATION_CHECK_FAILED: Users in Assam, Odisha, Telangana, Meghalaya, Sikkim, Nagaland and Andhra Pradesh are not allowed to play Cash games',
      'event LocationCheckFailed',
    ],
  ],
  [
    'money games are banned there, in the words of the brand',
    { host: brand, server: reply(false) },
    ['BANNED_LOCATION: user is from banned location', 'event LocationCheckFailed'],
  ],
  [
    'the server cannot tell',
    { server: Promise.reject(new Error('Network Error')) },
    ['error TryAgain', 'INTERNAL_ERROR: Failed to validate user location'],
  ],
  [
    'the server says why it does not',
    { server: Promise.reject([{ code: '401', message: 'Somebody else has signed in' }]) },
    ['error TryAgain', '401: Somebody else has signed in'],
  ],
  [
    'the server says nothing, which is no fault of the phone for any brand',
    { host: brand, server: Promise.resolve({}) },
    ['error TryAgain', 'INTERNAL_ERROR: Failed to validate user location'],
  ],
])('refuses once: %s', async (_why, situation, expected) => {
  // Comparing the full list also proves that the player is refused exactly once, since a second
  // refusal would be one more step.
  expect(await ask(situation)).toEqual({ isAllowed: false, steps: expected });
});
