/*
 * Offers the kinds of help issue as rows in a bottom sheet and leads from the tapped row to its
 * screen. The issue types from the constants tie everything together: they key the titles and the
 * details, identify the rows, go into the click report and, for transactions, travel on to the
 * next screen. Visibility belongs to the parent, so a tap reports, asks the parent to close and
 * then navigates, without any state kept here.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { HELP_CENTER_ISSUE_TYPES, HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { ROUTES } from '@/constants/routes';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { BottomSheet } from '@/ui/modals/BottomSheet';
import { SheetHeading } from '@/ui/modals/SheetHeading';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useHelpReport } from '../useHelpReport';

/**
 * These values become computed keys in the two text maps below, so they must differ from one
 * another and from 'header'; otherwise a later entry would silently replace an earlier one.
 */
const { withdrawals, addCash, recentGames, otherIssues } = HELP_CENTER_ISSUE_TYPES;

const textKeys = {
  header: 'HelpCenter.IssueSelectModal.Header',
  [withdrawals]: 'HelpCenter.Issue.Withdrawal',
  [addCash]: 'HelpCenter.Issue.AddCash',
  [recentGames]: 'HelpCenter.Issue.RecentGames',
  [otherIssues]: 'HelpCenter.Issue.OtherIssues',
} as const;

const detailKeys = {
  [withdrawals]: 'HelpCenter.IssueSelectModal.Withdrawal.Text',
  [addCash]: 'HelpCenter.IssueSelectModal.AddCash.Text',
  [recentGames]: 'HelpCenter.IssueSelectModal.RecentGames.Text',
  [otherIssues]: 'HelpCenter.IssueSelectModal.OtherIssues.Text',
} as const;

/**
 * The order here is the order on screen. A new entry also needs its type in textKeys and
 * detailKeys, because each row looks up both texts by type.
 */
const issues = [
  { type: withdrawals, image: appImages.withdrawalGold, route: ROUTES.HelpWithTxns },
  { type: addCash, image: appImages.cashBalance, route: ROUTES.HelpWithTxns },
  { type: recentGames, image: appImages.cardsRecentGames, route: ROUTES.HelpWithRecentGames },
  { type: otherIssues, image: appImages.questionMarkGold, route: ROUTES.OtherIssues },
] as const;

interface IssueSelectModalProps {
  isVisible?: boolean;
  handleClose: () => void;
}

/** Asks what the player needs help with, and leads there. */
export function IssueSelectModal({ isVisible = false, handleClose }: IssueSelectModalProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  const details = useResourceController(detailKeys, HELP_CENTER_SOURCE);
  const openScreen = useOpenScreen();
  const report = useHelpReport();
  // Depends on visibility so that mounting the hidden sheet reports nothing and each later opening
  // is reported. A report function with a new identity while the sheet is open would run this
  // again.
  useEffect(() => {
    if (isVisible) report(ANALYTIC_EVENTS.MixPanel.IssuesOptionsPopUpLoaded);
  }, [isVisible, report]);
  const open = ({ type, route }: (typeof issues)[number]) => {
    report(ANALYTIC_EVENTS.MixPanel.IssuesOptionsPopUpCTAClicked, { action: type });
    handleClose();
    // Withdrawals and added cash share one route, so the type goes along to tell them apart: a tap
    // on addCash passes { txnType: addCash }, while recentGames and otherIssues pass undefined.
    openScreen(route, route === ROUTES.HelpWithTxns ? { txnType: type } : undefined);
  };
  return (
    <BottomSheet isVisible={isVisible} handleClose={handleClose} actions={() => null}>
      <SheetHeading text={texts.header} onClose={handleClose} />
      {issues.map((issue) => (
        <TouchableView
          key={issue.type}
          accessibilityRole="button"
          onPress={() => open(issue)}
          style={styles.issue}
        >
          <Image source={issue.image} resizeMode="contain" style={styles.image} />
          <View style={styles.texts}>
            <Text weight="bold" style={styles.name}>
              {texts[issue.type]}
            </Text>
            <Text weight="regular" style={styles.details}>
              {details[issue.type]}
            </Text>
          </View>
          <Image source={appImages.whiteForwardArrow} resizeMode="contain" style={styles.arrow} />
        </TouchableView>
      ))}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  issue: {
    minHeight: SIZES.s_64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_12,
    marginTop: SIZES.s_8,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  image: { width: SIZES.s_32, height: SIZES.s_32 },
  texts: { flex: 1, gap: SIZES.s_4 },
  name: { color: COLORS.white, fontSize: SIZES.s_14 },
  details: { color: COLORS.whiteAccentWithOpacity70, fontSize: SIZES.s_12 },
  arrow: { width: SIZES.s_14, height: SIZES.s_14 },
});
