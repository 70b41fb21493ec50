import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GamePlayImages } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { TouchDown } from '../../foundation/components/TouchDown';
import {
  TABLE_DECK_CARD_SIZE,
  TABLE_DECK_CARDS_HIT_SLOP,
  TABLE_DECK_CONTAINER,
  TABLE_IMAGE_SCALED_UP,
} from '../../foundation/constants/layout';
import { readable, Z_INDEX } from '../../foundation/constants/style';
import { useCurrentTable, useCurrentTableId } from '../../store/hooks';
import { recordMixpanelEvent } from '../analytics/gameplayAnalytics';
import { useEngineHints } from '../centre/useEngineHints';
import { EM_UI_EVENTS, uiBus } from '../events';
import { isInPlay } from '../stages';
import { CloseDeckView } from './CloseDeckView';
import { FinishDeckView } from './FinishDeckView';
import { JokerCard } from './JokerCard';
import { OpenDeckView } from './OpenDeckView';
import { useOthersMoves } from './useOthersMoves';

/** The decks, while cards are played. */
export function TableDeckCards() {
  const tableId = useCurrentTableId();
  const isPlaying = useCurrentTable(isInPlay);
  const state = useCurrentTable((table) => table.currentState);
  useEngineHints();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list would cover what a finish asks for.
  useEffect(() => {
    uiBus.emit(EM_UI_EVENTS.showDiscardPile, false);
  }, [tableId, state]);
  return isPlaying && <DeckRow tableId={tableId} />;
}

function DeckRow({ tableId }: { tableId: number }) {
  useOthersMoves(tableId);
  return (
    <View style={styles.row}>
      <JokerCard />
      <CloseDeckView />
      <OpenDeckView />
      <OpenCardsTab />
      <FinishDeckView />
    </View>
  );
}

function showDiscardedCards() {
  uiBus.emit(EM_UI_EVENTS.showDiscardPile, true);
  recordMixpanelEvent('OpenCardTextClicked');
}

const OpenCardsTab = () => (
  <TouchDown
    hitSlop={TABLE_DECK_CARDS_HIT_SLOP}
    onPress={showDiscardedCards}
    style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
  >
    <Text style={styles.tabText}>{'Open\nCards'}</Text>
    <Image source={GamePlayImages.DeckHistoryIcon} style={styles.tabIcon} />
  </TouchDown>
);

const { width, height } = TABLE_DECK_CARD_SIZE;

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    top: TABLE_IMAGE_SCALED_UP.marginTop + 0.147 * TABLE_IMAGE_SCALED_UP.height,
    alignSelf: 'center',
    width: TABLE_DECK_CONTAINER.width,
    height: TABLE_DECK_CONTAINER.height,
    justifyContent: 'center',
    zIndex: Z_INDEX.sm,
  },
  tab: {
    position: 'absolute',
    left: (TABLE_DECK_CONTAINER.width + width) / 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width,
    height: 0.432 * height,
    borderTopRightRadius: 0.3 * width,
    borderBottomRightRadius: 0.3 * width,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  pressed: { opacity: 0.5 },
  tabText: { color: '#ffffff', fontSize: readable(0.2 * width) },
  tabIcon: { width: 0.14 * width, aspectRatio: 0.6, marginLeft: 0.08 * width },
});
