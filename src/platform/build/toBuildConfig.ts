import localHosts from './localHosts.json';
import type { BuildConfig, Hosts } from './types';

// Without settings of its own a build belongs to the sandbox, whose services take any key.
// An empty key switches a service off.
const defaults: BuildConfig = {
  FLAVOR: 'cash',
  BUILD_TYPE: 'debug',
  SENTRY_ENABLED: true,
  SENTRY_DSN_CASH: 'sandbox',
  SENTRY_DSN_PRACTICE: 'sandbox',
  APPSFLYER_DEV_KEY: 'sandbox',
  MIX_PANEL_KEY_NAME: 'MIX_PANEL_TOKEN',
  MIX_PANEL_TOKEN: 'sandbox',
  hosts: localHosts,
};

export type BuildSettings = Partial<Omit<BuildConfig, 'hosts'>> & { hosts?: Partial<Hosts> };

export const toBuildConfig = (settings: BuildSettings = {}): BuildConfig => ({
  ...defaults,
  ...settings,
  hosts: { ...localHosts, ...settings.hosts },
});
