/*
 * Draws a gradient button with the WhatsApp picture and a title, and leaves all action to the
 * caller through `onPress`.
 */
import { StyleSheet } from 'react-native';
import { WHATSAPP_BUTTON_GRADIENT_COLORS } from '@/constants/visual';
import { Gradient } from '@/platform/gradient';
import { LobbyImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * The title has to arrive translated, since no texts are looked up here.
 */
export const WhatsAppButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableView accessibilityRole="button" onPress={onPress}>
    <Gradient colors={WHATSAPP_BUTTON_GRADIENT_COLORS} style={styles.button}>
      <Picture source={LobbyImages.whatsApp} width={SIZES.s_20} height={SIZES.s_20} />
      <Text weight="bold" style={styles.title}>
        {title}
      </Text>
    </Gradient>
  </TouchableView>
);

/**
 * Height and corner radius belong together: a radius of half the height gives fully round ends, so
 * s_20 has to change along with s_40.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    height: SIZES.s_40,
    paddingHorizontal: SIZES.s_20,
    borderRadius: SIZES.s_20,
  },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
});
