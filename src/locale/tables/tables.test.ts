import { languageTables } from '.';
import { loadWholeDefaultTable } from './default';

const rowsOf = { en: 2053, hi: 339, te: 321, ta: 319, kn: 321, ml: 215 } as const;
const languages = Object.keys(languageTables) as (keyof typeof rowsOf)[];

const marks = (text: string) => ({
  inOrder: text.match(/%[sd]/g),
  anywhere: text.match(/##\w+##|<<\w+>>/g)?.sort(),
});

it('the default table has every row, with its contacts filled in', async () => {
  const table = await loadWholeDefaultTable();
  expect(Object.keys(table)).toHaveLength(2316);
  expect(Object.values(table).filter((text) => /{{|undefined/.test(text))).toEqual([]);
});

describe.each(languages)('%s', (language) => {
  it('has all its rows', async () => {
    const table = await languageTables[language]?.();
    expect(Object.keys(table ?? {})).toHaveLength(rowsOf[language]);
  });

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
