/*
 * Draws the warning that a payout will be slow, with up to two radio options: a recommended other
 * way, and staying with the chosen account. The choice is held by the caller; pressing an option
 * only passes it up, and the new value comes back as a prop. Title and option texts follow from
 * which payment methods are down and whether the account is UPI. Showing the warning is reported
 * once.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ACCOUNT_TYPE } from '@/constants/payments';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { formatText, useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { documentImages } from '@/ui/images/documentImages';
import { walletImages } from '@/ui/images/walletImages';
import { CloseButton } from '@/ui/modals/CloseButton';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useWithdrawerFacts } from '../useWithdrawerFacts';
import { getPayoutIssue } from './payoutIssue';

/**
 * The keys have to match what getPayoutIssue returns, because the title is looked up by that
 * result. A new kind of issue needs an entry here.
 */
const titleKeys = {
  impsUpiDown: 'WithdrawScreen.Text.ImpsUpiFacingIssue',
  impsDown: 'WithdrawScreen.Text.ImpsFacingIssue',
  upiDown: 'WithdrawScreen.Text.UpiFacingIssue',
  bankDown: 'WithdrawScreen.Text.BankFacingIssue',
} as const;

/**
 * keepBank is filled in with the account's name, while the other texts are shown as they are.
 */
const textKeys = {
  mayTake: 'WithdrawScreen.Text.MayTake12Hours',
  recommended: 'WithdrawScreen.Text.Recommended',
  useUpi: 'WithdrawScreen.Text.WithdrawUsingUPI',
  useBank: 'WithdrawScreen.Text.WithdrawUsingBank',
  useOther: 'WithdrawScreen.Text.WithdrawUsingBankOrUPI',
  instant: 'WithdrawTxnDetailsScreen.Text.ForInstantWithdrawal',
  keepUpi: 'WithdrawScreen.Text.ContinueWithUpiId',
  keepBank: 'WithdrawScreen.Text.ContinueWithBank',
  wait: 'WithdrawScreen.Text.WaitUpto12Hours',
} as const;

/**
 * What the warning needs to know of the chosen account and of today's downtime. When neither flag
 * is set, the trouble lies elsewhere, as with a single bank.
 */
interface DiscourageModalData {
  isUpi: boolean;
  /** "UPI", or what to call the bank. */
  name: string;
  isUpiDown: boolean;
  isImpsDown: boolean;
}

/**
 * The component is fully controlled: it has no selection of its own, so the caller must pass the
 * changed value back for a press to show.
 */
interface DiscourageWithdrawalProps {
  handleClose: () => void;
  /** Whether the player wants another way to be paid; the sheet's owner acts on it. */
  isRecommendSelected: boolean;
  setRecommendSelected: (isRecommended: boolean) => void;
  discourageModalData: DiscourageModalData;
  /**
   * Used only for the report; the sheet does not display it.
   */
  amount: string;
}

/** Warns that the chosen account is paid slowly today, and lets the player take another one. */
export function DiscourageWithdrawal({
  handleClose,
  isRecommendSelected,
  setRecommendSelected,
  discourageModalData: data,
  amount,
}: DiscourageWithdrawalProps) {
  const { isUpi, name, isUpiDown, isImpsDown } = data;
  const texts = useResourceController(textKeys);
  const titles = useResourceController(titleKeys);
  // Called on every render, but it reports only when the warning first appears.
  useReportOnce(data, amount);

  // Points away from what is down: to UPI when IMPS is down, to a bank when UPI is down, and to
  // either when both work, as when only one bank has trouble. With both down it would say UPI, but
  // that option is not drawn then.
  const otherWay = isImpsDown ? texts.useUpi : isUpiDown ? texts.useBank : texts.useOther;
  // When both methods are down only the option to wait is left, and useSlowPayoutWarning then
  // gives isRecommendSelected as false, so that single option shows as selected. It has its own
  // wording for a UPI account while UPI is down; otherwise the name is put into the bank text.
  return (
    <View style={styles.content}>
      <View style={styles.close}>
        <CloseButton onPress={handleClose} />
      </View>
      <Image source={appImages.referralAlert} style={styles.alert} />
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {formatText(titles[getPayoutIssue(data, isUpi)], name)}
      </Text>
      <Text style={styles.subtitle}>{texts.mayTake}</Text>
      <View style={styles.options} accessibilityRole="radiogroup">
        {isUpiDown && isImpsDown ? null : (
          <Option
            image={walletImages.lighteningYellow}
            badge={texts.recommended}
            title={otherWay}
            text={texts.instant}
            isSelected={isRecommendSelected}
            onPress={() => setRecommendSelected(true)}
          />
        )}
        <Option
          image={walletImages.timerWhite}
          title={isUpiDown && isUpi ? texts.keepUpi : formatText(texts.keepBank, name)}
          text={texts.wait}
          isSelected={!isRecommendSelected}
          onPress={() => setRecommendSelected(false)}
        />
      </View>
    </View>
  );
}

