/*
 * Checks the measures and the language table of the theme under faked windows. Each case loads its
 * own copy of the theme, then compares a few sizes and one height with fixed numbers.
 */
import type * as Theme from '.';

/** Loads the theme as on a phone with this window. */
function themeOn(width: number, height: number, pixelRatio = 1): typeof Theme {
  let theme: typeof Theme | undefined;
  // A separate module registry makes the theme run again and meet this window; a copy already
  // loaded would keep the sizes of an earlier case.
  jest.isolateModules(() => {
    jest.doMock('@/platform/screen', () => ({
      windowSize: () => ({ width, height }),
      // Rounds to whole device pixels: at a ratio of 2.625 a length of 10 becomes 26 / 2.625,
      // about 9.9.
      pixelRound: (length: number) => Math.round(length * pixelRatio) / pixelRatio,
    }));
    theme = require('.');
  });
  if (!theme) throw new Error('the theme did not load');
  return theme;
}

it.each([
  ['the phone of the design', 360, 640, 1, { s_1: 1, s_16: 16, s_100: 100, tall: 16 }],
  ['a larger phone', 412, 915, 2.625, { s_1: 1, s_16: 18, s_100: 114, tall: 23 }],
  [
    'a larger phone, started on its side',
    915,
    412,
    2.625,
    { s_1: 1, s_16: 18, s_100: 114, tall: 23 },
  ],
  ['a tablet', 600, 960, 2, { s_1: 1, s_16: 27, s_100: 167, tall: 24 }],
])('measures fit %s', (_where, width, height, pixelRatio, expected) => {
  const { SIZES, normalize } = themeOn(width, height, pixelRatio);
  const { s_1, s_16, s_100 } = SIZES;
  expect({ s_1, s_16, s_100, tall: normalize(16, 'height') }).toEqual(expected);
});

it('names each language by its code and nothing else', () => {
  const { codeToLanguage } = themeOn(360, 640);
  expect(codeToLanguage.ml).toEqual({ display: 'മലയാളം', letters: 'അ' });
  // A plain object would answer here with the `constructor` it inherits.
  expect(codeToLanguage.constructor).toBeUndefined();
});
