/*
 * Checks how a brand's values are laid over the default theme, and in which order the places they
 * may come from are asked. Both file reads are mocked and reject until a test gives them text, so
 * a start sees no more than its test provides. A start sets up ConfigController first, because
 * ThemeController takes the folder and the host's values from there.
 */
import { readAssetText, readTextFile } from '@/platform/files';
import { ConfigController } from './config/ConfigController';
import { DEFAULT_THEME } from './constants/defaultTheme';
import { getColorGradient, mergeTheme, THEME, ThemeController } from './theme';

jest.mock('@/platform/files');
const [ofFolder, ofPackage] = [jest.mocked(readTextFile), jest.mocked(readAssetText)];

const themeWith = async (host: Parameters<typeof ConfigController.init>[0]) => {
  ConfigController.init({ additionalParams: {}, ...host });
  await ThemeController.init();
  // THEME is a live binding that init assigns anew, so it must be read after the await.
  return THEME;
};

beforeEach(() => {
  ofFolder.mockRejectedValue(new Error('No file'));
  ofPackage.mockRejectedValue(new Error('No file'));
});

it('changes only what the brand names and the SDK knows', () => {
  const merged = mergeTheme(DEFAULT_THEME, {
    primary_color: null,
    buttons: { primary: ['red', 'blue'], unknown: 'red' },
    gamePlay: { topBar: { borderColor: ['red', 'blue'] } },
    text: 'red',
    top_bar: 'green',
    bottom_bar: null,
  });
  // A null stays null in a plain colour's place, but in a gradient's place it turns into
  // 'transparent', doubled like any single colour.
  expect(merged).toEqual({
    ...DEFAULT_THEME,
    primary_color: null,
    buttons: { ...DEFAULT_THEME.buttons, primary: ['red', 'blue'] },
    gamePlay: {
      ...DEFAULT_THEME.gamePlay,
      topBar: { ...DEFAULT_THEME.gamePlay.topBar, borderColor: ['red', 'blue'] },
    },
    top_bar: ['green', 'green'],
    bottom_bar: ['transparent', 'transparent'],
  });
  // An override that is no record gives back the very same base object, not a copy.
  expect(mergeTheme(DEFAULT_THEME, 5)).toBe(DEFAULT_THEME);
  expect(getColorGradient('red')).toEqual(['red', 'red']);
});

it('takes the look from the folder, the host or the package, and keeps nothing of the last start', async () => {
  const brand = { assetBaseUri: 'http://host/', overrideTheme: { primary_color: 'red' } };
  expect((await themeWith({ additionalParams: brand })).primary_color).toBe('red');
  expect(ofPackage).not.toHaveBeenCalled();

  ofFolder.mockResolvedValue('{ "secondary_color": "blue" }');
  const folder = await themeWith({ assetDirPath: '/brand/' });
  expect(ofFolder).toHaveBeenCalledWith('/brand/config/theme.json');
  // The red of the start before is gone, because overrides are merged into DEFAULT_THEME and not
  // into the THEME in force.
  expect(folder).toEqual({ ...DEFAULT_THEME, secondary_color: 'blue' });

  // Empty text counts as no override, so the package is asked next.
  ofFolder.mockResolvedValue('');
  ofPackage.mockResolvedValue('{ "secondary_color": "green" }');
  expect((await themeWith({ assetDirPath: '/brand/' })).secondary_color).toBe('green');

  // Text that is not JSON is logged and dropped, which leaves the defaults.
  ofPackage.mockResolvedValue('<html>');
  expect(await themeWith({})).toEqual(DEFAULT_THEME);
});
