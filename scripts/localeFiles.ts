import type { HelpCenterData } from '../src/help/texts/helpCenterData';
import { defaultHelpCenterData, helpCenterTables } from '../src/help/texts/tables';
import type { LocaleTable } from '../src/locale';
import { languageTables } from '../src/locale/tables';
import { loadWholeDefaultTable } from '../src/locale/tables/default';

/** Texts that screens ask for and the app itself does not carry. */
const hostRows = {
  'WOW.Text.NeedLocationPermissionForSurprises': 'Location permission required to view Surprises',
  'AddCash.PackSelection.WhatIsExtraCashContent':
    'Extra Cash is additional cash provided by Velquaron and can be used to play any cash game.',
};

/** The whole table that the static host serves as /locales/NAME.json. */
export async function localeFile(name: string): Promise<LocaleTable | undefined> {
  if (name === 'default') return { ...(await loadWholeDefaultTable()), ...hostRows };
  return Object.hasOwn(languageTables, name) ? languageTables[name]?.() : undefined;
}

/** What the static host serves as /locales/helpCenter/NAME.json. */
export async function helpCenterFile(name: string): Promise<HelpCenterData | undefined> {
  if (name === 'default') return defaultHelpCenterData;
  return Object.hasOwn(helpCenterTables, name) ? helpCenterTables[name]?.() : undefined;
}
