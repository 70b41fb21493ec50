import { useEffect, useReducer } from 'react';
import { DYNAMIC_COHORT_UPDATION_BUFFER } from '@/constants/timing';
import { getFreeVariants } from '@/rewards/rewardsApi';
import type { FreeVariant } from '@/rewards/rewardsRecords';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { runAt } from '@/utils/countdown';
import { getMapsForExtraFreeVariant } from '@/utils/extraFreeVariants';
import { lookUp } from '@/utils/lookUp';

/** Why a seat costs nothing, or soon will. */
export type FreeGame =
  | { kind: 'free' }
  /** Free until a moment, or from one on. */
  | { kind: 'running' | 'upcoming'; until: number };

export const isFreeNow = (game: FreeGame | undefined): boolean =>
  !!game && game.kind !== 'upcoming';

/** When the next free game is announced, begins or ends. */
const nextChange = (games: readonly FreeVariant[]): number =>
  Math.min(
    ...games
      .flatMap(({ preStartTime, startTime, endTime }) => [preStartTime, startTime, endTime])
      .map(Number)
      .filter((time) => time > Date.now()),
  );

/** Which games are free, as the clock has it at every moment. */
export function useFreeGames(): (variantId: number | undefined) => FreeGame | undefined {
  const { raraZaraGame, extraRaraZaraGame } = useAppSelector(
    (state) => state.freeVariantReducer.freeVariantsData,
  );
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const change = nextChange(extraRaraZaraGame);
  useEffect(() => (change < Infinity ? runAt(change, drawAgain) : undefined), [change]);

  const {
    tempExtraFreeVariantsIdsDataInTimeRange: running,
    tempExtraFreeVariantsIdsDataBeforeTimeRange: upcoming,
  } = getMapsForExtraFreeVariant(extraRaraZaraGame);
  return (variantId) => {
    const runs = lookUp(running, variantId);
    if (runs) return { kind: 'running', until: Number(runs.endTime) };
    if (raraZaraGame.some((game) => game.variantId === variantId)) return { kind: 'free' };
    const comes = lookUp(upcoming, variantId);
    return comes && { kind: 'upcoming', until: Number(comes.startTime) };
  };
}

/** Asks which games are free when the lobby opens, and again after each visit to a table. */
export function useFreeGamesList(): void {
  const dispatch = useAppDispatch();
  const isInGameplay = useAppSelector((state) => state.managedSessionReducer.isInGameplay);
  useEffect(() => {
    if (isInGameplay) return;
    // Without an answer every game has its price.
    const ask = () => void dispatch(getFreeVariants()).catch(noop);
    ask();
    // Some gifts reach the list only a moment after the player.
    const timer = setTimeout(ask, DYNAMIC_COHORT_UPDATION_BUFFER);
    return () => clearTimeout(timer);
  }, [dispatch, isInGameplay]);
}
