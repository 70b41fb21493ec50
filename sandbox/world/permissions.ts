import type { Account } from './accounts';
import { isBeingChecked, isVerified } from './kyc';
import { Refusal } from './refusal';
import type { World } from './world';

const deactivated = 20;
const playing = ['playGame', 'joinTournament'];

const messages: Record<string, string> = {
  '2008': 'Your account is blocked. Please contact support.',
  '2040': 'Your account is on hold. Please contact support.',
  '1403': 'Please complete your KYC to continue',
  '2044': 'Please verify your address to continue',
  '2045': 'Your address is being verified',
  '2046': 'Your PAN is being verified',
  '2047': 'Playing for money is not allowed in your state',
  '2048': 'Your address is being verified',
};

/**
 * Throws when a player may not do this now. Whatever moves a player's money asks here, since the
 * app may have skipped its own question.
 */
export function requirePermission(world: World, player: Account, action: string) {
  const code = refusalCode(world, player, action);
  if (!code) return;
  const data = code === '2047' ? { voterIdGeoState: barredStateOf(world, player) } : null;
  throw new Refusal(code, messageOf(code), data);
}

/** Where the player is or, if that is allowed, where they live. */
const barredStateOf = ({ bannedStates }: World, { state, homeState }: Account): string =>
  state && bannedStates.has(state) ? state : homeState;

/** Why a player may not do this now; nothing when they may. */
export function whyRefused(world: World, player: Account, action: string): string | undefined {
  const code = refusalCode(world, player, action);
  return code && messageOf(code);
}

const messageOf = (code: string): string =>
  messages[code] ?? 'This is not allowed for your account';

function refusalCode(world: World, player: Account, action: string): string | undefined {
  const { kyc, permissionCode, state, mustVerifyAddress, userType } = player;
  if (permissionCode) return permissionCode;
  if (playing.includes(action) && userType === deactivated) return '2008';
  if (action === 'newWithdrawal') {
    if (isBeingChecked(kyc.panStatus)) return '2046';
    if (!isVerified(kyc.panStatus)) return '1403';
    return undefined;
  }
  if (state && world.bannedStates.has(state)) return '2047';
  if (isVerified(kyc.aadharStatus) || isVerified(kyc.voterIdStatus)) {
    return world.bannedStates.has(player.homeState) ? '2047' : undefined;
  }
  if (!mustVerifyAddress) return undefined;
  if (isBeingChecked(kyc.aadharStatus)) return '2048';
  if (isBeingChecked(kyc.voterIdStatus)) return '2045';
  return '2044';
}
