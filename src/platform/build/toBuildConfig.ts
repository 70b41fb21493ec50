import type { BuildConfig, Hosts } from './types';

const localHosts: Hosts = {
  app: 'http://localhost:4000',
  api: 'http://localhost:4001',
  static: 'http://localhost:4002',
  cdn: 'http://localhost:4003',
  log: 'http://localhost:4004',
  location: 'http://localhost:4005',
  lobbyFeed: 'http://localhost:4006',
  games: 'http://localhost:4007',
  services: 'http://localhost:4008',
};

// Without settings of its own a build belongs to the sandbox, whose services take any key.
// An empty key switches a service off.
const defaults: BuildConfig = {
  FLAVOR: 'cash',
  APP_ENV: 'development',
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
