import { Image, StyleSheet } from 'react-native';
import { hitSlops } from '@/constants/layout';
import { shellImages } from '@/ui/images/shellImages';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

export const BackButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableView
    accessibilityLabel="Go back"
    accessibilityRole="button"
    hitSlop={hitSlops.backButton}
    job="back"
    onPress={onPress}
    style={styles.disc}
  >
    <Image source={shellImages.backButtonIcon} style={styles.icon} />
  </TouchableView>
);

const styles = StyleSheet.create({
  disc: { borderRadius: SIZES.s_20, backgroundColor: COLORS.whiteAccentWithOpacity10 },
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
});
