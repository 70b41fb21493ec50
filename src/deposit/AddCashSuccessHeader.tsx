/*
 * Draws the header with a close button that opens the lobby, asks for the user's bonus and
 * referral progress again, and reports the closing to analytics.
 */
import { HeaderBar, HeaderCloseButton } from '@/components/header/HeaderBar';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { getReferralProgress } from '@/referral/referralApi';
import { getUserBonus } from '@/rewards/rewardsApi';
import { useAppDispatch } from '@/store';
import { SIZES } from '@/ui/theme';

/** Leads back to the lobby, where the deposit may have brought a bonus. */
export function AddCashSuccessHeader({ title }: { title: string }) {
  const openScreen = useOpenScreen();
  const dispatch = useAppDispatch();
  const close = () => {
    // The lobby opens first, so the player doesn't wait for the two requests below.
    openScreen(ROUTES.Lobby);
    // Neither request is awaited; whatever they bring reaches the screens through the store.
    void dispatch(getUserBonus());
    void dispatch(getReferralProgress());
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.NEW_PAYMENT_SUCCESS, {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.CloseAddCashSuccess,
    });
  };
  return (
    <HeaderBar title={title}>
      <HeaderCloseButton size={SIZES.s_24} onPress={close} />
    </HeaderBar>
  );
}
