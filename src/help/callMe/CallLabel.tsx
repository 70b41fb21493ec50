/*
 * Draws the inside of a call button: an icon and a bold upper-case text in a row. It handles no
 * presses, so the button around it must do that. While work is under way a spinner takes the
 * icon's place, in a box of the same size, so that the text does not shift.
 */
import {
  ActivityIndicator,
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { helpCenterImages } from '@/ui/images/helpCenterImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

interface CallLabelProps {
  text: string;
  /** The player makes the call, not support. */
  isOutgoing?: boolean;
  /** What the button does is under way. */
  isBusy?: boolean;
  /**
   * Makes spinner, icon and text white; without it the icon keeps its own colours.
   */
  isLight?: boolean;
  /**
   * Comes last in the style list, so it wins over the label's own colour and size.
   */
  textStyle?: StyleProp<TextStyle>;
}

/** What stands on a button that leads to somebody who helps. */
export const CallLabel = ({
  text,
  isOutgoing = false,
  isBusy = false,
  isLight = false,
  textStyle,
}: CallLabelProps) => (
  <View style={styles.label}>
    {isBusy ? (
      <ActivityIndicator color={isLight ? COLORS.white : COLORS.primary3} style={styles.icon} />
    ) : (
      <Image
        source={isOutgoing ? helpCenterImages.callOutgoing : helpCenterImages.callIncoming}
        style={[styles.icon, isLight && styles.lightIcon]}
        resizeMode="contain"
      />
    )}
    <Text weight="bold" style={[styles.text, isLight && styles.lightText, textStyle]}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  icon: { width: SIZES.s_20, height: SIZES.s_20 },
  lightIcon: { tintColor: COLORS.white },
  text: { color: COLORS.primary3, fontSize: SIZES.s_16, textTransform: 'uppercase' },
  lightText: { color: COLORS.white },
});
