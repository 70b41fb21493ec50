/*
 * Shows a bottom sheet with a reward heading, three reasons to secure a card and a button to
 * choose one. It keeps no state of its own: the parent decides when it is visible and hears of the
 * answer through one of two callbacks. The reward's icon and name come from `useSecuringReward`,
 * so they fit the kind of player.
 */
import { StyleSheet, View } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { depositImages } from '@/ui/images/depositImages';
import { Picture } from '@/ui/images/Picture';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { Point } from './Point';
import { useSecuringReward } from './useSecuringReward';

const textKeys = {
  reward: 'Tokenization.Text.GetRuvaRozo',
  condition: 'Tokenization.Text.OnSecuringCard',
  secure: 'Tokenization.Text.SecureYourCardWithRBI',
  kept: 'Tokenization.Text.SaveCardDetails',
  noTyping: 'Tokenization.Text.NoNeedEnterCardDetails',
  choose: 'Tokenization.Button.ChooseCardToSecure',
} as const;

/**
 * Neither callback hides the sheet by itself. The parent has to set `isVisible` to false for both
 * answers.
 */
interface InvitationSheetProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Called alone, without `onClose`, when the player presses the button.
   */
  onAccept: () => void;
}

/** Offers a reward for securing a card that is kept by its number. Only an answer closes it. */
export function InvitationSheet({ isVisible, onClose, onAccept }: InvitationSheetProps) {
  const texts = useResourceController(textKeys);
  // `named` must wrap any text that speaks of the reward, or the name could disagree with the icon
  // beside it.
  const { icon, named } = useSecuringReward();
  return (
    <BottomSheet isVisible={isVisible} modalImportance={MODAL_IMPORTANCE.high} actions={() => null}>
      <View style={styles.close}>
        <CloseButton onPress={onClose} />
      </View>
      <View style={styles.content}>
        <View style={styles.heading}>
          <Text weight="bold" accessibilityRole="header" style={styles.text}>
            {named(texts.reward).trim()}
          </Text>
          <Picture source={icon} width={SIZES.s_24} height={SIZES.s_24} />
          <Text weight="bold" style={styles.text}>
            {texts.condition.trim()}
          </Text>
        </View>
        <Point icon={depositImages.shieldIconWhite} text={texts.secure} />
        <Point icon={depositImages.saveCardIconWhite} text={texts.kept} />
        <Point icon={depositImages.editIconWhite} text={texts.noTyping} />
        <View style={styles.action}>
          <ButtonPrimary
            title={texts.choose.toUpperCase()}
            size="xxxlg"
            fullWidth
            onPress={onAccept}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

/**
 * The heading is text, icon and text in one row. It wraps so that long translations move to a new
 * line, and the texts are trimmed so that `gap` alone sets the distance.
 */
const styles = StyleSheet.create({
  close: { alignItems: 'flex-end' },
  content: { gap: SIZES.s_16 },
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_6,
  },
  text: { color: COLORS.white, fontSize: SIZES.s_18 },
  action: { flexDirection: 'row', marginTop: SIZES.s_8 },
});
