import { isOnErrand } from '@gameplay-sdk';
import { memo, useRef } from 'react';
import {
  type LayoutRectangle,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  StyleSheet,
} from 'react-native';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { isCloseToBottom } from '@/foundation/scrolling';
import { HastyTapShield } from '@/foundation/ui/HastyTapShield';
import { useAppSelector } from '@/store';
import { getCurrentTournamentFilter } from '@/store/selectors';
import { TouchableView } from '@/ui/TouchableView';
import { LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { ListUnderBanners } from '../../scrolling/ListUnderBanners';
import { TournamentCard } from '../card/TournamentCard';
import { useGrowingCount } from './useGrowingCount';
import { useSeenWins } from './useSeenWins';

function reportEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
  if (!isCloseToBottom(nativeEvent)) return;
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.TournamentScrollEnd, {
    filterName: getCurrentTournamentFilter()?.filterDisplayName,
  });
}

interface TournamentListProps {
  /** Those of the selected filter. */
  shown: readonly number[];
  /** The list begins with this one. */
  linked?: number;
}

/** Cards that another filter hides stay, so that the player gets them back at once. */
export function TournamentList({ shown, linked }: TournamentListProps) {
  const order = useAppSelector((state) => state.tournamentReducer.tournamentsOrder);
  const filter = useAppSelector((state) => state.lobbyReducer.currentTournamentFilter);
  const count = useGrowingCount(order.length);
  const list = useRef<ScrollView>(null);
  const scrolledTo = useRef<number>(undefined);
  const wins = useSeenWins();

  const place = (id: number, card: LayoutRectangle) => {
    wins.place(id, card);
    if (id !== linked || scrolledTo.current === linked) return;
    scrolledTo.current = linked;
    list.current?.scrollTo({ y: card.y, animated: false });
  };
  return (
    <ListUnderBanners
      ref={list}
      contentContainerStyle={styles.list}
      onLayout={({ nativeEvent }) => wins.show({ y: 0, height: nativeEvent.layout.height })}
      onScroll={(event) => {
        const { contentOffset, layoutMeasurement } = event.nativeEvent;
        wins.show({ y: contentOffset.y, height: layoutMeasurement.height });
        reportEnd(event);
      }}
    >
      {order.slice(0, count).map((id) => (
        <TouchableView
          activeOpacity={1}
          // Drawn anew, a linked card tells its place once more.
          key={id === linked ? `linked ${id}` : id}
          accessibilityRole="link"
          onLayout={({ nativeEvent }) => place(id, nativeEvent.layout)}
          onPress={() => isOnErrand(id) || appEventEmitter.emit('showTournamentCardDetails', id)}
          style={!shown.includes(id) && styles.hidden}
          testID="tournament"
        >
          <Card id={id} />
        </TouchableView>
      ))}
      {/* When a tournament is over, another one's button comes under the thumb. */}
      <HastyTapShield key={filter} order={shown.join()} />
    </ListUnderBanners>
  );
}

const Card = memo(TournamentCard);

const styles = StyleSheet.create({
  // The last card can be scrolled clear of the round button and the bubbles.
  list: {
    gap: SIZES.s_12,
    paddingTop: SIZES.s_8,
    paddingHorizontal: SIZES.s_16,
    paddingBottom: LOBBY_TAB_END,
  },
  hidden: { display: 'none' },
});
