/*
 * Translates the server's pool of prizes into what the wheel draws, and finds the place of the
 * prize that was won. Both functions rely on the same order: every entry of the pool yields one
 * segment, even if a blank one, so an index in the pool is also an index on the wheel.
 */
import { SURPRISE_REWARD_TYPE } from '@/constants/rewards';
import { appImages } from '@/ui/images/appImages';
import { faceOf } from '../scratchCards/faceOf';
import type { VariableRewardClaim, VariableRewardList } from '../variableRewardsRecords';
import type { WheelSegment } from './FortuneWheel';

export type WheelPool = VariableRewardList['rewardPool'][string];

const { TICKET } = SURPRISE_REWARD_TYPE;

/**
 * Asks for a text for each caption that `faceOf` can give, so a new caption without a text is a
 * type error.
 */
type SegmentTexts = Record<NonNullable<ReturnType<typeof faceOf>>['caption'] | 'noReward', string>;

/** What a wheel says on its segments. */
export const segmentsOf = (
  pool: WheelPool,
  isTestUser: boolean,
  texts: SegmentTexts,
): WheelSegment[] =>
  pool.map(({ reward }) => {
    const face = faceOf(reward, isTestUser);
    if (!face) return { title: texts.noReward };
    // A reward of 0 or an empty one leaves the segment blank but keeps its place.
    if (!reward?.reward) return {};
    const image = reward.rewardType === TICKET ? appImages.scratchCardTicket : face.icon;
    return { title: texts[face.caption], content: face.text, image };
  });

/** The segment of the prize that the server has given. A claim without one cannot be shown. */
export function winnerIn(
  pool: WheelPool | undefined,
  { allocatedReward }: VariableRewardClaim,
): number {
  // If a prize is on the wheel twice, the first place wins.
  const index = pool?.findIndex(({ reward }) => reward?.rewardId === allocatedReward?.rewardId);
  if (index !== undefined && index >= 0) return index;
  throw new Error(`index is getting set as null or index is ${index ?? null}`);
}
