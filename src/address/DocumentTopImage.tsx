/*
 * Shows the document picture in a round frame and lays the mark for the given status over its
 * lower right corner. The status goes to the mark as it is, even when undefined.
 */
import { Image, StyleSheet, View } from 'react-native';
import { DocumentMark } from '@/kyc/DocumentMark';
import { KycImages } from '@/ui/images/appImages';
import { COLORS, SIZES } from '@/ui/theme';

/** The picture of a document, with a badge that tells how its check stands. */
export const DocumentTopImage = ({ status }: { status?: number }) => (
  <View style={styles.ring}>
    <Image source={KycImages.documentCard} style={styles.card} resizeMode="contain" />
    <View style={styles.badge}>
      <DocumentMark status={status} />
    </View>
  </View>
);

/**
 * A radius as large as the width makes the square a circle, and the badge is placed from the edges
 * of this ring.
 */
const styles = StyleSheet.create({
  ring: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZES.s_98,
    aspectRatio: 1,
    borderRadius: SIZES.s_98,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  card: { width: SIZES.s_60, aspectRatio: 1 },
  badge: { position: 'absolute', right: SIZES.s_12, bottom: SIZES.s_12 },
});