/**
 * Sends the event that the warning was seen, with the account type, the issue and the facts about
 * the player.
 */
function useReportOnce(
  { isUpi, name, isUpiDown, isImpsDown }: DiscourageModalData,
  amount: string,
) {
  const player = useWithdrawerFacts();
  // An effect event reads the current props without making them dependencies. The amount and both
  // flags come after the player's facts, so they win if a name should occur twice.
  const report = useEffectEvent(() =>
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.WithdrawalDiscouragePopUpLoaded, {
      selectedInstrumentType: isUpi ? ACCOUNT_TYPE.upi : ACCOUNT_TYPE.bank,
      issue: getPayoutIssue({ isUpiDown, isImpsDown }, isUpi),
      messaging: name,
      ...player,
      amount,
      isUpiDown,
      isImpsDown,
    }),
  );
  // The empty list ties the report to mounting: a changed amount or downtime sends nothing more,
  // while closing and mounting the warning again reports anew.
  useEffect(() => report(), []);
}

interface OptionProps {
  image: ImageSourcePropType;
  /**
   * Left out for the option to wait, which then gets no badge line.
   */
  badge?: string;
  title: string;
  text: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * One radio row, the whole of which can be pressed. aria-checked tells screen readers what the
 * tick or the empty circle shows to the eye; both marks share one size, so the texts do not move
 * when the choice changes.
 */
const Option = ({ image, badge, title, text, isSelected, onPress }: OptionProps) => (
  <TouchableView
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.option, isSelected && styles.selected]}
  >
    <Image source={image} style={styles.image} />
    <View style={styles.texts}>
      {badge ? <Text style={styles.badge}>{badge}</Text> : null}
      <Text style={styles.optionTitle}>{title}</Text>
      <Text style={styles.optionText}>{text}</Text>
    </View>
    {isSelected ? (
      <Image source={documentImages.darkBlueTickGoldenBg} style={styles.mark} />
    ) : (
      <View style={[styles.mark, styles.circle]} />
    )}
  </TouchableView>
);

/**
 * Every option has a border from the start, and selected changes only its colour, so picking one
 * does not shift the layout. It works because selected comes after option in the style array.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: SIZES.s_4, paddingVertical: SIZES.s_16 },
  close: { alignSelf: 'flex-end' },
  alert: { width: SIZES.s_48, height: SIZES.s_48, resizeMode: 'contain' },
  title: {
    marginTop: SIZES.s_8,
    color: COLORS.white,
    fontSize: SIZES.s_16,
    textAlign: 'center',
  },
  subtitle: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
  options: { alignSelf: 'stretch', gap: SIZES.s_8, marginTop: SIZES.s_12 },
  option: {
    minHeight: SIZES.s_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_10,
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity10,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  selected: { borderColor: COLORS.secondary2 },
  image: { width: SIZES.s_24, height: SIZES.s_24, resizeMode: 'contain' },
  texts: { flex: 1, gap: SIZES.s_2 },
  badge: { color: COLORS.secondary1, fontSize: SIZES.s_11 },
  optionTitle: { color: COLORS.white, fontSize: SIZES.s_14 },
  optionText: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  mark: { width: SIZES.s_20, height: SIZES.s_20 },
  circle: {
    borderWidth: SIZES.s_1,
    borderColor: COLORS.whiteAccentWithOpacity50,
    borderRadius: SIZES.s_10,
  },
});
