import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useBackButton } from '@/platform/backButton';
import { useAppSelector } from '@/store';
import { NATIVE_DRIVER } from '@/ui/motion';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

// Most answers come sooner. The screen then stays as it is, without a flash of darkness.
const UNSEEN_MS = 200;
const FADE_MS = 150;

/** Covers the whole app while something runs that nothing else may interrupt. */
export function Loader() {
  const { isLoading, message } = useAppSelector((state) => state.loadingReducer);
  return isLoading ? <Cover message={message} /> : null;
}

function Cover({ message }: { message: string }) {
  const opacity = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: 1,
      delay: UNSEEN_MS,
      duration: FADE_MS,
      useNativeDriver: NATIVE_DRIVER,
    });
    fade.start();
    return () => fade.stop();
  }, [opacity]);
  // Going back would leave a request behind that still changes the screen.
  useBackButton(() => true);

  return (
    <View style={StyleSheet.absoluteFill} testID="loader">
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        <View style={styles.dark} />
        <View style={StyleSheet.absoluteFill}>
          <Spinner />
        </View>
        <View style={styles.words}>
          <Text style={styles.message} accessibilityLiveRegion="polite">
            {message}
          </Text>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  dark: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.black, opacity: 0.7 },
  words: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: 100, color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
});
