/*
 * Makes the tab bar's icons from single path strings, each in a selected and an unselected
 * version, and the gift for the golden button. The bar picks a version by key when it renders, so
 * both are built once, when the module loads.
 */
import { drawing, drawn } from '@/ui/icons/drawing';
import { COLORS } from '@/ui/theme';

// From the Lucide icon set (see src/ui/icons/LICENSE).
const SPADE =
  'M12 18v4M2 14.499a5.5 5.5 0 0 0 9.591 3.675a.6.6 0 0 1 .818.001A5.5 5.5 0 0 0 22 14.5c0-2.29-1.5-4-3-5.5l-5.492-5.312a2 2 0 0 0-3-.02L5 8.999c-1.5 1.5-3 3.2-3 5.5';
/**
 * One string may hold several separate strokes, each beginning with its own `M`, so that an icon
 * needs just one path.
 */
const WALLET =
  'M19 7V4a1 1 0 0 0-1-1H5a2 2 0 0 0 0 4h15a1 1 0 0 1 1 1v4h-3a2 2 0 0 0 0 4h3a1 1 0 0 0 1-1v-2a1 1 0 0 0-1-1M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1v-4';
const FRIENDS =
  'M18 21a8 8 0 0 0-16 0M5 8a5 5 0 1 0 10 0a5 5 0 1 0-10 0M22 20c0-3.37-2-6.5-4-8a5 5 0 0 0-.45-8.3';
const PERSON = 'M7 8a5 5 0 1 0 10 0a5 5 0 1 0-10 0M20 21a8 8 0 0 0-16 0';
const HEADSET =
  'M3 11h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2zm0 0a9 9 0 1 1 18 0m0 0v5a2 2 0 0 1-2 2h-1a2 2 0 0 1-2-2v-3a2 2 0 0 1 2-2zM21 16v2a4 4 0 0 1-4 4h-5';
const GIFT =
  'M12 7v14M20 11v8a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-8M7.5 7a1 1 0 0 1 0-5A4.8 8 0 0 1 12 7a4.8 8 0 0 1 4.5-5a1 1 0 0 1 0 5M4 7h16a1 1 0 0 1 1 1v2a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V8a1 1 0 0 1 1-1z';

/**
 * Also used for the titles in the bar, which keeps icon and title in the same colour. It must
 * stand above `tabIcons`, whose creation reads it at load.
 */
export const TAB_COLORS = { selected: COLORS.primary1, other: COLORS.blackAccent2 } as const;

/** A tab's picture is tinted while the tab is open. */
const tabIcon = (path: string) => ({
  selected: drawing({ path, fill: '#78006B29', stroke: TAB_COLORS.selected }),
  other: drawing(drawn(path, TAB_COLORS.other)),
});

/**
 * The keys give the tab tables their icon type. Earn money has no entry, as its picture is the
 * separate one below.
 */
export const tabIcons = {
  games: tabIcon(SPADE),
  wallet: tabIcon(WALLET),
  referral: tabIcon(FRIENDS),
  contactUs: tabIcon(HEADSET),
  support: tabIcon(PERSON),
};

/** Stands on the golden button over the middle of the bar. */
export const EarnMoneyIcon = drawing(drawn(GIFT, COLORS.primary3));
