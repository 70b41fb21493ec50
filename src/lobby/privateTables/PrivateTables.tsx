/*
 * Shows the two sides of private tables, creating and joining, below a switch and a help button.
 * The chosen side lives in the store as currentPrivateTablesTab: the switch dispatches the other
 * side, and the new value comes back through the selector and decides which side is visible. Both
 * sides stay mounted throughout, and only their styles and covered props change.
 */
import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import { PRIVATE_TABLES_TAB_INDEXES, PRIVATE_TABLES_TAB_INDEXES_ARRAY } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { covered } from '@/platform/covered';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonTransparent, ButtonWarning } from '@/ui/Button';
import { COLORS, SIZES } from '@/ui/theme';
import { GamesHelpButton } from '../games/GamesHelpButton';
import { setCurrentPrivateTablesTab } from '../lobbyActions';
import { CreatePrivateTable } from './create/CreatePrivateTable';
import { JoinPrivateTable } from './join/JoinPrivateTable';

const { create, join } = PRIVATE_TABLES_TAB_INDEXES;
/**
 * The first two keys are the tab indexes themselves, so the switch can find a title with
 * texts[tab] while it walks through the tabs.
 */
const textKeys = {
  [create]: 'LobbyScreen.PrivateTableTabs.Text.Create',
  [join]: 'LobbyScreen.PrivateTableTabs.Text.Join',
  rules: 'Global.Rules',
} as const;

/** Where friends open a table of their own, or come to one by its code. */
export function PrivateTables() {
  const current = useAppSelector((state) => state.lobbyReducer.currentPrivateTablesTab);
  // A falsy type, such as 0, makes the help button below fall back on the rules of Points.
  const gameType = useAppSelector((state) => state.lobbyReducer.currentGameType);
  const { rules } = useResourceController(textKeys);
  return (
    <>
      <View style={styles.actions}>
        <PrivateTablesActionSelector current={current} />
        <GamesHelpButton gameType={gameType || GAME_TYPES_IDENTIFIER.Points} label={rules} />
      </View>
      {/* Each side keeps what the player has done there. */}
      <View
        {...covered(current !== create)}
        style={current === create ? styles.shown : styles.hidden}
      >
        <CreatePrivateTable />
      </View>
      <View {...covered(current !== join)} style={current === join ? styles.shown : styles.hidden}>
        <JoinPrivateTable />
      </View>
    </>
  );
}

/** There are two sides, so a touch anywhere means the other one. */
function PrivateTablesActionSelector({ current }: { current: number }) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // Both buttons share this handler, so touching the highlighted one switches as well. With create
  // current, either button reports joinPrivateTableTab and dispatches join; with any other value
  // current, the player goes to create.
  const toggle = () => {
    const other = current === create ? join : create;
    const { createPrivateTableTab, joinPrivateTableTab } = ANALYTIC_EVENTS_ACTIONS.CleverTap;
    // The report names the side the player is going to, not the one being left.
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.PrivateTables, {
      action: other === create ? createPrivateTableTab : joinPrivateTableTab,
    });
    void dispatch(setCurrentPrivateTablesTab(other));
  };
  // Each button sits in a half of equal width, so the titles keep their places when the highlight
  // moves. The order of the halves comes from the array of indexes.
  return (
    <View style={styles.selector}>
      {PRIVATE_TABLES_TAB_INDEXES_ARRAY.map((tab) => (
        <View key={tab} style={styles.half}>
          {tab === current ? (
            <ButtonWarning title={texts[tab]} size="lg" fullWidth onPress={toggle} />
          ) : (
            <ButtonTransparent
              title={texts[tab]}
              size="lg"
              fullWidth
              color={COLORS.whiteAccentWithOpacity80}
              onPress={toggle}
            />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * A hidden side has no height, which leaves the room to the shown one with its flex of 1. Clipping
 * the overflow matters, because children of a box without height would otherwise still reach
 * beyond it.
 */
const styles = StyleSheet.create({
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SIZES.s_16,
    paddingTop: SIZES.s_8,
  },
  selector: {
    width: '55%',
    flexDirection: 'row',
    padding: SIZES.s_2,
    borderRadius: SIZES.s_20,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  half: { flex: 1, flexDirection: 'row' },
  shown: { flex: 1 },
  hidden: { height: 0, opacity: 0, overflow: 'hidden' },
});
