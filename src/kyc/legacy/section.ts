/*
 * Types shared by the sections and the sheets; checking `is` tells whether a `work` or a `picture`
 * is present.
 */
import type { DocumentWork } from './useDocumentWork';

/** What is open over the page. */
export type PictureSheet =
  { is: 'source' | 'guidelines'; work: DocumentWork } | { is: 'preview'; picture: string };

export type OpenSheet = (sheet: PictureSheet) => void;

export interface SectionProps {
  work: DocumentWork;
  isOpen: boolean;
  onPress: () => void;
  openSheet: OpenSheet;
}
