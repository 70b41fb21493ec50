/*
 * Chooses the scale and shift of a seat from two flags, whether it is the own one and whether it
 * is raised, and works out how far its name moves.
 */
import {
  DEFAULT_PLAYER_ME_SCALE,
  DEFAULT_PLAYER_ME_TRANSLATEY,
  PLAYER_COMPONENT_SCALE,
  PLAYER_COMPONENT_TRANSLATEY,
  PLAYER_ME_COMPONENT_SCALE,
  PLAYER_ME_COMPONENT_TRANSLATEY,
} from '../../foundation/constants/layout';

interface Pose {
  scale: number;
  /** Downwards. */
  lift: number;
}

const OWN = {
  resting: { scale: DEFAULT_PLAYER_ME_SCALE, lift: DEFAULT_PLAYER_ME_TRANSLATEY },
  raised: { scale: PLAYER_ME_COMPONENT_SCALE, lift: PLAYER_ME_COMPONENT_TRANSLATEY },
};
const OTHERS = {
  resting: { scale: 1, lift: 0 },
  raised: { scale: PLAYER_COMPONENT_SCALE, lift: PLAYER_COMPONENT_TRANSLATEY },
};

/** A seat on turn grows and rises, and its name makes room. */
export function seatPose(isMe: boolean, isRaised: boolean): Pose & { nameLift: number } {
  const pose = (isMe ? OWN : OTHERS)[isRaised ? 'raised' : 'resting'];
  // A raised lift of -4 moves the name by -12, upwards; a resting seat leaves it in place even
  // where the seat itself has a lift.
  return { ...pose, nameLift: isRaised ? 3 * pose.lift : 0 };
}
