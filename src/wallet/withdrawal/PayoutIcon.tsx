import { Image, StyleSheet, View } from 'react-native';
import { withdrawalIcons } from '@/ui/images/appImages';
import { COLORS, SIZES } from '@/ui/theme';
import { isUpiAccount } from './payoutAccounts';
import { getBankIconFromRemote, getUpiIconFromRemote } from './payoutIcons';

interface PayoutIconProps {
  accountNumber: string;
  ifsc?: string;
  /** Shows the sign of UPI or of bank transfers in place of the account's own. */
  isPlain?: boolean;
  /** The account's own icon did not load. */
  onError?: () => void;
}

/** The sign of the bank or UPI app that an account belongs to. */
export function PayoutIcon({ accountNumber, ifsc, isPlain = false, onError }: PayoutIconProps) {
  const isUpi = isUpiAccount(accountNumber);
  if (isPlain) {
    return (
      <View style={styles.frame}>
        <Image source={withdrawalIcons[isUpi ? 'UPI' : 'IMPS']} style={styles.framed} />
      </View>
    );
  }
  return (
    <Image
      source={isUpi ? getUpiIconFromRemote(accountNumber) : getBankIconFromRemote(ifsc)}
      onError={onError}
      style={styles.icon}
      resizeMode="contain"
    />
  );
}

const styles = StyleSheet.create({
  icon: { width: SIZES.s_28, height: SIZES.s_28 },
  frame: {
    width: SIZES.s_28,
    height: SIZES.s_28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity32,
    borderRadius: SIZES.s_14,
  },
  framed: { width: SIZES.s_18, height: SIZES.s_18, resizeMode: 'contain' },
});
