import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonGeneric, ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '@/ui/theme';

const textKeys = { leave: 'Global.Text.YesExit', stay: 'Global.Text.No' } as const;

interface PromptProps {
  isVisible: boolean;
  heading: string;
  description: string;
  /** The player leaves what they were doing. */
  handleActionClose: () => void;
  /** The player stays; also when they close the question. */
  handleActionSuccess: () => void;
}

/** Asks before a half-finished flow is left. */
export function PromptOnBackIconPressModal({
  isVisible,
  heading,
  description,
  handleActionClose,
  handleActionSuccess,
}: PromptProps) {
  const texts = useResourceController(textKeys);
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleActionSuccess} actions={() => null}>
      <View style={styles.heading}>
        <Text weight="bold" style={styles.headingText}>
          {heading}
        </Text>
        <CloseButton onPress={handleActionSuccess} />
      </View>
      <Text style={styles.description}>{description}</Text>
      <View style={styles.buttons}>
        <ButtonGeneric
          title={texts.leave}
          size="xxxlg"
          fullWidth
          bgGradientColors={BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS.info}
          textStyles={[styles.leave]}
          onPress={handleActionClose}
        />
        <ButtonPrimary
          title={texts.stay}
          size="xxxlg"
          fullWidth
          textStyle={styles.asWritten}
          onPress={handleActionSuccess}
        />
      </View>
    </BottomSheet>
  );
}

const asWritten = { textTransform: 'none' } as const;

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12, marginTop: SIZES.s_8 },
  headingText: { flex: 1, color: COLORS.white, fontSize: SIZES.s_18 },
  description: {
    marginVertical: SIZES.s_16,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  buttons: { flexDirection: 'row', gap: SIZES.s_12 },
  asWritten,
  leave: { ...asWritten, color: COLORS.white },
});
