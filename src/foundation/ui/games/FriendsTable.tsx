import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PALETTE } from '../palette';
import { SIZES } from '../sizes';
import { TouchableView } from '../TouchableView';
import type { Typeface } from './typeface';

interface FriendsTableProps {
  Text: Typeface;
  picture?: ImageSourcePropType;
  title: string;
  /** What the amount is. */
  caption: string;
  /** Stands before an amount that is not in rupees. */
  mark?: ImageSourcePropType;
  amount: string;
  /** What else there is to know before a player sits down. */
  facts: readonly string[];
  host?: { icon: ImageSourcePropType; text: string };
  error?: string;
  button: ReactNode;
  another: { title: string; onPress: () => void };
}

/** What is played at a friend's table, and the way to a seat there. */
export const FriendsTable = ({
  Text,
  picture,
  title,
  caption,
  mark,
  amount,
  facts,
  host,
  error,
  button,
  another,
}: FriendsTableProps) => (
  <>
    <View style={styles.row}>
      {picture ? <Image source={picture} style={styles.picture} /> : null}
      <View style={styles.words}>
        <Text weight="bold" style={styles.title}>
          {title}
        </Text>
        <View style={styles.line}>
          <Text style={styles.text}>{caption}</Text>
          {mark ? <Image source={mark} resizeMode="contain" style={styles.icon} /> : null}
          <Text style={styles.text}>{[amount, ...facts].join(' • ')}</Text>
        </View>
        {host ? (
          <View style={styles.line}>
            <Image source={host.icon} style={styles.icon} />
            <Text style={styles.text}>{host.text}</Text>
          </View>
        ) : null}
      </View>
    </View>
    {error ? <Text style={styles.error}>{error}</Text> : null}
    {button}
    <TouchableView accessibilityRole="button" hitSlop={SIZES.s_10} onPress={another.onPress}>
      <Text style={styles.another}>{another.title}</Text>
    </TouchableView>
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  picture: { width: SIZES.s_60, height: SIZES.s_60, borderRadius: SIZES.s_10 },
  words: { flex: 1, gap: SIZES.s_4 },
  title: { color: PALETTE.white, fontSize: SIZES.s_16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  icon: { width: SIZES.s_14, height: SIZES.s_14 },
  text: { flexShrink: 1, color: 'rgba(255, 255, 255, 0.80)', fontSize: SIZES.s_12 },
  error: { color: PALETTE.danger1, fontSize: SIZES.s_12, textAlign: 'center' },
  another: {
    color: PALETTE.white,
    fontSize: SIZES.s_14,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
});
