/*
 * Gathers what a deposit has earned into one horizontal row and opens the details of a benefit
 * when its tile is pressed. Benefits come from useBenefits and scratch cards from useOrderCards,
 * while the daily reward is read from the pack. A press stores the key of the benefit, reports it,
 * and lets the sheet look the details up again at each render. The daily tile leads straight to a
 * lobby tab and the event tile to its own screen, without a sheet.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { WOW_BENEFIT_ADD_CASH_COUNT, WOW_STATES } from '@/constants/wow';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { depositImages } from '@/ui/images/depositImages';
import { eventImages } from '@/ui/images/eventImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES, WOW_BENEFIT_CARD_BG } from '@/ui/theme';
import type { AddCashPack } from '../depositRecords';
import { BenefitSheet } from './BenefitSheet';
import { BenefitTile, RewardTile } from './BenefitTile';
import { OrderCards } from './OrderCards';
import type { PaidDeposit } from './paidDeposit';
import { recordSuccess } from './successReports';
import { type Benefit, useBenefits } from './useBenefits';
import { useOrderCards } from './useOrderCards';

const textKeys = {
  header: 'AddCash.PaymentSuccess.RewardReceived',
  daily: 'AddCash.PackSelection.DailyRewards',
  unlocked: 'AddCash.WowBenefit.Unlocked',
  knowMore: 'AddCash.WowBenefit.KnowMore',
} as const;

const { MixPanel } = ANALYTIC_EVENTS;
const { BonusCard, ExtraCashCard, TicketsCard } = ANALYTIC_EVENTS_ACTIONS.CleverTap;

/**
 * For each type of benefit, the event to send, the property that carries its amount or code, and
 * the action for CleverTap. The keys must match the types in BenefitDetailsItem, because open
 * looks them up without a fallback.
 */
const reports = {
  BONUS: { event: MixPanel.addCashBonusViewClicked, field: 'bonus', action: BonusCard },
  CASHBACK: {
    event: MixPanel.addCashExtraCashViewClicked,
    field: 'extraCash',
    action: ExtraCashCard,
  },
  TICKETS: {
    event: MixPanel.addCashTournamentTicketViewClicked,
    field: 'tournamentTicketCode',
    action: TicketsCard,
  },
} as const;

interface RewardsRowProps {
  deposit: PaidDeposit;
  pack?: AddCashPack;
  /**
   * Holds back the scratch cards only; the other tiles are shown meanwhile.
   */
  isLoading: boolean;
  /** What all reports of this screen tell. */
  reported: Record<string, unknown>;
}

/** All that a deposit has earned, side by side. */
export function RewardsRow({ deposit, pack, isLoading, reported }: RewardsRowProps) {
  const texts = useResourceController(textKeys);
  const openLobbyTab = useOpenLobbyTab();
  // This hook remembers the offers and reward records it finds at the first render, so the row
  // should be mounted anew for another deposit rather than given new props.
  const benefits = useBenefits(deposit, pack);
  const cards = useOrderCards(deposit.orderId);
  // Only the key is kept, not the benefit. An expiry date or balance that arrives while the sheet
  // is open therefore shows up in it, where a stored copy would stay old.
  const [opened, setOpened] = useState('');
  // Kept apart from the key so that closing leaves the item in place and the sheet does not lose
  // its content while it goes away.
  const [isOpen, setIsOpen] = useState(false);

  const open = ({ key, details }: Benefit) => {
    setOpened(key);
    setIsOpen(true);
    // Tickets earned by the way of paying carry no reportedAs. Their sheet still opens, because
    // the state was set above, but no report is sent.
    if (details.reportedAs === undefined) return;
    const { event, field, action } = reports[details.type];
    // Extra cash of 10, for example, is sent as extraCash: 10 beside the properties shared by the
    // whole screen.
    tellMixPanel(event, { ...reported, [field]: details.reportedAs });
    recordSuccess({ action });
  };
  const openDailyRewards = () => {
    recordSuccess({ toScreen: 'Earn Money' });
    openLobbyTab(LOBBY_TAB_INDEXES.earnMoney);
  };
  // A missing pack, daily reward or amount counts as 0, which leaves out the tile.
  const daily = pack?.dailyReward?.rewardAmount ?? 0;
  // Decides about the header alone, so that it does not stand over an empty row. The event tile is
  // not counted, as it settles for itself whether to appear.
  const hasEarned = benefits.length > 0 || cards.all.length > 0 || daily > 0;
  return (
    <>
      {hasEarned ? (
        <Text weight="bold" accessibilityRole="header" style={styles.header}>
          {texts.header}
        </Text>
      ) : null}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.toEdges}
        contentContainerStyle={styles.row}
      >
        <WowTile />
        {isLoading ? null : <OrderCards cards={cards} reported={reported} />}
        {benefits.map((benefit) => (
          <BenefitTile
            key={benefit.key}
            icon={benefit.details.icon}
            amount={benefit.details.amount}
            label={benefit.label}
            onPress={() => open(benefit)}
          />
        ))}
        {daily > 0 ? (
          <BenefitTile
            icon={depositImages.unlockDailyRewardPack}
            amount={daily}
            label={texts.daily}
            onPress={openDailyRewards}
          />
        ) : null}
      </ScrollView>
      <BenefitSheet
        item={benefits.find(({ key }) => key === opened)?.details}
        isVisible={isOpen}
        handleClose={() => setIsOpen(false)}
      />
    </>
  );
}

/** The big event has opened for a player with their first deposit. */
function WowTile() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  // Both must hold: the event is in the expected state and the number of deposits is exactly the
  // one that unlocks it, so a further deposit hides the tile again. The selector yields a boolean,
  // and the tile renders anew only when that answer changes.
  const isUnlocked = useAppSelector(
    ({ wowStateReducer, userSummaryReducer }) =>
      wowStateReducer.wowState.wowState === WOW_STATES.nonAddCashWow &&
      userSummaryReducer.userSummary.realChips.addCashCount === WOW_BENEFIT_ADD_CASH_COUNT,
  );
  if (!isUnlocked) return null;
  const open = () => {
    openScreen(ROUTES.WOW);
    tellMixPanel(MixPanel.WOWBenefitCardClicked);
  };
  return (
    <RewardTile colors={WOW_BENEFIT_CARD_BG} onPress={open}>
      <View style={styles.unlocked}>
        <Image source={appImages.whiteTickGreenBg} style={styles.tick} />
        <Text style={styles.unlockedText}>{texts.unlocked}</Text>
      </View>
      <Image source={eventImages.wowLogo} style={styles.wow} resizeMode="contain" />
      <Text style={styles.knowMore}>{texts.knowMore}</Text>
    </RewardTile>
  );
}

const styles = StyleSheet.create({
  header: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_12,
    textTransform: 'uppercase',
  },
  // What is cut off there shows that there is more.
  toEdges: { marginHorizontal: -SIZES.s_16 },
  row: { gap: SIZES.s_8, paddingHorizontal: SIZES.s_16 },
  unlocked: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_4,
    paddingHorizontal: SIZES.s_8,
    paddingVertical: SIZES.s_4,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.white,
  },
  tick: { width: SIZES.s_12, height: SIZES.s_12 },
  unlockedText: {
    color: COLORS.support3,
    fontSize: readable(SIZES.s_10),
    textTransform: 'uppercase',
  },
  wow: { width: SIZES.s_110, height: SIZES.s_40 },
  knowMore: { color: COLORS.white, fontSize: readable(SIZES.s_10), textTransform: 'uppercase' },
});
