/*
 * Wraps the shared picker of file sources in a bottom sheet with the help center's texts.
 * Visibility stays with the sheet, and the remaining props pass through to the picker.
 */
import type { ComponentProps } from 'react';
import { ChooseImageModal } from '@/components/uploadSheet/ChooseImageModal';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { useResourceController } from '@/locale';
import { BottomSheet } from '@/ui/modals/BottomSheet';

const textKeys = {
  title: 'HelpCenter.OtherIssues.UploadModal.Header',
  infoText: 'HelpCenter.OtherIssues.UploadModal.InfoText',
} as const;

/**
 * Derived from the picker's own props, so a change there reaches the callers of this sheet through
 * the type checker.
 */
type AttachmentSourceSheetProps = { isVisible: boolean } & ComponentProps<typeof ChooseImageModal>;

/** Asks where a picture or document for a ticket comes from. */
export function AttachmentSourceSheet({ isVisible, ...ways }: AttachmentSourceSheetProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // One handleClose serves the sheet and the picker. The texts and the source come after the
  // caller's props and so win over any passed under the same names.
  return (
    <BottomSheet isVisible={isVisible} handleClose={ways.handleClose} actions={() => null}>
      <ChooseImageModal {...ways} {...texts} source={HELP_CENTER_SOURCE} />
    </BottomSheet>
  );
}
