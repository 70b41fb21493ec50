/**
 * Names of the request headers, and the two values that tell the apps apart.
 */
export const REQUEST_HEADERS = {
  appType: 'zp-app-type',
  bundleName: 'zp-app-bundle-name',
  sessionId: 'zp-session-id',
  deviceId: 'zp-device-id',
  requestId: 'zp-request-id',
} as const;

export const HEADER_APP_TYPE = { cash: 'CASH_APP', practice: 'PRACTICE_APP' } as const;
