import { Image, StyleSheet } from 'react-native';
import { GamePlayImages } from './images/gameImages';
import { SIZES } from './theme';

/** Behind words about something new. It is drawn, as not every browser has a typeface with that sign. */
export const Sparkles = () => <Image source={GamePlayImages.Sparkles} style={styles.sparkles} />;

const styles = StyleSheet.create({ sparkles: { width: SIZES.s_12, height: SIZES.s_12 } });
