import { Image } from 'react-native';
import { buildConfig } from '@/platform/build';
import { GamePlayImages } from '@/ui/images/gameImages';

/** The SDK finds the cards by their names, and only what the script names gets into the app's package. */
export const packagedCards = () => import('@/ui/images/cardFaces');

/**
 * Where the pictures of the game table lie in the app's package: the start of their names. A build under
 * development packs none, and takes them from the host of static files.
 */
export function getAssetBaseLocation(): string {
  const { uri } = Image.resolveAssetSource(GamePlayImages.GameplayTable);
  const [start = '', end] = uri.split('images_gameplay_gametable');
  return end === undefined ? `${buildConfig.hosts.static}/sdk/` : start;
}
