/*
 * Shows a strip of tabs, one for each kind of game in the store's order, and below it the
 * questions and answers for the selected kind. The selection is local state that starts at Points
 * and follows the currentGameType prop whenever that changes. Each selection is also reported to
 * analytics under the game's name.
 */
import { GAME_TYPE_NAME_MAP, GAME_TYPES_IDENTIFIER, getNormalisedGameType } from '@gameplay-sdk';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { measurePerformance } from '@/components/PerformanceBoundary';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { ButtonGeneric, ButtonTransparent } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { COLORS, GAMES_HELP_GRADIENT, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { GameTypeQuestion } from './gamesHelp/GameTypeQuestion';
import { hasRapidGames } from './rapidGames';

const textKeys = { title: 'Support.HowToPlayRummy.GamesHelp.Text.Title' };

interface GamesHelpProps {
  /** The kind of rummy whose rules stand open at first. */
  currentGameType?: number;
  /**
   * Counts as true when left out, so a caller has to pass false to hide the heading.
   */
  withTitle?: boolean;
}

function Rules({ currentGameType, withTitle = true }: GamesHelpProps) {
  const { title } = useResourceController(textKeys);
  // The store's types are normalised first, because the tabs are compared with the selection and
  // looked up in the name map by the normalised value.
  const gameTypes = useAppSelector((state) => state.realGamesReducer.realGamesOrder).map(
    getNormalisedGameType,
  );
  const [selected, setSelected] = useState<number>(GAME_TYPES_IDENTIFIER.Points);
  // Runs when the prop changes and not on each render, so a tab the player picks later stays
  // selected. Without a type, or with 0, the selection is left as it is.
  useEffect(() => {
    if (currentGameType) setSelected(currentGameType);
  }, [currentGameType]);
  // Depends on the selection alone, so a new order of games in the store sends no further report.
  useEffect(() => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.SupportHowToPlayLoad, {
      gameVariant: lookUp(GAME_TYPE_NAME_MAP, selected),
    });
  }, [selected]);

  return (
    <View style={styles.help}>
      {withTitle && (
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.tabs}
      >
        {gameTypes.map((gameType) => {
          const name = lookUp(GAME_TYPE_NAME_MAP, gameType);
          // The selected tab is drawn filled and its press does nothing. If the selected kind is
          // not among the lobby's games, no tab is filled, yet its rules still show below.
          return gameType === selected ? (
            <ButtonGeneric
              key={gameType}
              bgGradientColors={GAMES_HELP_GRADIENT}
              size="tab"
              title={name}
              onPress={noop}
            />
          ) : (
            <ButtonTransparent
              key={gameType}
              color={COLORS.white}
              size="tab"
              title={name}
              onPress={() => setSelected(gameType)}
            />
          );
        })}
      </ScrollView>
      <GameTypeQuestion gameType={selected} hasVorozEzaraRules={hasRapidGames(selected)} />
    </View>
  );
}

/** The rules of each kind of rummy that the lobby offers, in questions and answers. */
export const GamesHelp = measurePerformance('GamesHelp', Rules);

/**
 * A ScrollView grows by default; flexGrow 0 keeps the strip as high as its tabs. On the content,
 * flexGrow 1 stretches the row to the full width, so that a few tabs spread out while many still
 * scroll.
 */
const styles = StyleSheet.create({
  help: { gap: SIZES.s_16 },
  title: { color: COLORS.white, fontSize: SIZES.s_18 },
  strip: {
    flexGrow: 0,
    borderRadius: SIZES.s_16,
    backgroundColor: COLORS.whiteAccentWithOpacity10,
  },
  tabs: { flexGrow: 1, justifyContent: 'space-between' },
});
