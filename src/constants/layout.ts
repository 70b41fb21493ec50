import { SIZES } from '@/ui/theme';
import { LOBBY_SCREEN_DIMENSIONS } from './visual';

const allSides = (size: number) => ({ top: size, bottom: size, left: size, right: size });

const BUBBLE_SIDE_OFFSET = SIZES.s_24;
const BUBBLE_BOTTOM_OFFSET = SIZES.s_90;

/** Where a bubble starts: x from the edge it hangs on, y from the top of the lobby to its top. */
const firstPosition = (bubbleHeight: number) => ({
  x: BUBBLE_SIDE_OFFSET,
  y: LOBBY_SCREEN_DIMENSIONS.height - (BUBBLE_BOTTOM_OFFSET + bubbleHeight),
});

/** The running-games bubble hangs on the right edge. */
export const runningGamesBubbleConstants = {
  RUNNING_GAMES_BUBBLE_SET_PAN_THRESHOLD: SIZES.s_10,
  BUBBLE_INITIAL_RIGHT_POSITION: BUBBLE_SIDE_OFFSET,
  BUBBLE_INITIAL_BOTTOM_POSITION: BUBBLE_BOTTOM_OFFSET,
  GAME_SELECTOR_BOX_DIMENSIONS: { width: SIZES.s_76, height: SIZES.s_56 },
  INITIAL_BUBBLE_COORDINATES: firstPosition(SIZES.s_56),
  ARROW_ICON_DIMENSIONS: { width: SIZES.s_26, height: SIZES.s_26 },
  ARROW_ICON_CONTAINER_DIMENSIONS: { width: SIZES.s_40, height: SIZES.s_36 },
  BUBBLE_BORDER_WIDTH: SIZES.s_2,
  ARROW_ICON_HITSLOP: allSides(SIZES.s_4),
} as const;

/** The bonus-hour bubble hangs on the left edge. */
export const bonusHourBubbleConstants = {
  BUBBLE_PAN_THRESHOLD: SIZES.s_20,
  BUBBLE_INITIAL_LEFT_POSITION: BUBBLE_SIDE_OFFSET,
  BUBBLE_INITIAL_BOTTOM_POSITION: BUBBLE_BOTTOM_OFFSET,
  BUBBLE_IMAGE_DIMENSIONS: { width: SIZES.s_62, height: SIZES.s_75 },
  BUBBLE_IMAGE_INNER_CIRCLE_DIMENSIONS: { width: SIZES.s_52, height: SIZES.s_52 },
  INITIAL_BUBBLE_COORDINATES: firstPosition(SIZES.s_75),
  CLAIM_TAG_PROPERTIES: { width: SIZES.s_52, height: SIZES.s_12, bottomShiftedFactor: SIZES.s_7 },
  /** Milliseconds. */
  BUBBLE_VISIBILITY_BEFORE_QUEST_DURATION: 3600000,
  REFRESH_EARNINGS_DEBOUNCE_INTERVAL: 1500,
} as const;

export const hitSlops = {
  startGame: { top: 0, bottom: 0, left: 0, right: SIZES.s_60 },
  backButton: allSides(SIZES.s_4),
  withdrawTournament: allSides(SIZES.s_20),
  gameSortButton: allSides(SIZES.s_10),
  shareIcon: allSides(SIZES.s_10),
  preferencesToggleButton: allSides(SIZES.s_6),
  gamesHelpButton: allSides(SIZES.s_1),
  expressAndVorozEzaraIndicator: allSides(SIZES.s_4),
  gameplayLeaderboardButton: allSides(SIZES.s_10),
  bonusHourBubble: { top: SIZES.s_6, bottom: SIZES.s_6, left: SIZES.s_10, right: SIZES.s_10 },
  bonusHourClaimButton: allSides(SIZES.s_10),
  bonusHourRefreshText: allSides(SIZES.s_6),
  infoIcon: allSides(SIZES.s_20),
} as const;

/** `interpunct` and `middleDot` are drawn as the bullet too. */
export const UNICODE_SYMBOLS = {
  rupee: '₹',
  ampersand: '&',
  bullet: '•',
  sparkles: '✨',
  interpunct: '•',
  hashtag: '#',
  middleDot: '•',
  victory: '✌',
  party: '🎉',
  /** Stands for a number that the servers have not told. */
  unknown: '–',
} as const;
