import { VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { lookUp } from '@/foundation/lookUp';
import { ScratchCardLockedModal } from './ScratchCardLockedModal';
import { ScratchCardModal } from './ScratchCardModal';
import { ScratchCardsDetailsModal } from './ScratchCardsDetailsModal';
import { hasExpired } from './surpriseOrder';
import { reportSurprise } from './surprises/surpriseReports';
import type { VariableReward } from './variableRewardsRecords';

const { ACTIVE, CLAIMED, LOCKED, MISSED } = VARIABLE_REWARD_STATE;

const views = {
  [ACTIVE]: 'ViewActiveScratchCard',
  [CLAIMED]: 'ViewClaimedScratchCard',
  [MISSED]: 'ViewMissedScratchCard',
} as const;

/** Tells that the player has opened a card; of one that is locked nothing is told. */
export function reportCardView({ state }: VariableReward, fromScreen: string): void {
  const view = lookUp(views, state);
  if (view) reportSurprise(view, { fromScreen });
}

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
  if (card.state === ACTIVE) return <ScratchCardModal {...modal} />;
  if (card.state === LOCKED) return <ScratchCardLockedModal {...modal} />;
  return (
    <ScratchCardsDetailsModal
      data={card}
      isVisible={isVisible}
      type={card.state}
      handleClose={onClose}
    />
  );
}
