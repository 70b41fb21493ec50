/*
 * Shows an optional animation, a title and optional details over the screen during a wait. It
 * keeps no state: the owner shows and hides it through isVisible and may change the texts
 * meanwhile. The actions it hands to FullSheet render nothing, so it adds no button of its own.
 */
import { StyleSheet } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import type { AnimationDocument } from '@/core/records/animations';
import { Animation } from '@/platform/animation';
import { useWindowSize } from '@/platform/screen';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { FullSheet } from './FullSheet';

/**
 * A share of the window's height, so the content sits alike on small and large screens: a height
 * of 800 gives 240 of padding above it.
 */
const TOP_SHARE = 0.3;

interface WorkingSheetProps {
  isVisible: boolean;
  animation?: AnimationDocument;
  /** Plays once in place of again and again. */
  isEnding?: boolean;
  /**
   * The title is a polite live region, so on Android a new text is read out without taking the
   * focus.
   */
  title: string;
  /**
   * An empty string counts as none.
   */
  details?: string;
}

/** Covers the screen while the server works. Only its owner can take it down. */
export function WorkingSheet({
  isVisible,
  animation,
  isEnding = false,
  title,
  details,
}: WorkingSheetProps) {
  const { height } = useWindowSize();
  return (
    <FullSheet
      isVisible={isVisible}
      modalImportance={MODAL_IMPORTANCE.high}
      actions={() => null}
      scrollViewContainerStyle={{ paddingTop: height * TOP_SHARE }}
    >
      {animation ? (
        <Animation source={animation} autoPlay loop={!isEnding} style={styles.animation} />
      ) : null}
      <Text
        weight="bold"
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
        style={styles.title}
      >
        {title}
      </Text>
      {details ? <Text style={styles.details}>{details}</Text> : null}
    </FullSheet>
  );
}

const styles = StyleSheet.create({
  animation: { alignSelf: 'center', width: SIZES.s_170, height: SIZES.s_170 },
  title: {
    marginTop: SIZES.s_16,
    color: COLORS.white,
    fontSize: SIZES.s_18,
    textAlign: 'center',
  },
  details: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    textAlign: 'center',
  },
});
