import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { roomForHangingLetters } from '../hangingLetters';
import { PALETTE } from '../palette';
import { readable, SIZES } from '../sizes';
import type { Typeface } from './typeface';

/** One thing to know of a game. */
export interface GameFact {
  caption: string;
  value: string;
  /** For a price that nobody has to pay. */
  isWaived?: boolean;
}

/** What the rows of the lobby and those at the tables have each of their own. */
export interface GameRowManners {
  Text: Typeface;
  /** Stands for the players who are at a game. */
  person: ImageSourcePropType;
}

export interface GameRowProps {
  manners: GameRowManners;
  /** What the amount is. */
  caption: string;
  /** Stands before the caption. */
  sign?: ReactNode;
  /** Stands before an amount that is not in rupees. */
  mark?: ImageSourcePropType;
  amount: string;
  isWaived?: boolean;
  facts: readonly GameFact[];
  /** How many players are at the game; 0 keeps its place free. */
  online?: number;
  badge: ReactNode;
  button: ReactNode;
  underButton?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

interface NamedStake extends Pick<GameRowProps, 'caption' | 'facts' | 'isWaived'> {
  /** Of the rummy that is played. */
  game: string;
  /** With the word or the sign of what it is counted in. */
  price: string;
  /** What stands for a price that nobody has to pay. */
  free: string;
}

/**
 * What a screen reader calls the button of a row: "Play, Points, Point Value ₹1, Players 2, Buy-In ₹80". Whoever
 * goes from one button to the next hears nothing else of the row.
 */
export function nameOfButton(
  title: string,
  { game, caption, price, isWaived, free, facts }: NamedStake,
): string {
  const all = [{ caption, value: price, isWaived }, ...facts];
  const said = all.map((fact) => `${fact.caption} ${fact.isWaived ? free : fact.value}`);
  return [title, game, ...said].join(', ');
}

/** A game on one line: what it costs, what there is to know of it, and the way to a seat. */
export const GameRow = ({
  manners: { Text, person },
  caption,
  sign,
  mark,
  amount,
  isWaived,
  facts,
  online,
  badge,
  button,
  underButton,
  style,
}: GameRowProps) => (
  <View style={[styles.row, style]} testID="stake">
    <View style={[styles.stake, badge ? styles.underBadge : null]}>
      <View style={styles.line}>
        {sign}
        <Text numberOfLines={1} style={gameRowText.caption}>
          {caption}
        </Text>
      </View>
      <View style={styles.line}>
        {mark ? <Image source={mark} resizeMode="contain" style={styles.mark} /> : null}
        <Text weight="bold" numberOfLines={1} style={[styles.amount, isWaived && styles.waived]}>
          {amount}
        </Text>
      </View>
    </View>
    <View style={[styles.facts, badge ? styles.underBadge : null]}>
      {facts.map((fact) => (
        <View key={fact.caption} style={styles.fact}>
          <Text numberOfLines={1} style={gameRowText.caption}>
            {fact.caption}
          </Text>
          <Text numberOfLines={1} style={[gameRowText.fact, fact.isWaived && styles.waived]}>
            {fact.value}
          </Text>
        </View>
      ))}
      {online === undefined ? null : (
        <View style={styles.online}>
          {online > 0 ? (
            <>
              <Image source={person} style={styles.person} />
              <Text style={gameRowText.fact}>{online}</Text>
            </>
          ) : null}
        </View>
      )}
    </View>
    <View pointerEvents="none" style={styles.badge}>
      {badge}
    </View>
    <View style={styles.action}>
      <View style={styles.line}>{button}</View>
      {underButton}
    </View>
  </View>
);

const white = PALETTE.white;
const whiteHaze = 'rgba(255, 255, 255, 0.08)';
const ASPECT_RATIO = 82 / 13;

const captionSize = readable(SIZES.s_10);

export const gameRowText = StyleSheet.create({
  caption: {
    flexShrink: 1,
    color: 'rgba(255, 255, 255, 0.80)',
    fontSize: captionSize,
    lineHeight: SIZES.s_14,
    ...roomForHangingLetters(captionSize),
  },
  // As high as the amount beside it, so that the lines of all columns meet.
  fact: { color: white, fontSize: SIZES.s_13, lineHeight: SIZES.s_22 },
});

const styles = StyleSheet.create({
  row: {
    aspectRatio: ASPECT_RATIO,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: whiteHaze,
  },
  stake: { flex: 2, maxWidth: SIZES.s_80 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  mark: { width: SIZES.s_14, height: SIZES.s_14 },
  amount: { color: white, fontSize: SIZES.s_18, lineHeight: SIZES.s_22 },
  waived: { textDecorationLine: 'line-through', opacity: 0.7 },
  facts: { flex: 4, flexDirection: 'row' },
  underBadge: { paddingTop: SIZES.s_10 },
  // As wide as its caption needs: in some languages that is twice as long as in others. No value is
  // wider, so the columns of all rows line up.
  fact: { flexGrow: 1, flexShrink: 1, minWidth: SIZES.s_36, alignItems: 'center' },
  online: { width: SIZES.s_20, alignItems: 'center' },
  person: { width: SIZES.s_12, height: SIZES.s_14 },
  badge: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  action: { flex: 2, minWidth: SIZES.s_82, maxWidth: SIZES.s_90 },
});
