import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BannerPicture } from '@/ui/BannerPicture';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import type { LobbyBanner } from '../promotionsRecords';
import type { BannerSource } from './bannerClicks';

export interface BannerProps {
  data: LobbyBanner;
  /** Where the carousel sits. */
  screen: BannerSource;
}

/** Width by height of every banner. */
export const BANNER_ASPECT_RATIO = 4.1;

interface BannerFrameProps {
  picture?: string;
  /** What the banner says, for those who don't see it. */
  label?: string;
  onPress: () => void;
  /** For a picture without a thing on its right side. */
  isWide?: boolean;
  children?: ReactNode;
}

export const BannerFrame = ({ picture, label, onPress, isWide, children }: BannerFrameProps) => (
  <TouchableView
    accessibilityLabel={label}
    accessibilityRole="link"
    activeOpacity={0.8}
    onPress={onPress}
    style={styles.banner}
  >
    {picture ? <BannerPicture uri={picture} style={StyleSheet.absoluteFill} /> : null}
    <View style={[styles.content, isWide && styles.wide]}>{children}</View>
  </TouchableView>
);

const styles = StyleSheet.create({
  banner: {
    width: '100%',
    aspectRatio: BANNER_ASPECT_RATIO,
    overflow: 'hidden',
    borderRadius: SIZES.s_8,
  },
  content: {
    flex: 1,
    justifyContent: 'center',
    paddingLeft: SIZES.s_12,
    // The picture grows with the banner, and so does the thing on its right side.
    paddingRight: '25%',
    paddingBottom: SIZES.s_8,
  },
  wide: { paddingRight: SIZES.s_12 },
});
