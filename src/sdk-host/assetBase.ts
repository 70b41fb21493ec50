import { buildConfig } from '@/platform/build';

/** The SDK finds the cards by their names, and only what the script names gets into the app's package. */
export const packagedCards = () => import('@/ui/images/cardFaces');

/**
 * Pictures of `src/assets/sdk/` lie in the app's package under names that begin so, whatever script runs. A
 * build under development packs none, and takes them from the host of static files.
 */
export const getAssetBaseLocation = (): string =>
  __DEV__ ? `${buildConfig.hosts.static}/sdk/` : 'src_assets_sdk_';
