import { lockAsync, OrientationLock } from 'expo-screen-orientation';

const locks = {
  portrait: OrientationLock.PORTRAIT_UP,
  landscape: OrientationLock.LANDSCAPE,
} as const;

export type Orientation = keyof typeof locks;

export const turnPhone = (to: Orientation): Promise<void> => lockAsync(locks[to]);
