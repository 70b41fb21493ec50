/*
 * Draws the band on a card's upper edge: one line of text between two star images, on a gold
 * gradient for the exclusive type and on white for other types.
 */
import type { TournamentRecord } from '@gameplay-sdk';
import { Image, StyleSheet } from 'react-native';
import { TOURNAMENT_CARD_TAG_TYPES } from '@/constants/lobby';
import { Gradient } from '@/platform/gradient';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const gold = [COLORS.secondary1, COLORS.secondary2];
/**
 * The same color twice gives an even white, so both looks go through the one Gradient component.
 */
const white = [COLORS.white, COLORS.white];

/**
 * Details are optional on a tournament but required here, so the caller checks for them first.
 */
interface TournamentCardTagProps {
  tagDetails: NonNullable<TournamentRecord['tagDetails']>;
}

/** A line of praise on top of a card. */
export const TournamentCardTag = ({ tagDetails: { type, text } }: TournamentCardTagProps) => (
  <Gradient
    colors={type === TOURNAMENT_CARD_TAG_TYPES.exclusive ? gold : white}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.tag}
  >
    <Image source={appImages.starsTournamentCard} resizeMode="contain" style={styles.stars} />
    <Text weight="bold" numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    <Image
      source={appImages.starsTournamentCard}
      resizeMode="contain"
      style={[styles.stars, styles.turned]}
    />
  </Gradient>
);

/**
 * The text may shrink and is cut to one line, which keeps both stars at full width. The second
 * star is the same image turned half round. Only the top corners are rounded, as the card
 * continues below.
 */
const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_4,
    paddingHorizontal: SIZES.s_12,
    borderTopLeftRadius: SIZES.s_8,
    borderTopRightRadius: SIZES.s_8,
  },
  stars: { width: SIZES.s_28, height: SIZES.s_12 },
  turned: { transform: [{ rotate: '180deg' }] },
  text: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
});
