import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLEVERTAP_MINI_LOBBY_TABS, sdkAnalyticsEvents } from '../../foundation/analytics/names';
import { recordEvent } from '../../foundation/analytics/recordEvent';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { MAX_PARALLEL_GAME_LIMIT } from '../../foundation/constants/limits';
import { SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { useJoinedCount } from '../../store/hooks';
import { SheetBoundary } from '../components/SheetContent';
import { TabView } from '../components/TabView';
import { reasonOf } from '../modals/notices/explainRefusal';
import { Games } from './games/Games';
import { GamesPractice } from './games/GamesPractice';
import { PrivateTables } from './privateTables/PrivateTables';
import { SHEET_MARGIN } from './sheetSize';
import { Tournament } from './tournaments/Tournament';
import { useFreshTournaments } from './tournaments/useFreshTournaments';
import { useTournamentPage } from './tournaments/useTournamentPage';
import { useFreshLists } from './useFreshLists';

const titleOf = (name: string) => sdkLocale.get(`AddTableModal.Header.Text.${name}`);

const { 0: GAMES, 1: TOURNAMENTS, 2: PRIVATE_TABLES } = CLEVERTAP_MINI_LOBBY_TABS;

/** Each with the name by which reports know it. */
function tabsOnOffer() {
  const isCashApp = ConfigController.isCashApp();
  return [
    { name: GAMES, title: titleOf('Games'), content: isCashApp ? <Games /> : <GamesPractice /> },
    ...(ConfigController.areTournamentsEnabled()
      ? [{ name: TOURNAMENTS, title: titleOf('Tournament'), content: <Tournament /> }]
      : []),
    ...(isCashApp && ConfigController.getIsPrivateTablesEnabled()
      ? [{ name: PRIVATE_TABLES, title: titleOf('PrivateTable'), content: <PrivateTables /> }]
      : []),
  ].map((tab) => ({ ...tab, content: <SheetBoundary>{tab.content}</SheetBoundary> }));
}

/** The lobby beside a running game. */
export function AddTableModalView() {
  const [tabs] = useState(tabsOnOffer);
  const [selected, select] = useState(0);
  useFreshLists();
  useFreshTournaments(tabs[selected]?.name === TOURNAMENTS);
  const page = useTournamentPage();
  const hasAllTables = useJoinedCount() >= MAX_PARALLEL_GAME_LIMIT;
  const changeTab = (index: number) => {
    recordEvent(sdkAnalyticsEvents.MiniLobbyTabChange, { toScreen: tabs[index]?.name });
    select(index);
  };
  return (
    <View style={styles.sheet}>
      {page}
      {/* The list stays where the player has left it. */}
      <View aria-hidden={!!page} style={page ? styles.hidden : styles.tabs}>
        {hasAllTables && (
          <Text style={styles.limit}>{reasonOf({ name: 'MAX_PARALLEL_GAME_LIMIT' })}</Text>
        )}
        <TabView
          tabData={tabs}
          selectedTab={selected}
          onIndexChange={changeTab}
          tabsStyle={styles.band}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, paddingTop: SIZES.s_8 },
  tabs: { flex: 1, gap: SIZES.s_8 },
  hidden: { display: 'none' },
  band: { marginHorizontal: SHEET_MARGIN },
  limit: { color: '#ffffff', fontSize: SIZES.s_12, textAlign: 'center' },
});
