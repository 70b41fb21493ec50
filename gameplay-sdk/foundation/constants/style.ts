import { normalize } from './normalize';

const SCALED_STEPS = [
  2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 18, 20, 22, 24, 28, 30, 32, 34, 36, 38, 40,
  42, 44, 48, 50, 52, 54, 56, 58, 59, 60, 64, 70, 74, 80, 90, 100, 106, 110, 120, 130, 150, 160,
  170, 180, 200, 220, 240, 260, 288, 328, 400,
] as const;

const scaledSizes = Object.fromEntries(
  SCALED_STEPS.map((step) => [`s_${step}`, normalize(step)]),
) as { readonly [Step in (typeof SCALED_STEPS)[number] as `s_${Step}`]: number };

/** Named steps are the same on every device; `s_14` is 14 units of the design, scaled to the device. */
export const SIZES = {
  xxxs: 2,
  xxs: 4,
  xs: 8,
  sm: 12,
  md: 16,
  mx: 20,
  lg: 24,
  ld: 24,
  xl: 28,
  xxl: 32,
  xxxl: 48,
  s_1: 1,
  ...scaledSizes,
} as const;

export const ELLIPSES_SIZES = {
  xxs: 20,
  xs: 40,
  sm: 60,
  md: 80,
  lg: 90,
  xlg: 90,
  xxlg: 90,
  xxxlg: 90,
  tab: 90,
} as const;

export const Z_INDEX = { xs: 100, sm: 200, md: 300, lg: 400 } as const;

export const MODAL_ANIMATION_IN = {
  from: { opacity: 0, scale: 0.9 },
  to: { opacity: 1, scale: 1 },
} as const;
export const MODAL_ANIMATION_OUT = {
  from: { opacity: 1, scale: 1 },
  to: { opacity: 0, scale: 0.9 },
} as const;
export const MODAL_ANIMATION_TIMING = { in: 10, out: 10 } as const;

export const COLORS = {
  primary1: '#78006B',
  primary2: '#5C004A',
  primary3: '#220027',
  secondary1: '#E8D3AF',
  secondary2: '#CDA777',
  secondary3: '#C49152',
  accent1: '#F7905E',
  accent2: '#FB5263',
  accent3: '#DB192C',
  accent4: '#94CBFF',
  accent5: '#42AAFF',
  accent6: '#CEA879',
  success1: '#01932A',
  success2: '#024802',
  danger1: '#FB5263',
  danger2: '#9F041B',
  warning1: '#FFE84C',
  warning2: '#FFAA00',
  warning3: '#FFE84C',
  warning4: '#FFAA00',
  support1: '#FFE84C',
  support2: '#FFAA00',
  support3: '#222B45',
  support4: '#9E9E9E',
  support5: '#343D59',
  support6: '#0F0231',
  grey: { lightest: '#DCDCDC' },
  ellipses1: '#FFFFFF',
  ellipses2: '#CDA777',
  ellipses3: '#42AAFF',
  white: '#FFFFFF',
  black: '#000000',
  blue: '#0000FF',
  buttonDisabledStart: '#746686',
  buttonDisabledEnd: '#4F4563',
  primary3WithOpacity80: '#220027CC',
  whiteWithOpacity30: '#FFFFFF4D',
  whiteWithOpacity13: '#FFFFFF21',
  whiteWithOpacity80: '#FFFFFFCC',
  blackWithOpacity25: '#00000040',
  blackAccentWithOpacity25: '#0E013040',
  whiteAccentWithOpacity27: 'rgba(255, 255, 255, 0.27)',
} as const;
export type ColorName = Exclude<keyof typeof COLORS, 'grey'>;

export const MODAL_STYLES = { tournamentDetailsBg: '#2B0A3D' } as const;

// Gradients run from the first colour to the last, top to bottom unless the component turns them.
export const APP_BG_GRADIENT_COLORS = ['#52055D', '#52055D', '#0F0231'] as const;
export const HEADER_GRADIENT = ['#0A021F', '#0A021F00'] as const;
export const CONTROLS_GRADIENT = ['#0A021F00', '#0A021F'] as const;
export const HEADER_ITEM_SEPARATOR_GRADIENT = [
  '#000000',
  'rgba(255, 255, 255, 0.1)',
  '#FFFFFF',
  'rgba(255, 255, 255, 0.1)',
  '#000000',
] as const;
export const SELECTED_BUBBLE_GRADIENT = ['rgba(255, 232, 76, 1)', 'rgba(255, 232, 76, 0)'] as const;
export const GAMEPLAY_ADD_CASH_BUTTON_GRADIENT = ['#E8D3AF', '#CEA879'] as const;
export const GOLD_GRADIENT = ['#E8D3AF', '#CDA777'] as const;
export const SPLIT_BUTTON_GRADIENT = {
  success: ['#B4EC51', '#429321'],
  reject: ['#E0E0E0', '#4A4A4A'],
} as const;
export const TOURNAMENT_CTA_TAG_GRADIENT = {
  success: ['#B3DFBF', '#B3DFBF'],
  info: ['#C89F10', '#FFF59C', '#FFF59C', '#FFC44E'],
} as const;
export const CARD_OVERLAY_GRADIENT = ['#78D621', '#FFFFFF'] as const;
export const GAME_CARD_GRADIENT = {
  colors: ['#B8B8B8', '#F4F4F4', '#FFFFFF', '#FFFFFF', '#F4F4F4', '#B8B8B8'],
  locations: [0, 0.041, 0.047, 0.95, 0.96, 1],
} as const;

export const MELD_GRADIENT_COLORS = {
  valid: ['#B4EC51', '#429321'],
  invalid: ['#F5515F', '#9F041B'],
} as const;
export const MELD_THEME_COLORS = {
  valid: ['#055843', '#23713F'],
  invalid: ['#740009', '#972424'],
} as const;
