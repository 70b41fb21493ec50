import { lookUp } from '@/foundation/lookUp';
import { type FindText, type LocaleTable, textsOf } from '../../localeTable';

/** Texts by the first word of their keys. A phone reads an area's file when a text of it is first needed. */
export type Areas = Readonly<Record<string, LocaleTable>>;

const firstTexts: Areas = {
  Global: require('./FirstScreen.json'),
  PracticeApp: require('./UsernameInput.json'),
  UsernameInput: require('./UsernameInput.json'),
};

const parts = new Set([firstTexts]);

/** The default table starts with the texts of the first screen. Each later part of the app adds its own. */
export const addTexts = (texts: Areas) => void parts.add(texts);

export async function loadAllTexts(): Promise<void> {
  const { signedOutTexts, signedInTexts } = await import('./signedIn');
  addTexts(signedOutTexts);
  addTexts(signedInTexts);
}

export const areaOf = (key: string): string => key.slice(0, key.indexOf('.'));

export const findDefaultText: FindText = (key) => {
  const area = areaOf(key);
  for (const texts of parts) {
    const table = lookUp(texts, area);
    const text = table && textsOf(table)(key);
    if (text !== undefined) return text;
  }
  return undefined;
};
