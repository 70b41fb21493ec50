/*
 * Draws a band that holds the hall of fame images, the celebration icon with its text, or both
 * with a divider between them. One flag decides place and look together: at the start it sits to
 * the left with a coloured gradient, otherwise it is centred with a flat fill and a border. With
 * neither reason to celebrate the band is still drawn, only empty, so the caller decides whether
 * to mount it.
 */
import { Image, StyleSheet, View } from 'react-native';
import {
  LG_HORIZONTAL_END,
  LG_HORIZONTAL_START,
  PLAYER_PROFILE_CARD_GRADIANT_MILESTONE,
} from '@/constants/visual';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { appImages, playerProfileImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES, WOW_STATIC_BANNER } from '@/ui/theme';

const textKeys = { celebration: 'PlayerProfile.ProfileCard.Celebration' } as const;
/**
 * Two equal colours make a flat fill, so both looks can go through the same Gradient.
 */
const plain = [COLORS.support6, COLORS.support6];
/**
 * The stops belong to the coloured gradient only; the plain one gets undefined.
 */
const { MILESTONE_YEAR, NO_MILESTONE_YEAR } = PLAYER_PROFILE_CARD_GRADIANT_MILESTONE;

interface RibbonProps {
  isInHallOfFame: boolean;
  hasMilestone: boolean;
  isAtStart: boolean;
}

/** What there is to celebrate about a player, across the upper edge of the card. */
export function Ribbon({ isInHallOfFame, hasMilestone, isAtStart }: RibbonProps) {
  const texts = useResourceController(textKeys);
  // The outer view spans the full width of the card, so it lets touches through to whatever lies
  // beneath it.
  return (
    <View pointerEvents="none" style={[styles.place, isAtStart && styles.atStart]}>
      <Gradient
        colors={isAtStart ? WOW_STATIC_BANNER : plain}
        locations={isAtStart ? (hasMilestone ? MILESTONE_YEAR : NO_MILESTONE_YEAR) : undefined}
        start={LG_HORIZONTAL_END}
        end={LG_HORIZONTAL_START}
        style={[styles.ribbon, !isAtStart && styles.edged]}
      >
        {isInHallOfFame ? (
          <>
            <Image source={appImages.wowLeaderboard} style={styles.icon} />
            <Image source={appImages.wowTextIcon} style={styles.event} />
          </>
        ) : null}
        {isInHallOfFame && hasMilestone ? <View style={styles.divider} /> : null}
        {hasMilestone ? (
          <>
            <Image source={playerProfileImages.celebrationIcon} style={styles.icon} />
            <Text weight="bold" style={styles.text}>
              {texts.celebration}
            </Text>
          </>
        ) : null}
      </Gradient>
    </View>
  );
}

/**
 * Used for the position and the rounding as well: with a height of 24 the band starts 12 above the
 * card's edge, so half of it overlaps the card, and a radius of 12 makes its ends half circles.
 */
const height = SIZES.s_24;

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -height / 2, left: 0, right: 0, alignItems: 'center' },
  atStart: { left: SIZES.s_26, alignItems: 'flex-start' },
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_6,
    height,
    paddingHorizontal: SIZES.s_12,
    borderRadius: height / 2,
  },
  edged: { borderWidth: SIZES.s_1, borderColor: COLORS.secondary2 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  event: { width: SIZES.s_32, height: SIZES.s_14, resizeMode: 'contain' },
  divider: {
    width: SIZES.s_1,
    height: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity50,
  },
  text: { color: COLORS.secondary1, fontSize: readable(SIZES.s_10) },
});
