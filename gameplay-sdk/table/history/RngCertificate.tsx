/*
 * Draws the certificate page: a back arrow and the badge on top, then the text beside a picture of
 * the certificate. It keeps no state; the parent shows it in place of the history and takes it
 * away again when onScrollUpPress is called. Sizes that depend on the screen are worked out once,
 * when the module loads.
 */
import { Image, StyleSheet, View } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { GAME_SCREEN_DIMENSIONS } from '../../foundation/constants/layout';
import { SIZES } from '../../foundation/constants/style';
import { GamePlayMessages } from '../../foundation/locale/GamePlayMessages';
import { hitSlops } from '../components/hitSlops';
import { IconButton } from '../components/IconButton';

/** States that the cards are dealt fairly. The arrow leads back to the history. */
export const RngCertificate = ({ onScrollUpPress }: { onScrollUpPress: () => void }) => (
  <View style={styles.page}>
    <View style={styles.header}>
      <IconButton
        label="Back"
        icon={GamePlayImages.UpArrow}
        iconStyle={styles.arrow}
        hitSlop={hitSlops.rngCertificateUpArrow}
        onPress={onScrollUpPress}
      />
      <Image source={GamePlayImages.RngCertificateHyperlink} style={styles.badge} />
    </View>
    <View style={styles.body}>
      <View style={styles.texts}>
        <Text weight="bold" style={styles.title}>
          {GamePlayMessages.rngCertificateTitle}
        </Text>
        <Text style={styles.text}>{GamePlayMessages.rngCertificateDescription}</Text>
      </View>
      <View style={styles.picture}>
        <Image
          source={GamePlayImages.RngCertificate}
          resizeMode="contain"
          style={styles.certificate}
        />
      </View>
    </View>
  </View>
);

/**
 * Read a single time, so a later change of the screen dimensions would not reach the styles below.
 */
const { height } = GAME_SCREEN_DIMENSIONS;

/**
 * Texts and picture each take half of the body's width beside the gap. At a screen height of 400
 * the certificate is 0.69 * 400 = 276 high and 276 * 0.69, about 190, wide, and the gap between
 * the texts is 8.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: SIZES.s_12 },
  header: { alignItems: 'center', gap: SIZES.s_8 },
  arrow: { height: SIZES.s_16, aspectRatio: 2 },
  badge: { height: SIZES.s_16, aspectRatio: 5.76 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_16 },
  texts: { flex: 1, gap: 0.02 * height },
  title: { color: '#ffffff', fontSize: SIZES.s_14, lineHeight: SIZES.s_18 },
  text: { color: '#ffffff', fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
  picture: { flex: 1, alignItems: 'center' },
  certificate: { height: 0.69 * height, aspectRatio: 0.69 },
});
