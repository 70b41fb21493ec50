import { Image } from 'react-native';
import { CardsImage, GamePlayImages } from '../foundation/assets';

/** All at once would freeze a cheap phone, and keep a game's own questions waiting for the line. */
const AT_A_TIME = 4;

const asked = new Set<string>();
let running = 0;

/**
 * Where pictures come over the network, each would show late, while the player's clock runs already,
 * or not at all, when the line is down just then. Fetches the hand's large cards first, then the
 * small ones of the results, then everything else.
 */
export function preloadPictures() {
  const { lg, sm, minSm } = CardsImage;
  const pictures = [lg, sm, minSm, GamePlayImages].flatMap((set) => Object.values(set));
  const waiting = pictures.map(({ uri }) => uri).values();
  for (; running < AT_A_TIME; running++) void fetchInTurn(waiting).finally(() => running--);
}

async function fetchInTurn(waiting: Iterable<string>): Promise<void> {
  for (const uri of waiting) {
    if (!uri.startsWith('http') || asked.has(uri)) continue;
    asked.add(uri);
    // A failure needs no care: whatever shows the picture asks for it again.
    await Image.prefetch(uri).catch(() => {});
  }
}
