/*
 * Shows one of two sheets that differ in their texts and in what their button does. The obstacle
 * selects a set of text keys and, with it, the action: missing KYC leads on to verification, while
 * a block can only be acknowledged. The component keeps no state, so the caller must clear the
 * obstacle in its handlers.
 */
import { StyleSheet } from 'react-native';
import { useResourceController } from '@/locale';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { sheetButton } from '@/ui/modals/sheetButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';

/**
 * `text('AccountBlocked')` gives 'AddCash.PackSelection.AccountBlocked'; keys outside that group
 * are written in full.
 */
const text = (name: string) => `AddCash.PackSelection.${name}`;

/**
 * The `Obstacle` type is drawn from these keys, so a new entry widens it. Its button closes the
 * sheet unless the choice of action below is extended too.
 */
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
  /**
   * Called for 'kycMissing' alone; the sheet does not close itself first, so this handler has to
   * see to that.
   */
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
      {...sheetButton(texts.button, obstacle === 'kycMissing' ? onVerifyKyc : handleClose)}
      isVisible={isVisible}
      handleClose={handleClose}
    >
      <SheetHeading text={texts.title} onClose={handleClose} />
      <Text style={styles.text}>{texts.content}</Text>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  text: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
});
