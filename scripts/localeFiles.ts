/*
 * Builds the tables of texts and help that the static host serves, from the app's own sources. The
 * keys are gathered once, when the module loads; each call then asks the finder of one language
 * for every key. A name that no table has gives undefined.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { HelpCenterData } from '../src/help/texts/helpCenterData';
import { defaultHelpCenterData, helpCenterTables } from '../src/help/texts/tables';
import type { FindText, LocaleTable } from '../src/locale/localeTable';
import { languageTables } from '../src/locale/tables';
import { findDefaultText, loadAllTexts } from '../src/locale/tables/default';

/** Texts that screens ask for and the app itself does not carry. */
const hostRows = {
  'WOW.Text.NeedLocationPermissionForSurprises': 'Location permission required to view Surprises',
  'AddCash.PackSelection.WhatIsExtraCashContent':
    'Extra Cash is additional cash provided by Velquaron and can be used to play any cash game.',
};

const tables = join(__dirname, '..', 'src', 'locale', 'tables');

/**
 * A key in any table is looked up for every language. Files that hold an array add no keys.
 */
const everyKey = new Set(
  readdirSync(tables, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.json'))
    .map((file) => JSON.parse(readFileSync(join(tables, file), 'utf8')))
    .flatMap((table) => (Array.isArray(table) ? [] : Object.keys(table))),
);

function writeOut(find: FindText): LocaleTable {
  // A key without a text in this language is left out of the table.
  const rows = [...everyKey].map((key) => [key, find(key)]);
  return Object.fromEntries(rows.filter(([, text]) => text !== undefined));
}

/** The whole table that the static host serves as /locales/NAME.json. */
export async function localeFile(name: string): Promise<LocaleTable | undefined> {
  await loadAllTexts();
  // Spread last, hostRows win over an equal key; only the default table gets them.
  if (name === 'default') return { ...writeOut(findDefaultText), ...hostRows };
  // Without hasOwn, a name such as "constructor" would reach what the object inherits.
  const find = Object.hasOwn(languageTables, name) ? await languageTables[name]?.() : undefined;
  return find && writeOut(find);
}

/** What the static host serves as /locales/helpCenter/NAME.json. */
export async function helpCenterFile(name: string): Promise<HelpCenterData | undefined> {
  if (name === 'default') return defaultHelpCenterData;
  return Object.hasOwn(helpCenterTables, name) ? helpCenterTables[name]?.() : undefined;
}
