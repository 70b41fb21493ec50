/*
 * Offers the bank and UPI as a pair of radio rows. It holds no choice of its own: `isUpi` says
 * which row is marked, and a press hands the boolean of that row to `onChoose`. The verified ticks
 * come from the KYC record in the store and do not depend on the choice, so a row can carry a tick
 * without being the marked one.
 */
import { Image, StyleSheet, View } from 'react-native';
import { KYC_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { documentImages } from '@/ui/images/documentImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { RadioInputDot } from './RadioInputDot';

const textKeys = {
  heading: 'KYC.Text.SelectMethod',
  bank: 'KYC.Text.DocTypeBANK',
  upi: 'KYC.Text.UPI',
} as const;

interface PayoutMethodsProps {
  /**
   * One boolean covers both ways, so exactly one row is marked at any time and there is no state
   * without a choice.
   */
  isUpi: boolean;
  /**
   * Also called when the pressed row is already the chosen one.
   */
  onChoose: (isUpi: boolean) => void;
}

/** A bank account or a UPI id. */
export function PayoutMethods({ isUpi, onChoose }: PayoutMethodsProps) {
  const texts = useResourceController(textKeys);
  const { bankStatus, upiStatus } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  // The array puts the bank first. Its booleans are made into strings for the key, as React keys
  // are strings or numbers.
  return (
    <View accessibilityRole="radiogroup" style={styles.methods}>
      <Text style={styles.heading}>{texts.heading}</Text>
      <View style={styles.row}>
        {[false, true].map((isForUpi) => {
          // Each row looks at its own status. With UPI verified and the bank rejected, the UPI row
          // has the tick and no badge, and the bank row has neither. The badge belongs to UPI
          // alone and gives way to the tick.
          const isVerified = (isForUpi ? upiStatus : bankStatus) === KYC_STATUS.verified;
          return (
            <TouchableView
              key={`${isForUpi}`}
              aria-checked={isUpi === isForUpi}
              accessibilityRole="radio"
              onPress={() => onChoose(isForUpi)}
              style={styles.method}
            >
              <RadioInputDot checked={isUpi === isForUpi} />
              <Text style={styles.name}>{isForUpi ? texts.upi : texts.bank}</Text>
              {isVerified ? <SvgIcons.GreenTick width={SIZES.s_14} height={SIZES.s_14} /> : null}
              {isForUpi && !isVerified ? (
                <Image source={documentImages.newBadge} style={styles.badge} resizeMode="contain" />
              ) : null}
            </TouchableView>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  methods: { gap: SIZES.s_4 },
  heading: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  row: { flexDirection: 'row', gap: SIZES.s_24 },
  method: { minHeight: SIZES.s_44, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  name: { color: COLORS.white, fontSize: SIZES.s_14 },
  badge: { width: SIZES.s_32, height: SIZES.s_16 },
});
