import {
  GAME_TYPES_IDENTIFIER,
  getGameTypeToVorozEzaraVariantsPresentMap,
  setVorozEzaraSelectionMapInStateAndAS,
  setVorozEzaraSelectionMapInStateFromAS,
} from '@gameplay-sdk';
import { AppFlavor } from '@/constants/appIdentity';
import { GAME_TYPES_BASE_VALUE } from '@/constants/lobby';
import { buildConfig } from '@/platform/build';
import type { RootState } from '@/store';
import { getVorozEzaraSelectionMap } from '@/store/selectors';

const { Real, Practice } = GAME_TYPES_BASE_VALUE;

/** Whether one kind of rummy has rapid games for so many players. */
export function areRapidGamesOffered(gameType: number, players: string): boolean {
  const offered = getGameTypeToVorozEzaraVariantsPresentMap();
  return [Real, Practice].some(
    (lists) => offered[lists + gameType]?.[players]?.areRapidVariantsPresent,
  );
}

/** Whether rapid rummy of one kind is there for this app's players at all. */
export function hasRapidGames(gameType: number): boolean {
  const offered = getGameTypeToVorozEzaraVariantsPresentMap();
  const lists = buildConfig.FLAVOR === AppFlavor.cash ? [Real, Practice] : [Practice];
  return lists.some((list) =>
    Object.values(offered[list + gameType] ?? {}).some((games) => games.areRapidVariantsPresent),
  );
}

const byInterest = [
  GAME_TYPES_IDENTIFIER.Points,
  GAME_TYPES_IDENTIFIER.Pool101,
  GAME_TYPES_IDENTIFIER.Pool201,
  GAME_TYPES_IDENTIFIER.Pool61,
  GAME_TYPES_IDENTIFIER.Deals,
].flatMap((gameType) => ['6', '2'].map((players) => ({ gameType, players })));

/** The first game that can be played rapidly, for money if there is one. */
export function findRapidGame(): { gameType: number; players: string } | undefined {
  const offered = getGameTypeToVorozEzaraVariantsPresentMap();
  const foundIn = (lists: number) =>
    byInterest.find(
      ({ gameType, players }) => offered[lists + gameType]?.[players]?.areRapidVariantsPresent,
    );
  return foundIn(Real) ?? foundIn(Practice);
}

/** Whether the player wants to see the rapid games there, in place of the others. */
export const areRapidGamesChosen = (
  { vorozEzaraReducer: { vorozEzaraSelectionMap } }: RootState,
  gameType: number,
  players: string,
): boolean => !!vorozEzaraSelectionMap[Real + gameType]?.[players]?.isVorozEzaraSelected;

export async function chooseRapidGames(
  gameType: number,
  players: string,
  isVorozEzaraSelected: boolean,
): Promise<void> {
  // A choice that comes before the earlier ones have been read must not take their place.
  if (!Object.keys(getVorozEzaraSelectionMap()).length) {
    await setVorozEzaraSelectionMapInStateFromAS();
  }
  const chosen = getVorozEzaraSelectionMap();
  const list = Real + gameType;
  await setVorozEzaraSelectionMapInStateAndAS({
    ...chosen,
    [list]: {
      ...chosen[list],
      [players]: { ...chosen[list]?.[players], isVorozEzaraSelected },
    },
  });
}
