import { storage } from '@/platform/storage';
import { SET_RAPID_RUMMY_SELECTION_MAP } from '../foundation/constants/actionTypes';
import {
  EXPRESS_TABS,
  GAME_TYPES_BASE_VALUE,
  GAME_VARIANTS,
  REAL_GAME_TYPES_MAP,
  REAL_TO_PRACTICE_ADD_FACTOR,
} from '../foundation/constants/gameTypes';
import {
  RAPID_RUMMY_SELECTION_MAP_DEFAULTS,
  type VorozEzaraSelectionMap,
} from '../foundation/gameTypeVariants';
import { Logger } from '../foundation/logger';
import type { SdkState } from '../store/gameReducers';
import {
  getPracticeGamesFromState,
  getRealGamesFromState,
  getRealGamesOrder,
} from '../store/selectors/variants';
import { dispatchToStore, GamePlayReduxStore } from '../store/storeHolder';
import type { GameListEntry } from './gameLists';

/** How many players a table may seat, in the order of the lobbies. */
export const AVAILABLE_GAME_VARIANTS = [GAME_VARIANTS.twoPlayer, GAME_VARIANTS.sixPlayer] as const;

/** Whether a Deals game of one deal is on offer. */
export function isExpressGamesPresent(): boolean {
  const deals = getRealGamesFromState()[REAL_GAME_TYPES_MAP.Deals]?.options.entryFee;
  const counts = deals?.maxDealsAllowed?.[AVAILABLE_GAME_VARIANTS[0]];
  return !!counts?.includes(EXPRESS_TABS.deal1);
}

/** Whether rapid games are on offer, by game type and the number of players. */
type RapidPresence = Record<number, Record<string, { areRapidVariantsPresent: boolean }>>;

function rapidPresenceOf(entry?: GameListEntry): RapidPresence[number] {
  const { isRapidVariant = {} } = entry?.options.pointValue ?? entry?.options.entryFee ?? {};
  return Object.fromEntries(
    Object.entries(isRapidVariant).map(([playerCount, marks]) => [
      playerCount,
      { areRapidVariantsPresent: marks.includes(true) },
    ]),
  );
}

let kept: RapidPresence | undefined;

/** Kept from the moment on when both lists and their order are there. */
export function getGameTypeToVorozEzaraVariantsPresentMap(): RapidPresence {
  if (kept) return kept;
  const real = getRealGamesFromState();
  const practice = getPracticeGamesFromState();
  const order = getRealGamesOrder();
  const presence: RapidPresence = Object.fromEntries(
    order.flatMap((gameType) => {
      const practiceType = gameType + REAL_TO_PRACTICE_ADD_FACTOR;
      return [
        [gameType, rapidPresenceOf(real[gameType])],
        [practiceType, rapidPresenceOf(practice[practiceType])],
      ];
    }),
  );
  if ([real, practice, order].every((part) => Object.keys(part).length > 0)) kept = presence;
  return presence;
}

const selectionKey = 'RAPID_RUMMY_SELECTION_MAP_AS';

export async function getASVorozEzaraSelectionMap(): Promise<VorozEzaraSelectionMap> {
  try {
    const stored = await storage.getItem(selectionKey);
    if (stored) return { ...RAPID_RUMMY_SELECTION_MAP_DEFAULTS, ...JSON.parse(stored) };
  } catch (error) {
    Logger.write('Error inside getASVorozEzaraSelectionMap', error);
  }
  return RAPID_RUMMY_SELECTION_MAP_DEFAULTS;
}

export async function setASVorozEzaraSelectionMap(map: VorozEzaraSelectionMap): Promise<void> {
  try {
    await storage.setItem(selectionKey, JSON.stringify(map));
  } catch (error) {
    Logger.write('Error inside setASVorozEzaraSelectionMap', error);
  }
}

/** Remembers which lists show only their rapid games, for the app's lobby and the table's. */
export function setVorozEzaraSelectionMapInStateAndAS(map: VorozEzaraSelectionMap): Promise<void> {
  dispatchToStore(SET_RAPID_RUMMY_SELECTION_MAP, map);
  return setASVorozEzaraSelectionMap(map);
}

export async function setVorozEzaraSelectionMapInStateFromAS(): Promise<void> {
  dispatchToStore(SET_RAPID_RUMMY_SELECTION_MAP, await getASVorozEzaraSelectionMap());
}

const { Real, Practice } = GAME_TYPES_BASE_VALUE;

/** Whether one kind of rummy has rapid games for so many players. */
export function areRapidGamesOffered(gameType: number, players: string): boolean {
  const offered = getGameTypeToVorozEzaraVariantsPresentMap();
  return [Real, Practice].some(
    (lists) => offered[lists + gameType]?.[players]?.areRapidVariantsPresent,
  );
}

/** Whether the player wants to see the rapid games there, in place of the others. */
export const areRapidGamesChosen = (
  { vorozEzaraReducer: { vorozEzaraSelectionMap } }: Pick<SdkState, 'vorozEzaraReducer'>,
  gameType: number,
  players: string,
): boolean => !!vorozEzaraSelectionMap[Real + gameType]?.[players]?.isVorozEzaraSelected;

export async function chooseRapidGames(
  gameType: number,
  players: string,
  isVorozEzaraSelected: boolean,
): Promise<void> {
  const choices = () =>
    GamePlayReduxStore.getInstance().getState().vorozEzaraReducer.vorozEzaraSelectionMap;
  // A choice that comes before the earlier ones have been read must not take their place.
  if (!Object.keys(choices()).length) await setVorozEzaraSelectionMapInStateFromAS();
  const chosen = choices();
  const list = Real + gameType;
  await setVorozEzaraSelectionMapInStateAndAS({
    ...chosen,
    [list]: {
      ...chosen[list],
      [players]: { ...chosen[list]?.[players], isVorozEzaraSelected },
    },
  });
}
