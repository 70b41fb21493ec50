import { StyleSheet } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { HELP_CENTER_ISSUE_TYPES, type HelpCenterIssue } from '@/constants/helpCenter';
import { type OpenScreen, ROUTES, type ScreenParameters } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';

const textKeys = { needHelp: 'HelpCenter.EntryPoint.Text.NeedHelp' } as const;
const { withdrawals, addCash, recentGames } = HELP_CENTER_ISSUE_TYPES;

interface EntryPointSupportProps {
  issue: HelpCenterIssue;
  source: string;
  /** The withdrawal in question, for the screen that opens. */
  transactionDetails?: ScreenParameters[typeof ROUTES.WithdrawalTxnHelp]['transactionDetails'];
  /** Called before the help center opens. */
  onClick?: () => void;
}

function openHelp(
  openScreen: OpenScreen,
  { issue, source, transactionDetails }: EntryPointSupportProps,
): void {
  if (issue === withdrawals && transactionDetails) {
    openScreen(ROUTES.WithdrawalTxnHelp, { transactionDetails, source });
  } else if (issue === withdrawals || issue === addCash) {
    openScreen(ROUTES.HelpWithTxns, { txnType: issue, source });
  } else if (issue === recentGames) {
    openScreen(ROUTES.HelpWithRecentGames, { source });
  } else {
    openScreen(ROUTES.HelpCenter, { source: `${source} ${issue}` });
  }
}

/** The way into the help center, to the answers about one matter. */
export function EntryPointSupport({ onClick = noop, ...matter }: EntryPointSupportProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  return (
    <TouchableView
      accessibilityRole="button"
      onPress={() => {
        onClick();
        openHelp(openScreen, matter);
      }}
      style={styles.row}
    >
      <SvgIcons.ContextualHelpIcon width={SIZES.s_20} />
      <Text style={styles.text}>{texts.needHelp}</Text>
      <SvgIcons.ForwardGrey width={SIZES.s_18} />
    </TouchableView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_10,
    minHeight: SIZES.s_48,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  text: { flex: 1, color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'capitalize' },
});
