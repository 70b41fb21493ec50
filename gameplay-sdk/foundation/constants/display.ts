import { namesOf } from '@/foundation/namesOf';
import { DefaultBadgeImages } from '../assets/imagePaths';

export { getOrdinalIndicator, ORDINAL_INDICATOR } from '@/foundation/ordinals';

// Width over height.
export const PRACTICE_BADGE_ASPECT_RATIO_DEFAULT = 276 / 43;
export const BADGE_ASPECT_RATIO_DEFAULT = 5;
export const UNLIMITED_BADGE_ASPECT_RATIO = 20 / 3;
export const BONUS_GAME_BADGE_ASPECT_RATIO = 71 / 14;
export const GAME_ITEM_ASPECT_RATIO = 82 / 13;
export const APP_HEADER_LOGO_ASPECT_RATIO = 171 / 32;

/** The background of a game's label by the label's colour, a path for `getAssetSource`. */
export const VARIANT_LABEL_COLOR_MAP = {
  blue: { bg: DefaultBadgeImages.Practice },
  red: { bg: DefaultBadgeImages.PANOnly },
  green: { bg: DefaultBadgeImages.NewVariant },
} as const;

export const LABEL_SKIN_TYPES = namesOf(['success', 'danger', 'info', 'warning', 'default']);
export type LabelSkin = keyof typeof LABEL_SKIN_TYPES;

export const INPUT_STATES = namesOf(['default', 'error', 'success']);

export const InfoModalTypeConstants = namesOf(['TOURNAMENT_PRIZE', 'TABLE_HISTORY']);

export const PRIVATE_TABLES_TAB_INDEXES = { create: 0, join: 1 } as const;

export const NUMBER_OF_SHARING_APPS = 2;
export const NUMBER_OF_GAME_TABS_IN_VIEWPORT = 4;

export const GAME_ROOM_LOBBY_TEXT_CONSTANTS = {
  PlayButtonText: 'Play',
  AddCashButtonText: 'Add Cash',
  CreateTableText: 'Create',
} as const;
export const PRACTICE_AND_LEARN = 'PRACTICE & LEARN';
export const DUVERAREDU = 'Duveraredu';
export const CHIPS = 'Chips';

export const GAMES_SORT_ORDER = namesOf(['ASCENDING', 'DESCENDING', 'NEUTRAL']);
export type GamesSortOrder = keyof typeof GAMES_SORT_ORDER;
/** The numbers by which the configuration names the order to start with. */
export const GAMES_SORT_ORDER_REVERSE = { ASCENDING: 1, DESCENDING: 2 } as const;

export const TARQUEL_GAME_TABLE_INFO_GAME_TYPE_KEY = 'Game type';

// A player without a chosen name is called by a telephone number with its middle crossed out.
export const PLAYER_DISPLAY_NAME_REGEX = /\dXX\d{3}XX\dX/;
export const PLAYERS_DISPLAY_NAME_IN_MESSAGE_REGEX = /\dXX\d{3}XX\dX/g;

export const PLAYER_AVATAR_BG = ['#FFFFFF', '#EAF8FF'] as const;
export const MAX_FADE_IN_OPACITY = 0.2;
export const GAMEPLAY_IMAGE_PERSPECTIVE = 1000;
export const FONT_SCALE_PROPERTIES = { minFontScale: 0.95, maxFontScale: 1.05 } as const;

/** Where a piece of the table lies until it has been measured. */
export const DEFAULT_ON_LAYOUT_COORDINATES = {
  x: 0,
  y: 0,
  height: 0,
  width: 0,
  pageX: 0,
  pageY: 0,
} as const;
