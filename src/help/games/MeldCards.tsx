import { isJoker } from '@rummy';
import { StyleSheet, View } from 'react-native';
import { SIZES } from '@/ui/theme';
import { Card } from './Card';

interface MeldCardsProps {
  melds: readonly (readonly string[])[];
  joker: string;
}

/** A hand as its player has laid it out. */
export const MeldCards = ({ melds, joker }: MeldCardsProps) => (
  <View style={styles.hand}>
    {melds.map((meld, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a hand never changes, and may hold a card twice.
      <View key={place} style={styles.meld}>
        {meld.map((card, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: as above.
          <View key={index} style={index > 0 && styles.overlapping}>
            <Card value={card} showOverlay={isJoker(card, joker)} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  hand: { flexDirection: 'row', flexWrap: 'wrap', rowGap: SIZES.s_4 },
  meld: { flexDirection: 'row', marginHorizontal: SIZES.s_2 },
  overlapping: { marginLeft: -3 },
});
