/*
 * Holds the colour lists that gradients across the app are drawn from, as plain constants without
 * logic. Because of "as const" they are readonly tuples of fixed length, so code that takes them
 * must accept readonly arrays. Two equal stops give a flat fill in a place that expects a list.
 * Many lists repeat the same colours without sharing a constant, so changing one leaves its twins
 * as they were.
 */
import { COLORS, COLORS_WITH_OPACITY } from './colors';

// Each list runs from the start of its gradient to the end; the direction is the caller's.

export const BG_DISABLED_GRADIENT_COLORS = [
  COLORS.buttonDisabledStart,
  COLORS.buttonDisabledEnd,
] as const;
export const DISABLED_BUTTON_GRADIENT = ['#746686', '#4F4563'] as const;
export const BUTTON_GRADIENT = ['#E8D3AF', '#CEA879'] as const;
/**
 * Draws nothing, yet still satisfies a component that needs two stops.
 */
export const NULL_GRADIENT = ['transparent', 'transparent'] as const;
export const DIVIDER_GRADIANT_TRANSPARENT = ['transparent', 'transparent'] as const;
/**
 * The colours of WOW_LIVE_GRADIENT_COLORS at 44% opacity: 0, 174, 49 is #00AE31 and 2, 98, 2 is
 * #026202.
 */
export const GREEN_SUCCESS_BUTTON_WITH_OPACITY = [
  'rgba(0, 174, 49, 0.44)',
  'rgba(2, 98, 2, 0.44)',
] as const;
/**
 * The colours of PLAYER_PROFILE_BACKGROUND at 54% opacity: 232, 211, 175 is #E8D3AF.
 */
export const YELLOW_BUTTON_WITH_OPACITY = [
  'rgba(232, 211, 175, 0.54)',
  'rgba(205, 167, 119, 0.54)',
] as const;
/**
 * With evenly spread stops the first half stays at 0.3 and the second darkens to 0.4.
 */
export const CALL_ME_COMPONENT_LIGHT_BUTTON_GRADIENT = [
  'rgba(0, 0, 0, 0.3)',
  'rgba(0, 0, 0, 0.3)',
  'rgba(0, 0, 0, 0.4)',
] as const;
/**
 * Keyed by the kind of action; info and infoDark are flat, failureAction shifts slightly from
 * black.
 */
export const BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS = {
  info: ['#12192C', '#12192C'],
  infoDark: ['rgba(0, 0, 0, 0.42)', 'rgba(0, 0, 0, 0.42)'],
  failureAction: ['rgba(0, 0, 0, 0.5)', 'rgba(9, 2, 2, 0.5)'],
} as const;
/**
 * Each colour belongs to the location at the same index, so both lists must keep the same length.
 * The grey edges turn almost white within 4.1% of the way, and the part from 4.7% to 95% is pure
 * white.
 */
export const GAME_CARD_GRADIENT = {
  colors: ['#BFBFBF', '#FBFBFB', '#FFFFFF', '#FFFFFF', '#FAFAFA', '#BFBFBF'],
  locations: [0, 0.041, 0.047, 0.95, 0.96, 1],
} as const;
export const CARD_OVERLAY_GRADIENT = ['rgba(120, 214, 33, 1)', 'rgba(255, 255, 255, 1)'] as const;
export const CANCELLED_GAME_OVERLAY_GRADIENT = [
  'rgba(219, 25, 44, 1)',
  'rgba(159, 4, 27, 1)',
] as const;
/**
 * gradient1 and gradient3 mirror each other: white fades out in the first and in again in the
 * last, so they can flank something between them.
 */
