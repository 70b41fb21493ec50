/*
 * Draws the help on one kind of rummy: a header with picture and title, a section for each
 * question that questionsAbout supplies, and for Points a picture of the table at the end.
 * GameTypeQuestion picks the content, and Question lays out a single entry, whose optional fields
 * decide where pictures go.
 */
import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { Image, StyleSheet, View } from 'react-native';
import { gameHelpImages } from '@/ui/images/gameHelpImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { type GameQuestion, questionsAbout } from './questions';

interface GameTypeQuestionProps {
  gameType: number;
  hasVorozEzaraRules?: boolean;
}

export function GameTypeQuestion({ gameType, hasVorozEzaraRules = false }: GameTypeQuestionProps) {
  const about = questionsAbout(gameType, hasVorozEzaraRules);
  // A game type that has no help, such as 6, draws nothing at all.
  if (!about) return null;
  return (
    <View style={styles.sections}>
      <View style={styles.line}>
        <Image source={about.header.image} style={styles.kind} />
        <Text weight="regular" style={styles.text}>
          {about.header.title}
        </Text>
      </View>
      {about.questions.map((entry, place) => {
        // Empty places are skipped but still counted, so a question keeps its key when the rapid
        // one before it comes or goes. The game type in the key makes React mount fresh sections
        // when the game changes.
        const key = `gameType-${gameType}-question-${place}`;
        return entry && <Question key={key} entry={entry} />;
      })}
      {gameType === GAME_TYPES_IDENTIFIER.Points && (
        <Image source={gameHelpImages.gameHelpTable} style={styles.table} />
      )}
    </View>
  );
}

function Question({ entry }: { entry: GameQuestion }) {
  const { question, answer, points, image, imageWithQuestion, imageWithAnswer } = entry;
  // Only the first paragraph shares a row with the picture; the others follow below, ahead of the
  // points. Each of those lines serves as its own React key, so no two of them may be equal within
  // a question.
  const [first, ...further] = answer;
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        {imageWithQuestion && <Image source={imageWithQuestion} style={styles.mark} />}
        <Text accessibilityRole="header" style={styles.question}>
          {question}
        </Text>
      </View>
      {image && <Image source={image} resizeMode="contain" style={styles.prize} />}
      <View style={styles.line}>
        {imageWithAnswer && (
          <Image
            source={imageWithAnswer.source}
            resizeMode="contain"
            style={imageWithAnswer.isStake ? styles.stake : styles.button}
          />
        )}
        <Text weight="regular" style={styles.text}>
          {first}
        </Text>
      </View>
      {[...further, ...(points ?? [])].map((line) => (
        <Text key={line} weight="regular" style={styles.text}>
          {line}
        </Text>
      ))}
    </View>
  );
}

/**
 * Text in a row needs flexShrink to wrap beside a picture instead of running past the edge.
 * Full-width pictures take their height from aspectRatio: a prize 328 wide is 84 high.
 */
const styles = StyleSheet.create({
  sections: { gap: SIZES.s_20 },
  section: { gap: SIZES.s_8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  kind: { width: SIZES.s_64, height: SIZES.s_64, borderRadius: SIZES.s_8 },
  mark: { width: SIZES.s_20, height: SIZES.s_20 },
  question: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  text: {
    flexShrink: 1,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_13,
    lineHeight: SIZES.s_18,
  },
  prize: { width: '100%', height: 'auto', aspectRatio: 82 / 21 },
  stake: { width: SIZES.s_64, height: SIZES.s_52 },
  button: { width: SIZES.s_66, height: SIZES.s_28 },
  table: { width: '100%', height: 'auto', aspectRatio: 164 / 125 },
});
