/*
 * Draws one fixed picture, centred and as wide as useBannerWidth allows, with no press handler.
 */
import { StyleSheet } from 'react-native';
import { PRACTICE_APP_BANNER_URL } from '@/constants/webAddresses';
import { BannerPicture } from '@/ui/BannerPicture';
import { SIZES } from '@/ui/theme';
import { BANNER_ASPECT_RATIO } from './BannerFrame';
import { useBannerWidth } from './useBannerWidth';

/** What the practice app shows in place of the operator's promotions. */
export const PromotionBannerPractice = () => (
  <BannerPicture
    uri={PRACTICE_APP_BANNER_URL}
    style={[styles.banner, { width: useBannerWidth() }]}
  />
);

/**
 * No height is set here: the width comes from the hook at render, and aspectRatio derives the
 * height from it.
 */
const styles = StyleSheet.create({
  banner: {
    aspectRatio: BANNER_ASPECT_RATIO,
    alignSelf: 'center',
    marginTop: SIZES.s_8,
    borderRadius: SIZES.s_8,
  },
});
