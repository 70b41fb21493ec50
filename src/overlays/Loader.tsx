import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingCard, loadingText } from '@/foundation/ui/LoadingCard';
import { useBackButton } from '@/platform/backButton';
import { useAppSelector } from '@/store';
import { useTableCalls } from '@/ui/modals/tableCalls';
import { Text } from '@/ui/Text';
import { COLORS } from '@/ui/theme';
import { noop } from '@/utils/callbacks';

// Most answers come sooner. The screen then stays as it is, without a flash of darkness.
const UNSEEN_MS = 200;

/** Covers the whole app while something runs that nothing else may interrupt. */
export function Loader() {
  const { isLoading, message, onBack } = useAppSelector((state) => state.loadingReducer);
  return isLoading ? <Cover message={message} onBack={onBack} /> : null;
}

function Cover({ message, onBack }: { message: string; onBack?: () => void }) {
  const [isSeen, setIsSeen] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSeen(true), UNSEEN_MS);
    return () => clearTimeout(timer);
  }, []);
  useBackButton(() => {
    onBack?.();
    // Leaving the screen would leave a request behind that still changes it.
    return true;
  });
  const wayToTable = useTableCalls(noop);

  return (
    <View style={StyleSheet.absoluteFill} testID="loader">
      <View style={[StyleSheet.absoluteFill, !isSeen && styles.unseen]}>
        <View style={styles.dark} />
        <LoadingCard>
          {message ? (
            <Text style={loadingText} accessibilityLiveRegion="polite">
              {message}
            </Text>
          ) : null}
        </LoadingCard>
      </View>
      {/* It ends what runs, as the back button does. */}
      {isSeen && onBack && wayToTable}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
  dark: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.black, opacity: 0.7 },
});
