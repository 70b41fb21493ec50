import { SHOULD_RUN_PLAYER_ANIMATION } from '../../foundation/constants/gameplayEvents';
import {
  DEFAULT_PLAYER_ME_SCALE,
  DEFAULT_PLAYER_ME_TRANSLATEY,
  PLAYER_COMPONENT_SCALE,
  PLAYER_COMPONENT_SIZE,
  PLAYER_COMPONENT_TRANSLATEY,
  PLAYER_ME_COMPONENT_SCALE,
  PLAYER_ME_COMPONENT_TRANSLATEY,
} from '../../foundation/constants/layout';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { isInPlay } from '../stages';
import { BroadcastAnimationController } from './BroadcastAnimationController';
import { COMING_FORWARD } from './motion';

// A lift is counted downwards.
const OWN = {
  resting: { scale: DEFAULT_PLAYER_ME_SCALE, lift: DEFAULT_PLAYER_ME_TRANSLATEY },
  raised: { scale: PLAYER_ME_COMPONENT_SCALE, lift: PLAYER_ME_COMPONENT_TRANSLATEY },
};
const OTHERS = {
  resting: { scale: 1, lift: 0 },
  raised: { scale: PLAYER_COMPONENT_SCALE, lift: PLAYER_COMPONENT_TRANSLATEY },
};

/** Keeps even the clock around the own seat below the cards of the hand. */
const BELOW_HAND = { scale: 1.15, lift: 0.08 * PLAYER_COMPONENT_SIZE };

/** A seat that comes forward grows and rises, and its name makes room. Gives the styles of both. */
export function useSeatMotion(isMe: boolean, comesForward: boolean) {
  const tableId = useCurrentTableId();
  const isHeldBack = useCurrentTable(isInPlay) && isMe;
  const isRaised = comesForward && !isHeldBack;
  const pose = (isMe ? OWN : OTHERS)[isRaised ? 'raised' : 'resting'];
  const { scale, lift } = isHeldBack ? BELOW_HAND : pose;
  const isLive = BroadcastAnimationController.getInstance().getControls(
    tableId,
    SHOULD_RUN_PLAYER_ANIMATION,
  );
  const glide = isLive ? COMING_FORWARD : undefined;
  return {
    seat: { ...glide, transform: [{ translateY: lift }, { scale }] },
    name: { ...glide, transform: [{ translateY: isRaised ? 3 * lift : 0 }] },
  };
}
