import { WOW_THEME } from '@/constants/wow';
import type { WowThemeEntry } from '@/wow/wowRecords';

/** The colours of the event: those of the enabled theme that matters most. */
export function getWowTheme(themes?: readonly WowThemeEntry[] | null): string {
  const [theme] = (themes ?? [])
    .filter(({ isEnabled }) => isEnabled)
    .sort((a, b) => b.priority - a.priority);
  return theme?.key || WOW_THEME.default;
}
