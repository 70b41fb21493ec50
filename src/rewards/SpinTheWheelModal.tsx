/*
 * Shows a wheel of fortune whose outcome is settled before it turns. A press claims the prize;
 * once the claim is in the state, the wheel gets its winner and spins; when it comes to rest,
 * `hasStopped` turns true and the prize is revealed. Everything on the sheet follows from these
 * two facts, the claim and `hasStopped`.
 */
import { useState } from 'react';
import { SCRATCH_CARD_DEFAULT_CONFIG, SURPRISE_REWARD_TYPE } from '@/constants/rewards';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { eventImages } from '@/ui/images/eventImages';
import { rewardImages } from '@/ui/images/rewardImages';
import { ModalSheet } from '@/ui/modals/ModalSheet';
import { WOW_FORTUNE_WHEEL_SEGMENT_COLORS } from '@/ui/theme';
import { useIsEventLive } from '@/wow/eventState';
import { SurpriseSheet } from './surprises/SurpriseSheet';
import { reportSurprise } from './surprises/surpriseReports';
import { usePrize } from './surprises/usePrize';
import type { VariableReward, VariableRewardList } from './variableRewardsRecords';
import { FortuneWheel } from './wheel/FortuneWheel';
import { segmentsOf, type WheelPool, winnerIn } from './wheel/segments';

const textKeys = {
  title: 'VariableRewards.Text.SpinTheWheel',
  bonus: 'ScratchCards.Text.Bonus',
  ruvaRozo: 'ScratchCards.Text.RuvaRozo',
  extraCash: 'ScratchCards.Text.ExtraCash',
  raraZara: 'ScratchCards.Text.RaraZara',
  ticket: 'VariableRewards.Text.Ticket',
  noReward: 'VariableRewards.Text.NoReward',
} as const;

interface SpinTheWheelModalProps {
  /** A spin that can be taken now. */
  modalData: VariableReward;
  rewardPool: VariableRewardList['rewardPool'];
  isVisible?: boolean;
  onClose: () => void;
}

/** The player spins a wheel, which stops on the prize that the server has given. */
export function SpinTheWheelModal({
  modalData,
  rewardPool,
  isVisible = false,
  onClose,
}: SpinTheWheelModalProps) {
  // A configuration without a pool gives an empty list, which keeps the sheet hidden below instead
  // of drawing a wheel without segments.
  const pool = rewardPool[modalData.configId] ?? [];
  // The key ties the sheet's state to one spin. With another `allocationId` React mounts a new
  // `WheelSheet`, so `hasStopped` is false again; without the key the next wheel would start out
  // as already revealed.
  return (
    <ModalSheet
      isVisible={isVisible && pool.length > 0}
      backdropOpacity={SCRATCH_CARD_DEFAULT_CONFIG.BACKDROP_OPACITY}
    >
      <WheelSheet key={modalData.allocationId} spin={modalData} pool={pool} onClose={onClose} />
    </ModalSheet>
  );
}

interface WheelSheetProps {
  spin: VariableReward;
  pool: WheelPool;
  onClose: () => void;
}

function WheelSheet({ spin, pool, onClose }: WheelSheetProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const isEventLive = useIsEventLive();
  const [hasStopped, setHasStopped] = useState(false);
  const prize = usePrize({
    kind: 'SpinTheWheel',
    reward: spin,
    isRevealed: hasStopped,
    // The wheel's `winner` below comes from this same lookup, so the claim is checked against the
    // pool from which the segments are drawn.
    check: (claim) => winnerIn(pool, claim),
  });
  const { state, rewardType } = prize;
  // False before the claim, true once there is one, and false again after the stop, although the
  // claim itself stays in the state.
  const isSpinning = !!state.claim && !hasStopped;

  // The report waits for the claim to settle, so it follows the claim and does not hold it up.
  const spinNow = async () => {
    await prize.claim();
    reportSurprise('SpinNowClicked');
  };

  // The title goes when the claim failed or the prize is `NO_REWARD`. Any other value of
  // `state.failed` keeps it.
  const hasTitle = state.failed !== 'claim' && rewardType !== SURPRISE_REWARD_TYPE.NO_REWARD;
  return (
    <SurpriseSheet
      kind="SpinTheWheel"
      prize={prize}
      title={hasTitle ? texts.title : ''}
      isRevealed={hasStopped}
      reveal={{ label: 'spin', onPress: spinNow, isDisabled: isSpinning }}
      isMoving={isSpinning}
      expiresAt={spin.expiresAt}
      onClose={onClose}
    >
      <FortuneWheel
        isSpinning={isSpinning}
        handleSpinningEnd={() => setHasStopped(true)}
        options={{
          rewards: segmentsOf(pool, isTestUser, texts),
          winner: state.claim && winnerIn(pool, state.claim),
          knobSource: rewardImages.fortuneWheelKnob,
          logoSource: isEventLive ? eventImages.wowSmIcon : undefined,
          colors: isEventLive ? WOW_FORTUNE_WHEEL_SEGMENT_COLORS : undefined,
        }}
      />
    </SurpriseSheet>
  );
}
