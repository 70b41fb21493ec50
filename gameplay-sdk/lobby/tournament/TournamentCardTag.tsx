/*
 * Draws a one-line tag with a star picture at either end of its text. The tag's type chooses the
 * background and its text is shown as it comes, without a lookup in the translations.
 */
import { Image, StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { COLORS, GOLD_GRADIENT, SIZES } from '../../foundation/constants/style';
import { TOURNAMENT_CARD_TAG_TYPES } from '../../foundation/constants/tournaments';
import type { TournamentRecord } from '../../store/records/tournaments';

/**
 * Two equal stops make an even white surface, so every type but the exclusive one can go through
 * the same Gradient.
 */
const WHITE = ['#ffffff', '#ffffff'];

/**
 * The tag details are optional in a record, so the caller has to check for them before it draws
 * this tag.
 */
interface TournamentCardTagProps {
  tagDetails: NonNullable<TournamentRecord['tagDetails']>;
}

/** A line of praise on top of a card. */
export const TournamentCardTag = ({ tagDetails: { type, text } }: TournamentCardTagProps) => (
  <Gradient
    colors={type === TOURNAMENT_CARD_TAG_TYPES.exclusive ? GOLD_GRADIENT : WHITE}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.tag}
  >
    <Stars />
    <Text weight="bold" numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    <Stars isTurned />
  </Gradient>
);

/**
 * One picture serves both ends: the right one is rotated by half a turn. The default value also
 * gives isTurned its boolean type.
 */
const Stars = ({ isTurned = false }) => (
  <Image
    source={GameRoomLobbyIcons.StarsTournamentCard}
    resizeMode="contain"
    style={[styles.stars, isTurned && styles.turned]}
  />
);

/**
 * The text may shrink and is held to one line, so a long one is cut short and leaves the stars
 * their fixed width.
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
