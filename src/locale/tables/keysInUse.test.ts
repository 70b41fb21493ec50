/*
 * Scans the app's sources for quoted, dotted strings that begin with a known area, and reports
 * those without a default text.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { areaOf, findDefaultText } from './default';
import { signedInTexts, signedOutTexts } from './default/signedIn';

const sources = join(__dirname, '..', '..');
/** These come with the static host's default table. */
const downloaded = [
  'AddCash.PackSelection.WhatIsExtraCashContent',
  'WOW.Text.NeedLocationPermissionForSurprises',
];

/**
 * Only the property names count here, so an empty table is enough for UsernameInput.
 */
const areas = { ...signedOutTexts, ...signedInTexts, UsernameInput: {} };
const isKey = (text: string) => areaOf(text) in areas;

it('every text that the code asks for is there', () => {
  const missing = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file))
    .flatMap((file) => {
      // The lookarounds demand quotes but leave them out of the match; a key built in a template
      // literal goes unseen.
      const keys = readFileSync(join(sources, file), 'utf8').match(
        /(?<=['"])\w+(\.[\w/#]+)+(?=['"])/g,
      );
      return (keys ?? []).filter(isKey).map((key) => ({ file, key }));
    })
    .filter(({ key }) => findDefaultText(key) === undefined && !downloaded.includes(key));
  expect(missing).toEqual([]);
});
