/*
 * Draws the bar of tabs and marks the one whose index the store holds as current. The bar keeps no
 * state of its own: a press reports to analytics and dispatches the new index, and the store then
 * brings back the selection. The fixed tab names key the texts, pictures, reports and offers
 * alike, so a new tab needs an entry in each of these tables.
 */
import { Image, StyleSheet, View } from 'react-native';
import { GAMES_TAB_INDEXES, LOBBY_GAMES_TABS } from '@/constants/lobby';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { UserInfo } from '@/core/identity/UserInfo';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { GamesTabsImages } from '@/ui/images/gamesTabsImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { setCurrentGamesTab } from '../lobbyActions';
import { LeaderboardTabIcon } from './LeaderboardTabIcon';

const textKeys = {
  games: 'LobbyScreen.Tabs.Text.Games',
  tournament: 'LobbyScreen.Tabs.Text.Tournament',
  leaderboard: 'LobbyScreen.Tabs.Text.Leaderboard',
  privateTables: 'LobbyScreen.Tabs.Text.PrivateTables',
} as const;

/**
 * Each pair holds the unselected picture at 0 and the selected one at 1, the order on which the
 * lookup in the bar relies. The leaderboard has no pair because LeaderboardTabIcon draws its
 * picture.
 */
const pictures = {
  games: [GamesTabsImages.gamesUnselected, GamesTabsImages.gamesSelected],
  tournament: [GamesTabsImages.tournamentUnselected, GamesTabsImages.tournamentSelected],
  privateTables: [GamesTabsImages.privateTablesUnselected, GamesTabsImages.privateTablesSelected],
} as const;

/**
 * Returns a handler instead of reporting at once. The table of reports can thus be built when the
 * module loads, while the user id is read at the moment of the press.
 */
const reportGames = (toScreen: string) => () => {
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.GamesTabChange, {
    toScreen,
    userId: UserInfo.getInstance().getUserId(),
  });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.GamesTabChange, { toScreen });
};

const reports = {
  games: reportGames(LOBBY_GAMES_TABS.games),
  // Stands apart from reportGames: MixPanel gets an event of its own without a target screen, and
  // CleverTap gets the common event without the user id.
  tournament: () => {
    const toScreen = LOBBY_GAMES_TABS.tournaments;
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.TournamentTabClicked);
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.GamesTabChange, { toScreen });
  },
  leaderboard: reportGames(LOBBY_GAMES_TABS.leaderboard),
  privateTables: reportGames(LOBBY_GAMES_TABS.privateTables),
} as const;

interface GamesTabsProps {
  hasLeaderboard: boolean;
  hasPrivateTables: boolean;
}

/** What there is to play: single games, tournaments, for a place on the board, or among friends. */
export function GamesTabs({ hasLeaderboard, hasPrivateTables }: GamesTabsProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const current = useAppSelector((state) => state.lobbyReducer.currentGamesTab);
  // Says for each tab whether it is on offer. The first two always are, the others depend on the
  // props.
  const offers = {
    games: true,
    tournament: true,
    leaderboard: hasLeaderboard,
    privateTables: hasPrivateTables,
  };
  // The written order is the order on screen, and the filter keeps it. With hasLeaderboard false
  // and hasPrivateTables true, the bar shows games, tournament, privateTables.
  const tabs = (['games', 'tournament', 'leaderboard', 'privateTables'] as const).filter(
    (tab) => offers[tab],
  );
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map((tab) => {
        // Compares the tab's fixed index, not its place in the row, so a hidden tab does not shift
        // the selection of those after it.
        const isSelected = GAMES_TAB_INDEXES[tab] === current;
        return (
          <TouchableView
            key={tab}
            accessibilityLabel={texts[tab]}
            accessibilityRole="tab"
            aria-selected={isSelected}
            onPress={() => {
              reports[tab]();
              void dispatch(setCurrentGamesTab(GAMES_TAB_INDEXES[tab]));
              // Only this tab sends the lobby a scroll event, and it does so at every press, even
              // when the tab is already selected.
              if (tab === 'leaderboard') appEventEmitter.emit('scrollLobby', { direction: 'up' });
            }}
            style={[styles.tab, isSelected && styles.selected]}
          >
            {tab === 'leaderboard' ? (
              <LeaderboardTabIcon isSelected={isSelected} />
            ) : (
              <Image source={pictures[tab][isSelected ? 1 : 0]} style={styles.icon} />
            )}
            <Text numberOfLines={1} style={[styles.title, isSelected && styles.selectedTitle]}>
              {texts[tab]}
            </Text>
          </TouchableView>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: SIZES.s_8 },
  tab: {
    flexGrow: 1,
    height: SIZES.s_36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
    paddingHorizontal: SIZES.s_2,
    borderBottomWidth: SIZES.s_2,
    borderBottomColor: COLORS.whiteAccentWithOpacity10,
  },
  selected: { borderBottomColor: COLORS.warning3 },
  icon: { width: SIZES.s_16, height: SIZES.s_16 },
  title: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_11, lineHeight: SIZES.s_18 },
  selectedTitle: { color: COLORS.warning3 },
});
