/*
 * Puts together the page that shows one withdrawal and keeps it up to date. The route gives the
 * withdrawal as it was opened; useFollowedWithdrawal looks up its listed state, and the progress
 * and age from there feed the header, the status card and the countdown. A change of progress also
 * reads the balance again. Support is either the help center entry or a row that opens
 * WithdrawalSupportModal, depending on one setting. The opening is reported once, with the data
 * from the route.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet } from 'react-native';
import { useBackWhileFocused } from '@/components/header/useBackWhileFocused';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { HELP_CENTER_ENTRY_FLOW, HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ACCOUNT_TYPE, NAVIGATION_SOURCE } from '@/constants/payments';
import { ROUTES } from '@/constants/routes';
import { MILLISEC_IN_A_MIN, TIMER_60_SECS } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserGamesRecommendation, getUserSummary } from '@/core/api/userApi';
import { serverNow } from '@/foundation/serverClock';
import { useCountdown } from '@/foundation/useCountdown';
import { RecommendedGames } from '@/lobby/RecommendedGames';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { withdrawalIcons } from '@/ui/images/appImages';
import { depositImages } from '@/ui/images/depositImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { isHelpCenterEnabled } from '@/utils/isHelpCenterEnabled';
import { EntryPointSupport } from '../../EntryPointSupport';
import { WithdrawalTxnDetailsCard } from '../../WithdrawalTxnDetailsCard';
import { WithdrawalTxnStatusCard } from '../../WithdrawalTxnStatusCard';
import type { WithdrawalTransaction } from '../../walletRecords';
import { isUpiAccount } from '../payoutAccounts';
import { useWithdrawerFacts } from '../useWithdrawerFacts';
import { StatusHeader } from './StatusHeader';
import { useFollowedWithdrawal } from './useFollowedWithdrawal';
import { WithdrawalSupportModal } from './WithdrawalSupportModal';

const textKeys = {
  balance: 'AddCash.PaymentSuccess.WalletBalance',
  support: 'WelcomeScreen.Text.CustSupport.Heading',
} as const;

const { MixPanel } = ANALYTIC_EVENTS;

/** The minute after a withdrawal was placed; one that is opened from a list may have used some of it. */
function useFirstMinute(age: number, isFromList: boolean): number {
  // The end is fixed on the first render, so later ages do not move it. Opened from the list at an
  // age of 20,400 ms, the rounding gives 20 and the end lies 40 seconds ahead. Any other source,
  // or an age outside the minute, gets the full 60 seconds; StatusHeader does not show the count
  // for a withdrawal older than that.
  const [end] = useState(() => {
    const used = isFromList && age > 0 && age < MILLISEC_IN_A_MIN ? Math.round(age / 1000) : 0;
    return serverNow() + (TIMER_60_SECS - used) * 1000;
  });
  return useCountdown(end);
}

