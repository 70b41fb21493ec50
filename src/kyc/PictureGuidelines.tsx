/*
 * Opens a bottom sheet with sample pictures in a row and a numbered list of rules under them. The
 * caller supplies the heading, samples and rules, so the same sheet serves different documents;
 * only the text of the close button is looked up here. Visibility is the parent's, which must
 * react to handleClose.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonGeneric } from '@/ui/Button';
import { ListItem } from '@/ui/ListItem';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS, COLORS, SIZES } from '@/ui/theme';

const textKeys = { close: 'Global.Text.Close' } as const;

interface PictureGuidelinesProps {
  isVisible: boolean;
  /**
   * Shared by the sheet itself, the cross in the heading and the button at the bottom.
   */
  handleClose: () => void;
  heading: string;
  /** Stand side by side. */
  samples: readonly { picture: ImageSourcePropType; caption: string }[];
  /**
   * Shown in the given order and numbered from 1. The text doubles as the React key, so no rule
   * may appear twice; the same goes for the captions of the samples.
   */
  rules: readonly string[];
}

/** Shows what good pictures of a document look like. */
export function PictureGuidelines(props: PictureGuidelinesProps) {
  const { isVisible, handleClose, heading, samples, rules } = props;
  const texts = useResourceController(textKeys);
  // A single sample has the whole row to itself and is drawn s_180 high; two or more share the
  // width and are s_100 high.
  const pictureStyle = samples.length === 1 ? styles.largePicture : styles.picture;
  return (
    <BottomSheet
      isVisible={isVisible}
      handleClose={handleClose}
      actions={() => (
        <ButtonGeneric
          title={texts.close}
          size="lg"
          bgGradientColors={BOTTOM_SHEET_ACTION_BUTTON_GRADIENTS.infoDark}
          textStyles={[styles.close]}
          onPress={handleClose}
        />
      )}
    >
      <SheetHeading text={heading} onClose={handleClose} />
      <View style={styles.samples}>
        {samples.map(({ picture, caption }) => (
          <View key={caption} style={styles.sample}>
            <Image source={picture} style={pictureStyle} resizeMode="contain" />
            <Text style={styles.caption}>{caption}</Text>
          </View>
        ))}
      </View>
      {rules.map((rule, i) => (
        <ListItem key={rule} mark={`${i + 1}.`} text={rule} style={styles.rule} />
      ))}
    </BottomSheet>
  );
}

/**
 * The samples divide the row equally through flex: 1, and the fixed picture heights keep their
 * captions on one level.
 */
const styles = StyleSheet.create({
  samples: { flexDirection: 'row', gap: SIZES.s_12, marginVertical: SIZES.s_16 },
  sample: { flex: 1, gap: SIZES.s_8 },
  picture: { width: '100%', height: SIZES.s_100 },
  largePicture: { width: '100%', height: SIZES.s_180 },
  caption: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12, textAlign: 'center' },
  rule: {
    marginBottom: SIZES.s_8,
    color: COLORS.white,
    fontSize: SIZES.s_14,
    lineHeight: SIZES.s_20,
  },
  close: { color: COLORS.white },
});
