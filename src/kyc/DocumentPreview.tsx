/*
 * Shows a picked picture in a full-screen sheet and offers three ways on: back, retake or use. It
 * holds no state and changes nothing about the file; the parent controls the visibility and acts
 * on the callbacks. No handleClose is passed to FullSheet, so the parent hears of a wish to leave
 * through these three callbacks alone.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { hitSlops } from '@/constants/layout';
import { MODAL_IMPORTANCE } from '@/constants/tooltips';
import { useResourceController } from '@/locale';
import { useWindowSize } from '@/platform/screen';
import { ButtonGeneric, ButtonPrimary } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '@/ui/theme';
import { FullSheet } from './FullSheet';

const textKeys = {
  heading: 'KYC.Text.PanImagePreviewHeading',
  retake: 'KYC.Text.PanImagePreviewRetakeImage',
  use: 'KYC.Text.PanImagePreviewUseImage',
} as const;

interface DocumentPreviewProps {
  /**
   * None of the buttons hides the sheet by itself; the parent must set this to false.
   */
  isVisible: boolean;
  /**
   * May be missing, and then the sheet still has its heading and buttons but no picture.
   */
  file?: PickedFile;
  onBack: () => void;
  onRetake: () => void;
  /**
   * Gets no argument, so the parent must itself remember which file it passed in.
   */
  onUse: () => void;
}

/** Has the player look at the picture before it is sent. Only its own buttons lead away. */
export function DocumentPreview({
  isVisible,
  file,
  onBack,
  onRetake,
  onUse,
}: DocumentPreviewProps) {
  const texts = useResourceController(textKeys);
  // The picture is sized from the window height. With a height of 840 it is at most 420 high and
  // starts 70 below the top of the content. The cap matters for tall pictures: at an aspect ratio
  // of 0.5, a width of 400 would ask for a height of 800. A file without a ratio is laid out as a
  // square, and "contain" keeps the whole picture in view either way.
  const { height } = useWindowSize();
  return (
    <FullSheet
      isVisible={isVisible}
      modalImportance={MODAL_IMPORTANCE.high}
      headerContainer={() => (
        <View style={styles.heading}>
          <TouchableView
            accessibilityLabel="Back"
            accessibilityRole="button"
            hitSlop={hitSlops.backButton}
            onPress={onBack}
          >
            <Image source={appImages.backButtonIcon} style={styles.back} resizeMode="contain" />
          </TouchableView>
          <Text style={styles.headingText}>{texts.heading}</Text>
        </View>
      )}
      scrollViewContainerStyle={styles.content}
      actions={() => (
        <View style={styles.actions}>
          <View style={styles.retake}>
            <ButtonGeneric
              title={texts.retake}
              size="xxxlg"
              fullWidth
              removeHorizontalPadding
              bgGradientColors={BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS.info}
              textStyles={[styles.label, styles.retakeLabel]}
              onPress={onRetake}
            />
          </View>
          <ButtonPrimary
            title={texts.use}
            size="xxxlg"
            fullWidth
            removeHorizontalPadding
            textStyle={styles.label}
            onPress={onUse}
          />
        </View>
      )}
    >
      {file ? (
        <Image
          source={{ uri: file.uri }}
          accessibilityLabel={file.name}
          style={{
            width: '100%',
            aspectRatio: file.aspectRatio ?? 1,
            maxHeight: height / 2,
            marginTop: height / 12,
          }}
          resizeMode="contain"
        />
      ) : null}
    </FullSheet>
  );
}

/**
 * Both buttons share the label style so that their texts have the same size; retakeLabel comes
 * after it and adds the colour. The content drops its horizontal padding to give the picture the
 * full width.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_16,
  },
  back: { width: SIZES.s_24, height: SIZES.s_24 },
  headingText: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, lineHeight: SIZES.s_20 },
  content: { flex: 1, paddingHorizontal: 0, marginBottom: SIZES.s_80 },
  actions: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    gap: SIZES.s_12,
    marginBottom: SIZES.s_16,
  },
  retake: {
    flex: 1,
    flexDirection: 'row',
    borderWidth: SIZES.s_1,
    borderRadius: SIZES.s_28,
    borderColor: COLORS.whiteAccentWithOpacity32,
  },
  label: { fontSize: SIZES.s_14 },
  retakeLabel: { color: COLORS.white },
});
