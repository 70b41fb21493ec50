import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { ContactLink } from './ContactLink';

const textKeys = {
  mobile: 'Global.Support.Mobile',
  email: 'Global.Support.Email',
} as const;

interface SupportLineProps {
  joint?: string;
  /** The key of the text above the number and the address. */
  callUs?: string;
}

/** How to reach support, at the end of a list. */
export function SupportLine({ joint = ', ', callUs = 'Global.CallUs' }: SupportLineProps) {
  const texts = useResourceController({ ...textKeys, callUs });
  return (
    <View style={styles.support}>
      <Text style={styles.callUs}>{texts.callUs}</Text>
      <Text style={styles.callUs}>
        <ContactLink text={texts.mobile} size={SIZES.s_12} />
        {joint}
        <ContactLink text={texts.email} size={SIZES.s_12} />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  support: { alignItems: 'center', gap: SIZES.s_4, paddingVertical: SIZES.s_12 },
  callUs: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
