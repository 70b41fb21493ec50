import { Image, StyleSheet } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { SIZES } from '../../foundation/constants/style';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';

/** Words for a text, their sparkles drawn: not every browser has a typeface with that sign. */
export function SparklingWords({ words }: { words: string }) {
  const [before, after] = words.split(UNICODE_SYMBOLS.sparkles);
  return (
    <>
      {before}
      {after !== undefined && <Image source={GamePlayImages.Sparkles} style={styles.sparkles} />}
      {after}
    </>
  );
}

const styles = StyleSheet.create({ sparkles: { width: SIZES.s_12, height: SIZES.s_12 } });
