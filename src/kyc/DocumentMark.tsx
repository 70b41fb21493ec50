/*
 * Draws a small mark for a document's status: a still picture for a settled result, a looping
 * animation during the check, and otherwise nothing.
 */
import { Image, StyleSheet } from 'react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { lookUp } from '@/foundation/lookUp';
import { Animation } from '@/platform/animation';
import { KycImages } from '@/ui/images/appImages';
import { SIZES } from '@/ui/theme';
import { isInProcess } from '@/utils/kycStatusHelpers';
import { useKycLottie } from './useKycLottie';

/**
 * Statuses without an entry here fall through to the animation check in DocumentMark.
 */
const marks = {
  [KYC_STATUS.verified]: KycImages.verifiedIcon,
  [KYC_STATUS.rejected]: KycImages.failedIcon,
};

/** Tells on the picture of a document how its check stands. */
export function DocumentMark({ status }: { status?: number }) {
  // May be undefined, and then a document in process shows no mark at all.
  const checking = useKycLottie()?.verificationInProgress;
  const mark = lookUp(marks, status);
  if (mark) return <Image source={mark} style={styles.mark} />;
  if (!checking || !isInProcess(status)) return null;
  return <Animation source={checking} autoPlay loop style={styles.mark} />;
}

const styles = StyleSheet.create({ mark: { width: SIZES.s_24, height: SIZES.s_24 } });
