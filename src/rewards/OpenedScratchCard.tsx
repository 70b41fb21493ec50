import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { ScratchCardLockedModal } from './ScratchCardLockedModal';
import { ScratchCardModal } from './ScratchCardModal';
import { ScratchCardsDetailsModal } from './ScratchCardsDetailsModal';
import { hasExpired } from './surpriseOrder';
import type { VariableReward } from './variableRewardsRecords';

/** A card as it stood when the player opened it: it is not taken away under the finger. */
export interface Opened {
  card: VariableReward;
  isTooLate: boolean;
}

export const openCard = (card: VariableReward): Opened => ({ card, isTooLate: hasExpired(card) });

interface OpenedScratchCardProps {
  opened: Opened;
  isVisible: boolean;
  onClose: () => void;
}

/** What there is to do or to read about a scratch card. */
export function OpenedScratchCard({
  opened: { card, isTooLate },
  isVisible,
  onClose,
}: OpenedScratchCardProps) {
  const modal = { modalData: card, isVisible, onClose };
  if (isTooLate) return <ScratchCardLockedModal {...modal} hasCardExpired />;
  if (card.state === VARIABLE_REWARD_STATE.ACTIVE) return <ScratchCardModal {...modal} />;
  if (card.state === VARIABLE_REWARD_STATE.LOCKED) return <ScratchCardLockedModal {...modal} />;
  return (
    <ScratchCardsDetailsModal
      data={card}
      isVisible={isVisible}
      type={card.state}
      handleClose={onClose}
    />
  );
}
