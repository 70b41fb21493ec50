import { type Game, isDeals } from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import { AVAILABLE_GAME_VARIANTS } from '@/constants/lobby';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { chosenGame } from '@/utils/chosenGame';
import { setCurrentGameVariant } from '../lobbyActions';

const textKeys = {
  players: 'Global.Players',
  oneDeck: 'Global.Text.DeckSize1',
  twoDecks: 'Global.Text.DeckSize2',
} as const;

interface GameVariantSelectorProps {
  game: Game;
  players: string;
}

/** How many players a table seats. */
export function GameVariantSelector({
  game: { type, playerCounts },
  players,
}: GameVariantSelectorProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const hasOneDeck = isDeals(type) && players === AVAILABLE_GAME_VARIANTS[0];

  /** There are two sizes at most, so a touch anywhere on the switch means the other one. */
  const toggle = () => {
    const other = playerCounts.find((count) => count !== players);
    if (other) void dispatch(setCurrentGameVariant(other));
    analyticManager.MixPanelEvents.recordEventMixPanel(
      ANALYTIC_EVENTS.MixPanel.MaxPlayerToggleDone,
      chosenGame(),
    );
  };

  return (
    <View style={styles.row}>
      {playerCounts.length > 1 ? (
        <View accessibilityRole="radiogroup" style={styles.pill}>
          {playerCounts.map((count) => {
            const isCurrent = count === players;
            return (
              <TouchableView
                key={count}
                accessibilityLabel={`${count} ${texts.players}`}
                accessibilityRole="radio"
                aria-checked={isCurrent}
                hitSlop={{ top: SIZES.s_8, bottom: SIZES.s_8 }}
                onPress={toggle}
                style={[styles.count, isCurrent && styles.current]}
              >
                <Text weight="bold" style={[styles.number, isCurrent && styles.currentNumber]}>
                  {count}
                </Text>
              </TouchableView>
            );
          })}
        </View>
      ) : (
        <Text weight="bold" style={styles.number}>
          {players}
        </Text>
      )}
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.players}>
          {texts.players}
        </Text>
        <Text weight="regular" numberOfLines={1} style={styles.decks}>
          ({hasOneDeck ? texts.oneDeck : texts.twoDecks})
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  pill: {
    flexDirection: 'row',
    padding: SIZES.s_2,
    borderRadius: SIZES.s_16,
    backgroundColor: COLORS.blackWithOpacity32,
  },
  count: {
    width: SIZES.s_36,
    height: SIZES.s_24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZES.s_12,
  },
  current: { backgroundColor: COLORS.warning4 },
  number: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_14, lineHeight: SIZES.s_18 },
  currentNumber: { color: COLORS.support3 },
  words: { flexShrink: 1 },
  players: { color: COLORS.white, fontSize: SIZES.s_12, lineHeight: SIZES.s_14 },
  decks: {
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: SIZES.s_11,
    lineHeight: SIZES.s_14,
  },
});
