import { Image } from 'react-native';
import { GamePlayImages } from '@/ui/images/gameImages';
// The SDK finds the cards by their names, and only what is imported gets into the app's package.
import '@/ui/images/cardFaces';

/** Where the pictures of the game table lie in the app's package: the start of their names. */
export function getAssetBaseLocation(): string {
  const { uri } = Image.resolveAssetSource(GamePlayImages.GameplayTable);
  return uri.split('images_gameplay_gametable')[0] ?? '';
}
