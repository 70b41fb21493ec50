/*
 * Draws a button that flips the sort order kept in the store. One press reports to MixPanel,
 * passes the new order to setASCurrentGamesSortOrder, and then hands the dispatch and the toast to
 * changeLists. StakeList reads the same order from the store, so nothing is sorted here.
 */
import { Image, StyleSheet } from 'react-native';
import { GAMES_SORT_ORDER } from '@/constants/lobby';
import { TOAST_DURATIONS } from '@/constants/timing';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { ToastMessage } from '@/core/toast';
import { useResourceController } from '@/locale';
import { setASCurrentGamesSortOrder } from '@/sdk-host/gamesSortOrder';
import { useAppDispatch, useAppSelector } from '@/store';
import { LobbyIcons } from '@/ui/images/gameImages';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { chosenGame } from '@/utils/chosenGame';
import { setCurrentGamesSortOrder } from '../lobbyActions';
import { changeLists } from './changeLists';

const textKeys = {
  lowToHigh: 'LobbyScreen.Toast.GameSortLowToHigh',
  highToLow: 'LobbyScreen.Toast.GameSortHighToLow',
  hint: 'LobbyScreen.Tooltip.GameSortContent',
} as const;

const { ASCENDING, DESCENDING } = GAMES_SORT_ORDER;

/** Turns the order of the stakes round. */
export function SortToggle() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(
    (state) => state.appConfigReducer.appConfig.isGamesSortByValueEnabled,
  );
  const isDescending = useAppSelector(
    (state) => state.lobbyReducer.currentGamesSortOrder === DESCENDING,
  );
  // Comes after the hooks, so that their number stays the same when the configuration changes
  // between renders.
  if (!isEnabled) return null;

  const turn = () => {
    // The order and the message both name the state after the press, whereas the icon shows the
    // present one. From descending, a press gives ASCENDING and the low-to-high text.
    const order = isDescending ? ASCENDING : DESCENDING;
    const message = isDescending ? texts.lowToHigh : texts.highToLow;
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.SortGameTablesClicked, {
      sort: message,
      ...chosenGame(),
    });
    // Not awaited, so the list on screen does not wait for this call.
    void setASCurrentGamesSortOrder(order);
    // The toast goes in the same callback as the dispatch, so it is shown with the change of order
    // and not ahead of it.
    changeLists(() => {
      void dispatch(setCurrentGamesSortOrder(order));
      ToastMessage({ message, duration: TOAST_DURATIONS.SHORT });
    });
  };
  return (
    <TouchableView
      accessibilityLabel={texts.hint}
      accessibilityRole="button"
      hitSlop={SIZES.s_10}
      onPress={turn}
    >
      <Image
        source={
          isDescending ? LobbyIcons.GamesSortValueDescending : LobbyIcons.GamesSortValueAscending
        }
        style={styles.icon}
      />
    </TouchableView>
  );
}

const styles = StyleSheet.create({ icon: { width: SIZES.s_24, height: SIZES.s_24 } });
