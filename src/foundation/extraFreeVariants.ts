import { serverNow } from './serverClock';

const EXTRA_FREE_VARIANT_ITEM_STATE_VALUES = {
  running: 'running',
  upcoming: 'upcoming',
} as const;

interface ExtraFreeVariant {
  variantId: number | string;
  preStartTime?: number;
  startTime?: number;
  endTime?: number;
}

function getExtraFreeVariantItemState(variant: ExtraFreeVariant) {
  const isBefore = (time?: number) => time !== undefined && serverNow() < time;
  if (isBefore(variant.preStartTime)) return undefined;
  if (isBefore(variant.startTime)) return EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.upcoming;
  if (isBefore(variant.endTime)) return EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.running;
  return undefined;
}

/** The extra free games that run or are about to start, by variant. */
export function getMapsForExtraFreeVariant<Variant extends ExtraFreeVariant>(
  variants?: readonly Variant[] | null,
) {
  const inState = (state: string): Record<string, Variant> =>
    Object.fromEntries(
      (variants ?? [])
        .filter((variant) => getExtraFreeVariantItemState(variant) === state)
        .map((variant) => [variant.variantId, variant]),
    );
  return {
    tempExtraFreeVariantsIdsDataInTimeRange: inState(EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.running),
    tempExtraFreeVariantsIdsDataBeforeTimeRange: inState(
      EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.upcoming,
    ),
  };
}

interface FreeVariants {
  raraZaraGame?: readonly { variantId: number }[];
  extraRaraZaraGame?: readonly ExtraFreeVariant[];
}

/** Whether a seat in a game costs nothing at this moment. */
export const isVariantFree = (
  { raraZaraGame = [], extraRaraZaraGame = [] }: FreeVariants,
  variantId: number,
): boolean =>
  raraZaraGame.some((variant) => variant.variantId === variantId) ||
  extraRaraZaraGame.some(
    (variant) =>
      variant.variantId === variantId &&
      getExtraFreeVariantItemState(variant) === EXTRA_FREE_VARIANT_ITEM_STATE_VALUES.running,
  );
