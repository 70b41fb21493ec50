import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { languageTables } from '.';
import { loadWholeDefaultTable } from './default';

const languages = Object.keys(languageTables);

const marks = (text: string) => ({
  inOrder: text.match(/%[sd]/g),
  anywhere: text.match(/##\w+##|<<\w+>>/g)?.sort(),
});

it('the default table has every row of its files, each once', async () => {
  const folder = join(__dirname, 'default');
  const keys = readdirSync(folder)
    .filter((file) => file.endsWith('.json'))
    .flatMap((file) => Object.keys(JSON.parse(readFileSync(join(folder, file), 'utf8'))));
  expect(Object.keys(await loadWholeDefaultTable()).sort()).toEqual(keys.sort());
});

it('English leaves some rows and areas to the static host, and words others anew', async () => {
  const table = await loadWholeDefaultTable();
  const english = await languageTables.en?.();
  for (const key of ['Global.Support.WriteToUs', 'NonAddCashOffer.Text.OfferText']) {
    expect(table).toHaveProperty([key]);
    expect(english).not.toHaveProperty([key]);
  }
  expect(english).toHaveProperty(['Referral.Text.MissedProgressInfo'], 'You won ₹##EARNED##.');
});

it('the contacts are filled in', async () => {
  const texts = Object.values(await loadWholeDefaultTable());
  expect(texts.filter((text) => /{{|undefined/.test(text))).toEqual([]);
});

describe.each(languages)('%s', (language) => {
  it('takes the values that the default table takes', async () => {
    const table = { ...(await languageTables[language]?.()) };
    const english = await loadWholeDefaultTable();
    // The English drop rule is the same for every pool, so it leaves out the last value.
    if (language === 'en') delete table['Support.HowToPlayRummy.CommonQuestion.Pool.Text.Answer3'];
    const shared = Object.entries(table).filter(([key]) => key in english);
    const differing = shared.filter(
      ([key, text]) => JSON.stringify(marks(text)) !== JSON.stringify(marks(english[key] ?? '')),
    );
    expect(differing).toEqual([]);
  });
});
