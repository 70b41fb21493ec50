import { Image } from 'react-native';
import { CardsImage, GamePlayImages } from '../foundation/assets';

const fetched = new Set<string>();

/**
 * Where pictures come over the network, each would show late, while the player's clock runs already,
 * or not at all, when the line is down just then. Fetches the hand's large cards first, then the
 * small ones of the results, then everything else.
 */
export function preloadPictures() {
  const { lg, sm, minSm } = CardsImage;
  for (const { uri } of [lg, sm, minSm, GamePlayImages].flatMap((set) => Object.values(set))) {
    if (!uri.startsWith('http') || fetched.has(uri)) continue;
    fetched.add(uri);
    // A failure needs no care: whatever shows the picture asks for it again.
    Image.prefetch(uri).catch(() => {});
  }
}
