import { buildConfig } from '@/platform/build';

/** Outside of https only the app's own services are to be trusted, as on a developer's machine. */
export const isSafeLink = (link: string): boolean =>
  link.startsWith('https://') || link.startsWith(`${buildConfig.hosts.services}/`);
