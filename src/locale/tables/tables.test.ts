/*
 * Holds the tables against the JSON files in the default folder, which are read straight from
 * disk. The keys collected from them drive the checks on lookups, contacts and the placeholders of
 * each language.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { languageTables } from '.';
import { findDefaultText } from './default';

const rowsOf = (file: string): Record<string, string> =>
  JSON.parse(readFileSync(join(__dirname, file), 'utf8'));
const files = readdirSync(join(__dirname, 'default')).filter((file) => file.endsWith('.json'));
const keys = files.flatMap((file) => Object.keys(rowsOf(`default/${file}`)));

/**
 * Values for %s and %d go in by position, so "%s of %d" and "%d of %s" must count as different.
 * Named marks may move within a sentence, so they are sorted before the comparison.
 */
const marks = (text = '') => ({
  inOrder: text.match(/%[sd]/g),
  anywhere: text.match(/##\w+##|<<\w+>>/g)?.sort(),
});

it('the default table finds every row of its files, which have each once', () => {
  expect(keys.filter((key) => findDefaultText(key) === undefined)).toEqual([]);
  // A repeated key gives itself away by its place: in [a, b, a] the last stands at 2, but indexOf
  // says 0.
  expect(keys.filter((key, place) => keys.indexOf(key) !== place)).toEqual([]);
});

it('English leaves some rows and areas to the static host, and words others anew', async () => {
  const findEnglishText = await languageTables.en?.();
  for (const key of ['Global.Support.WriteToUs', 'NonAddCashOffer.Text.OfferText']) {
    expect(findDefaultText(key)).toBeTruthy();
    expect(findEnglishText?.(key)).toBeUndefined();
  }
  expect(findEnglishText?.('Referral.Text.MissedProgressInfo')).toBe('You won ₹##EARNED##.');
});

it('the contacts are filled in', () => {
  expect(keys.filter((key) => /{{|undefined/.test(findDefaultText(key) ?? ''))).toEqual([]);
});

it.each(Object.keys(languageTables))(
  'the texts of "%s" take the values that the default ones take',
  async (language) => {
    const find = await languageTables[language]?.();
    // Rows that a language lacks are passed over; only a text that exists can differ.
    const differing = keys.filter((key) => {
      const text = find?.(key);
      return text && JSON.stringify(marks(text)) !== JSON.stringify(marks(findDefaultText(key)));
    });
    // The English drop rule is the same for every pool, so it leaves out the last value.
    const expected = ['Support.HowToPlayRummy.CommonQuestion.Pool.Text.Answer3'];
    expect(differing).toEqual(language === 'en' ? expected : []);
  },
);
