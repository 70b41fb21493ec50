/*
 * Checks how remote values give way to the built-in ones: while the service knows none, when a
 * text can't be read, when a table is of another kind and when a field is left out. The platform
 * module is mocked, so the readers run for real through firebaseService and meet whatever `remote`
 * has prepared. A test that reads values therefore calls `remote` first.
 */
import {
  fetchAndActivate,
  readRemoteValue,
  setRemoteDefaults,
} from '@/platform/remoteConfigService';
import {
  isBundleAtLeast,
  REMOTE_CONFIG_DEFAULTS,
  REMOTE_CONFIG_VARIABLES,
  readRemoteBoolean,
  readRemoteFields,
  readRemoteJson,
  readRemoteNumber,
  startRemoteConfig,
} from '.';

jest.mock('@/platform/remoteConfigService');
jest.mock('../http/httpRequest', () => ({ httpRequest: async () => ({}) }));

/**
 * Without a text the source is 'static', which the readers take as nothing known, while an empty
 * text still counts as remote. A text such as 'many' gives the number 0, so only the text can tell
 * it from a real '0'.
 */
const remote = (text?: string) =>
  jest.mocked(readRemoteValue).mockReturnValue({
    text: text ?? '',
    number: Number(text) || 0,
    boolean: text === 'true',
    source: text === undefined ? 'static' : 'remote',
  });

it('has a default for every key but three', () => {
  const keys = Object.values(REMOTE_CONFIG_VARIABLES);
  expect(keys.filter((key) => !(key in REMOTE_CONFIG_DEFAULTS))).toEqual([
    'show_miss_move_drop_options',
    'wallet_icon_mapping',
    'netbanking_icon_mapping',
  ]);
  // The defaults carry a table as JSON text, so the order of its fields matters to this
  // comparison.
  expect(REMOTE_CONFIG_DEFAULTS.sit_and_go_info_modal_config).toBe(
    '{"isEnabled":true,"visibilityCount":2}',
  );
});

it('answers before the service knows anything', () => {
  remote();
  expect(readRemoteNumber('add_cash_min_amount')).toBe(20);
  expect(readRemoteBoolean('show_reconnection_tag')).toBe(true);
  expect(readRemoteJson('recommended_games_variants')).toHaveLength(4);
  expect(readRemoteJson('wallet_icon_mapping')).toEqual({});
});

// 'null' parses without an error and its typeof is 'object', so it needs a case of its own.
// '{"a":1}' parses too, but fails the comparison of list with list.
it.each([
  ['a list', '["a"]', ['a']],
  ['no text', '', ['locationPermissionNewUIEnabled', 'addCashUserDropOffervisible']],
  ['broken text', '["a"', ['locationPermissionNewUIEnabled', 'addCashUserDropOffervisible']],
  ['another kind', '{"a":1}', ['locationPermissionNewUIEnabled', 'addCashUserDropOffervisible']],
  ['null', 'null', ['locationPermissionNewUIEnabled', 'addCashUserDropOffervisible']],
])('reads a table from %s', (_what, text, expected) => {
  remote(text);
  expect(readRemoteJson('ulmarc_experiments_old')).toEqual(expected);
});

it('reads a field that was left out as built in', () => {
  remote('{"upComingText":"Win"}');
  expect(readRemoteFields('referral_leader_board_texts')).toMatchObject({
    upComingText: 'Win',
    upComingText1: 'by inviting',
  });
});

// The threshold itself counts as reached: with bundle 454, 454 <= 454 holds and 455 <= 454 does
// not.
it.each([
  ['454', true],
  ['455', false],
])('a threshold of %s is reached: %s', (threshold, expected) => {
  remote(threshold);
  expect(isBundleAtLeast('tournaments_threshold_bundle_version')).toBe(expected);
});

// Each of the two steps catches its own failure, so the first can't keep the second from running.
it('fetches even when the defaults could not be set, and never fails', async () => {
  jest.mocked(setRemoteDefaults).mockRejectedValue(new Error('storage'));
  jest.mocked(fetchAndActivate).mockRejectedValue(new Error('offline'));
  await expect(startRemoteConfig()).resolves.toBeUndefined();
  expect(fetchAndActivate).toHaveBeenCalledTimes(1);
});

// A remote 0 is a real value and must not turn into the built-in 20; only a text that is no number
// does.
it.each([
  ['7', 7],
  ['0', 0],
  ['many', 20],
])('reads a number from "%s"', (text, expected) => {
  remote(text);
  expect(readRemoteNumber('add_cash_min_amount')).toBe(expected);
});
