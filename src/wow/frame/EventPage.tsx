/*
 * Builds the scrolling frame of an event page: a backdrop by theme, the top part, a banner that
 * sticks, and then the page's own content. The height of the top part is measured on layout and
 * compared with the scroll offset, which tells when the banner needs a ground of its own.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { WOW_HEADER_BG_IMAGE } from '@/constants/webAddresses';
import { WOW_THEME } from '@/constants/wow';
import { Gradient } from '@/platform/gradient';
import { useAppSelector } from '@/store';
import { COLORS, SIZES, WOW_BG_GRADIENT } from '@/ui/theme';
import { Clouds } from './Clouds';
import { DiwaliDecorations } from './DiwaliDecorations';

interface EventPageProps {
  ref?: Ref<ScrollView>;
  /** Its bar and its sign. */
  top: ReactNode;
  /** Stays in sight while the rest scrolls. */
  banner?: ReactNode;
  children: ReactNode;
}

/**
 * Counts the scroll view's children from 0: the backdrop, the top part, the banner. A child added
 * before the banner has to raise this.
 */
const BANNER_PLACE = 2;

const GROUND_HEIGHT = SIZES.s_328;
/**
 * The fade covers the last stretch of the picture and ends where the picture does, which is also
 * where the lower gradient begins.
 */
const FADE_HEIGHT = SIZES.s_150;
/** From the picture to the ground below it. */
const FADE = [`${WOW_BG_GRADIENT[0]}00`, WOW_BG_GRADIENT[0]];

/** What the pages of the event have in common: their ground, and a banner that stays. */
export function EventPage({ ref, top, banner, children }: EventPageProps) {
  // Infinity until the top part is measured, so no offset counts as stuck before that. The
  // backdrop takes no room, so the top's height is where the banner starts: with 240, an offset of
  // 239 is not stuck and 240 is.
  const [bannerTop, setBannerTop] = useState(Number.POSITIVE_INFINITY);
  const [isStuck, setIsStuck] = useState(false);
  return (
    <View style={styles.page}>
      <ScrollView
        ref={ref}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={banner ? [BANNER_PLACE] : undefined}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setIsStuck(nativeEvent.contentOffset.y >= bannerTop)}
        contentContainerStyle={styles.content}
      >
        <Backdrop />
        <View onLayout={({ nativeEvent }) => setBannerTop(nativeEvent.layout.height)}>{top}</View>
        <View style={isStuck && styles.stuck}>{banner}</View>
        {children}
      </ScrollView>
    </View>
  );
}

/**
 * Lies inside the scroll view and moves with its content, letting touches through. A theme that is
 * neither default nor Diwali gets the gradient alone.
 */
function Backdrop() {
  const theme = useAppSelector((state) => state.wowThemeReducer.theme);
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <Gradient colors={WOW_BG_GRADIENT} style={styles.below} />
      {theme === WOW_THEME.default ? (
        <>
          <Image source={{ uri: WOW_HEADER_BG_IMAGE }} style={styles.ground} />
          <Gradient colors={FADE} style={styles.fade} />
          <Clouds />
        </>
      ) : null}
      {theme === WOW_THEME.diwali ? <DiwaliDecorations /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WOW_BG_GRADIENT[0] },
  content: { flexGrow: 1, paddingBottom: SIZES.s_48 },
  below: { position: 'absolute', top: GROUND_HEIGHT, right: 0, bottom: 0, left: 0 },
  ground: { width: '100%', height: GROUND_HEIGHT, resizeMode: 'cover' },
  fade: {
    position: 'absolute',
    top: GROUND_HEIGHT - FADE_HEIGHT,
    left: 0,
    right: 0,
    height: FADE_HEIGHT,
  },
  stuck: { backgroundColor: COLORS.support20 },
});
