/*
 * Shows a bubble for every joined game in the store, in the order of the table ids, and brings a
 * table on screen when its bubble is touched. The bar adds two hooks to the bubbles, while the
 * bubbles alone can be used elsewhere with a callback of their own.
 */
import { StyleSheet, View } from 'react-native';
import { GamesController } from '../../engine/GamesController';
import { useCurrentTableId, useSdkSelector } from '../../store/hooks';
import { bubbleGap, JoinedGamesBubble } from './JoinedGamesBubble';
import { showTable } from './showTable';
import { useIsOverLimit, useLimitReport } from './useLimitReport';
import { useOtherTables } from './useOtherTables';

/**
 * Defined outside the component, so the hook gets the same function at each render.
 */
const getRoom = (url: string) => GamesController.getinitializedRoom(url);

/** The player's tables, in the bar. */
export function JoinedGames() {
  useOtherTables(getRoom);
  useLimitReport();
  return <TableBubbles />;
}

/** A bubble for each table at which the player sits; a touch brings the table on screen. */
export function TableBubbles({ onChosen }: { onChosen?: () => void }) {
  const shownId = useCurrentTableId();
  // Runs ahead of shownId while a chosen table is on its way; in that time its bubble is marked as
  // coming.
  const chosenId = useSdkSelector((state) => state.gamePlayReducer.currentTableId);
  const joinedGames = useSdkSelector((state) => state.joinedGamesReducer.joinedGames) ?? {};
  // The keys are strings. As numbers they can be compared with the ids above, and table 9 stands
  // before table 10.
  const games = Object.entries(joinedGames);
  const isCrowded = useIsOverLimit();
  return (
    <View accessibilityRole="tablist" style={[styles.strip, isCrowded && styles.crowded]}>
      {games
        .map(([key, game]) => ({ tableId: Number(key), game }))
        .sort((a, b) => a.tableId - b.tableId)
        .map(({ tableId, game }) => (
          <JoinedGamesBubble
            key={tableId}
            tableId={tableId}
            game={game}
            isCurrent={tableId === shownId}
            isComing={tableId === chosenId && chosenId !== shownId}
            onBubblePress={() => {
              showTable(tableId, game.wsUrl);
              onChosen?.();
            }}
          />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexShrink: 1, flexDirection: 'row', gap: bubbleGap },
  crowded: { gap: bubbleGap / 4 },
});
