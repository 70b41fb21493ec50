import { buildConfig } from '@/platform/build';

export interface EndpointSet {
  APP_ENV: string;
  WS_API: string;
  REST_API: string;
  CDN_BASE_URL: string;
  STATIC_API: string;
  LOGS_API: string;
  /** The audio and video rooms. Only a host's own set names them. */
  VEXA_API?: string;
  VEXA_WS_API?: string;
  VEXA_LOGS_API?: string;
}

const { hosts } = buildConfig;
const platformHosts = {
  REST_API: hosts.api,
  WS_API: hosts.lobbyFeed.replace(/^http/, 'ws'),
  LOGS_API: hosts.log,
  CDN_BASE_URL: hosts.cdn,
  STATIC_API: hosts.static,
} as const;

export const ENDPOINT_CONFIG = {
  TEST: { ...platformHosts, APP_ENV: 'development' },
  PROD: { ...platformHosts, APP_ENV: 'production' },
} as const satisfies Record<string, EndpointSet>;

/** The servers in force. Read it at each use: a new start of the SDK may change it. */
export let ENDPOINT: EndpointSet = ENDPOINT_CONFIG.TEST;

/** A mode that names no built-in set belongs to a host that brings a whole set of its own. */
export function chooseEndpoints(mode?: string, custom?: Partial<EndpointSet>) {
  if (mode && Object.hasOwn(ENDPOINT_CONFIG, mode)) {
    ENDPOINT = { ...ENDPOINT_CONFIG[mode as keyof typeof ENDPOINT_CONFIG], ...custom };
  } else if (custom) {
    ENDPOINT = mode ? (custom as EndpointSet) : { ...ENDPOINT, ...custom };
  }
}
