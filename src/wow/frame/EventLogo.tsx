/*
 * Shows the event's logo above its tag line, as an animation once the store has one and as a still
 * picture until then. The parent says through isInSight when the logo can be seen, and the effect
 * starts the player by its ref.
 */
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Animation } from '@/platform/animation';
import type { AnimationControls } from '@/platform/animation/types';
import { useAppSelector } from '@/store';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { tagLine: 'WOW.Text.WowTagLine' } as const;

/** The event's sign, which plays once whenever it comes into sight. */
export function EventLogo({ isInSight }: { isInSight: boolean }) {
  const texts = useResourceController(textKeys);
  const animation = useAppSelector((state) => state.wowLottieReducer.wowLottie);
  const player = useRef<AnimationControls>(null);
  // Depends on the animation as well, so one that arrives while the logo is already in sight plays
  // at once.
  useEffect(() => {
    if (!isInSight || !animation) return;
    // Goes back to the first frame, since an earlier showing may have left the player at its end.
    player.current?.reset();
    player.current?.play();
  }, [isInSight, animation]);
  return (
    <View style={styles.place}>
      {animation ? (
        <Animation ref={player} source={animation} style={styles.logo} />
      ) : (
        <Image source={eventImages.wowLogo} style={styles.logo} />
      )}
      <View style={styles.label}>
        <Text weight="bold" style={styles.tagLine}>
          {texts.tagLine}
        </Text>
      </View>
    </View>
  );
}

/**
 * The picture and the animation share the logo style, so the tag line stays in place when one
 * replaces the other.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: SIZES.s_8, paddingBottom: SIZES.s_8 },
  logo: { width: SIZES.s_200, height: SIZES.s_100, resizeMode: 'contain' },
  label: {
    paddingVertical: SIZES.s_4,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.white,
  },
  tagLine: {
    color: COLORS.support3,
    fontSize: SIZES.s_12,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
