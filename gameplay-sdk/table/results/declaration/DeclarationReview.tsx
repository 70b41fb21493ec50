/*
 * Shows a declaration in two bands: above, the groups as they were laid down with their score;
 * below, what can be learned from them. The lesson picks the title, the colour of the score and
 * the lower band, which is either the list of rules kept and broken or the best grouping. The
 * component holds no state; whoever opens it passes the data and closes it through onClose.
 * LESSONS is shared with the offer that leads here.
 */
import { StyleSheet, View } from 'react-native';
import type { Meld, MeldsResult } from '../../../engine/connection/messages';
import { Text } from '../../../foundation/components/Text';
import { SIZES } from '../../../foundation/constants/style';
import { GamePlayMessages } from '../../../foundation/locale/GamePlayMessages';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { THEME } from '../../../foundation/theme';
import { getFormattedMessage } from '../../../foundation/utils/formats';
import { CloseButton } from '../../components/CloseButton';
import { keptRules } from './keptRules';
import { Mark, PlayerCardsMeldsView } from './PlayerCardsMeldsView';

/** What there is to learn from the player's own declaration. */
export type Lesson = 'invalid' | 'better';

/** The best that the player could have declared. */
export interface BestGrouping {
  melds: readonly Meld[];
  /** Points, as a text or a number; empty for none. */
  couldHaveSaved: string | number;
}

interface DeclarationReviewProps {
  lesson: Lesson;
  declared: MeldsResult;
  /**
   * Read for the better lesson alone. When it is missing there, the saving counts as 0 and no
   * groups are drawn.
   */
  best?: BestGrouping;
  /** What an invalid declaration cost, whatever the hand was worth. */
  penalty?: number;
  joker: string;
  onClose: () => void;
}

const { InvalidDeclaration: invalid, BetterDeclaration: better } = GamePlayMessages;

/**
 * The entries are locale keys, not finished texts, so they must go through sdkLocale.get when
 * rendered.
 */
export const LESSONS = {
  invalid: {
    text: invalid.InvalidDeclareHeader,
    button: invalid.InvalidDeclarationButton,
    title: invalid.InvalidDeclarationModalTitle,
  },
  better: {
    text: better.BetterDeclarationHeader,
    button: better.BetterDeclarationButton,
    title: better.BetterDeclarationModalTitle,
  },
} as const;

const line = (text: string | number, isGold = false) => (
  <Text style={[styles.text, isGold && styles.gold]}>{text}</Text>
);

/** The declaration as it was made, over what it lacked or how it could have been better. */
export function DeclarationReview(props: DeclarationReviewProps) {
  // The penalty gets its own line just for an invalid declaration, and when it differs from the
  // score above it. With 32 points, a penalty of 80 is shown and one of 32 is not.
  const { lesson, declared, best, penalty, joker, onClose } = props;
  return (
    <View style={[styles.panel, { backgroundColor: THEME.scoreWindow.invalidDeclare.background }]}>
      <View style={styles.band}>
        <View style={styles.texts}>
          {line(sdkLocale.get(LESSONS[lesson].title))}
          <Text style={[styles.text, lesson === 'invalid' ? styles.red : styles.gold]}>
            {sdkLocale.get(invalid.yourCurrentScore)}
            {declared.points}
          </Text>
          {lesson === 'invalid' &&
            penalty !== undefined &&
            penalty !== declared.points &&
            line(invalid.penalty + penalty)}
        </View>
        <View style={styles.melds}>
          <PlayerCardsMeldsView meldList={declared.melds} joker={joker} />
        </View>
        <CloseButton onPress={onClose} />
      </View>
      {lesson === 'invalid' ? (
        <InvalidDeclareConditionsView melds={declared.melds} />
      ) : (
        <Best declared={declared} best={best} joker={joker} />
      )}
    </View>
  );
}

/**
 * keptRules judges the declared groups, and each rule it returns gets a right or wrong mark with
 * the rule as its text.
 */
const InvalidDeclareConditionsView = ({ melds }: { melds: readonly Meld[] }) => (
  <View style={[styles.band, styles.lower]}>
    <View style={styles.texts}>
      {line(sdkLocale.get(invalid.InvalidDeclarationModalDescription))}
    </View>
    <View style={[styles.melds, styles.rules]}>
      {keptRules(melds).map(({ rule, isKept }) => (
        <Mark key={rule} isRight={isKept} text={rule} />
      ))}
    </View>
  </View>
);

function Best({
  declared,
  best,
  joker,
}: Pick<DeclarationReviewProps, 'declared' | 'best' | 'joker'>) {
  // The saving may be a number or a text, so it is turned into a string and parsed. A missing
  // value or a text that does not begin with a number gives NaN, which becomes 0 and leads to the
  // message that the groups are already the best. "20" gives 20, and with 32 declared points the
  // best score reads 12. The brackets around that subtraction are needed: joining 32 to the label
  // first and then subtracting would give NaN.
  const saved = Number.parseInt(`${best?.couldHaveSaved}`, 10) || 0;
  return (
    <View style={[styles.band, styles.lower]}>
      <View style={styles.texts}>
        {saved > 0 ? (
          <>
            {line(getFormattedMessage(sdkLocale.get(better.YouCouldHaveSavedPointsText), [saved]))}
            {line(sdkLocale.get(better.bestGroupScore) + (declared.points - saved), true)}
          </>
        ) : (
          line(sdkLocale.get(GamePlayMessages.youHaveBestGroup), true)
        )}
      </View>
      <View style={styles.melds}>
        <PlayerCardsMeldsView meldList={best?.melds ?? []} joker={joker} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { borderWidth: 1, borderColor: '#CAAA9E', borderRadius: SIZES.s_8 },
  band: { flexDirection: 'row', padding: SIZES.s_8, gap: SIZES.s_8 },
  lower: { borderTopWidth: 1, borderTopColor: '#CAAA9E' },
  texts: { flex: 3, justifyContent: 'center', gap: SIZES.s_4 },
  melds: { flex: 8, justifyContent: 'center' },
  rules: { flexDirection: 'row', justifyContent: 'flex-start', gap: SIZES.s_16 },
  text: { color: '#ffffff', fontSize: SIZES.s_12, lineHeight: SIZES.s_15 },
  red: { color: '#FB5263' },
  gold: { color: '#E8D3AF' },
});
