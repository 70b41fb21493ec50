/*
 * Turns one entry of the game list into rows for the chosen number of players. The stakes are
 * filtered, put in the order the store asks for and drawn, each with its free game and its way in.
 * The free games are consulted twice, once to filter and once for the row.
 */
import {
  type GameListEntry,
  isFreeNow,
  keyOf,
  type Stake,
  stakesOf,
  useFreeGames,
} from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import { GAMES_SORT_ORDER } from '@/constants/lobby';
import { useAppSelector } from '@/store';
import { useIsTestUser } from '@/store/useIsTestUser';
import { SIZES } from '@/ui/theme';
import type { Recommendation } from '../joining/useJoinGame';
import { StakeRow } from './StakeRow';
import { useWaysIn } from './useWaysIn';

interface StakeListProps {
  entry: GameListEntry;
  gameType: number;
  players: string;
  isPractice: boolean;
  /** Has each stake say which game it belongs to. */
  recommendation?: Recommendation;
  /** Leaves out what the player would have to pay for. */
  isFreeOnly?: boolean;
  /** What the switches above the list let through. */
  isShown?: (stake: Stake) => boolean;
}

/** The tables of one kind of rummy, for chips or for money. */
export function StakeList({
  entry,
  gameType,
  players,
  isPractice,
  recommendation,
  isFreeOnly = false,
  isShown = () => true,
}: StakeListProps) {
  const freeGameOf = useFreeGames();
  const wayIn = useWaysIn({ gameType, players, isPractice, recommendation });
  const isDescending = useAppSelector(
    (state) => state.lobbyReducer.currentGamesSortOrder === GAMES_SORT_ORDER.DESCENDING,
  );
  // The hook stands on the left so that it runs at every render. Behind !isPractice it would be
  // skipped for practice games, and the order of hooks would change.
  const hasGameCash = useIsTestUser() && !isPractice;
  // With isFreeOnly, a stake that becomes free later is left out until then, since only a game
  // that is free now passes.
  const stakes = stakesOf(entry, players).filter(
    (stake) => isShown(stake) && (!isFreeOnly || isFreeNow(freeGameOf(stake.variantId))),
  );
  // Turns round whatever order stakesOf gave, as nothing is sorted here. reverse works in place,
  // which is harmless on the new array that filter returned.
  if (isDescending) stakes.reverse();
  // An empty list leaves no container behind, so it adds no gap in the parent.
  if (!stakes.length) return null;

  return (
    <View style={styles.list}>
      {stakes.map((stake) => {
        const free = freeGameOf(stake.variantId);
        return (
          <StakeRow
            key={keyOf(stake)}
            stake={stake}
            game={entry.displayName}
            gameType={gameType}
            players={players}
            isPractice={isPractice}
            free={free}
            isRecommended={!!recommendation}
            wayIn={wayIn(stake, isFreeNow(free))}
            hasGameCash={hasGameCash}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: SIZES.s_6 } });
