import { FONT_SCALE_PROPERTIES } from '@/constants/visual';
import { Logger } from '@/core/logger';
import { readDeviceInfo } from '@/platform/device';
import { normalize } from '@/ui/theme';

const { minFontScale, maxFontScale, webViewDefaultFontSize } = FONT_SCALE_PROPERTIES;

/**
 * Web views enlarge their text by the phone's own font setting. This size takes that back as far as
 * it goes beyond what the app's other texts do.
 */
export async function getWebViewFontSize(
  baseSize: number = webViewDefaultFontSize,
): Promise<number> {
  try {
    const { fontScale } = await readDeviceInfo();
    const allowed = Math.min(Math.max(fontScale, minFontScale), maxFontScale);
    if (allowed !== fontScale) return Math.round((baseSize / fontScale) * allowed);
  } catch (error) {
    Logger.write('Error while getting font scale', error);
  }
  return normalize(baseSize);
}
