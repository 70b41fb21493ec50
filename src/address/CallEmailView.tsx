/*
 * Shows a line that invites the player to get in touch, and under it the telephone number and the
 * e-mail address as links. All the words, the number and the address included, come from the
 * locale's texts.
 */
import { StyleSheet, View } from 'react-native';
import { ContactLink } from '@/components/ContactLink';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  call: 'Global.Support.CallOrEmailPrefix',
  number: 'Global.Support.Mobile',
  write: 'Global.Support.WriteToUs',
  address: 'Global.Support.Email',
} as const;

/** How to reach support, by telephone or e-mail. */
export function CallEmailView() {
  const texts = useResourceController(textKeys);
  return (
    <View>
      <Text style={styles.text}>{texts.call}</Text>
      <View style={styles.ways}>
        <ContactLink text={texts.number} size={SIZES.s_12} />
        <Text style={styles.text}> {texts.write} </Text>
        <ContactLink text={texts.address} size={SIZES.s_12} />
      </View>
    </View>
  );
}

/**
 * The row may wrap, so on a narrow screen or with longer texts the address moves to the next line
 * instead of running off the edge.
 */
const styles = StyleSheet.create({
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, textAlign: 'center' },
  ways: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
