import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { GAMES_SORT_ORDER } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { StakeRow } from './StakeRow';
import { type GameListEntry, isDeals, type Stake, stakesOf } from './stakes';
import { useJoinGame } from './useJoinGame';

const textKeys = {
  pointValue: 'LobbyScreen.Text.PointValue',
  buyIn: 'LobbyScreen.Text.BuyIn',
  rapid: 'LobbyScreen.Text.Rapid',
  deals: 'Global.Deals',
  deal: 'Global.Deal',
} as const;

interface StakeListProps {
  title: string;
  subtitle: string;
  entry: GameListEntry;
  gameType: number;
  players: string;
  isPractice: boolean;
}

/** The tables of one kind of rummy, for chips or for money. */
export function StakeList({
  title,
  subtitle,
  entry,
  gameType,
  players,
  isPractice,
}: StakeListProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const join = useJoinGame();
  const balance = useAppSelector((state) => state.userSummaryReducer.userSummary.effectiveBalance);
  const freeGames = useAppSelector(
    (state) => state.freeVariantReducer.freeVariantsData.raraZaraGame,
  );
  const isDescending = useAppSelector(
    (state) => state.lobbyReducer.currentGamesSortOrder === GAMES_SORT_ORDER.DESCENDING,
  );
  const stakes = stakesOf(entry, players).filter(({ variantId }) => variantId !== undefined);
  if (isDescending) stakes.reverse();
  if (!stakes.length) return null;

  const markOf = ({ isRapid, deals }: Stake): string | undefined => {
    if (isRapid) return texts.rapid;
    if (!isDeals(gameType) || !deals) return undefined;
    return `${deals} ${deals === 1 ? texts.deal : texts.deals}`;
  };
  return (
    <View style={styles.section}>
      <View>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </View>
      {stakes.map((stake) => (
        <StakeRow
          key={stake.variantId}
          stake={stake}
          caption={entry.options.pointValue ? texts.pointValue : texts.buyIn}
          mark={markOf(stake)}
          isPractice={isPractice}
          isAffordable={
            isPractice ||
            stake.needed <= balance ||
            freeGames.some(({ variantId }) => variantId === stake.variantId)
          }
          onPlay={() => stake.variantId && join(stake.variantId, !isPractice)}
          onAddCash={() => openScreen(ROUTES.Packs)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_8, marginBottom: SIZES.s_20 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  subtitle: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