export const STATEMENT_GRAD = {
  gradient1: [COLORS.white, COLORS_WITH_OPACITY.whiteOpacityPoint0],
  gradient2: ['#FFAA00', '#FFC94C'],
  gradient3: [COLORS_WITH_OPACITY.whiteOpacityPoint0, COLORS.white],
} as const;
export const OFFER_STRIP_GRAD = ['#00E7AD', '#5B0061'] as const;
export const NON_ADD_CASH_OFFER_WIDGET_BG = [
  'rgba(231, 54, 255, 0.15)',
  'rgba(255, 255, 255, 0.15)',
] as const;
export const EXPRESS_PROMOTION_GRADIENT = [
  'rgba(27, 172, 155, 1)',
  'rgba(25, 80, 132, 1)',
] as const;
/**
 * The last two hex digits are the opacity: 21 is 33 of 255, about 13%, then about 3%, 1% and 0.
 */
export const ADD_CASH_FAILURE_MODAL_BORDER = [
  '#FFFFFF21',
  '#FFFFFF07',
  '#FFFFFF03',
  '#FFFFFF00',
] as const;
/**
 * An opacity of 0.0001 cannot be seen, so this is black fading out from 32%.
 */
export const ADD_CASH_FAILURE_MODAL = ['rgba(0, 0, 0, 0.32)', 'rgba(0, 0, 0, 0.0001)'] as const;
export const INVOICE_DOWNLOADING_BUTTON_BACKGROUND = [
  'rgba(0, 0, 0, 0.32)',
  'rgba(0, 0, 0, 0.32)',
] as const;
export const RECENT_TRANSACTIONS_GRADIENT = [
  'rgba(255, 255, 255, 0)',
  'rgba(255, 255, 255, 0.3)',
] as const;
/**
 * MY_GAMES_FILTER_SELECTED_GRADIENT has the same two colours the other way round.
 */
export const WITHDRAWAL_IN_PROGRESS = ['rgba(255, 232, 76, 1)', 'rgba(255, 170, 0, 1)'] as const;
export const LIGHTENING_FAST_WITHDRAWAL = ['#699EFF', '#0065FB'] as const;
export const TOTAL_REWARDS_GRADIENT_COLORS = ['#3E0547', '#0F0231'] as const;
/**
 * Both stops are the same, so the bar is one flat colour, unlike the red one.
 */
export const GREEN_PROGRESS_BAR_COLORS = [COLORS.success3, COLORS.success3] as const;
export const RED_PROGRESS_BAR_COLORS = ['rgba(252, 85, 49, 1)', 'rgba(162, 6, 76, 1)'] as const;
export const PROGRESS_BAR_GRADIENTS = {
  default: ['#E8D3AF', '#CDA777'],
} as const;
/**
 * The lists differ in length, two stops against four, so locations made for one do not fit the
 * other.
 */
export const TOURNAMENT_CTA_TAG_GRADIENT = {
  success: ['#B3DFBF', '#B3DFBF'],
  info: ['#C89F10', '#FFF59C', '#FFF59C', '#FFC44E'],
} as const;
export const GAMEPLAY_LEADERBOARD_GOLDEN_CTA_GRADIENT = ['#FFE74A', '#FFAB01'] as const;
export const GAMES_HELP_GRADIENT = ['#FFAA00', '#FFE84C'] as const;
/**
 * The stops share their red, green and blue and differ in opacity alone, so the tint holds
 * throughout the fade. Evenly spread, it is solid from the middle on.
 */
export const BONUS_HOUR_BUBBLE_DISMISS_GRADIENT = [
  'rgba(13, 3, 48, 0.0001)',
  'rgba(13, 3, 48, 1)',
  'rgba(13, 3, 48, 1)',
] as const;
/**
 * Equal to BUTTON_GRADIENT, but a separate list.
 */
