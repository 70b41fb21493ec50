import { Logger } from '@/core/logger';
import type { AnimationConfig } from '@/core/records/animations';
import { storage } from '@/platform/storage';

const KEY = 'LOBBY_ANIMATION_PLAY_COUNT_AS';

/** How often each animation has played on this phone, by its key. */
export type PlayCounts = Record<string, number>;

export async function getASLottieAnimationPlayCount(): Promise<PlayCounts> {
  try {
    return JSON.parse((await storage.getItem(KEY)) ?? '{}');
  } catch (error) {
    const text = 'Issue getting flag lottieAnimationConfig in async storage : ';
    Logger.write('LottieAsyncStorage : ', text, error);
    return {};
  }
}

export const setASLottieAnimationPlayCount = (counts: PlayCounts): Promise<void> =>
  storage.setItem(KEY, JSON.stringify(counts));

/** For those who don't wait: a count that is lost costs one more play. */
export const keepPlayCounts = (counts: PlayCounts): void => {
  setASLottieAnimationPlayCount(counts).catch((error) =>
    Logger.write('Play counts not stored', error),
  );
};

/** The counts of the animations that are planned now; others are forgotten. */
export function countsFor(
  features: NonNullable<AnimationConfig['featureConfig']>,
  stored: PlayCounts,
): PlayCounts {
  const keys = Object.values(features)
    .flat()
    .flatMap(({ key }) => key || []);
  return Object.fromEntries(
    keys.map((key) => [key, Object.hasOwn(stored, key) ? stored[key] || 0 : 0]),
  );
}
