/*
 * Picks at most one badge for a stake by going through the cases in order of weight and returning
 * at the first that fits. The order of the tests is therefore the ranking, and moving one changes
 * what players see.
 */
import type { FreeGame, Stake } from '@gameplay-sdk';
import type { ReactElement } from 'react';
import { AppFlavor } from '@/constants/appIdentity';
import { extraFreeVariantsKeyName, PRACTICE_AND_LEARN } from '@/constants/lobby';
import { buildConfig } from '@/platform/build';
import { RenderBadge, RenderBadgePractice } from './RenderBadge';

const { isInExtraFreeVariant, beforeExtraFreeVariant } = extraFreeVariantsKeyName;

interface Offer {
  stake: Stake;
  /** The name of the game. */
  game: string;
  isPractice: boolean;
  free?: FreeGame;
  /** Rows of several games stand together. */
  isRecommended: boolean;
}

/** The most important of what there is to say about a stake. */
export function badgeOf({
  stake,
  game,
  isPractice,
  free,
  isRecommended,
}: Offer): ReactElement | null {
  if (isRecommended) return <RenderBadgePractice badge={game} />;
  if (free?.kind === 'running') {
    return <RenderBadge badgeId={isInExtraFreeVariant} timer={free.until} />;
  }
  // The same field holds the moment to count down to, here the beginning of the offer instead of
  // its end.
  if (free?.kind === 'upcoming') {
    return <RenderBadge badgeId={beforeExtraFreeVariant} timer={free.until} />;
  }
  if (buildConfig.FLAVOR === AppFlavor.practice) {
    return <RenderBadgePractice badge={game} />;
  }
  // The running and upcoming kinds have returned by now, so this is a free game of some other
  // kind, without a countdown.
  if (free) return <RenderBadge badgeId="unlimited" />;
  const { badge, priorityBadge, label } = stake;
  if (badge || priorityBadge || label) {
    return <RenderBadge badgeId={badge} priorityBadgeId={priorityBadge} label={label} />;
  }
  // The general practice badge comes last, so anything the stake itself carries goes before it.
  return isPractice ? <RenderBadgePractice badge={PRACTICE_AND_LEARN} /> : null;
}
