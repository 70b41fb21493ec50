import { Image } from 'react-native';
import { GamePlayImages } from '@/ui/images/gameImages';

/** Where the pictures of the game table lie in the app's package: the start of their names. */
export function getAssetBaseLocation(): string {
  const { uri } = Image.resolveAssetSource(GamePlayImages.GameplayTable);
  return uri.split('images_gameplay_gametable')[0] ?? '';
}
