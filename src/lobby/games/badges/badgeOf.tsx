import { type FreeGame, GAME_TYPE_NAME_MAP, type Stake } from '@gameplay-sdk';
import type { ReactElement } from 'react';
import { AppFlavor } from '@/constants/appIdentity';
import { extraFreeVariantsKeyName, PRACTICE_AND_LEARN } from '@/constants/lobby';
import { lookUp } from '@/foundation/lookUp';
import { buildConfig } from '@/platform/build';
import { RenderBadge, RenderBadgePractice } from './RenderBadge';

const { isInExtraFreeVariant, beforeExtraFreeVariant } = extraFreeVariantsKeyName;

interface Offer {
  stake: Stake;
  gameType: number;
  isPractice: boolean;
  free?: FreeGame;
  recommendedAs?: string;
}

/** The most important of what there is to say about a stake. */
export function badgeOf({
  stake,
  gameType,
  isPractice,
  free,
  recommendedAs,
}: Offer): ReactElement | null {
  if (recommendedAs) return <RenderBadgePractice badge={recommendedAs} />;
  if (free?.kind === 'running') {
    return <RenderBadge badgeId={isInExtraFreeVariant} timer={free.until} />;
  }
  if (free?.kind === 'upcoming') {
    return <RenderBadge badgeId={beforeExtraFreeVariant} timer={free.until} />;
  }
  if (buildConfig.FLAVOR === AppFlavor.practice) {
    return <RenderBadgePractice badge={lookUp(GAME_TYPE_NAME_MAP, gameType) ?? ''} />;
  }
  if (free) return <RenderBadge badgeId="unlimited" />;
  const { badge, priorityBadge, label } = stake;
  if (badge || priorityBadge || label) {
    return <RenderBadge badgeId={badge} priorityBadgeId={priorityBadge} label={label} />;
  }
  return isPractice ? <RenderBadgePractice badge={PRACTICE_AND_LEARN} /> : null;
}
