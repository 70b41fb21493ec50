/*
 * Shows one attached picture over the full area of its parent, with its name and a close button
 * above and a remove button below. It holds no state and changes no list: closing and removing are
 * both left to the parent, which also decides when it is mounted.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HeaderCloseButton } from '@/components/header/HeaderBar';
import { useBackWhileFocused } from '@/components/header/useBackWhileFocused';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { useResourceController } from '@/locale';
import { ButtonGeneric } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, SIZES, Z_INDEX } from '@/ui/theme';
import { REMOVE_IMAGE_CTA_GRADIENT } from '@/ui/theme/gradients';

const textKeys = { remove: 'Global.Text.Remove' } as const;
/**
 * Width over height, used when the picked file brings no aspect ratio: a picture 300 wide is then
 * laid out 450 high, before the height limit applies.
 */
const PORTRAIT = 2 / 3;

interface AttachmentPreviewProps {
  picture: PickedFile;
  onClose: () => void;
  /**
   * Receives no file and does not call onClose, so the parent must know which picture is open and
   * has to end the preview as well.
   */
  onRemove: () => void;
}

/** Lies over the whole form, which keeps what has been written in it. */
export function AttachmentPreview({ picture, onClose, onRemove }: AttachmentPreviewProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // Going back and the close button share one handler, so both leave the preview in the same way.
  useBackWhileFocused(onClose);
  return (
    <View accessibilityViewIsModal style={styles.page}>
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.name}>
          {picture.name}
        </Text>
        <HeaderCloseButton size={SIZES.s_28} onPress={onClose} />
      </View>
      <Image
        accessibilityLabel={picture.name}
        source={{ uri: picture.uri }}
        resizeMode="contain"
        style={[styles.picture, { aspectRatio: picture.aspectRatio ?? PORTRAIT }]}
      />
      <ButtonGeneric
        title={texts.remove}
        size="xlg"
        bgGradientColors={REMOVE_IMAGE_CTA_GRADIENT}
        textStyles={[styles.label]}
        onPress={onRemove}
      />
    </View>
  );
}

/**
 * The page is positioned absolutely, so it covers the parent it is placed in and has to be mounted
 * at the level of the form. The limit of 80% and the shrinking keep a tall picture from pushing
 * the name and the remove button out of view.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    zIndex: Z_INDEX.lg,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_12,
    padding: SIZES.s_16,
    backgroundColor: COLORS.black,
  },
  top: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  name: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  picture: { width: '100%', maxHeight: '80%', flexShrink: 1 },
  label: { color: COLORS.white },
});
