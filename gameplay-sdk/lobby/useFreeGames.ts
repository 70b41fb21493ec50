import { useEffect, useReducer } from 'react';
import { getMapsForExtraFreeVariant } from '@/foundation/extraFreeVariants';
import { runAt } from '@/foundation/runAt';
import { serverNow } from '@/foundation/serverClock';
import { useSdkSelector } from '../store/hooks';
import type { FreeVariant } from '../store/records/user';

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
      .filter((time) => time > serverNow()),
  );

/** Which games are free, as the clock has it at every moment. */
export function useFreeGames(): (variantId: number | undefined) => FreeGame | undefined {
  const { raraZaraGame, extraRaraZaraGame } = useSdkSelector(
    (state) => state.freeVariantReducer.freeVariantsData,
  );
  const [, drawAgain] = useReducer((draws: number) => draws + 1, 0);
  const change = nextChange(extraRaraZaraGame);
  useEffect(() => (change < Infinity ? runAt(change, drawAgain) : undefined), [change]);

  const {
    tempExtraFreeVariantsIdsDataInTimeRange: running,
    tempExtraFreeVariantsIdsDataBeforeTimeRange: upcoming,
  } = getMapsForExtraFreeVariant(extraRaraZaraGame);
  return (variantId = 0) => {
    const runs = running[variantId];
    if (runs) return { kind: 'running', until: Number(runs.endTime) };
    if (raraZaraGame.some((game) => game.variantId === variantId)) return { kind: 'free' };
    const comes = upcoming[variantId];
    return comes && { kind: 'upcoming', until: Number(comes.startTime) };
  };
}
