/*
 * Draws a pill in the header with the player's rupee balance, and opens the add-cash screen when
 * it is pressed. The amount comes from the user summary in the store, so a refresh shows up here
 * without any direct link between the two. While the button is mounted, it also watches the states
 * of the joined tables and asks for a new balance, at once or after a delay, when one of them is
 * in a state that moves money. On mount it offers a tooltip that is anchored to its own view.
 */
import { useEffect, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { hasSameContent } from '@/foundation/keepEqual';
import { TouchableView } from '@/foundation/ui/TouchableView';
import { unknownUser } from '@/foundation/unknownUser';
import { Gradient } from '@/platform/gradient';
import { type GameTableStateName, VARIANT_TYPE } from '../../engine/protocol/enums';
import { sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { NAVIGATION_ROUTES } from '../../foundation/constants/host';
import { HEADER_HEIGHT } from '../../foundation/constants/layout';
import { GAMEPLAY_ADD_CASH_BUTTON_GRADIENT } from '../../foundation/constants/style';
import { GET_USER_SUMMARY_AC_DELAY } from '../../foundation/constants/tableTimes';
import {
  MAX_TOOLTIP_SHOW_COUNT,
  TOOLTIP_DURATION,
  TOOLTIP_PRIORITY,
  TOOLTIP_THEMES,
} from '../../foundation/constants/tooltips';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import { sdkNavigation } from '../../foundation/navigation';
import { roundFee } from '../../foundation/utils/formats';
import type { SdkState } from '../../store/gameReducers';
import { useSdkSelector } from '../../store/hooks';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { refreshBalance } from '../refresh';
import { type Hint, offerHint } from '../tooltips/offerHint';
import { TOOLTIP_TYPES } from '../tooltips/tooltipConstants';
import { headerHitSlop } from './HeaderButton';

/** Shows what the player can spend, and leads to adding cash. */
export function AddCashButton({ eventSource }: { eventSource?: string }) {
  // The placeholder user is recognised by identity, not by its fields. Until a real summary takes
  // its place the balance is undefined, which is shown as dashes and cannot be mistaken for a
  // balance of zero.
  const balance = useSdkSelector(({ userSummaryReducer: { userSummary } }) =>
    userSummary === unknownUser ? undefined : userSummary.effectiveBalance,
  );
  useFreshBalance();
  // The hint needs a native view to point at. The wrapper sets collapsable to false because
  // Android may otherwise flatten away a view that only holds a child.
  const button = useRef<View>(null);
  useEffect(() => {
    // React fills the ref before effects run, so the view is there on mount. What offerHint
    // returns becomes the effect's cleanup, and the empty dependency list means one offer for each
    // mount.
    if (button.current) return offerHint(addCashHint, button.current);
  }, []);
  // With 1234.56 the fraction is dropped first and roundFee gets 1234; with 999.5 it gets 999.5
  // unchanged. The same string is read out by the accessibility label.
  const amount = UNICODE_SYMBOLS.rupee + shownBalance(balance);
  return (
    <View ref={button} collapsable={false}>
      <TouchableView
        accessibilityLabel={`Add cash, ${amount}`}
        accessibilityRole="button"
        hitSlop={headerHitSlop}
        onPress={() => addCash(eventSource)}
      >
        <Gradient colors={GAMEPLAY_ADD_CASH_BUTTON_GRADIENT} style={styles.pill}>
          <Text weight="bold" style={styles.amount}>
            {amount}
          </Text>
          <Image source={GamePlayImages.AddCashMiniIcon} style={styles.icon} />
        </Gradient>
      </TouchableView>
    </View>
  );
}

/** Nobody minds the paise of a thousand rupees. */
export const shownBalance = (balance?: number): string =>
  balance === undefined ? '- - -' : roundFee(balance >= 1000 ? Math.floor(balance) : balance);

function addCash(eventSource?: string) {
  // An empty string falls back too, because of || instead of ??. Navigation and the first event
  // share this fallback, while the Mixpanel event below has a different one, so the two reports
  // differ when no source is given.
  const source = eventSource || 'addCashFromGamePlayHeader';
  sdkNavigation.navigate(NAVIGATION_ROUTES.ADD_CASH, { source, isPrevScreenGamePlay: true });
  recordEvent(sdkAnalyticsEvents.GameplayAddCash, { source });
  recordMixpanelEvent('GameplayAddCash', { source: eventSource || 'AddCashButtonClicked' });
}

/**
 * Becomes a timer delay in useFreshBalance: 'now' is 0 ms and 'soon' is GET_USER_SUMMARY_AC_DELAY.
 */
type Moment = 'now' | 'soon';

/** Sitting down takes money from the balance, and the end of a game may bring some back. */
function balanceChangesAt(state: GameTableStateName, variantType: number): Moment | undefined {
  switch (state) {
    case 'new':
    case 'timerRunning':
    case 'toss':
      return 'now';
    case 'complete':
      return 'soon';
    case 'settlement':
      // In a points game settlement already counts as a moment for a refresh; in the other
      // variants nothing happens until 'complete'.
      return variantType === VARIANT_TYPE.Points ? 'soon' : undefined;
    default:
      return undefined;
  }
}

/**
 * Builds a new array of new objects on every call, so it has to be paired with a comparison by
 * content.
 */
const statesOfJoinedTables = ({ joinedGamesReducer, gamePlayReducer }: SdkState) =>
  Object.keys(joinedGamesReducer.joinedGames ?? {}).flatMap((tableId) => {
    // A joined game may have no entry among the tables; the empty list makes flatMap drop it.
    const table = gamePlayReducer.tables[tableId];
    return table ? [{ state: table.currentState, variantType: table.common.variantType }] : [];
  });

function useFreshBalance() {
  // Comparing by content keeps the effect below from running on unrelated store changes. It runs
  // on mount and when a table is added, removed or changes state: a move from 'new' to
  // 'timerRunning' to 'toss' asks for the balance at each step.
  const tables = useSdkSelector(statesOfJoinedTables, hasSameContent);
  useEffect(() => {
    const moment = tables
      .map(({ state, variantType }) => balanceChangesAt(state, variantType))
      .find(Boolean);
    // Goes on when the states change again: the balance has changed all the same.
    if (moment) setTimeout(refreshBalance, moment === 'now' ? 0 : GET_USER_SUMMARY_AC_DELAY);
  }, [tables]);
}

const addCashHint: Hint = {
  type: TOOLTIP_TYPES.addCashTooltip,
  name: 'showAddCashTooltip',
  priority: TOOLTIP_PRIORITY.ADD_CASH_TOOLTIP,
  maxShows: MAX_TOOLTIP_SHOW_COUNT.DEFAULT,
  look: () => ({
    message: `${sdkLocale.get('Gameplay.Text.AddCashHere')} ${UNICODE_SYMBOLS.sparkles}`,
    theme: TOOLTIP_THEMES.INFO,
    arrowPosition: 'end',
    duration: TOOLTIP_DURATION.ADD_CASH_TOOLTIP_DURATION,
  }),
};

/**
 * Sizes are shares of HEADER_HEIGHT, so the pill scales with the header. Its radius of one full
 * height exceeds half of the pill's own height, 0.37, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 0.74 * HEADER_HEIGHT,
    paddingLeft: 0.4 * HEADER_HEIGHT,
    paddingRight: 0.15 * HEADER_HEIGHT,
    borderRadius: HEADER_HEIGHT,
  },
  amount: { fontSize: 0.45 * HEADER_HEIGHT, color: '#222B45' },
  icon: {
    width: 0.5 * HEADER_HEIGHT,
    height: 0.5 * HEADER_HEIGHT,
    marginLeft: 0.2 * HEADER_HEIGHT,
    opacity: 0.7,
  },
});
