import { buildConfig } from '@/platform/build';

/** A bundle for browsers renames its pictures, so they come from the host of static files. */
export const getAssetBaseLocation = (): string => `${buildConfig.hosts.static}/sdk/`;
