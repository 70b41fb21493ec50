/*
 * Draws a bar with its worth under each group of the hand and has the hand judged whenever it
 * changes. The arranged cards go out on `engineBus`, while the melds to draw are read from the
 * store. Each new list of melds also starts a timer that makes the bars visible through the
 * table's UI state. Hidden bars stay mounted and only turn transparent.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import type { Meld } from '../../engine/connection/messages';
import { EM_EVENTS, engineBus } from '../../engine/eventBus';
import { GAME_TABLE_RUNNING_STATES } from '../../engine/protocol/enums';
import { Text } from '../../foundation/components/Text';
import {
  CONTROLS_HEIGHT,
  HAND_DECK_GROUPS_MELD_HEIGHT,
  HAND_DECK_HEIGHT,
} from '../../foundation/constants/layout';
import { readable, Z_INDEX } from '../../foundation/constants/style';
import { HAND_DECK_ANIMATION_TIME } from '../../foundation/constants/tableTimes';
import { useCurrentTable, useCurrentUiTable, useSdkSelector } from '../../store/hooks';
import { mostGroups } from './cards';
import { getHandDeckCardMeldsStyles } from './handLayout';
import { showMeldBars, worthOf } from './meldBars';

/**
 * One shared array for tables without melds. A new `[]` at each read would count as a change, draw
 * the bars again and restart the timer in `useReappearance`.
 */
const noMelds: readonly Meld[] = [];

/** Tells under each group of the hand what it is worth. */
export function CardsGroupMelds({ tableId }: { tableId: number }) {
  const melds = useSdkSelector(
    (state) => state.gamePlayHandDeckReducer.tables[tableId]?.cardsToMelds.melds ?? noMelds,
  );
  useJudgement(tableId);
  useReappearance(tableId, melds);
  const isVisible = useCurrentUiTable((table) => table.isCardMeldsVisible);
  const bars = getHandDeckCardMeldsStyles(melds);
  return (
    <View aria-hidden style={[styles.bars, !isVisible && styles.hidden]}>
      {melds.slice(0, mostGroups).map((meld, i) => {
        // Bars and melds belong together by index. `color` is taken out so that it does not get
        // into the style, and a meld without a bar falls back to no colours and no shape.
        const { gradientColors = [], color: _unused, ...shape } = bars[i] ?? {};
        return (
          <Gradient
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar belongs to its place.
            key={i}
            colors={gradientColors}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={[styles.bar, shape]}
          >
            <Text numberOfLines={1} style={styles.label}>
              {worthOf(meld)}
            </Text>
          </Gradient>
        );
      })}
    </View>
  );
}

/** Has every arrangement of the hand judged. */
function useJudgement(tableId: number) {
  const cards = useSdkSelector((state) => state.uiHandDeckReducer.tables[tableId]?.myCards);
  const joker = useCurrentTable(({ common }) => common.joker);
  const winRule = useCurrentTable(({ common }) => common.winRule);
  const fullDropPoints = useCurrentTable(({ common }) => common.fullDropPoints);
  useEffect(() => {
    // Nothing is sent until the table has a hand. An empty array still counts as one and is sent.
    if (!cards) return;
    // Joker, win rule and drop points travel with the cards, and a change in one of them sends the
    // same cards again.
    engineBus.emit(EM_EVENTS.processHandDeckRequest, {
      requestType: 'requestGetCardsToMelds',
      tableId,
      cards,
      joker,
      winRule,
      fullDropPoints,
    });
  }, [tableId, cards, joker, winRule, fullDropPoints]);
}

/** Shows the bars again once the cards lie where they belong. */
function useReappearance(tableId: number, melds: readonly Meld[]) {
  const hasPicked = useCurrentTable(
    ({ running }) => running.runningSubState === GAME_TABLE_RUNNING_STATES.discard,
  );
  // In the discard state the bars wait for two animation times. Otherwise the delay is 0, which
  // still goes through the timer and so runs after the effect.
  const delay = hasPicked ? 2 * HAND_DECK_ANIMATION_TIME : 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new judgement shows the bars.
  useEffect(() => {
    const timer = setTimeout(() => showMeldBars(tableId, true), delay);
    // A new judgement during the wait cancels the timer and starts it over, so the bars appear
    // only after the last one. It also stops the timer when the hand goes away.
    return () => clearTimeout(timer);
  }, [tableId, melds, delay]);
}

const styles = StyleSheet.create({
  bars: {
    position: 'absolute',
    top: HAND_DECK_HEIGHT - 0.3 * CONTROLS_HEIGHT,
    left: 0,
    pointerEvents: 'none',
    zIndex: Z_INDEX.xs,
  },
  hidden: { opacity: 0 },
  bar: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  label: {
    height: HAND_DECK_GROUPS_MELD_HEIGHT,
    color: '#fff',
    fontSize: readable(0.6 * HAND_DECK_GROUPS_MELD_HEIGHT),
    lineHeight: HAND_DECK_GROUPS_MELD_HEIGHT,
  },
});
