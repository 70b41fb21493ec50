/*
 * Shows the leave icon and, in a Points game not yet marked as the last one, offers a hint that
 * points at it. A tap doesn't leave the table: it records the state of the game and sets a store
 * property that asks for the leave menu.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { VARIANT_TYPE } from '../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import {
  MAX_TOOLTIP_SHOW_COUNT,
  TOOLTIP_DURATION,
  TOOLTIP_PRIORITY,
  TOOLTIP_THEMES,
} from '../../foundation/constants/tooltips';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { getTableStateData } from '../../store/selectors/tables';
import { setUIGamePlayProperty } from '../../store/uiGamePlayActions';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { type Hint, offerHint } from '../tooltips/offerHint';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { HeaderButton } from './HeaderButton';

/** Opens the menu in which the player leaves the table, or marks the game as the last one. */
export function LeaveButton() {
  const tableId = useCurrentTableId();
  // Selecting a boolean keeps the effect below from running on unrelated table changes. It turns
  // false as soon as the game is marked as the last one.
  const canMark = useCurrentTable(
    ({ common }) => common.variantType === VARIANT_TYPE.Points && !common.isLastGame,
  );
  // The hint needs a native view to point at. `collapsable={false}` keeps Android from optimising
  // the wrapper away, as it otherwise may with a View that draws nothing itself.
  const button = useRef<View>(null);
  // React has set the ref by the time the effect runs. What `offerHint` returns becomes the
  // effect's cleanup, so it is called when `canMark` turns false or the button unmounts.
  useEffect(() => {
    if (canMark && button.current) return offerHint(markLastGameHint, button.current);
  }, [canMark]);
  return (
    <View ref={button} collapsable={false}>
      <HeaderButton
        label="Leave"
        icon={GamePlayImages.LeaveIcon}
        iconStyle={styles.icon}
        onPress={() => openLeaveMenu(tableId)}
      />
    </View>
  );
}

/**
 * Reads the table at the moment of the tap instead of subscribing to it, so the button needn't
 * render again for values that matter to analytics alone.
 */
function openLeaveMenu(tableId: number) {
  const { currentState, common } = getTableStateData(tableId);
  recordEvent(sdkAnalyticsEvents.GameplayPromptLeaveTable, {
    gameVariant: common?.variantType,
    gameState: currentState,
    isReallocationInProgress: common?.isReallocationInProgress,
  });
  setUIGamePlayProperty(tableId, 'showLeaveTableMenu', true);
  recordMixpanelEvent('LeaveIconClicked');
}

const markLastGameHint: Hint = {
  type: TOOLTIP_TYPES.markLastGameTooltip,
  name: 'showMarkLastGameTooltip',
  priority: TOOLTIP_PRIORITY.MARK_LAST_GAME,
  maxShows: MAX_TOOLTIP_SHOW_COUNT.MARK_LAST_GAME,
  // A function, so that the text is looked up in the locale when the hint is wanted and not when
  // the module loads.
  look: () => ({
    message: `${sdkLocale.get('Gameplay.Text.MarkAsLastGameTooltip')} ${UNICODE_SYMBOLS.sparkles}`,
    theme: TOOLTIP_THEMES.INFO,
    arrowPosition: 'end',
    showCloseIcon: true,
    duration: TOOLTIP_DURATION.MARK_LAST_GAME_TOOLTIP_DURATION,
  }),
};

const styles = StyleSheet.create({ icon: { transform: [{ rotate: '180deg' }] } });
