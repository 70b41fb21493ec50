import { type Game, stakesOf } from '@gameplay-sdk';
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { setCurrentGameVariant } from '../lobbyActions';

/**
 * Whether a game for money is free among those for so many players. When only others are, the list
 * turns to them once: nobody would look for a gift there.
 */
export function useFreeCashGames(games: readonly Game[], players: string | undefined): boolean {
  const dispatch = useAppDispatch();
  const gifts = useAppSelector((state) => state.freeVariantReducer.freeVariantsData.raraZaraGame);
  const hasGift = (count: string): boolean =>
    games.some(
      ({ cash }) =>
        cash &&
        stakesOf(cash, count).some((stake) =>
          gifts.some(({ variantId }) => variantId === stake.variantId),
        ),
    );
  const isHere = players !== undefined && hasGift(players);
  const place =
    players && games.flatMap(({ playerCounts }) => playerCounts).find((count) => hasGift(count));

  const turnTo = useEffectEvent((count: string) => {
    if (!isHere) void dispatch(setCurrentGameVariant(count));
  });
  useEffect(() => {
    if (place) turnTo(place);
  }, [place]);
  return isHere;
}
