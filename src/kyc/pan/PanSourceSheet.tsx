/*
 * Wraps ChooseImageModal in a bottom sheet with the PAN texts, both closing through the same
 * handleClose.
 */
import type { ComponentProps } from 'react';
import { ChooseImageModal } from '@/components/uploadSheet/ChooseImageModal';
import { useResourceController } from '@/locale';
import { BottomSheet } from '@/ui/modals/BottomSheet';

const textKeys = {
  title: 'KYC.Text.UploadPAN',
  infoText: 'KYC.Text.UploadModal.InfoText',
} as const;

type PanSourceSheetProps = { isVisible: boolean } & ComponentProps<typeof ChooseImageModal>;

/** Asks where the picture of the PAN card comes from. */
export function PanSourceSheet({ isVisible, ...ways }: PanSourceSheetProps) {
  const texts = useResourceController(textKeys);
  // The texts are spread last, so a title or infoText from the caller would be overridden.
  return (
    <BottomSheet isVisible={isVisible} handleClose={ways.handleClose} actions={() => null}>
      <ChooseImageModal {...ways} {...texts} />
    </BottomSheet>
  );
}
