/*
 * Lists the KYC guidelines under a heading, with one more point once the player's address is
 * verified.
 */
import { StyleSheet, View } from 'react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ListItem } from '@/ui/ListItem';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  heading: 'KYC.Text.Guidelines.Heading',
  noChange: 'KYC.Text.Guidelines.Point1',
  oneName: 'KYC.Text.Guidelines.Point2',
  both: 'KYC.Text.Guidelines.Point3',
  nameOnAddress: 'KYC.Text.Guidelines.Point4',
} as const;

export function Guidelines() {
  const texts = useResourceController(textKeys);
  // A record without address data compares undefined with the verified status, so the extra point
  // stays hidden. The selector returns a boolean, so other changes to the record do not render
  // this list again.
  const hasAddress = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult.addressData?.status === KYC_STATUS.verified,
  );
  // The array is built anew on each render, so the push below cannot pile up points. The texts
  // also serve as list keys and must therefore differ from one another.
  const points = [texts.noChange, texts.oneName, texts.both];
  if (hasAddress) points.push(texts.nameOnAddress);
  return (
    <View style={styles.guidelines}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      {points.map((point) => (
        <ListItem key={point} text={point} style={styles.text} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  guidelines: { gap: SIZES.s_6 },
  heading: { color: COLORS.white, fontSize: SIZES.s_14 },
  text: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
});
