import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { RewardType } from '@/constants/common';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { getUserAnalyticsData, getUserSummary } from '@/core/actions/userActions';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { appImages, LobbyImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { roundFee } from '@/utils/money';
import { spacedRupees } from '../amounts';
import { useRewardsLink } from '../useRewardsLink';
import { WalletFrame, WalletHeading } from '../WalletFrame';
import { WalletItem } from '../WalletItem';
import { KycForWithdrawalModal } from './KycForWithdrawalModal';
import { Surprises } from './Surprises';
import { useBalances } from './useBalances';
import { useMoneyRoads } from './useMoneyRoads';
import { useSurpriseCounts } from './useSurpriseCounts';
import { WalletInfoModal } from './WalletInfoModal';

const textKeys = {
  balance: 'WalletScreen.Text.Balance',
  cashBalance: 'WalletScreen.Text.CashBalance',
  viewStatement: 'WalletScreen.BtnText.ViewStatement',
  deposit: 'WalletScreen.Text.DepositCash',
  addCash: 'LobbyScreen.Button.AddCash',
  winnings: 'WalletScreen.Text.Winnings',
  withdraw: 'WithdrawScreen.Form.WithdrawBtnTxt',
  leastWithdrawal: 'WalletScreen.Text.minWithdrawAmount',
  freeWithdrawals: 'WalletScreen.Text.WithdrawalsMessage',
  rewards: 'WalletScreen.Text.Rewards',
  tickets: 'WalletScreen.Text.Tickets',
  viewTickets: 'WalletScreen.BtnText.ViewTickets',
  surprises: 'WalletScreen.Text.Surprises',
  practice: 'WalletScreen.Text.PracticeGame',
  practiceChips: 'WalletScreen.Text.PracticeChips',
} as const;

const bonusTextKeys = {
  label: 'WalletScreen.Text.BonusBalance',
  view: 'WalletScreen.BtnText.ViewBonus',
  info: 'WalletScreen.Text.InfoBar',
} as const;
const ruvaRozoTextKeys = {
  label: 'WalletScreen.Text.RuvaRozoBalance',
  view: 'WalletScreen.BtnText.ViewRuvaRozo',
  info: 'WalletScreen.Text.InfoBarRuvaRozo',
} as const;

const { recordEvent } = analyticManager.CleverTapEvents;
const { recordEventMixPanel } = analyticManager.MixPanelEvents;
const { walletScreen } = ANALYTIC_EVENTS.CleverTap;
const { MixPanel } = ANALYTIC_EVENTS;
const linkedRewards = [RewardType.TICKETS, RewardType.BONUS];

/** What the player owns, and the ways to add, withdraw and look back. */
export function WalletHome() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const texts = useResourceController(textKeys);
  const isTestUser = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.experimentData?.isTestUser,
  );
  const rewardTexts = useResourceController(isTestUser ? ruvaRozoTextKeys : bonusTextKeys);
  const isTabOpen = useAppSelector(
    (state) => state.lobbyReducer.currentLobbyTab === LOBBY_TAB_INDEXES.wallet,
  );
  const isInSight = useIsFocused() && isTabOpen;
  const balances = useBalances();
  const { total, deposit, winnings, bonus, tickets, practiceChips } = balances;
  const { scratchCards, spins } = useSurpriseCounts(isTabOpen);
  const { withdraw, addCash, obstacle, clearObstacle } = useMoneyRoads(total);
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  useRewardsLink(linkedRewards);

  useEffect(() => void dispatch(getUserSummary()), [dispatch]);
  useEffect(() => {
    if (isTabOpen) dispatch(getUserAnalyticsData()).catch(noop);
  }, [isTabOpen, dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reported as it is when the wallet comes into sight.
  useEffect(() => {
    if (!isInSight) return;
    recordEventMixPanel(MixPanel.WalletScreenLoad, {
      winningsBalance: winnings,
      depositeBalance: roundFee(deposit),
      ruvaRozoBalance: roundFee(bonus),
      tickets,
      scratchCards,
      spinRewards: spins,
      practiceChips: roundFee(practiceChips),
    });
  }, [isInSight]);

  const viewStatement = () => {
    recordEvent(walletScreen, { toScreen: 'View Statement' });
    recordEventMixPanel(MixPanel.ViewStatementClicked, { walletBalance: total });
    openScreen(ROUTES.AccountStatement, { total });
  };
  const viewBonus = () => {
    recordEvent(walletScreen, { toScreen: 'View bonus' });
    const report = { walletBalance: total, ruvaRozoBalance: bonus };
    recordEventMixPanel(MixPanel.ViewRuvaRozoClicked, report);
    openScreen(ROUTES.RewardsHistory, { rewardsType: RewardType.BONUS });
  };
  const viewTickets = () => {
    recordEvent(walletScreen, { toScreen: 'View Tickets' });
    recordEventMixPanel(MixPanel.ViewTicketsClicked, { tickets });
    openScreen(ROUTES.RewardsHistory, { rewardsType: RewardType.TICKETS });
  };
  const explain = () => {
    setIsInfoOpen(true);
    recordEventMixPanel(MixPanel.KnowHowWalletClicked);
  };
  return (
    <WalletFrame>
      <WalletHeading text={texts.balance} />
      <WalletItem
        iconName="wallet-coins"
        labelText={texts.cashBalance}
        amount={spacedRupees(total)}
        btnText={texts.viewStatement}
        buttonGradient
        btnHandler={viewStatement}
      />
      <WalletItem
        iconName="wallet-deposit"
        labelText={texts.deposit}
        amount={spacedRupees(deposit)}
        btnText={texts.addCash}
        buttonprimary
        btnHandler={addCash}
      />
      <WalletItem
        iconName="wallet-withdraw"
        labelText={texts.winnings}
        amount={spacedRupees(winnings)}
        btnText={texts.withdraw}
        buttonprimary
        btnHandler={withdraw}
        btnSubText={texts.leastWithdrawal}
        itemContent={freeWithdrawals(texts.freeWithdrawals)}
      />
      <WalletHeading text={texts.rewards} />
      <WalletItem
        iconName="bonus"
        pngIcon
        pngSrc={isTestUser ? LobbyImages.ruvaRozo : LobbyImages.bonus}
        labelText={rewardTexts.label}
        amount={spacedRupees(bonus)}
        btnText={rewardTexts.view}
        buttonGradient
        btnHandler={viewBonus}
      />
      <WalletItem
        iconName="tickets"
        pngIcon
        pngSrc={appImages.tournamentTicketIconWithShine}
        labelText={texts.tickets}
        amount={String(tickets)}
        btnText={texts.viewTickets}
        buttonGradient
        btnHandler={viewTickets}
      />
      <WalletHeading text={texts.surprises} />
      <Surprises scratchCards={scratchCards} spins={spins} />
      <WalletHeading text={texts.practice} />
      <WalletItem
        iconName="green-gem-icon"
        labelText={texts.practiceChips}
        amount={roundFee(practiceChips)}
      />
      <TouchableView accessibilityRole="button" onPress={explain} style={styles.info}>
        <SvgIcons.InfoRounded width={SIZES.s_16} />
        <Text style={styles.infoText}>{rewardTexts.info}</Text>
      </TouchableView>
      <WalletInfoModal
        isVisible={isInfoOpen}
        isTestUser={isTestUser}
        handleClose={() => setIsInfoOpen(false)}
      />
      <KycForWithdrawalModal obstacle={obstacle} handleClose={clearObstacle} />
    </WalletFrame>
  );
}

const freeWithdrawals = (labelText: string) => [
  { icon: { iconName: 'green-tick-icon' }, labelText },
];

const styles = StyleSheet.create({
  info: {
    minHeight: SIZES.s_40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_8,
    marginTop: SIZES.s_4,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.blackWithOpacity24,
  },
  infoText: { flexShrink: 1, color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
});
