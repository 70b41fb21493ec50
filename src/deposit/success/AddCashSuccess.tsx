/*
 * Shows the result of a deposit from its route parameters and offers ways on to the games, the
 * wallet and support. On mount it announces the sum and reports the deposit once, while
 * `useSuccessRefresh` supplies the loading state that the mark and the reward parts share. Going
 * to the games, by button or by back, also resets the order and transaction; the wallet and
 * support ways only report and navigate.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useBackWhileFocused } from '@/components/header/useBackWhileFocused';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { useScreenParameters } from '@/components/useScreenParameters';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import {
  ANALYTIC_EVENTS,
  ANALYTIC_EVENTS_ACTIONS,
  NAVIGATION_SCREENS,
} from '@/core/analytics/events';
import { crashReporter } from '@/core/services/crashReporter';
import { setCurrentGamesTab } from '@/lobby/lobbyActions';
import { RecommendedGames } from '@/lobby/RecommendedGames';
import { useResourceController } from '@/locale';
import { announce } from '@/platform/announcer';
import { getReferralProgress } from '@/referral/referralApi';
import { getUserBonus } from '@/rewards/rewardsApi';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { withdrawalIcons } from '@/ui/images/appImages';
import { depositImages } from '@/ui/images/depositImages';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import { resetOrder, resetTransaction } from '../depositApi';
import { RewardsRow } from './RewardsRow';
import { SecuredCard } from './SecuredCard';
import { recordSuccess, reportDeposit } from './successReports';
import { useSuccessRefresh } from './useSuccessRefresh';

const textKeys = {
  added: 'AddCash.PaymentSuccess.Message',
  secured: 'AddCash.SecurityUpgrade.Message',
  wallet: 'AddCash.PaymentSuccess.WalletBalance',
  support: 'WelcomeScreen.Text.CustSupport.Heading',
} as const;

const { AddCashViewGamesCTA, AddCashViewWalletCTA, AddCashCustomerSupportCTA } =
  ANALYTIC_EVENTS.MixPanel;

/** The end of a deposit: what was added and earned, and the ways on. */
export function AddCashSuccess() {
  const deposit = useScreenParameters<typeof ROUTES.PaymentSuccess>();
  // The two flags work separately: `isTokenised` picks the message, `isTokenizationFlow` decides
  // whether the secured card section appears.
  const { amount, promotionCode, isTokenizationFlow, isTokenised } = deposit;
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const openLobbyTab = useOpenLobbyTab();
  const goToLobby = useGoToLobby();
  const isLoading = useSuccessRefresh();
  const addCashPromoApplied = useAppSelector(
    (state) => state.WalletReducer.addCashOfferIdReducer.offerId,
  );
  // The check for a non-empty `promoCode` matters: without it a pack lacking a code would match a
  // deposit lacking one, as undefined equals undefined.
  const pack = useAppSelector(({ paymentReducer }) =>
    paymentReducer.packs.data.packs?.find(
      ({ promoCode }) => promoCode && promoCode === promotionCode,
    ),
  );
  // The same text is displayed and announced, so both state the same rounded amount.
  const sum = `₹ ${roundFee(amount)}`;
  const message = isTokenised ? texts.secured : texts.added;
  // An effect event sees the values of the latest render without being a dependency, so a pack or
  // text that changes later cannot announce or report the deposit a second time.
  const report = useEffectEvent(() => {
    announce(`${sum} ${message}`);
    void reportDeposit(deposit);
    // A deposit without a code has no pack to find, so just a code that matches none of the packs
    // in the store is worth a message.
    if (pack || !promotionCode) return;
    crashReporter.captureMessage('Incorrect promocode passed to payment success screen');
  });
  useEffect(() => report(), []);
  // Back takes the same way as the games button, so the payment is closed instead of its earlier
  // screens being shown again.
  useBackWhileFocused(goToLobby);

  // Shared by the reports of this screen and by `RewardsRow`, so they all carry the same amount
  // and offer.
  const reported = { addCashValue: amount, addCashPromoApplied };
  const openWallet = () => {
    tellMixPanel(AddCashViewWalletCTA, reported);
    recordSuccess({ toScreen: NAVIGATION_SCREENS[ROUTES.WalletHome] });
    openLobbyTab(LOBBY_TAB_INDEXES.wallet);
  };
  const openSupport = () => {
    tellMixPanel(AddCashCustomerSupportCTA, reported);
    recordSuccess({ toScreen: NAVIGATION_SCREENS[ROUTES.Support] });
    openScreen(ROUTES.Support);
  };
  // `isZeroBenefitsReceived` compares the pack's worth with its price. A pack of 500 worth 550
  // gives false; a pack without `worth` falls back to its amount and gives true, and so does
  // having no pack, where both sides are undefined.
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.top}>
          <View style={styles.mark}>
            {isLoading ? <Spinner /> : <SvgIcons.BigGreenTick width={SIZES.s_60} />}
          </View>
          <Text style={styles.amount}>{sum}</Text>
          <Text accessibilityRole="header" style={styles.message}>
            {message}
          </Text>
        </View>
        <RewardsRow deposit={deposit} pack={pack} isLoading={isLoading} reported={reported} />
        {isTokenizationFlow ? <SecuredCard deposit={deposit} isLoading={isLoading} /> : null}
        <RecommendedGames
          onViewAllGamesPress={() => {
            // Reported here and not in `goToLobby`, because back uses that function too and is no
            // press of this button.
            tellMixPanel(AddCashViewGamesCTA, reported);
            goToLobby();
          }}
          isZeroBenefitsReceived={(pack?.worth ?? pack?.amount) === pack?.amount}
          amount={Number(amount)}
        />
        <WayOn icon={depositImages.walletIcon} title={texts.wallet} onPress={openWallet} />
        <WayOn icon={depositImages.supportIcon} title={texts.support} onPress={openSupport} />
      </ScrollView>
    </FullScreenGradient>
  );
}

