import type { Account } from './accounts';
import { minute } from './clock';
import { requirePermission } from './permissions';
import { Condition, Refusal } from './refusal';
import { keep, type World } from './world';

/** What the app asks a player's position for. */
export const placedActions = [
  'addCash',
  'playGame',
  'joinTournament',
  'newWithdrawal',
  'registrationGift',
  'dlcClaimReward',
  'surprises',
] as const;
export type PlacedAction = (typeof placedActions)[number];

const validFor = 15 * minute;
const positionUnknown = '2050';

const positionsIn = keep(() => new Map<string, { state: string; at: number }>());
const keyOf = ({ userId }: Account, action: PlacedAction) => `${action} of ${userId}`;

export function notePosition(world: World, player: Account, action: PlacedAction, state: string) {
  positionsIn(world).set(keyOf(player, action), { state, at: world.clock.now() });
}

/**
 * Throws unless the player may do this, and has shown a moment ago to be where it is allowed: for the
 * same action, or for another that leads to it.
 */
export function requirePermissionHere(
  world: World,
  player: Account,
  action: PlacedAction,
  before: PlacedAction = action,
) {
  requirePermission(world, player, action);
  const position = [action, before]
    .map((each) => positionsIn(world).get(keyOf(player, each)))
    .find((known) => known && known.at >= world.clock.now() - validFor);
  if (!position) {
    throw new Condition(positionUnknown, 'Please let us see first where you are');
  }
  const { state } = position;
  if (world.bannedStates.has(state)) {
    throw new Refusal('2047', 'This is not allowed in your state', { voterIdGeoState: state });
  }
}
