/*
 * Shows the chosen file as a thumbnail and opens it in full on a touch. A picture opens in a
 * bottom sheet governed by isOpen, whereas a PDF gets a fixed image here and is handed to
 * openFile.
 */
import { useState } from 'react';
import { Image, ImageBackground, StyleSheet } from 'react-native';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { FILE_TYPES } from '@/constants/common';
import { KYC_IMAGES_URL } from '@/constants/webAddresses';
import { Logger } from '@/core/logger';
import { openFile } from '@/platform/files';
import { documentImages } from '@/ui/images/documentImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';

/** The file that the player has chosen. A touch shows it in full. */
export function PanPicture({ file }: { file: PickedFile }) {
  const [isOpen, setIsOpen] = useState(false);
  // Without a known ratio the picture is laid out as a square.
  const { uri, name, type, aspectRatio = 1 } = file;
  const isPdf = type === FILE_TYPES.pdf;
  const open = () => {
    // The sheet is for pictures; for a PDF isOpen stays false.
    if (!isPdf) return setIsOpen(true);
    // The catch keeps a failed opening from becoming an unhandled rejection.
    openFile(uri, FILE_TYPES.pdf).catch(({ message }: Error) =>
      Logger.write('The PDF of a PAN card did not open', message),
    );
  };
  return (
    <ImageBackground
      source={documentImages.ringsBg}
      resizeMode="contain"
      imageStyle={styles.rings}
      style={styles.frame}
    >
      <TouchableView accessibilityLabel={name} accessibilityRole="imagebutton" onPress={open}>
        <Image
          source={{ uri: isPdf ? KYC_IMAGES_URL.fileUploadPan : uri }}
          style={[styles.picture, { aspectRatio }]}
          resizeMode="contain"
        />
      </TouchableView>
      <BottomSheet isVisible={isOpen} handleClose={() => setIsOpen(false)}>
        <Image source={{ uri }} style={{ width: '100%', aspectRatio }} resizeMode="contain" />
      </BottomSheet>
    </ImageBackground>
  );
}

/**
 * The height is fixed and the width follows from the ratio: at a ratio of 1.5 it is one and a half
 * times the height, up to the full width.
 */
const styles = StyleSheet.create({
  rings: { width: '100%', height: '100%' },
  frame: { alignItems: 'center', paddingVertical: SIZES.s_16 },
  picture: { height: SIZES.s_170, maxWidth: '100%', borderRadius: SIZES.s_8 },
});