/** Where one withdrawal stands; follows it until it has ended. */
export function WithdrawalTxnDetails() {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  const openLobbyTab = useOpenLobbyTab();
  const texts = useResourceController(textKeys);
  const { transactionDetails: opened, source } =
    useScreenParameters<typeof ROUTES.WithdrawalTxnDetails>();
  // Has to run before useFirstMinute, which takes its age. listed is undefined when the list holds
  // other withdrawals but not this one.
  const { listed, progress, age, expectedBy } = useFollowedWithdrawal(opened);
  // The empty object lets the header, the cards and the modal read fields without a check; each
  // field is then undefined.
  const withdrawal: Partial<WithdrawalTransaction> = listed ?? {};
  const isFromList = source === NAVIGATION_SOURCE.txnComponent;
  // Serves twice: the header shows the number, and the modal takes a count above 0 as the sign of
  // a new withdrawal, though only when the page was not opened from the list.
  const secondsLeft = useFirstMinute(age, isFromList);
  const hasHelpCenter = useAppSelector(isHelpCenterEnabled);
  const [isSupportOpen, setIsSupportOpen] = useState(false);
  const hideSupport = () => setIsSupportOpen(false);

  // Back leads to the WithdrawCash route whatever screen came before, as long as this page has the
  // focus.
  useBackWhileFocused(() => openScreen(ROUTES.WithdrawCash));
  // The recommendations are an extra, so a failed request for them is dropped without a word to
  // the player.
  useEffect(() => {
    dispatch(getUserGamesRecommendation('', 0)).catch(noop);
  }, [dispatch]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a withdrawal that fails brings its money back.
  useEffect(() => void dispatch(getUserSummary()), [dispatch, progress]);
  // Takes the withdrawal from the route and not the listed one, so the report tells the status
  // with which the page was opened.
  useReportOpening(opened ?? {}, source);

  return (
    <FullScreenGradient>
      <StatusHeader
        amount={withdrawal.amount}
        progress={progress}
        age={age}
        secondsLeft={secondsLeft}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <WithdrawalTxnStatusCard
          transactionDetails={withdrawal}
          txnTimeDifference={age}
          expectedDateForWithdrawal={expectedBy}
        />
        <WithdrawalTxnDetailsCard transactionDetails={withdrawal} />
        {hasHelpCenter ? (
          <EntryPointSupport
            issue={HELP_CENTER_ISSUE_TYPES.withdrawals}
            source={HELP_CENTER_ENTRY_FLOW.wallet}
            transactionDetails={listed}
          />
        ) : null}
        <LinkRow
          icon={depositImages.walletIcon}
          text={texts.balance}
          onPress={() => openScreen(ROUTES.Lobby)}
        />
        {hasHelpCenter ? null : (
          <LinkRow
            icon={depositImages.supportIcon}
            text={texts.support}
            onPress={() => {
              // The sheet is hidden again through hideSupport, which its close button and its main
              // button both reach as hideModal.
              setIsSupportOpen(true);
              tellMixPanel(MixPanel.WithdrawalRequestContactSupportCTAClicked, {
                status: withdrawal.status,
              });
            }}
          />
        )}
        <RecommendedGames
          onViewAllGamesPress={() => openLobbyTab(LOBBY_TAB_INDEXES.games)}
          amount={0}
        />
      </ScrollView>
      <WithdrawalSupportModal
        isVisible={isSupportOpen}
        hideModal={hideSupport}
        transactionDetails={withdrawal}
        isTimerRunning={secondsLeft > 0 && !isFromList}
      />
    </FullScreenGradient>
  );
}

function useReportOpening(
  { status, accountNumber, amount }: Partial<WithdrawalTransaction>,
  source?: string,
) {
  const player = useWithdrawerFacts();
  // The amount stands after the spread of player, so a field of the same name in there cannot
  // replace the amount of this withdrawal.
  const report = useEffectEvent(() =>
    tellMixPanel(MixPanel.WithdrawalRequestDetailScreenLoaded, {
      status,
      trigger: source,
      paymentMethodType: isUpiAccount(accountNumber) ? ACCOUNT_TYPE.upi : ACCOUNT_TYPE.bank,
      ...player,
      amount,
    }),
  );
  // The empty dependency list makes this run on mount alone; a refresh that changes the status
  // sends no second report. The values come through the effect event and so need not be listed.
  useEffect(() => report(), []);
}

interface LinkRowProps {
  icon: ImageSourcePropType;
  text: string;
  onPress: () => void;
}

/**
 * The whole row is one button. The text takes the free width, which pushes the arrow to the far
 * edge however short the text is.
 */
const LinkRow = ({ icon, text, onPress }: LinkRowProps) => (
  <TouchableView accessibilityRole="button" onPress={onPress} style={styles.link}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.linkText}>{text}</Text>
    <Image source={withdrawalIcons.rightArrowRoundWhite} style={styles.icon} />
  </TouchableView>
);

/**
 * The page has no top padding of its own, because StatusHeader above it already leaves SIZES.s_16
 * below its content.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.s_12, padding: SIZES.s_16, paddingTop: 0, paddingBottom: SIZES.s_24 },
  link: {
    minHeight: SIZES.s_52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  icon: { width: SIZES.s_24, height: SIZES.s_24, resizeMode: 'contain' },
  linkText: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
});
