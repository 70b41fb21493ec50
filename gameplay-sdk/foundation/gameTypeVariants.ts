import { storage } from '@/platform/storage';
import { VARIANT_TYPE, type VariantType } from '../engine/protocol/enums';
import { GAME_VARIANTS, REAL_GAME_TYPES, REAL_GAME_TYPES_MAP } from './constants/gameTypes';

/** The cash list in which a table's kind of rummy stands. Tournaments stand in none. */
export const VARIANT_TYPE_MAP = {
  [VARIANT_TYPE.Points]: REAL_GAME_TYPES_MAP.Points,
  [VARIANT_TYPE.Pool101]: REAL_GAME_TYPES_MAP.Pool101,
  [VARIANT_TYPE.Pool201]: REAL_GAME_TYPES_MAP.Pool201,
  [VARIANT_TYPE.Pool61]: REAL_GAME_TYPES_MAP.Pool61,
  [VARIANT_TYPE.Deals]: REAL_GAME_TYPES_MAP.Deals,
} as const satisfies Record<Exclude<VariantType, typeof VARIANT_TYPE.Tournament>, number>;

export const KEY_GAME_TYPE_VARIANTS = 'KEY_GAME_TYPE_VARIANTS';

/** How many players a list shows first: a player's last choice, by the list's id. */
type GameTypeVariants = Record<string, string>;

export const GAME_TYPE_VARIANTS_DEFAULTS: Readonly<GameTypeVariants> = {
  [REAL_GAME_TYPES_MAP.Points]: GAME_VARIANTS.sixPlayer,
  [REAL_GAME_TYPES_MAP.Pool101]: GAME_VARIANTS.sixPlayer,
  [REAL_GAME_TYPES_MAP.Pool201]: GAME_VARIANTS.sixPlayer,
  [REAL_GAME_TYPES_MAP.Deals]: GAME_VARIANTS.twoPlayer,
  [REAL_GAME_TYPES_MAP.Pool61]: GAME_VARIANTS.sixPlayer,
};

/** Whether a list shows its rapid games, by the list's id and the number of players. */
export type VorozEzaraSelectionMap = Record<
  string,
  Record<string, { isVorozEzaraSelected: boolean }>
>;

export const RAPID_RUMMY_SELECTION_MAP_DEFAULTS: VorozEzaraSelectionMap = Object.fromEntries(
  REAL_GAME_TYPES.map((gameType) => [
    gameType,
    { 2: { isVorozEzaraSelected: false }, 6: { isVorozEzaraSelected: false } },
  ]),
);

async function readVariants(): Promise<GameTypeVariants> {
  const stored = await storage.getItem(KEY_GAME_TYPE_VARIANTS);
  return stored ? JSON.parse(stored) : { ...GAME_TYPE_VARIANTS_DEFAULTS };
}

/** The stored choice of a list. Rejects when the stored text is unreadable. */
export const getASGameTypeVariant = async (
  gameType: number | string,
): Promise<string | undefined> => (await readVariants())[gameType];

export async function setASGameTypeVariant(gameType: number | string, playerCount: string) {
  // Choices must go on being saved when the stored ones have become unreadable.
  const variants = await readVariants().catch(() => GAME_TYPE_VARIANTS_DEFAULTS);
  await storage.setItem(
    KEY_GAME_TYPE_VARIANTS,
    JSON.stringify({ ...variants, [gameType]: playerCount }),
  );
}
