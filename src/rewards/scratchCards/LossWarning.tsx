/*
 * Asks a player who is closing a scratch card whether to give up the prize, and reports the
 * answer. Each of the three ways out hides the popup first and then reports; only declining goes
 * on to onGiveUp.
 */
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { DisclaimerPopup } from '../surprises/DisclaimerPopup';
import { reportSurprise } from '../surprises/surpriseReports';
import type { Prize } from '../surprises/usePrize';

const textKeys = {
  title: 'VariableRewards.Text.DisclaimerTitle',
  subtitle: 'VariableRewards.Text.DisclaimerSubtitle',
} as const;

interface LossWarningProps {
  prize: Prize;
  isVisible: boolean;
  hide: () => void;
  onGiveUp: () => void;
}

/** Tells a player who wants to close a scratch card which prize would be lost. */
export function LossWarning({ prize, isVisible, hide, onGiveUp }: LossWarningProps) {
  const texts = useResourceController(textKeys);
  const { state, rewardType } = prize;
  // The answer completes the name of the report, so "Declined" becomes
  // "ScratchQuestionClosePopupDeclined". Renaming an answer renames what is reported.
  const answer = (event: 'ClaimClicked' | 'Declined' | 'Closed') => {
    hide();
    reportSurprise(`ScratchQuestionClosePopup${event}`);
  };
  return (
    <DisclaimerPopup
      {...texts}
      isVisible={isVisible}
      icon={appImages.scratchCardReward}
      surpriseRewardType={rewardType}
      reward={state.claim?.allocatedReward?.reward}
      handleClose={() => answer('ClaimClicked')}
      handleRejectRewardClick={() => {
        // Hiding and reporting come before onGiveUp, so both are done before the parent acts on
        // the refusal.
        answer('Declined');
        onGiveUp();
      }}
      handleSwipeDown={() => answer('Closed')}
    />
  );
}
