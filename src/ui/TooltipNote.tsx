import { StyleSheet, View } from 'react-native';
import { CloseButton } from './modals/CloseButton';
import { Sparkles } from './Sparkles';
import { Text } from './Text';
import { COLORS, SIZES } from './theme';

interface TooltipNoteProps {
  /** Says that something is new. */
  heading?: string;
  text: string;
  /** For a bubble that has little room between things that players need. */
  width?: number;
  onClose: () => void;
}

/** What bubbles hold: a few words and a cross. */
export const TooltipNote = ({ heading, text, width, onClose }: TooltipNoteProps) => (
  <View style={[styles.note, { width }]}>
    <View style={styles.words}>
      {heading ? (
        <Text weight="bold" style={styles.text}>
          {heading} <Sparkles />
        </Text>
      ) : null}
      <Text style={styles.text}>{text}</Text>
    </View>
    <View style={styles.close}>
      <CloseButton onPress={onClose} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'flex-start', gap: SIZES.s_4 },
  words: { flexShrink: 1 },
  text: { color: COLORS.support3, fontSize: SIZES.s_12 },
  close: { borderRadius: SIZES.s_12, padding: SIZES.s_2, backgroundColor: COLORS.support3 },
});
