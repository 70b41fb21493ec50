import { isFreeNow, useFreeGames } from '@gameplay-sdk';
import { useAppSelector } from '@/store';
import { filterGamesByVariant, listsOf } from '../games/recommendedGames';

/** The games for money that cost this player nothing now, and how many people are at them. */
export function useGamesFreeNow() {
  const games = useAppSelector((state) => state.realGamesReducer.realGames?.games);
  const { raraZaraGame, extraRaraZaraGame } = useAppSelector(
    (state) => state.freeVariantReducer.freeVariantsData,
  );
  const freeGameOf = useFreeGames();
  const extra = extraRaraZaraGame.filter(({ variantId }) => isFreeNow(freeGameOf(variantId)));
  const found = filterGamesByVariant(games, extra.length > 0 ? extra : raraZaraGame);
  return {
    lists: raraZaraGame.length > 0 ? listsOf(found) : [],
    online: found.totalPlayers ?? 0,
  };
}
