import { StyleSheet, View } from 'react-native';
import { roomForHangingLetters } from '../hangingLetters';
import { PALETTE } from '../palette';
import { SIZES } from '../sizes';
import { TouchableView } from '../TouchableView';
import type { Typeface } from './typeface';

interface PlayersSwitchProps {
  Text: Typeface;
  counts: readonly string[];
  chosen: string;
  chosenColor?: string;
  words: { players: string; decks: string };
  /** There are two sizes at most, so a touch anywhere on the switch means the other one. */
  onToggle: () => void;
}

/** How many players a table seats. */
export const PlayersSwitch = ({
  Text,
  counts,
  chosen,
  chosenColor = PALETTE.warning4,
  words,
  onToggle,
}: PlayersSwitchProps) => (
  <View style={styles.row}>
    {counts.length > 1 ? (
      <View accessibilityRole="radiogroup" style={styles.pill}>
        {counts.map((count) => {
          const isChosen = count === chosen;
          return (
            <TouchableView
              key={count}
              accessibilityLabel={`${count} ${words.players}`}
              accessibilityRole="radio"
              aria-checked={isChosen}
              hitSlop={{ top: SIZES.s_8, bottom: SIZES.s_8 }}
              job={isChosen ? 'leave' : 'choose'}
              onPress={onToggle}
              style={[styles.count, isChosen && { backgroundColor: chosenColor }]}
            >
              <Text weight="bold" style={[styles.number, isChosen && styles.chosenNumber]}>
                {count}
              </Text>
            </TouchableView>
          );
        })}
      </View>
    ) : (
      <Text weight="bold" style={styles.number}>
        {chosen}
      </Text>
    )}
    <View style={styles.words}>
      <Text numberOfLines={1} style={styles.players}>
        {words.players}
      </Text>
      <Text weight="regular" numberOfLines={1} style={styles.decks}>
        ({words.decks})
      </Text>
    </View>
  </View>
);

const paleWhite = 'rgba(255, 255, 255, 0.80)';

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  pill: {
    flexDirection: 'row',
    padding: SIZES.s_2,
    borderRadius: SIZES.s_16,
    backgroundColor: 'rgba(0, 0, 0, 0.32)',
  },
  count: {
    width: SIZES.s_36,
    height: SIZES.s_24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_12,
  },
  number: { color: paleWhite, fontSize: SIZES.s_14, lineHeight: SIZES.s_18 },
  chosenNumber: { color: PALETTE.support3 },
  words: { flexShrink: 1 },
  players: {
    color: PALETTE.white,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
    ...roomForHangingLetters(SIZES.s_12),
  },
  decks: { color: paleWhite, fontSize: SIZES.s_11, lineHeight: SIZES.s_14 },
});
