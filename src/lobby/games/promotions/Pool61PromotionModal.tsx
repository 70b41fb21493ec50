/*
 * Shows the Pool 61 promotion while the player is at that game, once the popup arbitration allows
 * it. The button and the modal's close handler both end in the same close function.
 */
import { PROMOTIONS_MODAL_TYPES } from '@/constants/tooltips';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useArbitratedPopup } from '@/overlays/tooltips/useArbitratedPopup';
import { useIsInSight } from '../useIsInSight';
import { Pool61Promotions } from './Pool61Promotions';
import { PromotionsModal } from './PromotionsModal';

/** Introduces Pool 61 to whoever comes to it. */
export function Pool61PromotionModal({ isAtPool61 }: { isAtPool61: boolean }) {
  // Being at Pool 61 is the cause, so elsewhere this popup has no claim to a turn.
  const { isVisible, close } = useArbitratedPopup(PROMOTIONS_MODAL_TYPES.pool61Promotions, {
    hasCause: isAtPool61,
    isInSight: useIsInSight(),
    onShown: () => tellCleverTap(ANALYTIC_EVENTS.CleverTap.Pool61PromotionsModalSeen),
  });
  return (
    <PromotionsModal isVisible={isVisible} handleClose={close}>
      <Pool61Promotions handleModalClose={close} />
    </PromotionsModal>
  );
}
