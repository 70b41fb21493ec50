/*
 * Connects the PAN document to a KycStep. The status comes from `work`, while the date and the
 * reason come from the KYC record in the store, and `useStatusLine` turns them into the line of
 * the header. The picture and the form receive the same `work`, so both act on one document.
 */
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { documentImages } from '@/ui/images/documentImages';
import { DocumentPicture } from './DocumentPicture';
import { KycStep } from './KycStep';
import { PanForm } from './PanForm';
import type { SectionProps } from './section';
import { useStatusLine } from './useStatusLine';

const textKeys = { title: 'KYC.Text.StepVerifyPAN', verifiedOn: 'KYC.Text.Verified' } as const;

/** The first step: the PAN card. */
export function PanSection({ work, isOpen, onPress, openSheet }: SectionProps) {
  const texts = useResourceController(textKeys);
  const { panUpdatedAt, panStatusReason } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  const { status } = work;
  const { verifiedOn } = texts;
  // The hook that takes this is called within the JSX below, which is allowed because it runs on
  // every render; it must not move behind a condition.
  const check = { status, updatedAt: panUpdatedAt, reason: panStatusReason, verifiedOn };
  return (
    <KycStep
      title={texts.title}
      icon={SvgIcons.PanCardIcon}
      sample={documentImages.samplePan}
      status={status}
      line={useStatusLine(check, isOpen)}
      isOpen={isOpen}
      onPress={onPress}
    >
      <DocumentPicture work={work} openSheet={openSheet} />
      <PanForm work={work} />
    </KycStep>
  );
}
