/*
 * Shows one earned benefit in a bottom sheet whose button leads to the place where that benefit
 * can be found. The item's type picks the button title, the analytics action and the destination
 * in one lookup, and the item itself is passed on to the details inside the sheet. Visibility
 * belongs to the parent, which must react to handleClose.
 */
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { sheetButton } from '@/ui/modals/sheetButton';
import { BenefitsDetailsModal } from './BenefitsDetailsModal';
import type { BenefitDetailsItem } from './benefitDetails';
import { recordSuccess } from './successReports';

const textKeys = {
  bonus: 'AddCash.PaymentSuccess.ViewBonus',
  ruvaRozo: 'AddCash.PaymentSuccess.ViewRuvaRozo',
  cash: 'AddCash.PaymentSuccess.EcButtonCtaText',
  tickets: 'AddCash.PaymentSuccess.ViewTickets',
} as const;

const { BonusCta, ExtraCashCta, TicketsCta } = ANALYTIC_EVENTS_ACTIONS.CleverTap;

interface BenefitSheetProps {
  item?: BenefitDetailsItem;
  isVisible: boolean;
  handleClose: () => void;
}

/** A benefit at length, with the way to where it lies now. */
export function BenefitSheet({ item, isVisible, handleClose }: BenefitSheetProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const openLobbyTab = useOpenLobbyTab();
  const isTestUser = useIsTestUser();
  // This return must stay below the hooks, since React needs the same hooks in the same order
  // whether or not an item is there.
  if (!item) return null;
  const openHistory = () => openScreen(ROUTES.RewardsHistory, { rewardsType: item.type });
  // The keys must cover the types an item can have, as the lookup below has no fallback.
  const ways = {
    BONUS: { title: isTestUser ? texts.ruvaRozo : texts.bonus, action: BonusCta, go: openHistory },
    CASHBACK: {
      title: texts.cash,
      action: ExtraCashCta,
      go: () => openLobbyTab(LOBBY_TAB_INDEXES.wallet),
    },
    TICKETS: { title: texts.tickets, action: TicketsCta, go: openHistory },
  };
  const { title, action, go } = ways[item.type];
  const leave = () => {
    // Closing comes first because the parent holds isVisible, and going elsewhere does not itself
    // turn it false.
    handleClose();
    recordSuccess({ action });
    go();
  };
  return (
    <BottomSheet {...sheetButton(title, leave)} isVisible={isVisible} handleClose={handleClose}>
      <BenefitsDetailsModal item={item} handleClose={handleClose} />
    </BottomSheet>
  );
}
