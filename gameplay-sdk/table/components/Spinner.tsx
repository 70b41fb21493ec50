/*
 * Centres an activity indicator in the room its parent gives it, with an optional text below.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { SIZES } from '../../foundation/constants/style';

interface SpinnerProps {
  color?: string;
  message?: string;
  size?: 'small' | 'large';
}

/**
 * An empty message counts as none: the text and its margin drop out, and the indicator alone is
 * centred.
 */
export const Spinner = ({ color = '#A78762', message = '', size = 'large' }: SpinnerProps) => (
  <View style={styles.container}>
    <ActivityIndicator size={size} color={color} />
    {message ? <Text style={styles.message}>{message}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  message: { color: '#ffffff', fontSize: SIZES.s_16, marginTop: SIZES.s_16, textAlign: 'center' },
});
