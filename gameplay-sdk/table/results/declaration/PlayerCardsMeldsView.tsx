/*
 * Draws groups of cards side by side, each over a mark that says whether it is valid and shows its
 * message. DeclarationReview uses the view for the declared and for the best groups, and uses Mark
 * by itself for the rules.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Meld } from '../../../engine/connection/messages';
import { GamePlayImages } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { readable, SIZES } from '../../../foundation/constants/style';
import { MeldCardsDisplay } from '../../cards/MeldCardsDisplay';

interface PlayerCardsMeldsViewProps {
  /**
   * Drawn in the order given; an empty list leaves an empty row.
   */
  meldList: readonly Meld[];
  joker: string;
}

/** The groups of a declaration, each with what it is worth. */
export const PlayerCardsMeldsView = ({ meldList, joker }: PlayerCardsMeldsViewProps) => (
  <View style={styles.row}>
    {meldList.map((meld, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: equal melds differ by their place alone.
      <View key={place} style={styles.meld}>
        <MeldCardsDisplay melds={[meld.cards]} cardSize="xs" joker={joker} />
        <Mark isRight={meld.valid} text={meld.message} />
      </View>
    ))}
  </View>
);

/**
 * The icon alone tells right from wrong, so its accessibility label says the same to a screen
 * reader.
 */
export const Mark = ({ isRight, text }: { isRight: boolean; text: string }) => (
  <View style={styles.mark}>
    <Image
      source={GamePlayImages[isRight ? 'Correct' : 'Incorrect']}
      accessibilityLabel={isRight ? 'Right' : 'Wrong'}
      style={styles.icon}
    />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZES.s_8 },
  meld: { gap: SIZES.s_4 },
  mark: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_10, height: SIZES.s_10 },
  text: { color: '#ffffff', fontSize: readable(SIZES.s_10) },
});
