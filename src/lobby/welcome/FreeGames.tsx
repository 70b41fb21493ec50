/*
 * Shows lists of free games, each under the name of its kind, and splits them into two tabs by
 * number of players when both tabs would have something in them. Otherwise all lists stand in one
 * column.
 */
import { GAME_TYPE_NAME_MAP, type GameListEntry } from '@gameplay-sdk';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { lookUp } from '@/foundation/lookUp';
import { TabView } from '@/ui/TabView';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { GamesForSome } from '../games/recommendedGames';
import { StakeList } from '../games/StakeList';

type Lists = readonly GamesForSome<GameListEntry>[];

/**
 * The order matters: selectedTab is an index into it, so 0 opens the tab for six.
 */
const tabs = [
  { title: '6 Players', players: '6' },
  { title: '2 Players', players: '2' },
];

/** The free games by the size of their tables, where there is more than one. */
export function FreeGames({ lists }: { lists: Lists }) {
  const [selectedTab, setSelectedTab] = useState(0);
  const tabData = tabs.map(({ title, players }) => ({
    title,
    lists: lists.filter((list) => list.players === players),
  }));
  // With lists for '6' only, the second tab would be empty, so the tabs are dropped and everything
  // given is shown.
  if (tabData.some((tab) => tab.lists.length === 0)) return <ByKind lists={lists} />;
  return (
    <TabView
      tabData={tabData.map((tab) => ({ ...tab, content: <ByKind lists={tab.lists} /> }))}
      selectedTab={selectedTab}
      onIndexChange={setSelectedTab}
    />
  );
}

/**
 * The React key joins kind and table size, so a pair of the two may occur only once in the lists
 * passed in.
 */
const ByKind = ({ lists }: { lists: Lists }) => (
  <View style={styles.lists}>
    {lists.map(({ entry, gameType, players }) => (
      <View key={`${gameType} ${players}`} style={styles.list}>
        <Text weight="bold" style={styles.kind}>
          {lookUp(GAME_TYPE_NAME_MAP, gameType)}
        </Text>
        <StakeList entry={entry} gameType={gameType} players={players} isPractice={false} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  lists: { gap: SIZES.s_16 },
  list: { gap: SIZES.s_8 },
  kind: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
});
