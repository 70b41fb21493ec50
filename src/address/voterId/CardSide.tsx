import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { FILE_TYPES } from '@/constants/common';
import { useResourceController } from '@/locale';
import { documentImages } from '@/ui/images/documentImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = { upload: 'Global.Text.Upload' } as const;

interface CardSideProps {
  label: string;
  file?: PickedFile;
  /** Stands for a file that cannot be shown. */
  sample: ImageSourcePropType;
  onPress: () => void;
}

/** One side of a card: its picture, or the place for it. */
export function CardSide({ label, file, sample, onPress }: CardSideProps) {
  const texts = useResourceController(textKeys);
  const picture = file?.type === FILE_TYPES.pdf ? sample : { uri: file?.uri };
  return (
    <View style={styles.side}>
      <Text style={styles.label}>{label}</Text>
      <TouchableView
        accessibilityLabel={label}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.tile}
      >
        {file ? (
          <Image source={picture} resizeMode="contain" style={styles.picture} />
        ) : (
          <>
            <Image source={documentImages.cameraUploadIcon} style={styles.icon} />
            <Text weight="bold" style={styles.upload}>
              {texts.upload}
            </Text>
          </>
        )}
      </TouchableView>
    </View>
  );
}

const styles = StyleSheet.create({
  side: { gap: SIZES.s_8 },
  label: { color: COLORS.white, fontSize: SIZES.s_14 },
  tile: {
    height: SIZES.s_120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
    padding: SIZES.s_8,
    borderWidth: SIZES.s_1,
    borderStyle: 'dashed',
    borderColor: COLORS.whiteAccentWithOpacity60,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  picture: { width: '100%', height: '100%' },
  icon: { width: SIZES.s_32, height: SIZES.s_32 },
  upload: { color: COLORS.secondary1, fontSize: SIZES.s_14 },
});
