/*
 * Lays out a bottom sheet with an optional picture, a centred title, free content and one button
 * or link that leads on. It holds no state: the prompt that uses it passes the visibility in and
 * must change it from onPress or onClose, since pressing does not hide the sheet by itself.
 * Whether onClose is given settles three things together: the close handler of the sheet, its
 * importance and the close button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { ButtonPrimary } from '@/ui/Button';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

interface PromptSheetProps {
  isVisible: boolean;
  title: string;
  /** Drawn above the title. */
  picture?: ReactNode;
  children: ReactNode;
  buttonTitle: string;
  /** Draws the way on as a link, where the content has a button of its own. */
  isLink?: boolean;
  onPress: () => void;
  /** Without it the button is the only way out. */
  onClose?: () => void;
}

/** What the prompts about a player's address have in common. */
export function PromptSheet({
  isVisible,
  title,
  picture,
  children,
  buttonTitle,
  isLink = false,
  onPress,
  onClose,
}: PromptSheetProps) {
  // With onClose the importance is low and the close button is drawn; without it the importance is
  // high and handleClose stays undefined. Leave out onClose only where the player must take the
  // way on.
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={onClose}
      modalImportance={onClose ? MODAL_IMPORTANCE.low : MODAL_IMPORTANCE.high}
      actions={() => (
        <View style={styles.button}>
          {isLink ? (
            <TouchableView accessibilityRole="button" onPress={onPress} style={styles.linkBox}>
              <Text style={styles.link}>{buttonTitle}</Text>
            </TouchableView>
          ) : (
            <ButtonPrimary title={buttonTitle} size="xxxlg" fullWidth onPress={onPress} />
          )}
        </View>
      )}
      scrollContainerStyle={styles.overButton}
    >
      {onClose ? (
        <View style={styles.close}>
          <CloseButton onPress={onClose} />
        </View>
      ) : null}
      {picture}
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
    </BottomSheet>
  );
}

/**
 * Shared with the prompts, which style their own message text with it.
 */
export const promptStyles = StyleSheet.create({
  text: {
    marginTop: SIZES.s_8,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  centred: { textAlign: 'center' },
});

/**
 * The close button comes before the picture and the title in the tree, so without its zIndex these
 * later siblings would be painted over it where they overlap.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  title: {
    marginTop: SIZES.s_8,
    marginHorizontal: SIZES.s_24,
    color: COLORS.white,
    fontSize: SIZES.s_18,
    textAlign: 'center',
  },
  button: { alignSelf: 'stretch', flexDirection: 'row' },
  linkBox: { flex: 1, alignItems: 'center', justifyContent: 'center', height: SIZES.s_48 },
  link: { color: COLORS.white, fontSize: SIZES.s_14, textDecorationLine: 'underline' },
  overButton: { marginBottom: SIZES.s_80 },
});
