/*
 * Builds the test that narrows the list of stakes by the rapid and deals switches; outside the
 * cash flavor it lets everything through.
 */
import { isExpressGamesPresent } from '@gameplay-sdk';
import { AppFlavor } from '@/constants/appIdentity';
import { AVAILABLE_GAME_VARIANTS } from '@/constants/lobby';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { areRapidGamesChosen, areRapidGamesOffered } from '../rapidGames';
import { isDeals, type Stake } from './stakes';

/** Whether the player chooses between games of one deal and of two. */
export const areExpressGamesOffered = (gameType: number, players: string): boolean =>
  isDeals(gameType) && players === AVAILABLE_GAME_VARIANTS[0] && isExpressGamesPresent();

/** Tells which stakes the switches above the list let through. */
export function useStakeFilter(gameType: number, players: string): (stake: Stake) => boolean {
  // Both selectors run before the flavor check, since hooks must be called in the same order on
  // each render.
  const isRapidChosen = useAppSelector((state) => areRapidGamesChosen(state, gameType, players));
  const maxDeals = useAppSelector((state) => state.lobbyReducer.currentMaxDeals);
  if (buildConfig.FLAVOR !== AppFlavor.cash) return () => true;

  const isRapidWanted = isRapidChosen && areRapidGamesOffered(gameType, players);
  const hasExpress = areExpressGamesOffered(gameType, players);
  // A stake with isRapid undefined passes the first half either way. With express games offered
  // and maxDeals at 2, a stake of 1 deal is left out.
  return ({ isRapid, deals }) =>
    (isRapid === undefined || isRapid === isRapidWanted) && (!hasExpress || deals === maxDeals);
}
