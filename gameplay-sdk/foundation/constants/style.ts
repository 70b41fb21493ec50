import { PALETTE } from '@/foundation/ui/palette';

export { APP_BG_GRADIENT_COLORS } from '@/foundation/ui/palette';
export { readable, SIZES, Z_INDEX } from '@/foundation/ui/sizes';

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
  ...PALETTE,
  grey: { lightest: '#DCDCDC' },
  primary3WithOpacity80: '#220027CC',
  whiteWithOpacity30: '#FFFFFF4D',
  whiteWithOpacity13: '#FFFFFF21',
  whiteWithOpacity80: '#FFFFFFCC',
  blackWithOpacity25: '#00000040',
  blackAccentWithOpacity25: '#0E013040',
} as const;

export const MODAL_STYLES = { tournamentDetailsBg: '#2B0A3D' } as const;

// Gradients run from the first colour to the last, top to bottom unless the component turns them.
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
