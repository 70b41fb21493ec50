import { type Game, useStakeFilter } from '@gameplay-sdk';
import { memo } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { hasSameContent } from '@/foundation/keepEqual';
import { isCloseToBottom } from '@/foundation/scrolling';
import { useCashFirst } from '@/foundation/useCashFirst';
import { useAppSelector } from '@/store';
import { chosenVariant } from '@/utils/chosenGame';
import { GameList } from '../scrolling/GameList';
import { StakeList } from './StakeList';

function reportEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
  if (!isCloseToBottom(nativeEvent)) return;
  const { LobbyScrollEnd } = ANALYTIC_EVENTS.MixPanel;
  tellMixPanel(LobbyScrollEnd, chosenVariant());
}

interface GameOffersProps {
  game: Game;
  players: string;
}

/** The tables of one kind of rummy, for money and for chips. */
export const GameOffers = memo(function GameOffers({ game, players }: GameOffersProps) {
  // Every reading of the balance brings a new record, and the lists are slow to draw.
  const isCashFirst = useCashFirst(
    useAppSelector((state) => state.userSummaryReducer.userSummary, hasSameContent),
  );
  const maxDeals = useAppSelector((state) => state.lobbyReducer.currentMaxDeals);
  const isShown = useStakeFilter({ gameType: game.type, players, maxDeals, isCashApp: true });
  const common = { gameType: game.type, players, isShown };
  const practice = game.practice ? (
    <StakeList {...common} key="practice" entry={game.practice} isPractice />
  ) : null;
  const cash = game.cash ? (
    <StakeList {...common} key="cash" entry={game.cash} isPractice={false} />
  ) : null;
  return (
    <GameList onScroll={reportEnd}>{isCashFirst ? [cash, practice] : [practice, cash]}</GameList>
  );
});
