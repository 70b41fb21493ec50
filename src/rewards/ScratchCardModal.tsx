import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { SCRATCH_CARD_DEFAULT_CONFIG, SURPRISE_REWARD_TYPE } from '@/constants/rewards';
import { SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { NATIVE_DRIVER } from '@/foundation/ui/motion';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { ModalSheet } from '@/ui/modals/ModalSheet';
import { SIZES } from '@/ui/theme';
import { ScratchCard } from './scratchCards/ScratchCard';
import { DisclaimerPopup } from './surprises/DisclaimerPopup';
import { chancesLeft, isReleased } from './surprises/prizeState';
import { SurpriseSheet } from './surprises/SurpriseSheet';
import { reportSurprise, reportToEngagement } from './surprises/surpriseReports';
import { usePrize } from './surprises/usePrize';
import { refreshScratchCards } from './variableRewardsApi';
import type { VariableReward } from './variableRewardsRecords';

const textKeys = {
  scratchNow: 'ScratchCards.Text.ScratchNow',
  disclaimerTitle: 'VariableRewards.Text.DisclaimerTitle',
  disclaimerSubtitle: 'VariableRewards.Text.DisclaimerSubtitle',
} as const;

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

function ScratchSheet({ card, onClose }: { card: VariableReward; onClose: () => void }) {
  const texts = useResourceController(textKeys);
  const [isComplete, setIsComplete] = useState(false);
  const [isWarned, setIsWarned] = useState(false);
  const hasStarted = useRef(false);
  const prize = usePrize({ kind: 'ScratchCard', reward: card, isRevealed: isComplete });
  const { state, rewardType } = prize;
  const isPaid = isReleased(state);

  const start = ({ value }: { value: number }) => {
    if (hasStarted.current || value <= LEAST_SCRATCH) return;
    hasStarted.current = true;
    void prize.claim();
  };
  const complete = () => {
    setIsComplete(true);
    reportToEngagement(ANALYTIC_EVENTS.CleverTap.ScratchComplete);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.ScratchCardSratched, { rewardId: state.claim?.rewardId });
  };

  const leave = () => {
    refreshScratchCards();
    onClose();
  };
  const giveUp = () => {
    // The lists tell of it only once the server knows.
    void prize.giveUp().then(refreshScratchCards);
    onClose();
  };
  const close = () => {
    if (!isComplete) reportSurprise('ScratchIncomplete');
    if (!isComplete || isPaid) return leave();
    reportSurprise('ScratchCardQuestionClose');
    giveUp();
  };
  const askToClose = () => {
    const canStillWin = isComplete && !!state.claim && !isPaid && chancesLeft(state) > 0;
    if (!canStillWin || state.busyWith) return close();
    setIsWarned(true);
    reportSurprise('ScratchQuestionClosePopupSeen');
  };
  const playNow = () => {
    reportSurprise(
      state.disbursal ? 'ScratchCardQuestionPlayNowClicked' : 'ScratchCardPlayNowClicked',
    );
    close();
    openGamesTab(GAMES_TAB_INDEXES.games);
  };
  const answerWarning =
    (event: 'ClaimClicked' | 'Declined' | 'Closed', goOn?: () => void) => () => {
      setIsWarned(false);
      reportSurprise(`ScratchQuestionClosePopup${event}`);
      goOn?.();
    };

  return (
    <>
      <SurpriseSheet
        prize={prize}
        title={state.failed === 'claim' ? '' : texts.scratchNow}
        isRevealed={isComplete}
        reveal={{ label: 'close', onPress: close, isPlain: true }}
        expiresAt={card.expiresAt}
        quizOffset={useQuizOffset(isComplete && !isPaid)}
        onExpire={leave}
        onPlayNow={playNow}
        onClose={close}
        onCross={askToClose}
      >
        <ScratchCard
          rewardType={rewardType}
          loading={state.busyWith === 'claim'}
          isScratchComplete={isComplete}
          isRewardReleased={isPaid}
          scratchCardData={state.claim}
          error={state.failed === 'claim'}
          onScratchProgressChanged={start}
          onScratchDone={complete}
        />
      </SurpriseSheet>
      <DisclaimerPopup
        isVisible={isWarned}
        icon={appImages.scratchCardReward}
        title={texts.disclaimerTitle}
        subtitle={texts.disclaimerSubtitle}
        surpriseRewardType={rewardType ?? SURPRISE_REWARD_TYPE.NONE}
        reward={state.claim?.allocatedReward?.reward}
        handleClose={answerWarning('ClaimClicked')}
        handleRejectRewardClick={answerWarning('Declined', giveUp)}
        handleSwipeDown={answerWarning('Closed')}
      />
    </>
  );
}

/** The questions come closer to a card that has become small. */
function useQuizOffset(isQuizOpen: boolean): Animated.Value {
  const offset = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(offset, {
      toValue: isQuizOpen ? -SIZES.s_20 : 0,
      duration: SCRATCHVIEW_DEFAULT_TIMEOUT_DELAY,
      useNativeDriver: NATIVE_DRIVER,
    }).start();
  }, [isQuizOpen, offset]);
  return offset;
}
