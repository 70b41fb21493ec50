import { useSdkSelector } from '../store/hooks';
import {
  AVAILABLE_GAME_VARIANTS,
  areRapidGamesChosen,
  areRapidGamesOffered,
  isExpressGamesPresent,
} from './rapidGames';
import { isDeals, type Stake } from './stakes';

/** Whether the player chooses between games of one deal and of two. */
export const areExpressGamesOffered = (gameType: number, players: string): boolean =>
  isDeals(gameType) && players === AVAILABLE_GAME_VARIANTS[0] && isExpressGamesPresent();

interface StakeSwitches {
  gameType: number;
  players: string;
  maxDeals: number;
  /** The practice app has no switches, and shows everything. */
  isCashApp: boolean;
}

/** Tells which stakes the switches above the list let through. */
export function useStakeFilter({
  gameType,
  players,
  maxDeals,
  isCashApp,
}: StakeSwitches): (stake: Stake) => boolean {
  const isRapidChosen = useSdkSelector((state) => areRapidGamesChosen(state, gameType, players));
  if (!isCashApp) return () => true;

  const isRapidWanted = isRapidChosen && areRapidGamesOffered(gameType, players);
  const hasExpress = areExpressGamesOffered(gameType, players);
  return ({ isRapid, deals }) =>
    (isRapid === undefined || isRapid === isRapidWanted) && (!hasExpress || deals === maxDeals);
}
