import { JoinedTable, nameOfTable, TablesFromLobby, useCallingTables } from '@gameplay-sdk';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { runningGamesBubbleConstants } from '@/constants/layout';
import { hasSameContent } from '@/foundation/keepEqual';
import { updateRunningGamesBubbleCoordinates } from '@/overlays/overlayActions';
import { useFootHeight } from '@/platform/screen';
import { AppTexts } from '@/sdk-host/AppTexts';
import { useAppDispatch, useAppSelector } from '@/store';
import { DraggableBox } from '@/ui/DraggableBox';
import { appImages } from '@/ui/images/appImages';
import { useCallInSheets } from '@/ui/modals/tableCalls';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { useResumeTable } from './joining/useResumeTable';

const {
  RUNNING_GAMES_BUBBLE_SET_PAN_THRESHOLD,
  BUBBLE_INITIAL_BOTTOM_POSITION,
  INITIAL_BUBBLE_COORDINATES,
  GAME_SELECTOR_BOX_DIMENSIONS,
  ARROW_ICON_DIMENSIONS,
  ARROW_ICON_CONTAINER_DIMENSIONS,
  ARROW_ICON_HITSLOP,
  BUBBLE_BORDER_WIDTH,
} = runningGamesBubbleConstants;
/** Lies free beneath its first place, which is reckoned without the border. */
const ROOM_FOR_TABS = BUBBLE_INITIAL_BOTTOM_POSITION - 2 * BUBBLE_BORDER_WIDTH;

/** Floats over every screen outside the table: the player's running games, and the way back to them. */
export function RunningGamesBubble() {
  useCallInSheets(useCallingTables(), <RunningGames />);
  return (
    <>
      <TablesFromLobby />
      <RunningGames />
    </>
  );
}

function RunningGames() {
  const dispatch = useAppDispatch();
  // Every poll brings the same games as a new record.
  const joinedGames =
    useAppSelector((state) => state.joinedGamesReducer.joinedGames, hasSameContent) ?? {};
  const place = useAppSelector((state) => state.runningGamesBubbleReducer.coordinates);
  const isUnmoved = place === INITIAL_BUBBLE_COORDINATES;
  const foot = useFootHeight();
  const [mostUrgent] = useCallingTables();
  const [isExpanded, setIsExpanded] = useState(false);
  const resume = useResumeTable('bubble');

  const tables = Object.entries(joinedGames)
    .map(([key, game]) => ({ tableId: Number(key), game }))
    .sort((a, b) => a.tableId - b.tableId);
  // A single one is the latest, unless another one waits for the player.
  const foremost = tables.find(({ tableId }) => tableId === mostUrgent) ?? tables.at(-1);
  const shown = isExpanded || !foremost ? tables : [foremost];
  if (tables.length === 0) return null;
  return (
    <DraggableBox
      side="right"
      place={place}
      clearance={BUBBLE_INITIAL_BOTTOM_POSITION}
      foot={isUnmoved ? Math.max(foot, ROOM_FOR_TABS) : 0}
      threshold={RUNNING_GAMES_BUBBLE_SET_PAN_THRESHOLD}
      onDrop={(dropped) => void dispatch(updateRunningGamesBubbleCoordinates(dropped))}
      style={styles.box}
    >
      {shown.map(({ tableId, game }) => (
        <TouchableView
          key={tableId}
          accessibilityLabel={`Back to your table, ${nameOfTable(game)}`}
          accessibilityRole="button"
          onPress={() => void resume(tableId, Number(game.gameId))}
          style={styles.table}
        >
          <AppTexts>
            <JoinedTable tableId={tableId} game={game} height={SIZES.s_32} isInLobby />
          </AppTexts>
        </TouchableView>
      ))}
      {tables.length > 1 && (
        <Arrow
          count={tables.length}
          isExpanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </DraggableBox>
  );
}

interface ArrowProps {
  count: number;
  isExpanded: boolean;
  onPress: () => void;
}

const Arrow = ({ count, isExpanded, onPress }: ArrowProps) => (
  <TouchableView
    accessibilityLabel={isExpanded ? 'Show one table' : `Show all ${count} tables`}
    accessibilityRole="button"
    hitSlop={ARROW_ICON_HITSLOP}
    onPress={onPress}
    style={styles.arrow}
  >
    <Image
      source={appImages.arrowForGamesBubble}
      resizeMode="contain"
      style={[ARROW_ICON_DIMENSIONS, isExpanded && styles.turned]}
    />
    {!isExpanded && (
      <View style={styles.badge}>
        <Text style={styles.count}>{count}</Text>
      </View>
    )}
  </TouchableView>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: BUBBLE_BORDER_WIDTH,
    borderColor: '#CFAC37',
    borderRadius: SIZES.s_12,
    backgroundColor: '#0F0231',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.4)',
  },
  table: {
    minWidth: GAME_SELECTOR_BOX_DIMENSIONS.width,
    height: GAME_SELECTOR_BOX_DIMENSIONS.height,
    paddingHorizontal: SIZES.s_4,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_2,
  },
  arrow: {
    ...ARROW_ICON_CONTAINER_DIMENSIONS,
    alignItems: 'center',
    justifyContent: 'center',
  },
  turned: { transform: [{ rotate: '180deg' }] },
  badge: {
    position: 'absolute',
    top: 0,
    right: SIZES.s_4,
    minWidth: SIZES.s_15,
    height: SIZES.s_15,
    borderRadius: SIZES.s_8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.danger1,
  },
  count: { color: COLORS.white, fontSize: readable(SIZES.s_10) },
});
