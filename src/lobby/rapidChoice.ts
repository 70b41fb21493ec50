import { getGameTypeToVorozEzaraVariantsPresentMap, REAL_GAME_TYPES_MAP } from '@gameplay-sdk';
import { GAME_TYPES_BASE_VALUE, REAL_TO_PRACTICE_ADD_FACTOR } from '@/constants/lobby';
import { getVorozEzaraSelectionMap } from '@/store/selectors';
import { getNormalisedGameType } from './games/gameLists';

const { Points, Pool101, Pool201, Pool61, Deals } = REAL_GAME_TYPES_MAP;
const cashLists = [Points, Pool101, Pool201, Pool61, Deals];
const practiceLists = cashLists.map((list) => list + REAL_TO_PRACTICE_ADD_FACTOR);
const playerCounts = [6, 2];

/** The first game that can be played rapidly, and the filters of all games with its own switched on. */
export function getUpdatedDataOnRummyPromotionBannerClick() {
  const filters = getVorozEzaraSelectionMap();
  const presence = getGameTypeToVorozEzaraVariantsPresentMap();
  const [first] = [...cashLists, ...practiceLists].flatMap((list) =>
    playerCounts
      .filter((count) => presence[list]?.[count]?.areRapidVariantsPresent)
      .map((gameVariant) => ({ gameType: getNormalisedGameType(list), gameVariant })),
  );
  if (!first) return { vorozEzaraSelectionMap: filters };
  const { gameType, gameVariant } = first;
  // A practice game has the filter of its cash game.
  const list = GAME_TYPES_BASE_VALUE.Real + gameType;
  const vorozEzaraSelectionMap = filters[list]?.[gameVariant]
    ? { ...filters, [list]: { ...filters[list], [gameVariant]: { isVorozEzaraSelected: true } } }
    : filters;
  return { gameType, gameVariant, vorozEzaraSelectionMap };
}
