/*
 * Connects a prize to `DisclaimerPopup` and turns its three callbacks into `onStay`, `onGiveUp`
 * and a report. Whatever the player answers, `onStay` runs first; only declining goes on to give
 * up the prize.
 */
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { rewardImages } from '@/ui/images/rewardImages';
import type { SurpriseKind } from './askForPrize';
import { DisclaimerPopup } from './DisclaimerPopup';
import { reportSurprise } from './surpriseReports';
import type { Prize } from './usePrize';

/**
 * The names equal the popup's props, because the loaded texts are spread onto it.
 */
const textKeys = {
  title: 'VariableRewards.Text.DisclaimerTitle',
  subtitle: 'VariableRewards.Text.DisclaimerSubtitle',
} as const;

const icons = {
  ScratchCard: appImages.scratchCardReward,
  SpinTheWheel: rewardImages.fortuneWheelIcon,
} as const;

interface LossWarningProps {
  kind: SurpriseKind;
  prize: Prize;
  isVisible: boolean;
  onStay: () => void;
  onGiveUp: () => void;
}

/** Tells a player who wants to close a surprise which prize would be lost. */
export function LossWarning({ kind, prize, isVisible, onStay, onGiveUp }: LossWarningProps) {
  const texts = useResourceController(textKeys);
  const { state, rewardType } = prize;
  // Declining a scratch card reports `ScratchQuestionClosePopupDeclined`. Other kinds of surprise
  // report nothing here.
  const answer = (event: 'ClaimClicked' | 'Declined' | 'Closed') => {
    onStay();
    if (kind === 'ScratchCard') reportSurprise(`ScratchQuestionClosePopup${event}`);
  };
  return (
    <DisclaimerPopup
      {...texts}
      isVisible={isVisible}
      icon={icons[kind]}
      surpriseRewardType={rewardType}
      reward={state.claim?.allocatedReward?.reward}
      handleClose={() => answer('ClaimClicked')}
      handleRejectRewardClick={() => {
        // Comes before `onGiveUp`, so the parent has handled the answer by the time the prize is
        // given up.
        answer('Declined');
        onGiveUp();
      }}
      handleSwipeDown={() => answer('Closed')}
    />
  );
}
