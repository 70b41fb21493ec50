import { screenSize } from '@/platform/screen';
import { SIZES } from './style';

// The table lies in landscape over the whole screen, whichever way the phone is held while this
// loads. The geometry is fixed from then on, so that a card dragged from the hand lands exactly on
// a deck that another component drew. Where the window changes, the whole table is scaled to it.
const screen = screenSize();

export const GAME_SCREEN_DIMENSIONS = {
  height: Math.min(screen.width, screen.height),
  width: Math.max(screen.width, screen.height),
} as const;
const H = GAME_SCREEN_DIMENSIONS.height;

export const HEADER_HEIGHT = H * 0.075;
export const CONTROLS_HEIGHT = H * 0.13;
export const GAME_PLAY_DIMENSIONS = {
  height: H - HEADER_HEIGHT,
  width: GAME_SCREEN_DIMENSIONS.width,
} as const;

// The table image is small while the table waits and large from the toss on.
export const GAME_TABLE_ASPECT_RATIO = 3.27;
export const TABLE_IMAGE_TOP_SHIFT_ON_SCALE_DOWN = H * 0.32;
export const TABLE_IMAGE_TOP_SHIFT_ON_SCALE_UP = H * 0.14;
export const TABLE_IMAGE_BOTTOM_SHIFT_SCALE_DOWN = H * 0.62;
export const TABLE_IMAGE_BOTTOM_SHIFT_SCALE_UP = H * 0.53;
export const TABLE_IMAGE_SCALE_DOWN_HEIGHT =
  TABLE_IMAGE_BOTTOM_SHIFT_SCALE_DOWN - TABLE_IMAGE_TOP_SHIFT_ON_SCALE_DOWN;
export const TABLE_IMAGE_SCALE_UP_HEIGHT =
  TABLE_IMAGE_BOTTOM_SHIFT_SCALE_UP - TABLE_IMAGE_TOP_SHIFT_ON_SCALE_UP;
export const TABLE_IMAGE_SCALED_DOWN = {
  width: TABLE_IMAGE_SCALE_DOWN_HEIGHT * GAME_TABLE_ASPECT_RATIO,
  height: TABLE_IMAGE_SCALE_DOWN_HEIGHT,
  marginTop: TABLE_IMAGE_TOP_SHIFT_ON_SCALE_DOWN,
} as const;
export const TABLE_IMAGE_SCALED_UP = {
  width: TABLE_IMAGE_SCALE_UP_HEIGHT * GAME_TABLE_ASPECT_RATIO,
  height: TABLE_IMAGE_SCALE_UP_HEIGHT,
  marginTop: TABLE_IMAGE_TOP_SHIFT_ON_SCALE_UP,
} as const;
export const GAMEPLAY_IMAGE = { height: H, scale: 1.3, translateY: H * -0.12 } as const;
export const TABLE_DECK_CONTAINER = {
  width: TABLE_IMAGE_SCALED_UP.width * 0.68,
  height: TABLE_IMAGE_SCALED_UP.height * 0.65,
} as const;
export const LAST_GAME_HISTORY_CONTAINER = { width: H * 0.15, height: H * 0.1 } as const;

export const PLAYER_COMPONENT_SIZE = CONTROLS_HEIGHT * 0.7;
export const DEFAULT_PLAYER_ME_SCALE = 1.3;
export const DEFAULT_PLAYER_ME_TRANSLATEY = -0.10000000000000002 * PLAYER_COMPONENT_SIZE;
export const PLAYER_COMPONENT_SCALE = 1.3;
export const PLAYER_COMPONENT_TRANSLATEY = -0.10000000000000002 * PLAYER_COMPONENT_SIZE;
export const PLAYER_ME_COMPONENT_SCALE = 1.6;
export const PLAYER_ME_COMPONENT_TRANSLATEY = -0.20000000000000004 * PLAYER_COMPONENT_SIZE;
export const ANIMATED_TIMER_SIZE_IN_NORMAL_TABLE = PLAYER_COMPONENT_SIZE * 0.6;
export const ANIMATED_TIMER_SIZE_IN_PRIVATE_TABLE = PLAYER_COMPONENT_SIZE * 0.64;
export const ANIMATED_TIMER_WIDTH = PLAYER_COMPONENT_SIZE * 0.3;
export const PLAYER_SCORE_WINDOW_VIDEO_COMPONENT = SIZES.s_40;

