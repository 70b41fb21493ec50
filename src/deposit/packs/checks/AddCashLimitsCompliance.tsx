import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

const text = (name: string) => `AddCash.PackSelection.${name}`;

const textKeys = {
  blocked: {
    title: text('AddCashBlocked'),
    content: text('AccountBlocked'),
    button: 'Global.Text.Okay',
  },
  kycMissing: {
    title: text('CompleteYourKYC'),
    content: text('AddCashBlockedForUserType'),
    button: text('VerifyKycNow'),
  },
} as const;

/** Why a player may not add cash at all. */
export type Obstacle = keyof typeof textKeys;

interface AddCashLimitsComplianceProps {
  obstacle: Obstacle;
  isVisible: boolean;
  handleClose: () => void;
  onVerifyKyc: () => void;
}

/** Tells players why they cannot add cash, and the way on where there is one. */
export function AddCashLimitsCompliance({
  obstacle,
  isVisible,
  handleClose,
  onVerifyKyc,
}: AddCashLimitsComplianceProps) {
  const texts = useResourceController(textKeys[obstacle]);
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={handleClose}
      scrollContainerStyle={styles.content}
      actions={() => (
        <View style={styles.action}>
          <ButtonPrimary
            title={texts.button}
            size="xxxlg"
            fullWidth
            onPress={obstacle === 'kycMissing' ? onVerifyKyc : handleClose}
          />
        </View>
      )}
    >
      <SheetHeading text={texts.title} onClose={handleClose} />
      <Text style={styles.text}>{texts.content}</Text>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { marginBottom: SIZES.s_80 },
  text: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  action: { alignSelf: 'stretch', flexDirection: 'row' },
});
