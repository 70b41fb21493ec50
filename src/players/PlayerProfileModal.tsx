import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { Logger } from '@/core/logger';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { SIZES } from '@/ui/theme';
import { PlayerProfileCard } from './PlayerProfileCard';
import { PlayerProfileErrorOrLoading } from './PlayerProfileErrorOrLoading';
import { getPlayerProfile } from './playersApi';

/** Everybody at the game table, beginning with the player whose seat was tapped. */
export function PlayerProfileModal() {
  const dispatch = useAppDispatch();
  const profiles = useAppSelector((state) => state.playerProfileReducer.playerProfileData);
  const players = useSeatedPlayers();
  useEffect(() => {
    dispatch(getPlayerProfile(players, true)).catch((error) =>
      Logger.write('Error while getPlayerProfile in PlayerProfileModal', error),
    );
  }, [players, dispatch]);
  const { page, startAt, leaveToPlayer } = useStartAtTapped(players);
  return (
    <ScrollView ref={page} onScrollBeginDrag={leaveToPlayer} contentContainerStyle={styles.page}>
      {players.map((userId, place) => (
        <View
          key={userId}
          onLayout={({ nativeEvent }) => startAt(place, nativeEvent.layout.height)}
          style={styles.item}
        >
          {profiles[userId] ? (
            <PlayerProfileCard userId={userId} />
          ) : (
            <PlayerProfileErrorOrLoading userId={userId} />
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const selectSeated = ({ gamePlayReducer: { tables, currentTableId } }: RootState): number[] =>
  (tables[currentTableId]?.common.playerList ?? []).flatMap(({ id }) => id || []);

/** Stays the same list while the same players sit there, though each move replaces their records. */
const useSeatedPlayers = () => useAppSelector(selectSeated, shallowEqual);

/** Keeps the tapped player's card on top while cards grow, until the player scrolls. */
function useStartAtTapped(players: readonly number[]) {
  const page = useRef<ScrollView>(null);
  const tapped = useAppSelector((state) => state.uiGamePlayReducer.brandModalInfo.playerUserId);
  const [first] = useState(() => players.indexOf(tapped ?? 0));
  const heights = useRef<number[]>([]).current;
  const isLeft = useRef(false);
  return {
    page,
    startAt(place: number, height: number) {
      heights[place] = height;
      if (isLeft.current || first < 1) return;
      const y = heights.slice(0, first).reduce((sum, each) => sum + each, 0);
      page.current?.scrollTo({ y, animated: false });
    },
    leaveToPlayer() {
      isLeft.current = true;
    },
  };
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SIZES.s_8, paddingTop: SIZES.s_8 },
  // A gap between the cards would not count as a part of them.
  item: { paddingBottom: SIZES.s_8 },
});
