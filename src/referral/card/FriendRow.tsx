/*
 * Lays out one friend as a row of avatar, number and a line of text, and leaves the end of the row
 * to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { appImages } from '@/ui/images/appImages';
import { Picture } from '@/ui/images/Picture';
import { Text } from '@/ui/Text';
import { COLORS, REFERRAL_PROFILE_IMAGE_GRADIENT, SIZES } from '@/ui/theme';
import { withoutCountryCode } from './texts';

interface FriendRowProps {
  /**
   * May bear the country code: +919000000003 is shown as 9000000003. Codes other than +91 stay as
   * they are.
   */
  mobile: string;
  /** Stands under the number. */
  line: string;
  /**
   * Comes last in the row; without it the texts reach to the end.
   */
  children?: ReactNode;
}

/** A friend, known by their number, with whatever stands at the end of the row. */
export const FriendRow = ({ mobile, line, children }: FriendRowProps) => (
  <View style={styles.row}>
    <Gradient colors={REFERRAL_PROFILE_IMAGE_GRADIENT} style={styles.avatar}>
      <Picture source={appImages.profileIcon} width={SIZES.s_36} height={SIZES.s_36} />
    </Gradient>
    <View style={styles.texts}>
      <Text weight="bold" style={styles.mobile}>
        {withoutCountryCode(mobile)}
      </Text>
      <Text style={styles.line}>{line}</Text>
    </View>
    {children}
  </View>
);

/**
 * flex: 1 gives the texts the room that is left, which pushes the children to the edge. The
 * avatar's radius s_20 is half its side s_40, so it is round.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8, padding: SIZES.s_12 },
  avatar: {
    width: SIZES.s_40,
    height: SIZES.s_40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_20,
  },
  texts: { flex: 1, gap: SIZES.s_2 },
  mobile: { color: COLORS.support3, fontSize: SIZES.s_14 },
  line: { color: COLORS.blackAccent2, fontSize: SIZES.s_11 },
});
