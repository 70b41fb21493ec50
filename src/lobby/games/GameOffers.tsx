import { memo } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { chosenGame } from '@/utils/chosenGame';
import { isCloseToBottom } from '@/utils/scrolling';
import { ListUnderBanners } from '../scrolling/ListUnderBanners';
import { StakeList } from './StakeList';
import type { Game } from './useGameChoice';

const textKeys = {
  practice: 'LobbyScreen.Text.PracticeAndLearn',
  practiceDetails: 'LobbyScreen.Text.LearnRummy',
} as const;

const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;

function reportEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
  if (!isCloseToBottom(nativeEvent)) return;
  const { LobbyScrollEnd } = ANALYTIC_EVENTS.MixPanel;
  analyticManager.MixPanelEvents.recordEventMixPanel(LobbyScrollEnd, chosenGame());
}

interface GameOffersProps {
  game: Game;
  players: string;
}

/** The tables of one kind of rummy, for money and for chips. */
export const GameOffers = memo(function GameOffers({ game, players }: GameOffersProps) {
  const hasDeposited = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount > 0,
  );
  const common = { gameType: game.type, players };
  const practice = game.practice ? (
    <StakeList {...common} key="practice" entry={game.practice} isPractice />
  ) : null;
  const cash =
    isCashApp && game.cash ? (
      <StakeList {...common} key="cash" entry={game.cash} isPractice={false} />
    ) : null;
  return (
    <ListUnderBanners contentContainerStyle={styles.list} onScroll={reportEnd}>
      {isCashApp ? null : <PracticeHeading />}
      {/* Who has never added cash begins with the free tables. */}
      {hasDeposited ? [cash, practice] : [practice, cash]}
    </ListUnderBanners>
  );
});

function PracticeHeading() {
  const texts = useResourceController(textKeys);
  return (
    <View>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {texts.practice}
      </Text>
      <Text style={styles.details}>{texts.practiceDetails}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // The last row can be scrolled clear of the round button and the bubbles.
  list: { gap: SIZES.s_6, paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_72 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  details: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
