/*
 * Draws the balance pill of the lobby header and opens the deposit packs when it is pressed. The
 * balance goes from the store through one formatter, and the resulting text is used on screen, in
 * the accessibility label and in analytics alike. After mounting, the button also schedules an
 * early fetch for the packs screen. A press reports its events first and then navigates.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { NA } from '@/constants/common';
import { MIN_AMOUNT_TO_FLOOR } from '@/constants/limits';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { THREAD_DELAY } from '@/constants/timing';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, NAVIGATION_SCREENS } from '@/core/analytics/events';
import { PacksScreen } from '@/deposit/routes';
import { roomForHangingLetters } from '@/foundation/ui/hangingLetters';
import { useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { useAppSelector } from '@/store';
import { unknownUser } from '@/store/slices/userDefaults';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { BUTTON_GRADIENT, COLORS, readable, SIZES } from '@/ui/theme';
import { isKycVerified } from '@/utils/kycStatusHelpers';
import { roundFee } from '@/utils/money';
import { useLater } from '@/utils/useLater';

const textKeys = { addCash: 'LobbyScreen.Button.AddCash' } as const;

/**
 * Shown while the user summary has not been loaded, so that an unknown balance cannot be mistaken
 * for zero.
 */
const NO_BALANCE = '- - -';
const lobby = NAVIGATION_SCREENS[ROUTES.Lobby];
/**
 * Covers only the tabs that report a name of their own; for any other index the lookup gives
 * undefined and the caller falls back to the lobby.
 */
const screenNames: Readonly<Record<number, string>> = {
  [LOBBY_TAB_INDEXES.wallet]: NAVIGATION_SCREENS[ROUTES.WalletTab],
  [LOBBY_TAB_INDEXES.earnMoney]: NAVIGATION_SCREENS[ROUTES.EarnMoneyTab],
};

/**
 * Drops the fraction from the threshold upwards and leaves smaller balances to roundFee as they
 * are. If the threshold were 1000, then 1000.75 would become 1000, while 999.75 would keep its
 * fraction. Only undefined gives the placeholder, so a balance of 0 is shown as an amount.
 */
const formatBalance = (balance: number | undefined): string =>
  balance === undefined
    ? NO_BALANCE
    : roundFee(balance >= MIN_AMOUNT_TO_FLOOR ? Math.floor(balance) : balance);

/** Shows what the player can play with, and leads to the deposit packs. */
export function AddCashButton() {
  const texts = useResourceController(textKeys);
  const navigation = useNavigation();
  const tab = useAppSelector((state) => state.lobbyReducer.currentLobbyTab);
  // Compares by identity: the summary counts as unknown only while it is the very unknownUser
  // object, and a copy of it would pass for a real one. Formatting inside the selector makes it
  // return a string, so a change of balance that leaves the text the same causes no new render.
  const balance = useAppSelector(({ userSummaryReducer: { userSummary } }) =>
    formatBalance(userSummary === unknownUser ? undefined : userSummary.effectiveBalance),
  );

  const later = useLater();
  // Waits before fetching, so the work does not compete with the first drawing of the lobby.
  // Whatever later returns is handed to React as the effect's cleanup, so the arrow must keep
  // returning it.
  useEffect(() => later(PacksScreen.fetchAhead, THREAD_DELAY.LONG), [later]);

  // Sends three events and then navigates. The wallet balance is reported as the formatted text,
  // so it may be the placeholder or a floored amount, not the exact figure. The click names the
  // tab it came from, while the other two events name the lobby.
  const press = () => {
    const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
    tellCleverTap(CleverTap.ADDCASH, { fromScreen: lobby });
    tellMixPanel(MixPanel.AddCashClicked, {
      cta: 'LobbyHeader',
      totalDealCount: NA,
      gameType: NA,
      maxPlayersSelected: NA,
      from: screenNames[tab] ?? lobby,
      walletBalance: balance,
    });
    // Sent on the press itself, before the packs screen is opened, so it does not depend on that
    // screen having appeared.
    tellMixPanel(MixPanel.AddCashViewLoaded, {
      from: lobby,
      kycStatus: isKycVerified(),
    });
    navigation.navigate(ROUTES.Packs);
  };
  return (
    <TouchableView
      accessibilityLabel={`Add cash. Balance ₹${balance}`}
      accessibilityRole="button"
      activeOpacity={0.7}
      hitSlop={{ top: SIZES.s_6, bottom: SIZES.s_6 }}
      onPress={press}
      style={styles.pill}
    >
      <View style={styles.texts}>
        <Text weight="bold" numberOfLines={1} style={styles.caption}>
          {texts.addCash}
        </Text>
        <Text weight="bold" numberOfLines={1} style={styles.balance}>
          ₹{balance}
        </Text>
      </View>
      <Gradient colors={BUTTON_GRADIENT} style={styles.disc}>
        <View style={styles.stroke} />
        <View style={[styles.stroke, styles.upright]} />
      </Gradient>
    </TouchableView>
  );
}

/**
 * The plus sign is drawn from two equal strokes, one turned by 90 degrees. Both are positioned
 * absolutely, so they take no room in the layout and overlap at the center of the disc, which
 * centers its children. In the caption, the spread follows lineHeight and so would override it if
 * it carried the same key.
 */
const styles = StyleSheet.create({
  pill: {
    height: SIZES.s_40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingLeft: SIZES.s_14,
    paddingRight: SIZES.s_4,
    borderRadius: SIZES.s_20,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.secondary2,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  texts: { alignItems: 'flex-end' },
  caption: {
    color: COLORS.secondary1,
    fontSize: readable(SIZES.s_9),
    // Some scripts would take half as much again, and push the balance onto the border.
    lineHeight: SIZES.s_16,
    ...roomForHangingLetters(readable(SIZES.s_9)),
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  balance: { color: COLORS.white, fontSize: SIZES.s_16, lineHeight: SIZES.s_18 },
  disc: {
    width: SIZES.s_30,
    height: SIZES.s_30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_15,
  },
  stroke: {
    position: 'absolute',
    width: SIZES.s_14,
    height: SIZES.s_2,
    borderRadius: SIZES.s_1,
    backgroundColor: COLORS.primary3,
  },
  upright: { transform: [{ rotate: '90deg' }] },
});
