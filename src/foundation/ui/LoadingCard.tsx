import { type ReactNode, useLayoutEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { noteUncovering } from '../hastyTaps';
import { SIZES } from './sizes';

const SPINNER_SIZE = 36;

/** A spinner in the middle of the screen. Its words stand beneath it, legible whatever lies behind. */
export function LoadingCard({ children }: { children?: ReactNode }) {
  useLayoutEffect(() => () => noteUncovering(), []);
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <ActivityIndicator size={SPINNER_SIZE} color="#A78762" />
        {children}
      </View>
    </View>
  );
}

/** How the words in it look. */
export const loadingText = {
  marginTop: SIZES.s_22,
  color: '#FFFFFF',
  fontSize: SIZES.s_16,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: '50%',
    left: SIZES.s_24,
    right: SIZES.s_24,
    marginTop: -SPINNER_SIZE / 2 - SIZES.s_24,
    alignItems: 'center',
  },
  card: {
    minWidth: SPINNER_SIZE + 2 * SIZES.s_24,
    padding: SIZES.s_24,
    borderRadius: SIZES.s_16,
    backgroundColor: '#1B2541',
  },
});
