/*
 * Ties the variant types of the gameplay SDK to names, icons and the ids of the lobby's lists, and
 * fixes the sizes of the small cards. A new variant needs an entry in each of the three maps.
 */
import { REAL_GAME_TYPES_MAP, VARIANT_TYPE } from '@gameplay-sdk';
import { GameTabIcons } from '@/ui/images/gameImages';

const { Points, Pool61, Pool101, Pool201, Deals } = VARIANT_TYPE;

export const VARIANT_TYPE_TO_NAME = {
  [Points]: 'Points',
  [Pool61]: 'Pool61',
  [Pool101]: 'Pool101',
  [Pool201]: 'Pool201',
  [Deals]: 'Deals',
} as const;

export const GAME_VARIANT_TO_ICON = {
  [Points]: GameTabIcons.Points,
  [Pool61]: GameTabIcons.Pool61,
  [Pool101]: GameTabIcons.Pool101,
  [Pool201]: GameTabIcons.Pool201,
  [Deals]: GameTabIcons.Deals,
} as const;

/**
 * Leads from the id of a list to its variant type, which is then the key into the two maps above.
 */
export const REAL_GAMES_TO_VARIANT_TYPE = {
  [REAL_GAME_TYPES_MAP.Points]: Points,
  [REAL_GAME_TYPES_MAP.Pool61]: Pool61,
  [REAL_GAME_TYPES_MAP.Pool101]: Pool101,
  [REAL_GAME_TYPES_MAP.Pool201]: Pool201,
  [REAL_GAME_TYPES_MAP.Deals]: Deals,
} as const;

export const MY_GAMES_USER_STATE = { Won: 'Won', Lost: 'Lost', Dropped: 'Dropped' } as const;

/**
 * Height over width: a card is 15 by 24, the joker in the heading 15 by 20.
 */
const CARD_ASPECT_RATIO = 1.6;
const JOKER_ASPECT_RATIO = 4 / 3;
const CARD_WIDTH = 15;

/** Thirteen of them have to find room in a column of a narrow screen, so they do not grow with it. */
export const CARD_STYLE = {
  md: { width: CARD_WIDTH, height: CARD_WIDTH * CARD_ASPECT_RATIO, borderRadius: 2 },
  joker: { width: CARD_WIDTH, height: CARD_WIDTH * JOKER_ASPECT_RATIO, borderRadius: 2 },
} as const;
