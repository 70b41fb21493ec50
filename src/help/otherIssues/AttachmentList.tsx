/*
 * Shows the files picked for a ticket as a grid of tiles, under a heading with a button for adding
 * more. The parent owns the list, so adding, removing and viewing a picture go out through
 * callbacks and come back as new props. PDFs are the exception: they are opened directly from here
 * through the platform's file helper.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { PickedFile } from '@/components/uploadSheet/pickedFile';
import { FILE_TYPES } from '@/constants/common';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { Logger } from '@/core/logger';
import { useResourceController } from '@/locale';
import { openFile } from '@/platform/files';
import { appImages } from '@/ui/images/appImages';
import { walletImages } from '@/ui/images/walletImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';

const textKeys = {
  attach: 'HelpCenter.OtherIssues.Text.attach',
  yourFiles: 'HelpCenter.OtherIssues.Text.yourFiles',
  addFiles: 'HelpCenter.OtherIssues.Text.addFiles',
  remove: 'Global.Text.Remove',
} as const;

interface AttachmentListProps {
  /**
   * The uri of each file serves as its React key, so the same uri must not occur twice in the
   * list.
   */
  attachments: readonly PickedFile[];
  onAdd: () => void;
  /**
   * Gets the whole file and is called without a confirmation here; the tile disappears when the
   * parent passes a list without it.
   */
  onRemove: (file: PickedFile) => void;
  onView: (picture: PickedFile) => void;
}

/**
 * Goes by the recorded type, not by the ending of the name. Both the icon on the tile and the way
 * of opening depend on it, so the two stay in step.
 */
const isPdf = ({ type }: PickedFile) => type === FILE_TYPES.pdf;

/** What goes with a ticket: a tap shows a file, its cross takes it away. */
export function AttachmentList({ attachments, onAdd, onRemove, onView }: AttachmentListProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // Switches the heading: with no files it is the dimmed invitation to attach, and from the first
  // file on it names the player's files at full strength.
  const hasFiles = attachments.length > 0;
  const view = (file: PickedFile) => {
    // Anything that is not a PDF is treated as a picture and goes to the parent, which shows it.
    // The return keeps such a file from reaching the PDF opener below.
    if (!isPdf(file)) return onView(file);
    // Opening is asynchronous and nobody awaits it, so the rejection is caught here and logged;
    // otherwise it would go unhandled.
    openFile(file.uri, FILE_TYPES.pdf).catch(({ message }: Error) =>
      Logger.write('HelpCenter OtherIssues', 'A PDF was not opened', { message }),
    );
  };
  // In a tile the cross is a sibling of the file's button, not its child, so a tap on it removes
  // the file without also opening it. It comes later in the tile and is therefore drawn above the
  // picture. Its label includes the file name, which tells several crosses apart for a screen
  // reader.
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text style={[styles.title, !hasFiles && styles.dimmed]}>
          {hasFiles ? texts.yourFiles : texts.attach}
        </Text>
        <TouchableView
          accessibilityRole="button"
          hitSlop={TOUCHABLE_HIT_SLOP}
          onPress={onAdd}
          testID="add-files"
        >
          <Text weight="bold" style={styles.add}>
            + {texts.addFiles}
          </Text>
        </TouchableView>
      </View>
      <View style={styles.grid}>
        {attachments.map((file) => (
          <View key={file.uri} style={styles.tile}>
            <TouchableView
              accessibilityLabel={file.name}
              accessibilityRole="button"
              onPress={() => view(file)}
              style={styles.box}
            >
              {isPdf(file) ? (
                <Image source={appImages.pdfFile} resizeMode="contain" style={styles.pdf} />
              ) : (
                <Image source={{ uri: file.uri }} resizeMode="cover" style={styles.picture} />
              )}
            </TouchableView>
            <TouchableView
              accessibilityLabel={`${texts.remove} ${file.name}`}
              accessibilityRole="button"
              hitSlop={TOUCHABLE_HIT_SLOP}
              onPress={() => onRemove(file)}
              style={styles.remove}
            >
              <Image source={walletImages.crossRedBg} resizeMode="contain" style={styles.cross} />
            </TouchableView>
            <Text numberOfLines={1} style={styles.name}>
              {file.name}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The box hides its overflow so that a picture follows the rounded corners. The cross sticks out
 * of the corner by s_8, which works because it is placed against the tile; inside the box it would
 * be cut off. The box takes its height from its width through an aspect ratio of 1.
 */
const styles = StyleSheet.create({
  section: { gap: SIZES.s_12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: COLORS.white, fontSize: SIZES.s_14 },
  dimmed: { color: COLORS.whiteAccentWithOpacity60 },
  add: { color: COLORS.secondary2, fontSize: SIZES.s_13, textTransform: 'uppercase' },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SIZES.s_12,
  },
  tile: { width: '47%', gap: SIZES.s_4 },
  box: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity32,
    borderRadius: SIZES.s_8,
  },
  picture: { width: '100%', height: '100%' },
  pdf: { width: SIZES.s_48, height: SIZES.s_48 },
  remove: { position: 'absolute', top: -SIZES.s_8, right: -SIZES.s_8 },
  cross: { width: SIZES.s_24, height: SIZES.s_24 },
  name: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_11, textAlign: 'center' },
});
