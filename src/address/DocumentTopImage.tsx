import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { Logger } from '@/core/logger';
import { getKycLottie } from '@/kyc/kycApi';
import { Animation } from '@/platform/animation';
import { useAppDispatch, useAppSelector } from '@/store';
import { getKycLottieFromState } from '@/store/selectors';
import { KycImages } from '@/ui/images/appImages';
import { COLORS, SIZES } from '@/ui/theme';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { lookUp } from '@/utils/lookUp';

const marks = {
  [KYC_STATUS.verified]: KycImages.verifiedIcon,
  [KYC_STATUS.rejected]: KycImages.failedIcon,
};

/** The picture of a document, with a badge that tells how its check stands. */
export function DocumentTopImage({ status }: { status?: number }) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (getKycLottieFromState()) return;
    dispatch(getKycLottie()).catch((error) => Logger.write('Error when getting KYC lottie', error));
  }, [dispatch]);
  return (
    <View style={styles.ring}>
      <Image source={KycImages.documentCard} style={styles.card} resizeMode="contain" />
      <View style={styles.badge}>
        <Badge status={status} />
      </View>
    </View>
  );
}

function Badge({ status }: { status?: number }) {
  const checking = useAppSelector(
    (state) => state.kycLottieReducer.kycLottie?.verificationInProgress,
  );
  const mark = lookUp(marks, status);
  if (mark) return <Image source={mark} style={styles.mark} />;
  if (!checking || !isInProcess(status)) return null;
  return <Animation source={checking} autoPlay loop style={styles.mark} />;
}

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
  mark: { width: SIZES.s_24, height: SIZES.s_24 },
});
