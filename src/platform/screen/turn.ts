import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { nextWindowChange, windowSize } from './window';

const locks = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscape: OrientationLock.LANDSCAPE,
} as const;

export type Orientation = keyof typeof locks;

/** Done once the screen has turned, or does not turn for long. */
export async function turnPhone(to: Orientation): Promise<void> {
  const { width, height } = windowSize();
  const mustTurn = width > height !== (to === 'landscape');
  const turned = mustTurn ? nextWindowChange() : undefined;
  await lockAsync(locks[to]);
  await turned;
}
