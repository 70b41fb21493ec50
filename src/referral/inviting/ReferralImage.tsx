/*
 * Shows the offer's picture from a remote address, or the app's own lobby picture when no address
 * is given, and logs how the remote load goes.
 */
import { Image, StyleSheet } from 'react-native';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { LobbyImages } from '@/ui/images/appImages';
import { SIZES } from '@/ui/theme';

/** The picture of the current offer for inviting friends. */
export function ReferralImage({ source }: { source?: string }) {
  // An empty string counts as missing too, so it does not reach Image as an address.
  if (!source) {
    return <Image source={LobbyImages.referral} resizeMode="contain" style={styles.picture} />;
  }
  // Only this branch has load handlers; the fallback picture writes nothing to the log.
  return (
    <Image
      source={{ uri: source }}
      resizeMode="contain"
      style={styles.picture}
      onLoadStart={() =>
        Logger.writeToELK(ELK_LOG_TYPES.performance, 'Loading of Referral image started')
      }
      onError={({ nativeEvent }) => {
        const { performance } = ELK_LOG_TYPES;
        Logger.writeToELK(performance, 'Loading of Referral image failed', nativeEvent.error);
        gressoClient.trackReferralImageOnLoadError();
      }}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: SIZES.s_110, height: SIZES.s_90, alignSelf: 'center' },
});
