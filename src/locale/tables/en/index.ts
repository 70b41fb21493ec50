import type { LocaleTable } from '../../localeTable';
import absent from './absent.json';
import wording from './wording.json';

const left = new Set(absent);

/**
 * English reads like the default table but for the rows in wording.json. It leaves out the rows and
 * areas of absent.json, so that the static host's default table can word them anew.
 */
export const englishTable = (defaultTable: LocaleTable): LocaleTable => ({
  ...Object.fromEntries(
    Object.entries(defaultTable).filter(
      ([key]) => !left.has(key) && !left.has(key.slice(0, key.indexOf('.'))),
    ),
  ),
  ...wording,
});
