/*
 * Supplies colours, proportions, font limits and animation settings to the screens, some fixed and
 * some worked out from the theme and the window. The window is measured once, while the module
 * loads, so the lobby dimensions do not follow a later change of window size.
 */
import { APP_BG_GRADIENT_COLORS } from '@/foundation/ui/palette';
import { windowSize } from '@/platform/screen';
import { SIZES } from '@/ui/theme';

/**
 * Passes the palette's colours on to importers of this module. The import above is still needed,
 * since a re-export alone gives no local name for the next constant.
 */
export { APP_BG_GRADIENT_COLORS };

export const APP_NAVIGATOR_STYLE = { backgroundColor: APP_BG_GRADIENT_COLORS[0] } as const;

export const WHATSAPP_BUTTON_GRADIENT_COLORS = ['#62FC7B', '#00B825'] as const;

export const GAMEPLAY_HEADER_SEPARATOR_GRADIENT = [
  'rgba(0,0,0,1)',
  'rgba(255,255,255,0.1)',
  'rgba(255,255,255,1)',
  'rgba(255,255,255,0.1)',
  'rgba(0,0,0,1)',
] as const;

export const PLAYER_AVATAR_BG = ['#FFFFFF', '#EAF8FF'] as const;

/**
 * The last two hex digits are opacity: 32 is 50 of 255, about a fifth, and 01 is almost clear.
 */
export const FAQ_GRADIENT = ['#00000032', '#00000001'] as const;

/**
 * Both stops are equal, so the gradient paints one flat colour.
 */
export const FAQ_GRADIENT_FOR_SDK = ['rgba(21, 28, 48, 1)', 'rgba(21, 28, 48, 1)'] as const;

export const WALLET_ITEM_GRADIENT_COLORS = ['#9E9E9E13', '#FFFFFF13'] as const;

/**
 * The 14 is hexadecimal too: 20 of 255, about 8 percent opacity, not 14.
 */
export const WALLET_ITEM_GRADIENT_COLORS_14 = ['#9E9E9E14', '#FFFFFF14'] as const;

/** Gradients between these two points run from right to left. */
export const LG_HORIZONTAL_START = { x: 1, y: 0 } as const;
export const LG_HORIZONTAL_END = { x: 0, y: 0 } as const;

/**
 * Both rows hold six rising positions, so either fits the same six colours; the two must stay
 * equally long.
 */
export const PLAYER_PROFILE_CARD_GRADIANT_MILESTONE = {
  MILESTONE_YEAR: [0.01, 0.1, 0.2, 0.3, 0.4, 0.45],
  NO_MILESTONE_YEAR: [0, 0.2, 0.4, 0.6, 0.8, 1],
} as const;

// Width divided by height.
export const APP_HEADER_LOGO_ASPECT_RATIO = 171 / 32;
/**
 * Divide a width by it to get the height: 164 wide gives 26 high.
 */
export const GAME_ITEM_ASPECT_RATIO = 82 / 13;
export const BADGE_ASPECT_RATIO_DEFAULT = 5;
export const PRACTICE_BADGE_ASPECT_RATIO_DEFAULT = 276 / 43;
export const UNLIMITED_BADGE_ASPECT_RATIO = 20 / 3;
export const BONUS_GAME_BADGE_ASPECT_RATIO = 45 / 7;
export const EXTRA_FREE_CASH_GAMES_SPECT_RATIO = 60 / 7;

/**
 * Text of size 14 thus stays between 13.3 and 14.7.
 */
export const FONT_SCALE_PROPERTIES = {
  webViewDefaultFontSize: 14,
  minFontScale: 0.95,
  maxFontScale: 1.05,
} as const;

export const WEBVIEW_MIN_FONT_SIZE = 4;

/**
 * A window of 800 by 360, held sideways, still gives height 800 and width 360 below.
 */
const { width, height } = windowSize();
/** Portrait, whichever way the phone is held when the app starts. */
export const LOBBY_SCREEN_DIMENSIONS = {
  height: Math.max(width, height),
  width: Math.min(width, height),
} as const;

/**
 * Adds 10 on every side, so an icon of 24 by 24 reacts over 44 by 44.
 */
export const TOUCHABLE_HIT_SLOP = { left: 10, right: 10, top: 10, bottom: 10 } as const;

export const GAMES_TABS_LAYOUT_PROPERTIES = {
  imageHeight: SIZES.s_60,
  marginHorizontal: SIZES.s_1,
  borderWidth: SIZES.s_2,
} as const;

export const NUMBER_OF_GAME_TABS_IN_VIEWPORT = 4;

/**
 * Copied into both configurations below, so a change here alters the pace of both.
 */
const alternatingTexts = { duration: 1000, delay: 2000 };

/** Two texts that take turns; the lower one starts this far down. */
export const TOURNAMENT_CARD_SIT_AND_GO_ANIMATION_CONFIG = {
  ...alternatingTexts,
  lowerTextTranslateYDefaultValue: SIZES.s_16,
} as const;

export const HELP_CENTER_LANDING_SCREEN_ANIMATION_CONFIG = {
  ...alternatingTexts,
  lowerTextTranslateYDefaultValue: SIZES.s_36,
} as const;

export const INPUT_STATES = { default: 'default', error: 'error', success: 'success' } as const;

export const SCROLL_DIRECTIONS = { up: 'up', down: 'down' } as const;
