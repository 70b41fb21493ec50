/*
 * Draws the score as a fraction, the settlement amount over the players at the table, with an
 * example below it unless hideExample is set. Callers restyle it through two props, one for the
 * outer box and one for the texts, and onDark holds a matching pair of these.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  score: 'GameplayLB.Text.Score',
  settlement: 'GameplayLB.Text.SettlementAmount',
  players: 'GameplayLB.Text.PlayersOnTable',
  example: 'GameplayLB.Text.ScoreMechanismExample',
} as const;

interface ScoreMechanismProps {
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  hideExample?: boolean;
}

/** How a game becomes points, as a formula and an example. */
export function ScoreMechanism({
  containerStyle,
  textStyle,
  hideExample = false,
}: ScoreMechanismProps) {
  const texts = useResourceController(textKeys);
  // The caller's style comes last and so wins: onDark.text replaces the colour and leaves size,
  // line height and alignment as they are.
  const text = [styles.text, textStyle];
  // The line of the fraction is a plain View, which takes no colour from text. Its colour is read
  // from the flattened text styles, so it follows textStyle along with the words.
  return (
    <View style={[styles.box, containerStyle]}>
      <View style={styles.formula}>
        <Text weight="bold" style={text}>
          {texts.score}
        </Text>
        <View style={styles.fraction}>
          <Text style={text}>{texts.settlement}</Text>
          <View style={[styles.rule, { backgroundColor: StyleSheet.flatten(text).color }]} />
          <Text style={text}>{texts.players}</Text>
        </View>
      </View>
      {hideExample ? null : (
        <View style={styles.example}>
          <Text style={text}>{texts.example}</Text>
        </View>
      )}
    </View>
  );
}

/** For a box on a dark ground. */
export const onDark = StyleSheet.create({
  box: { backgroundColor: COLORS.whiteAccentWithOpacity08 },
  text: { color: COLORS.whiteAccentWithOpacity80 },
});

/**
 * The rule stretches across the fraction, which is as wide as the wider of its two texts;
 * flexShrink lets long texts wrap when the row is too narrow.
 */
const styles = StyleSheet.create({
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.grey.lightGrey2,
  },
  formula: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
  },
  fraction: { flexShrink: 1, alignItems: 'center', gap: SIZES.s_2 },
  rule: { alignSelf: 'stretch', height: SIZES.s_1 },
  text: {
    color: COLORS.support3,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_18,
    textAlign: 'center',
  },
  example: {
    padding: SIZES.s_8,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.support15,
    borderRadius: SIZES.s_8,
  },
});
