import { APP_FLAVOR_LOCALE_PREFIX } from '@/constants/appIdentity';
import { buildConfig } from '@/platform/build';
import { defaultTable } from './tables/default';
import type { LocaleTable } from './types';

export class ResourceControllerClass {
  readonly defaultRss: LocaleTable = defaultTable;

  get(key: string): string {
    for (const name of [APP_FLAVOR_LOCALE_PREFIX[buildConfig.FLAVOR] + key, key]) {
      if (Object.hasOwn(this.defaultRss, name)) return this.defaultRss[name] ?? key;
    }
    return key;
  }
}
