import { GAME_TYPES_IDENTIFIER, getGameTypeToVorozEzaraVariantsPresentMap } from '@gameplay-sdk';
import { AppFlavor } from '@/constants/appIdentity';
import { GAME_TYPES_BASE_VALUE } from '@/constants/lobby';
import { buildConfig } from '@/platform/build';

const { Real, Practice } = GAME_TYPES_BASE_VALUE;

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
