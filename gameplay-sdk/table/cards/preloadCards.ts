import { Image } from 'react-native';
import { CardsImage } from '../../foundation/assets';

const fetched = new Set<string>();

/**
 * Where pictures come over the network, each card would show late, while the player's clock runs
 * already. Fetches the hand's large cards first, then the small ones of the results.
 */
export function preloadCards() {
  const { lg, sm, minSm } = CardsImage;
  for (const { uri } of [lg, sm, minSm].flatMap((cards) => Object.values(cards))) {
    if (!uri.startsWith('http') || fetched.has(uri)) continue;
    fetched.add(uri);
    // A failure needs no care: the card asks for its picture again.
    Image.prefetch(uri).catch(() => {});
  }
}
