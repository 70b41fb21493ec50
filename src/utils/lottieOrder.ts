import type { LottieFeatureEntry } from '@/core/records/animations';
import { serverNow } from '@/foundation/serverClock';

interface PlannedAnimation {
  priority: number;
  startTime: number;
}

/** Sorts the most important animation first and, among equals, the earliest. */
export const lottieSortFunction = (a: PlannedAnimation, b: PlannedAnimation): number =>
  b.priority - a.priority || a.startTime - b.startTime;

const orderOf = ({ priority = 0, startTime }: LottieFeatureEntry): PlannedAnimation => ({
  priority,
  startTime: Number(startTime),
});

/** The animations whose time it is, the most important one first. */
export const currentAnimations = (
  features: readonly LottieFeatureEntry[] = [],
  now = serverNow(),
): LottieFeatureEntry[] =>
  features
    .filter(({ startTime, endTime }) => Number(startTime) <= now && now < Number(endTime))
    .sort((a, b) => lottieSortFunction(orderOf(a), orderOf(b)));
