import { useWindowSize } from '@/platform/screen';
import { SIZES } from '@/ui/theme';

/** Fills an upright phone. In a wide window a banner as large would push the games out of sight. */
export function useBannerWidth(): number {
  const { width, height } = useWindowSize();
  return Math.min(width, height) - 2 * SIZES.s_16;
}
