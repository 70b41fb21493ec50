/*
 * Puts the shared KYC prompt into a modal with its own header. The parent controls whether it is
 * visible; this component supplies the texts and the source, and passes on the wish to close.
 */
import { KYC_PAGE_SOURCE, KYC_VERIFY_SOURCE_HEADER_MAP } from '@/constants/kyc';
import { formatText, useResourceController } from '@/locale';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { noop } from '@/utils/callbacks';
import { KYCVerificationModalContent } from './prompts/KYCVerificationModalContent';

const textKeys = {
  title: 'Global.CompleteKYC',
  completeYourKyc: 'Global.CompleteYourKYC',
  toUnlock: 'KycVerification.Modal.toUnlock',
  message: 'KycVerification.GameTable.Modal.safeNSecureMessage',
} as const;

/**
 * The two sources have different uses: gamePlay picks the words for what KYC unlocks, while
 * gameTable is what the content gets as its source.
 */
const { gamePlay, gameTable } = KYC_PAGE_SOURCE;

interface KYCVerificationGameTableModalProps {
  isVisible?: boolean;
  /**
   * Runs for the header's close button and when the content reports that the player leaves;
   * without it, neither does anything.
   */
  handleClose?: () => void;
}

/** Asks for KYC over the game table, after a seat at another one was refused without it. */
export function KYCVerificationGameTableModal({
  isVisible = false,
  handleClose = noop,
}: KYCVerificationGameTableModalProps) {
  const texts = useResourceController(textKeys);
  // Fills the looked-up words into the translated template, which then follows completeYourKyc in
  // the subheading.
  const toUnlock = formatText(texts.toUnlock, KYC_VERIFY_SOURCE_HEADER_MAP[gamePlay]);
  return (
    <ModalContainer isVisible={isVisible}>
      <ModalHeader title={texts.title} handleClose={handleClose} />
      <KYCVerificationModalContent
        subHeaderText={`${texts.completeYourKyc} ${toUnlock}`}
        message={texts.message}
        source={gameTable}
        onLeave={handleClose}
      />
    </ModalContainer>
  );
}
