import { buildConfig } from '@/platform/build';

/** What all requests share that carry files. */
export const upload = {
  baseURL: buildConfig.hosts.api,
  method: 'POST',
  headers: { Accept: 'application/json', 'content-type': 'multipart/form-data' },
  timeout: 60_000,
} as const;