/** Seats of the other players by their number, in per cent of the table image, left to right. */
export const PLAYER_COORDINATES = {
  1: [{ x: 50, y: 0 }],
  2: [
    { x: 25, y: 0 },
    { x: 75, y: 0 },
  ],
  3: [
    { x: 20, y: 3 },
    { x: 50, y: 0 },
    { x: 80, y: 3 },
  ],
  4: [
    { x: 15, y: 7 },
    { x: 35, y: 0 },
    { x: 65, y: 0 },
    { x: 85, y: 7 },
  ],
  5: [
    { x: 15, y: 10 },
    { x: 30, y: 0 },
    { x: 50, y: 0 },
    { x: 70, y: 0 },
    { x: 85, y: 10 },
  ],
} as const;

export const HAND_DECK_HEIGHT = GAME_PLAY_DIMENSIONS.height * 0.28;

export const CARD_ASPECT_RATIO = 1.4285714285714286;

/** A card as wide as a share of a seat. */
function seatCard<const ImageSize extends string>(scale: number, imageSize: ImageSize) {
  const height = PLAYER_COMPONENT_SIZE * CARD_ASPECT_RATIO * scale;
  return {
    width: PLAYER_COMPONENT_SIZE * scale,
    height,
    imageSize,
    borderRadius: height * 0.05,
  } as const;
}

export const CARD_SIZES = {
  xxxs: seatCard(0.45, 'minSm'),
  xxs: seatCard(0.55, 'minSm'),
  xs: seatCard(0.7, 'minSm'),
  sm: seatCard(0.8, 'sm'),
  md: seatCard(1, 'lg'),
  ml: seatCard(1.3, 'lg'),
  lg: {
    width: (TABLE_DECK_CONTAINER.height * 0.7) / CARD_ASPECT_RATIO,
    height: TABLE_DECK_CONTAINER.height * 0.7,
    imageSize: 'lg',
    borderRadius: TABLE_DECK_CONTAINER.height * 0.05,
  },
  xl: {
    width: HAND_DECK_HEIGHT / CARD_ASPECT_RATIO,
    height: HAND_DECK_HEIGHT,
    imageSize: 'lg',
    borderRadius: HAND_DECK_HEIGHT * 0.05,
  },
} as const;
export type CardSize = keyof typeof CARD_SIZES;

export const TABLE_DECK_CARD_SIZE = CARD_SIZES.lg;
export const HAND_DECK_CARD_SIZE = CARD_SIZES.xl;
export const TABLE_DECK_HAND_DECK_CARD_RATIO = CARD_SIZES.xl.width / CARD_SIZES.lg.width;
const deckHitSlop = CARD_SIZES.lg.width * 0.2;
export const TABLE_DECK_CARDS_HIT_SLOP = {
  left: deckHitSlop,
  right: deckHitSlop,
  top: deckHitSlop,
  bottom: deckHitSlop,
} as const;
export const PICK_DISCARD_B_CARD_SCALE = 0.4;
export const PICK_DISCARD_B_CARD_SCALE_OFFSET = {
  x: (CARD_SIZES.lg.width - PLAYER_COMPONENT_SIZE) / 2,
  y: (CARD_SIZES.lg.height - PLAYER_COMPONENT_SIZE) / 2,
} as const;

export const HAND_DECK_CARD_OFFSET = HAND_DECK_HEIGHT * 0.15;
/** The share of a hand card that the next card of its group covers. */
export const HAND_DECK_CARD_SHIFT_PERCENTAGE = 0.6;
export const HAND_DECK_CARD_VISIBLE_WIDTH = Math.floor(HAND_DECK_CARD_SIZE.width * 0.4);
export const HAND_DECK_GAP_WIDTH = HAND_DECK_CARD_SIZE.width * 0.12;
export const HAND_DECK_MELDS_WIDTH = HAND_DECK_CARD_SIZE.width * 1.2;
export const HAND_DECK_GROUPS_MELD_HEIGHT = Math.floor(HAND_DECK_CARD_SIZE.height * 0.15);
export const HAND_DECK_PAN_CARD_GRANT_OFFSET = HAND_DECK_CARD_SIZE.width * 0.03;
export const RELATIVE_CARD_POSITION = { left: 0, right: 1 } as const;

export const ALERT_MESSAGE_TRANSLATE_VALUE_IN_RUNNING_STATE =
  TABLE_IMAGE_SCALED_DOWN.marginTop +
  TABLE_IMAGE_SCALED_DOWN.height * 1.05 -
  (TABLE_IMAGE_SCALED_UP.marginTop + TABLE_IMAGE_SCALED_UP.height * 0.85);
