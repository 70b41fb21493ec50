/*
 * Draws the bar over the results: logo, title, device icons, a leave button for some tables and a
 * closing cross. The two buttons read the current table from the store and act through shared
 * functions, keeping no state of their own. The cross has three meanings, tried in order: close
 * the split details, move on from a finished table, or hide the results. The bar is drawn on the
 * results and again on the split layer, so both copies must behave alike.
 */
import { Image, StyleSheet } from 'react-native';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { Gradient } from '@/platform/gradient';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import { APP_HEADER_LOGO_ASPECT_RATIO } from '../../foundation/constants/display';
import { HEADER_HEIGHT as H } from '../../foundation/constants/layout';
import { THEME } from '../../foundation/theme';
import {
  useCurrentSeats,
  useCurrentTable,
  useCurrentTableId,
  useCurrentUiTable,
} from '../../store/hooks';
import { getTableStateData } from '../../store/selectors/tables';
import { setScoreWindowVisibility, setSplitScreenVisibility } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { hitSlops } from '../components/hitSlops';
import { BatteryAndNetworkIcons } from '../header/BatteryAndNetworkIcons';
import { leaveTable, moveOn } from '../modals/leaving/leaveTable';
import { useIsLeaveAllowed } from '../modals/leaving/useIsLeaveAllowed';
import { coverTable } from '../modals/notices/notices';
import { isDoneHere } from './isDoneHere';
import { ScoreWindowTitle } from './ScoreWindowTitle';

/** Which game has ended, and the ways out of its results. */
export function ScoreWindowHeader() {
  const { borderColor } = THEME.gamePlay.topBar;
  return (
    <Gradient colors={THEME.top_bar} style={[styles.header, { borderBottomColor: borderColor }]}>
      <Image source={GamePlayImages.Logo} resizeMode="contain" style={styles.logo} />
      <ScoreWindowTitle />
      <BatteryAndNetworkIcons />
      <LeaveButton />
      <CloseButton />
    </Gradient>
  );
}

/** Only Points players can leave between two games without losing anything. */
function LeaveButton() {
  // The hooks run before the early return, since React needs the same hooks in the same order on
  // every render. While leaving is not allowed the button stays in place, dimmed and disabled,
  // instead of vanishing.
  const tableId = useCurrentTableId();
  const isOffered = useCurrentTable(
    ({ common }) => common.variantType === VARIANT_TYPE.Points && !common.isLastGame,
  );
  const isAllowed = useIsLeaveAllowed();
  if (!isOffered) return null;
  return (
    <TouchDown
      disabled={!isAllowed}
      onPress={() => pressLeave(tableId)}
      style={[styles.leave, !isAllowed && styles.disabled]}
    >
      <Text weight="bold" style={styles.leaveText}>
        Leave
      </Text>
      <Image source={GamePlayImages.LeaveIcon} resizeMode="contain" style={styles.icon} />
    </TouchDown>
  );
}

function pressLeave(tableId: number) {
  // Reads the table at the moment of the press, not at the last render. A table without common is
  // still recorded, with those fields undefined.
  const { common, currentState } = getTableStateData(tableId);
  recordEvent(sdkAnalyticsEvents.GameplayPromptLeaveTableFromScoreWindow, {
    gameVariant: common?.variantType,
    gameState: currentState,
    isReallocationInProgress: common?.isReallocationInProgress,
  });
  // coverTable runs first, as an argument, and its result is handed to leaveTable.
  leaveTable(tableId, coverTable());
}

function CloseButton() {
  const tableId = useCurrentTableId();
  // Takes the first seat as the player's own, so the list must not be empty here.
  const [{ state: myStatus }] = useCurrentSeats();
  const isSplitOpen = useCurrentUiTable((ui) => ui.splitScreenVisibility);
  // Selects the whole UI entry because isDoneHere needs it; the button therefore renders again
  // whenever that entry changes.
  const ui = useCurrentUiTable((current) => current);
  const isDone = useCurrentTable((table) => isDoneHere(table, ui, myStatus));

  const close = () => {
    // Returns early: the results beneath stay open, and the click on the cross is not recorded for
    // this layer.
    if (isSplitOpen) return setSplitScreenVisibility(tableId, false);
    // A finished table is left through moveOn; otherwise the results are just hidden, and
    // ScoreWindow may open them again later.
    if (isDone) moveOn();
    else setScoreWindowVisibility(tableId, false);
    recordMixpanelEvent('CrossButtonOnScorecardClicked');
  };
  return (
    <TouchableView
      accessibilityLabel="Close"
      accessibilityRole="button"
      hitSlop={hitSlops.closeScoreWindow}
      onPress={close}
      style={styles.close}
    >
      <Image source={GamePlayImages.CloseIcon} resizeMode="contain" style={styles.icon} />
    </TouchableView>
  );
}

/**
 * Sizes are shares of the header height H, so the bar scales as a whole. With H = 40 the logo is
 * 24 high, the leave button 120 wide and the cross 68 wide.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: H,
    paddingLeft: 0.5 * H,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  logo: { height: 0.6 * H, aspectRatio: APP_HEADER_LOGO_ASPECT_RATIO },
  leave: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 0.2 * H,
    width: 3 * H,
    height: H,
  },
  disabled: { opacity: 0.5 },
  leaveText: { color: '#ffffff', fontSize: 0.42 * H, textTransform: 'uppercase' },
  close: { width: 1.7 * H, height: H, alignItems: 'center', justifyContent: 'center' },
  icon: { height: 0.47 * H, width: 0.57 * H },
});
