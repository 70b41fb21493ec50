import { defaultTable } from './tables/default';
import type { LocaleTable } from './types';

export class ResourceControllerClass {
  readonly defaultRss: LocaleTable = defaultTable;

  get(key: string): string {
    return Object.hasOwn(this.defaultRss, key) ? (this.defaultRss[key] ?? key) : key;
  }
}
