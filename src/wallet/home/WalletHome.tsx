/*
 * Puts the wallet together from its sections: cash, rewards, surprises, practice chips and the
 * button that explains them. The user summary is requested once on mount, and the analytics data
 * again each time the wallet tab becomes the current one. The balances are not passed down to the
 * cash and reward sections, which read them through the same hook. Each time the wallet comes into
 * sight, its contents are reported to MixPanel.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { RewardType } from '@/constants/rewards';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserAnalyticsData, getUserSummary } from '@/core/api/userApi';
import { useResourceController } from '@/locale';
import { Surprises } from '@/rewards/Surprises';
import { useSurpriseCounts } from '@/rewards/useSurpriseCounts';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { noop } from '@/utils/callbacks';
import { roundFee } from '@/utils/money';
import { useRewardsLink } from '../useRewardsLink';
import { WalletFrame, WalletHeading } from '../WalletFrame';
import { WalletItem } from '../WalletItem';
import { CashBalances } from './CashBalances';
import { RewardBalances } from './RewardBalances';
import { useBalances } from './useBalances';
import { WalletInfoButton } from './WalletInfoButton';

const textKeys = {
  balance: 'WalletScreen.Text.Balance',
  rewards: 'WalletScreen.Text.Rewards',
  surprises: 'WalletScreen.Text.Surprises',
  practice: 'WalletScreen.Text.PracticeGame',
  practiceChips: 'WalletScreen.Text.PracticeChips',
} as const;

const linkedRewards = [RewardType.TICKETS, RewardType.BONUS];

/** What the player owns, and the ways to add, withdraw and look back. */
export function WalletHome() {
  const dispatch = useAppDispatch();
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  const isTabOpen = useAppSelector(
    (state) => state.lobbyReducer.currentLobbyTab === LOBBY_TAB_INDEXES.wallet,
  );
  // The wallet can be the current tab while another screen lies over the lobby, so both conditions
  // are needed. Keep useIsFocused on the left: behind the && it would be skipped on some renders,
  // which hooks do not allow.
  const isInSight = useIsFocused() && isTabOpen;
  const { deposit, winnings, bonus, tickets, practiceChips } = useBalances();
  const { scratchCards, spins } = useSurpriseCounts(isTabOpen);
  useRewardsLink(linkedRewards);

  // void keeps the effect from returning the dispatched result, which React would take for a
  // cleanup function.
  useEffect(() => void dispatch(getUserSummary()), [dispatch]);
  useEffect(() => {
    // The data serves analytics, so a failed request is dropped silently and the next opening of
    // the tab tries again.
    if (isTabOpen) dispatch(getUserAnalyticsData()).catch(noop);
  }, [isTabOpen, dispatch]);
  // An effect event sees the values of the latest render without being a dependency. With the
  // balances as dependencies, every change of an amount would send another report.
  const report = useEffectEvent(() =>
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.WalletScreenLoad, {
      winningsBalance: winnings,
      depositeBalance: roundFee(deposit),
      ruvaRozoBalance: roundFee(bonus),
      tickets,
      scratchCards,
      spinRewards: spins,
      practiceChips: roundFee(practiceChips),
    }),
  );
  // Coming back from the statement reports again, since focus was lost in between. A balance that
  // arrives while the wallet is already in sight does not.
  useEffect(() => {
    if (isInSight) report();
  }, [isInSight]);

  return (
    <WalletFrame>
      <WalletHeading text={texts.balance} />
      <CashBalances />
      <WalletHeading text={texts.rewards} />
      <RewardBalances isTestUser={isTestUser} />
      <WalletHeading text={texts.surprises} />
      <Surprises scratchCards={scratchCards.total} spins={spins.total} fromScreen="Wallet" />
      <WalletHeading text={texts.practice} />
      <WalletItem
        iconName="green-gem-icon"
        labelText={texts.practiceChips}
        amount={roundFee(practiceChips)}
      />
      <WalletInfoButton isTestUser={isTestUser} />
    </WalletFrame>
  );
}
