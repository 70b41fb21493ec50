/*
 * Draws one game as a pressable row: its facts, an arrow and, for a cancelled game, a tag in the
 * corner. It holds no state and leaves what a press does to its parent.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HELP_CENTER_SOURCE } from '@/constants/helpCenter';
import { BADGE_ASPECT_RATIO_DEFAULT } from '@/constants/visual';
import { badgeText } from '@/foundation/ui/games/badgeText';
import { Tag } from '@/foundation/ui/games/Tag';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { BadgeImages } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import type { MyGamesItem } from '../recentGamesRecords';
import { GameFacts } from './GameFacts';

const textKeys = { cancelled: 'HelpCenter.HelpWithRecentGames.Text.CancelledGame' } as const;

interface MyGamesCardProps {
  gameItem: MyGamesItem;
  /**
   * Gets the whole record and not just its id, because the details screen draws from the record
   * that it is handed.
   */
  handleCardPress: (gameItem: MyGamesItem) => void;
}

/** One game in a list. */
export function MyGamesCard({ gameItem, handleCardPress }: MyGamesCardProps) {
  const texts = useResourceController(textKeys, HELP_CENTER_SOURCE);
  // Used twice below: the facts are told of the cancellation, and the tag is drawn on top of the
  // card.
  const { gameCancelled } = gameItem;
  return (
    <TouchableView
      accessibilityRole="button"
      onPress={() => handleCardPress(gameItem)}
      style={styles.card}
      testID="game"
    >
      <GameFacts gameItem={gameItem} isMarkedCancelled={gameCancelled} />
      <Image source={appImages.whiteForwardArrow} style={styles.arrow} />
      {gameCancelled ? (
        <View style={styles.tag}>
          <Tag image={BadgeImages.PANOnly} ratio={BADGE_ASPECT_RATIO_DEFAULT}>
            <Text weight="bold" style={badgeText.capitals}>
              {texts.cancelled}
            </Text>
          </Tag>
        </View>
      ) : null}
    </TouchableView>
  );
}

/**
 * The tag is positioned absolutely, so it takes no room in the row: facts and arrow stay where
 * they are whether or not a game was cancelled.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_10,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  arrow: { width: SIZES.s_12, height: SIZES.s_12, resizeMode: 'contain' },
  tag: { position: 'absolute', top: 0, right: SIZES.s_12 },
});
