import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { playerProfileImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { convertAmountToINRCurrency } from '@/utils/money';
import type { PlayerLastGame } from '../playersRecords';
import { tileStyles } from './tileStyles';

const textKeys = {
  heading: 'PlayerProfile.GamesHistoryView.GamesHistoryText',
  rupee: 'Global.Rupee',
} as const;

/** What a player has played for money lately. */
export function GameHistoryView({ lastGames }: { lastGames: readonly PlayerLastGame[] }) {
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.history}>
      <Text accessibilityRole="header" style={styles.heading}>
        {texts.heading}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={tileStyles.row}
      >
        {lastGames.map(({ variantName, maxPlayers, entryFee, gameWon }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same game may have been played twice.
          <View key={place} style={[tileStyles.tile, styles.tile]}>
            {gameWon ? <Image source={playerProfileImages.gameWonText} style={styles.won} /> : null}
            <Text weight="bold" numberOfLines={1} style={styles.name}>
              {variantName}
            </Text>
            <View style={tileStyles.facts}>
              <Image source={playerProfileImages.playerProfile} style={styles.person} />
              <Text style={styles.fact}>{maxPlayers}</Text>
              <Text style={styles.fact}>|</Text>
              <Text style={styles.fact}>
                {`${texts.rupee} ${convertAmountToINRCurrency(entryFee)}`}
              </Text>
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  history: { gap: SIZES.s_6 },
  heading: { color: COLORS.whiteAccentWithOpacity80, fontSize: SIZES.s_12 },
  tile: { backgroundColor: COLORS.white },
  won: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: SIZES.s_32,
    height: SIZES.s_14,
    resizeMode: 'contain',
  },
  name: { color: COLORS.support3, fontSize: SIZES.s_12 },
  person: { width: SIZES.s_12, height: SIZES.s_12 },
  fact: { color: COLORS.support3, fontSize: readable(SIZES.s_10) },
});
