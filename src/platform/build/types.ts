import type { DeviceInfo } from '../device/types';

export interface Hosts {
  /** The product's website; in a browser the app itself runs there. */
  app: string;
  api: string;
  static: string;
  cdn: string;
  log: string;
  location: string;
  lobbyFeed: string;
  games: string;
  services: string;
}

export interface BuildConfig {
  FLAVOR: 'cash' | 'practice';
  BUILD_TYPE: string;
  SENTRY_ENABLED: boolean;
  SENTRY_DSN_CASH: string;
  SENTRY_DSN_PRACTICE: string;
  APPSFLYER_DEV_KEY: string;
  /** Names the field that holds the product-analytics token. */
  MIX_PANEL_KEY_NAME: 'MIX_PANEL_TOKEN';
  MIX_PANEL_TOKEN: string;
  hosts: Hosts;
  /** Device facts that a browser shall report in place of its own. */
  device?: Partial<DeviceInfo>;
  /** Where a computer stands that may tell its position but has no means to find it. */
  standInPosition?: { latitude: number; longitude: number };
}
