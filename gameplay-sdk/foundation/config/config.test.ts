/*
 * Checks how the start parameters of a host steer the configuration, the servers, the picture
 * addresses and the texts. The modules under test keep their state between cases, and nothing
 * resets it here. The case about defaults therefore has to run first, and later cases call `start`
 * to replace the host's record before they look at results.
 */
import { AssetController, GamePlayImages, getAssetSource } from '../assets';
import { sdkLocale } from '../locale/sdkLocale';
import { ConfigController } from './ConfigController';
import { ENDPOINT, ENDPOINT_CONFIG } from './endpoints';
import type { InitParams } from './initParams';

/**
 * An omitted `mode` is passed on as `undefined`, which lays custom servers over those in force
 * instead of choosing a set.
 */
const start = (additionalParams: InitParams['additionalParams'], mode?: string) =>
  ConfigController.init({ mode, additionalParams });

it('answers with defaults before a host has started the SDK', () => {
  expect(ENDPOINT).toEqual(ENDPOINT_CONFIG.TEST);
  expect(ConfigController.getFontFamily()).toBe('Barlow');
  expect(ConfigController.getDistributionName()).toBe(0);
  expect(ConfigController.getUserConfig('practice_cash_games_switch_threshold')).toBe(1000);
  // This getter was built without a fallback, so before a start it gives `undefined`, not false.
  expect(ConfigController.isCashApp()).toBeUndefined();
});

it('chooses the servers by mode and lays those of the host over them', () => {
  start({ customEndpoint: { REST_API: 'http://mine' } }, 'PROD');
  expect(ENDPOINT).toEqual({ ...ENDPOINT_CONFIG.PROD, REST_API: 'http://mine' });
  // Without a mode the new address joins the set in force, so the REST address of the start before
  // it survives.
  start({ customEndpoint: { LOGS_API: 'http://logs' } });
  expect(ENDPOINT).toMatchObject({ REST_API: 'http://mine', LOGS_API: 'http://logs' });

  // 'constructor' is a property that every plain object inherits. Only an own key of the table may
  // name a set, so this mode chooses nothing, and without custom servers the set stays.
  start({}, 'constructor');
  expect(ENDPOINT).toMatchObject({ REST_API: 'http://mine', APP_ENV: 'production' });
  const whole = { ...ENDPOINT_CONFIG.PROD, VEXA_API: 'http://rooms/' };
  // An unknown mode with custom servers takes them as the whole set, and nothing of the earlier
  // one is mixed in.
  start({ customEndpoint: whole }, 'CUSTOM');
  expect(ENDPOINT).toEqual(whole);
});

it('sees what the host changes later, and takes a configured 0 for no answer', () => {
  const params: InitParams = { additionalParams: { distributionName: '454' } };
  ConfigController.init(params);
  // The record is changed after `init` on purpose: the next line passes only if the controller
  // holds the same object and not a copy.
  params.userProfile = { userConfig: { practice_cash_games_switch_threshold: 5 } };
  expect(ConfigController.getUserConfig('practice_cash_games_switch_threshold')).toBe(5);
  params.userProfile = { userConfig: { practice_cash_games_switch_threshold: 0 } };
  expect(ConfigController.getUserConfig('practice_cash_games_switch_threshold')).toBe(1000);
  expect(ConfigController.getDistributionName()).toBe(454);
});

it('switches one feature off and leaves the others', () => {
  const split = { isEnabled: false, featureDisabledMessage: 'Not now' };
  ConfigController.setGamePlayConfig({
    gamesPollInterval: 8000,
    gamePlayFeaturesEnablementConfig: { split },
  });
  // An absent change must keep what the call before it set.
  ConfigController.setGamePlayConfig(undefined);
  expect(ConfigController.getGamePlayConfig()).toMatchObject({
    gamesPollInterval: 8000,
    joinedGamesPollInterval: 2000,
    gamePlayFeaturesEnablementConfig: { split, drop: { isEnabled: true } },
  });
});

// The last two columns are the base and the full address. Only the base that ends in a slash on
// the web keeps the picture's path. The others get a flat, lower-case name without the hyphen, and
// of those only the file keeps its extension.
it.each([
  ['a web folder', 'http://host/sdk/', 'http://host/sdk/images/gamePlay/RNG-Certificate.png'],
  ['a bare web host', 'http://host', 'http://hostimages_gameplay_rngcertificate'],
  ['files', 'file:///x/', 'file:///x/images_gameplay_rngcertificate.png'],
  ['packaged resources', 'sdk_', 'sdk_images_gameplay_rngcertificate'],
])('finds a picture in %s', (_place, assetBaseUri, uri) => {
  start({ assetBaseUri });
  expect(getAssetSource('images/gamePlay/RNG-Certificate.png')).toEqual({ uri });
});

it('asks the host for the place of each picture when the SDK starts', () => {
  // The key becomes the host name of the address, so the result shows which key was asked for.
  const getAssetBaseUriByImageType = jest.fn((key: string) => `http://${key}/`);
  start({ getAssetBaseUriByImageType });
  AssetController.init();
  expect(GamePlayImages.GameplayTable.uri).toBe(
    'http://GameplayTable/images/gamePlay/gameTable.jpg',
  );
  expect(getAssetBaseUriByImageType).toHaveBeenCalledWith('backface');
});

// The patterns are anchored at the end, so trailing text or a lost space fails. A text missing in
// Hindi, or a language without a table, falls back to English, and a key that leads to no text
// comes back itself.
it.each([
  [
    'the flavour has its own text',
    'en',
    false,
    'Alert.Text.UserNotAllowedDetails',
    /Dezuvoved games$/,
  ],
  ['cash', 'en', true, 'Alert.Text.UserNotAllowedDetails', /Cash games$/],
  ['Hindi', 'hi', true, 'Gameplay.Settings.Sound', /^साउंड$/],
  ['Hindi without a text', 'hi', true, 'Gameplay.ScoreWindow.YouWon', /^You Won $/],
  ['a language without a table', 'te', true, 'Gameplay.Settings.Sound', /^Sound$/],
  ['a group of texts is no text', 'en', true, 'autoDrop', /^autoDrop$/],
  ['no key of ours', 'en', true, 'constructor', /^constructor$/],
])('finds a text: %s', (_case, language, isCashApp, key, expected) => {
  start({ isCashApp });
  sdkLocale.setLanguage(language);
  expect(sdkLocale.get(key)).toMatch(expected);
});
