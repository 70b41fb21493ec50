/*
 * Shows at most one of three bottom sheets, picked by the tag `sheet.is`; without a sheet all are
 * closed. The parent owns `sheet` and is asked to clear it through `onClose`. A press in the
 * source sheet goes through `useWayPresses` to `take`, which passes the chosen way on to the
 * document's `work`.
 */
import { Image, StyleSheet } from 'react-native';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SIZES } from '@/ui/theme';
import { mayUse, useWayPresses, type Way } from '../pictureWays';
import { ChooseImageSourceModal } from './ChooseImageSourceModal';
import { KycGuidelines } from './KycGuidelines';
import type { PictureSheet } from './section';

interface PictureSheetsProps {
  sheet?: PictureSheet;
  onClose: () => void;
}

/** The sheets around the picture of a document. */
export function PictureSheets({ sheet, onClose }: PictureSheetsProps) {
  const take = async (way: Way) => {
    // The tag check also narrows the type, as a preview has no `work`. When the way may not be
    // used, the sheet stays open for another choice.
    if (sheet?.is !== 'source' || !(await mayUse(way))) return;
    // `sheet` is held by this closure, so its `work` can still be reached after the parent has
    // cleared its own state.
    onClose();
    await sheet.work.takePicture(way.pick);
  };
  const { onCameraPress, onChooseFilePress } = useWayPresses(take);
  return (
    <>
      <BottomSheet isVisible={sheet?.is === 'source'} handleClose={onClose} actions={() => null}>
        <ChooseImageSourceModal {...{ onCameraPress, onChooseFilePress }} />
      </BottomSheet>
      <BottomSheet isVisible={sheet?.is === 'guidelines'} handleClose={onClose}>
        {sheet?.is === 'guidelines' ? <KycGuidelines kycType={sheet.work.docType} /> : null}
      </BottomSheet>
      <BottomSheet isVisible={sheet?.is === 'preview'} handleClose={onClose}>
        {sheet?.is === 'preview' ? (
          <Image source={{ uri: sheet.picture }} style={styles.preview} resizeMode="contain" />
        ) : null}
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({ preview: { width: '100%', height: SIZES.s_350 } });
