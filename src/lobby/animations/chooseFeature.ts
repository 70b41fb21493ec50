import { LOTTIE_FEATURE_TYPE } from '@/constants/banners';
import type { LottieFeatureEntry } from '@/core/records/animations';
import { lookUp } from '@/foundation/lookUp';
import { serverNow } from '@/foundation/serverClock';
import { currentAnimations } from '@/utils/lottieOrder';
import type { PlayCounts } from './playCounts';

const { GENERIC, REWARDS } = LOTTIE_FEATURE_TYPE;

/** Whether an animation may play, going by its kind and by how often it has played. */
export function isEligible(
  { isEnabled, type, key = '', maxPlayCount = 0 }: LottieFeatureEntry,
  counts: PlayCounts,
  hasRewards: boolean,
): boolean {
  const count = lookUp(counts, key);
  const isWanted = type === GENERIC || (type === REWARDS && hasRewards);
  return !!isEnabled && isWanted && count !== undefined && count < maxPlayCount;
}

/** The most important animation whose time it is and that has plays left. */
export function chooseFeature(
  features: readonly LottieFeatureEntry[] | undefined,
  counts: PlayCounts,
  hasRewards: boolean,
  now = serverNow(),
): LottieFeatureEntry | undefined {
  return currentAnimations(features, now).find((feature) =>
    isEligible(feature, counts, hasRewards),
  );
}
