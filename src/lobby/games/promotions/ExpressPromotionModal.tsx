/*
 * Shows the express promotion when the popup arbitration gives it its turn, and moves the player
 * to the single deal tab when it closes. The button in the content and the modal's own close
 * handler are given the same function, so both ways out end on that tab.
 */
import { EXPRESS_TABS } from '@/constants/lobby';
import { PROMOTIONS_MODAL_TYPES } from '@/constants/tooltips';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useArbitratedPopup } from '@/overlays/tooltips/useArbitratedPopup';
import { useAppDispatch } from '@/store';
import { EXPRESS_PROMOTION_GRADIENT } from '@/ui/theme';
import { setCurrentMaxDeals } from '../../lobbyActions';
import { useIsInSight } from '../useIsInSight';
import { ExpressPromotions } from './ExpressPromotions';
import { PromotionsModal } from './PromotionsModal';

/** Introduces the games of a single deal, and leads to them however it is closed. */
export function ExpressPromotionModal() {
  const dispatch = useAppDispatch();
  // The cause is constantly true, so this component sets no condition of its own beyond being in
  // sight.
  const { isVisible, close } = useArbitratedPopup(PROMOTIONS_MODAL_TYPES.expressPromotions, {
    hasCause: true,
    isInSight: useIsInSight(),
    onShown: () => tellCleverTap(ANALYTIC_EVENTS.CleverTap.ExpressPromotionsModalSeen),
  });
  // Selects the tab before closing. The dispatch is not awaited, so the popup does not wait for
  // it.
  const leadOn = () => {
    void dispatch(setCurrentMaxDeals(EXPRESS_TABS.deal1));
    close();
  };
  return (
    <PromotionsModal
      isVisible={isVisible}
      handleClose={leadOn}
      linearGradient={EXPRESS_PROMOTION_GRADIENT}
    >
      <ExpressPromotions handleModalClose={leadOn} />
    </PromotionsModal>
  );
}