export const BONUS_HOUR_BUBBLE_CLAIM_TAG_GRADIENT = ['#E8D3AF', '#CEA879'] as const;
export const BONUS_HOUR_CLAIM_CTA_DISABLED_GRADIENT = ['#6F6A6A', '#6F6A6A'] as const;
export const PAN_DETAILS_CONTAINER_GRADIENT = [
  'rgba(90, 33, 104, 1)',
  'rgba(65, 25, 85, 1)',
] as const;
export const EDIT_PAN_DETAILS_CTA_GRADIENT = [
  'rgba(69, 26, 79, 1)',
  'rgba(69, 26, 79, 1)',
] as const;
export const REMOVE_IMAGE_CTA_GRADIENT = ['rgba(166, 25, 22, 1)', 'rgba(166, 25, 22, 1)'] as const;
export const GEOSTATE_SELECTION_TILE_GRADIENT = [
  'rgba(158, 158, 158, 0.15)',
  'rgba(255, 255, 255, 0.15)',
] as const;
export const PLAYER_PROFILE_BACKGROUND = ['#E8D3AF', '#CDA777'] as const;
export const REFERRAL_PROFILE_IMAGE_GRADIENT = ['#222B45', '#F0F0F0'] as const;
export const LANGUAGE_SELECTED_CARD_GRADIENT = [
  'rgba(255, 255, 255, 0.06)',
  'rgba(255, 255, 255, 0.13)',
] as const;
export const MY_GAMES_FILTER_SELECTED_GRADIENT = [
  'rgba(255, 170, 0, 1)',
  'rgba(255, 232, 76, 1)',
] as const;
export const MY_GAMES_FILTER_UNSELECTED_GRADIENT = [
  'rgba(255, 255, 255, 0.2)',
  'rgba(255, 255, 255, 0.08)',
] as const;
export const MY_GAMES_SCOREBOARD_WON_ROW_GRADIENT = [
  'rgba(232, 211, 175, 1)',
  'rgba(205, 167, 119, 1)',
] as const;
export const MY_GAMES_SCOREBOARD_HEADER_ROW_GRADIENT = [
  'rgba(16, 3, 50, 1)',
  'rgba(80, 6, 90, 1)',
] as const;
/**
 * The last two stops are equal, so with even spacing the change of colour is over at the middle.
 */
export const MY_GAMES_DETAILS_TOP_GRADIENT = [
  'rgba(82, 5, 93, 1)',
  'rgba(48, 3, 70, 1)',
  'rgba(48, 3, 70, 1)',
] as const;
export const MY_GAMES_SCOREBOARD_EMPTY_GRADIENT = [
  'rgba(82, 6, 94, 1)',
  'rgba(15, 2, 49, 1)',
] as const;
export const WOW_BG_GRADIENT = ['#51065D', '#232C69'] as const;
export const WOW_PRELIVE_GRADIENT_COLORS = ['#FF5178', '#640065'] as const;
export const WOW_LIVE_GRADIENT_COLORS = ['#00AE31', '#026202'] as const;
export const WOW_POSTLIVE_GRADIENT_COLORS = ['#3B4667', '#222B45'] as const;
export const WOW_BENEFIT_CARD_BG = ['#FB5263', '#78006B', '#78006B'] as const;
export const WOW_FOOTER_ICON_GRADIENT = [
  'rgba(255, 255, 255, 0.05)',
  'rgba(255, 255, 255, 0.16)',
] as const;
/**
 * Does not darken steadily: the fifth stop is lighter than the fourth before the last one drops to
 * near black.
 */
export const WOW_STATIC_BANNER = [
  '#E14B3B',
  '#A22F4C',
  '#6E195B',
  '#390B4B',
  '#5B1161',
  '#0D042F',
] as const;
export const WHITE_GRADIENT = [
  'rgba(255, 255, 255, 0)',
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 0)',
] as const;
export const HOF_BORDER_GRADIANT = ['#4E51F5', '#EB5EF7'] as const;
/**
 * Symmetrical, so the line fades towards both ends and peaks at half opacity in the middle; the
 * strong one below peaks at full white.
 */
export const HOF_DIVIDER_GRADIANT = [
  'rgba(255, 255, 255, 0)',
  'rgba(255, 255, 255, 0.15)',
  'rgba(255, 255, 255, 0.5)',
  'rgba(255, 255, 255, 0.15)',
  'rgba(255, 255, 255, 0)',
] as const;
export const HOF_DIVIDER_GRADIANT_STRONG = [
  'rgba(255, 255, 255, 0)',
  'rgba(255, 255, 255, 1)',
  'rgba(255, 255, 255, 0)',
] as const;