/** Closes the payment, and shows the games. */
function useGoToLobby(): () => void {
  // None of the requests is awaited, so the lobby opens at once, whatever they bring. The games
  // list is set to its first tab before the lobby tab is opened.
  const dispatch = useAppDispatch();
  const openLobbyTab = useOpenLobbyTab();
  return () => {
    void dispatch(resetTransaction());
    void dispatch(resetOrder());
    void dispatch(getReferralProgress());
    void dispatch(getUserBonus());
    void dispatch(setCurrentGamesTab(0));
    recordSuccess({ action: ANALYTIC_EVENTS_ACTIONS.CleverTap.ViewAllGames });
    openLobbyTab(LOBBY_TAB_INDEXES.games);
  };
}

interface WayOnProps {
  icon: ImageSourcePropType;
  title: string;
  onPress: () => void;
}

/**
 * One row that leads on from this screen. Reporting and navigation belong to the `onPress` it is
 * given.
 */
const WayOn = ({ icon, title, onPress }: WayOnProps) => (
  <TouchableView accessibilityRole="button" onPress={onPress} style={styles.way}>
    <Image source={icon} style={styles.wayIcon} resizeMode="contain" />
    <Text style={styles.wayTitle}>{title}</Text>
    <Image
      source={withdrawalIcons.rightArrowRoundWhite}
      style={styles.wayArrow}
      resizeMode="contain"
    />
  </TouchableView>
);

/**
 * `mark` has a fixed size, so the sum and message below stay in place when the tick replaces the
 * spinner.
 */
const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16, paddingBottom: SIZES.s_24 },
  top: { alignItems: 'center', gap: SIZES.s_4, paddingVertical: SIZES.s_8 },
  mark: { width: SIZES.s_60, height: SIZES.s_60 },
  amount: { marginTop: SIZES.s_8, color: COLORS.white, fontSize: SIZES.s_32 },
  message: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14 },
  way: {
    minHeight: SIZES.s_56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_16,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  wayIcon: { width: SIZES.s_24, height: SIZES.s_24 },
  wayTitle: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  wayArrow: { width: SIZES.s_20, height: SIZES.s_20 },
});
