/*
 * Shows the bonus and the tickets as two rows, each leading to the rewards history opened at its
 * own kind of reward. For test users the first row has another label, button text and picture,
 * while its amount, its handler and its reports stay the same. Tickets are a plain count, so they
 * are formatted without the rupee sign.
 */
import { useOpenScreen } from '@/components/useOpenScreen';
import { RewardType } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { roundFee } from '@/utils/money';
import { spacedRupees } from '../amounts';
import { WalletItem } from '../WalletItem';
import { useBalances } from './useBalances';

const textKeys = {
  tickets: 'WalletScreen.Text.Tickets',
  viewTickets: 'WalletScreen.BtnText.ViewTickets',
} as const;
/**
 * This set and the next must have the same names, since the component reads label and view without
 * knowing which of the two was chosen.
 */
const bonusTextKeys = {
  label: 'WalletScreen.Text.BonusBalance',
  view: 'WalletScreen.BtnText.ViewBonus',
} as const;
const ruvaRozoTextKeys = {
  label: 'WalletScreen.Text.RuvaRozoBalance',
  view: 'WalletScreen.BtnText.ViewRuvaRozo',
} as const;

const { walletScreen } = ANALYTIC_EVENTS.CleverTap;
const { MixPanel } = ANALYTIC_EVENTS;

/** What the player got for playing, with the way to the history of each reward. */
export function RewardBalances({ isTestUser }: { isTestUser: boolean }) {
  const openScreen = useOpenScreen();
  const texts = useResourceController(textKeys);
  // The choice is made inside the argument so that the hook is called once on every render,
  // whoever the player is.
  const bonusTexts = useResourceController(isTestUser ? ruvaRozoTextKeys : bonusTextKeys);
  const { total, bonus, tickets } = useBalances();

  // Both kinds of player are reported under the same event and field names, so the numbers cannot
  // be told apart by name. The history opens with the type BONUS in both cases.
  const viewBonus = () => {
    tellCleverTap(walletScreen, { toScreen: 'View bonus' });
    const report = { walletBalance: total, ruvaRozoBalance: bonus };
    tellMixPanel(MixPanel.ViewRuvaRozoClicked, report);
    openScreen(ROUTES.RewardsHistory, { rewardsType: RewardType.BONUS });
  };
  // Same order as for the bonus: the two reports first, then the screen. Here the report carries
  // the number of tickets in place of balances.
  const viewTickets = () => {
    tellCleverTap(walletScreen, { toScreen: 'View Tickets' });
    tellMixPanel(MixPanel.ViewTicketsClicked, { tickets });
    openScreen(ROUTES.RewardsHistory, { rewardsType: RewardType.TICKETS });
  };
  return (
    <>
      <WalletItem
        iconName="bonus"
        pngIcon
        pngSrc={isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus}
        labelText={bonusTexts.label}
        amount={spacedRupees(bonus)}
        btnText={bonusTexts.view}
        buttonGradient
        btnHandler={viewBonus}
      />
      <WalletItem
        iconName="tickets"
        pngIcon
        pngSrc={appImages.tournamentTicketIconWithShine}
        labelText={texts.tickets}
        amount={roundFee(tickets)}
        btnText={texts.viewTickets}
        buttonGradient
        btnHandler={viewTickets}
      />
    </>
  );
}
