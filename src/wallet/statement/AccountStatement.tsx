/*
 * Shows the player's cash, a line about their email address and the list of entries that changed
 * the cash. The balance comes from `useBalances` and is passed on to the email line only for its
 * report; the list gets no props and finds its own data. `EmailLine` refreshes the user details
 * now and on each return, and chooses between nothing, a plain note and a pressable strip.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContactLink } from '@/components/ContactLink';
import { useOpenLobbyTab } from '@/components/useOpenLobbyTab';
import { useOpenScreen } from '@/components/useOpenScreen';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { EMAIL_STATUS } from '@/constants/serverCodes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserDetails } from '@/core/api/userApi';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { roundFee } from '@/utils/money';
import { useNowAndOnReturn } from '@/utils/useNowAndOnReturn';
import { useBalances } from '../home/useBalances';
import { AccountStatementList } from './AccountStatementList';

const textKeys = {
  cashBalance: 'EarningsTab.Text.CashBalance',
  olderInvoices: 'AccountStatement.lastStatement',
  supportAddress: 'Support.Text.EmailId',
} as const;

/** The player's cash and everything that has changed it. */
export function AccountStatement() {
  const texts = useResourceController(textKeys);
  // Undefined until the server has told the balance, for the report and the email line too.
  const { total } = useBalances();
  // An effect event reads the `total` of the latest render without being a dependency of the
  // effect. Were `total` a dependency, each change of balance would report another opening.
  const reportOpening = useEffectEvent(() =>
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.ViewStatementLoaded, { walletBalance: total }),
  );
  // Runs once per mount, so the report carries the balance known at that moment, which may be
  // undefined.
  useEffect(() => reportOpening(), []);

  return (
    <FullScreenGradient>
      <View style={styles.balance}>
        <SvgIcons.CoinsWallet width={SIZES.s_32} />
        <View>
          <Text weight="bold" style={styles.amount}>
            ₹ {roundFee(total)}
          </Text>
          <Text style={styles.caption}>{texts.cashBalance}</Text>
        </View>
      </View>
      <EmailLine walletBalance={total} />
      <AccountStatementList />
      <View style={styles.footer}>
        <Text style={styles.note}>{texts.olderInvoices}</Text>
        <ContactLink text={texts.supportAddress} size={SIZES.s_12} />
      </View>
    </FullScreenGradient>
  );
}

const emailTextKeys = {
  add: 'Statement.AddEmail',
  verify: 'Statement.VerifyEmail',
  weekly: 'Statement.weekly.email',
} as const;

/** The weekly statement needs a verified address. */
function EmailLine({ walletBalance }: { walletBalance?: number }) {
  const texts = useResourceController(emailTextKeys);
  const openLobbyTab = useOpenLobbyTab();
  const openScreen = useOpenScreen();
  const dispatch = useAppDispatch();
  // The line follows these three fields in the store, so a refreshed record changes it without any
  // state here.
  const { userId, email, emailStatus } = useAppSelector(
    (state) => state.userDetailsReducer.userDetails,
  );
  // The player may come back from their mail, where they have verified it.
  useNowAndOnReturn(
    useCallback(() => {
      // A failed refresh is dropped on purpose: the line keeps showing what the store already has,
      // and the statement stays readable. `useCallback` gives the hook the same function at every
      // render.
      dispatch(getUserDetails()).catch(noop);
    }, [dispatch]),
  );
  // Without a user id the details have not come yet. Going on would ask a player to add an address
  // that they may already have.
  if (!userId) return null;
  // The goal is reached, so there is only a note and nothing to press.
  if (emailStatus === EMAIL_STATUS.verified) {
    return <Text style={styles.weekly}>{texts.weekly}</Text>;
  }
  // Only an address that is missing or not yet verified gets here. A missing one leads to the
  // profile, where it can be entered; one that is there but unverified leads to the support tab.
  const press = () => {
    if (email) openLobbyTab(LOBBY_TAB_INDEXES.support);
    else openScreen(ROUTES.EditProfile);
    // The status follows the same test as the destination: an empty or missing email is reported
    // as 'Not Added', any other as 'Not Verified'.
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.LinkEmailClicked, {
      walletBalance,
      status: email ? 'Not Verified' : 'Not Added',
    });
  };
  // The text tests `email` just as `press` does, so the wording and the destination agree. A
  // change to one condition needs the same change in the other.
  return (
    <TouchableView accessibilityRole="button" onPress={press} style={styles.strip}>
      <Text style={styles.stripText}>{email ? texts.verify : texts.add}</Text>
      <SvgIcons.AlertGrey width={SIZES.s_14} />
      <View style={styles.stripArrow}>
        <SvgIcons.ForwardGrey width={SIZES.s_16} />
      </View>
    </TouchableView>
  );
}

/**
 * In the strip, the arrow's box takes all the width left over and pushes the arrow to the far
 * edge, while the text may shrink and wrap so that a long translation does not push the icons out.
 */
const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingVertical: SIZES.s_12,
    // The hint of the button above hangs over the other side.
    paddingHorizontal: SIZES.s_16,
  },
  amount: { color: COLORS.white, fontSize: SIZES.s_22 },
  caption: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_11,
    textTransform: 'uppercase',
  },
  weekly: {
    color: COLORS.whiteAccentWithOpacity60,
    fontSize: SIZES.s_12,
    fontStyle: 'italic',
    textAlign: 'center',
  },
  strip: {
    minHeight: SIZES.s_36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_6,
    paddingHorizontal: SIZES.s_16,
    backgroundColor: COLORS.warning2,
  },
  stripText: { flexShrink: 1, color: COLORS.support3, fontSize: SIZES.s_12 },
  stripArrow: { flex: 1, alignItems: 'flex-end' },
  footer: {
    alignItems: 'center',
    gap: SIZES.s_4,
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_10,
    backgroundColor: COLORS.blackWithOpacity24,
  },
  note: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11, textAlign: 'center' },
});
