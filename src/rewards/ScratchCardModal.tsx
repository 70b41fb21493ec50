/*
 * Runs the scratching of one card and ties it to its prize. The first real scratch claims the
 * prize through `usePrize`, and a finished scratch reveals it and is reported. Until the prize is
 * paid, `SurpriseSheet` gets an offset that moves the questions up. The state of the claim flows
 * back into `ScratchCard` as loading, error and prize data.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { SCRATCH_CARD_DEFAULT_CONFIG } from '@/constants/rewards';
import { SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { useResourceController } from '@/locale';
import { ModalSheet } from '@/ui/modals/ModalSheet';
import { SIZES } from '@/ui/theme';
import { ScratchCard } from './scratchCards/ScratchCard';
import { isReleased } from './surprises/prizeState';
import { SurpriseSheet } from './surprises/SurpriseSheet';
import { reportToEngagement } from './surprises/surpriseReports';
import { usePrize } from './surprises/usePrize';
import type { VariableReward } from './variableRewardsRecords';

const textKeys = { scratchNow: 'ScratchCards.Text.ScratchNow' } as const;

/** In percent: less may be a finger that only rested on the card. */
const LEAST_SCRATCH = 5;

interface ScratchCardModalProps {
  /** A card that can be scratched now. */
  modalData: VariableReward;
  isVisible?: boolean;
  onClose: () => void;
}

/** The player scratches a card, answers for its prize if need be, and has it paid. */
export const ScratchCardModal = ({
  modalData,
  isVisible = false,
  onClose,
}: ScratchCardModalProps) => (
  <ModalSheet isVisible={isVisible} backdropOpacity={SCRATCH_CARD_DEFAULT_CONFIG.BACKDROP_OPACITY}>
    <ScratchSheet key={modalData.allocationId} card={modalData} onClose={onClose} />
  </ModalSheet>
);

/**
 * Keyed by `allocationId` above, so another card starts with fresh state; otherwise it would count
 * as already scratched.
 */
function ScratchSheet({ card, onClose }: { card: VariableReward; onClose: () => void }) {
  const texts = useResourceController(textKeys);
  const [isComplete, setIsComplete] = useState(false);
  // A ref, since progress may be reported several times before the next render; with state, a
  // second claim could slip through.
  const hasStarted = useRef(false);
  const prize = usePrize({ kind: 'ScratchCard', reward: card, isRevealed: isComplete });
  const { state, rewardType } = prize;
  const isPaid = isReleased(state);

  const start = ({ value }: { value: number }) => {
    // At 5 percent nothing happens yet, at 6 the claim goes out, and later progress is ignored.
    if (hasStarted.current || value <= LEAST_SCRATCH) return;
    hasStarted.current = true;
    void prize.claim();
  };
  const complete = () => {
    setIsComplete(true);
    reportToEngagement(ANALYTIC_EVENTS.CleverTap.ScratchComplete);
    // `rewardId` is missing from the report when the claim has not been answered by the time the
    // scratching is done.
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.ScratchCardSratched, { rewardId: state.claim?.rewardId });
  };
  // After a failed claim the title is emptied and `ScratchCard` is told of the error.
  // `useQuizOffset` is a hook, though called among the props, so it must not be made conditional.
  return (
    <SurpriseSheet
      kind="ScratchCard"
      prize={prize}
      title={state.failed === 'claim' ? '' : texts.scratchNow}
      isRevealed={isComplete}
      expiresAt={card.expiresAt}
      quizOffset={useQuizOffset(isComplete && !isPaid)}
      onClose={onClose}
    >
      <ScratchCard
        rewardType={rewardType}
        loading={state.busyWith === 'claim'}
        isScratchComplete={isComplete}
        isRewardReleased={isPaid}
        scratchCardData={state.claim}
        error={state.failed === 'claim'}
        label={texts.scratchNow}
        onScratchProgressChanged={start}
        onScratchDone={complete}
      />
    </SurpriseSheet>
  );
}

/** The questions come closer to a card that has become small. */
function useQuizOffset(isQuizOpen: boolean): Animated.Value {
  // One value for the life of the sheet, so that a movement goes on from where the last one
  // stopped.
  const offset = useRef(new Animated.Value(0)).current;
  // Revealed but unpaid, the offset runs from 0 to `-SIZES.s_20`; once the prize is paid it runs
  // back to 0.
  useEffect(() => {
    Animated.timing(offset, {
      toValue: isQuizOpen ? -SIZES.s_20 : 0,
      duration: SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isQuizOpen, offset]);
  return offset;
}
