import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { BALANCE_TYPE, GAMES_SORT_ORDER } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { INSUFFICIENT_BALANCE_MODAL_SOURCE } from '@/constants/tooltips';
import { setInsufficientBalanceVisibility } from '@/deposit/promptActions';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { StakeRow } from './StakeRow';
import { shortfallText } from './shortfall';
import { type GameListEntry, isDeals, type Stake, stakesOf } from './stakes';

const textKeys = {
  pointValue: 'LobbyScreen.Text.PointValue',
  buyIn: 'LobbyScreen.Text.BuyIn',
  rapid: 'LobbyScreen.Text.Rapid',
  deals: 'Global.Deals',
  deal: 'Global.Deal',
} as const;

function markOf(
  { isRapid, deals }: Stake,
  gameType: number,
  texts: Record<keyof typeof textKeys, string>,
): string | undefined {
  if (isRapid) return texts.rapid;
  if (!isDeals(gameType) || !deals) return undefined;
  return `${deals} ${deals === 1 ? texts.deal : texts.deals}`;
}

interface StakeListProps {
  title: string;
  subtitle: string;
  entry: GameListEntry;
  gameType: number;
  players: string;
  isPractice: boolean;
  onJoin: (variantId: number, isCash: boolean) => void;
}

/** The tables of one kind of rummy, for chips or for money. */
export function StakeList({
  title,
  subtitle,
  entry,
  gameType,
  players,
  isPractice,
  onJoin,
}: StakeListProps) {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const balance = useAppSelector((state) => state.userSummaryReducer.userSummary.effectiveBalance);
  const freeGames = useAppSelector(
    (state) => state.freeVariantReducer.freeVariantsData.raraZaraGame,
  );
  const isDescending = useAppSelector(
    (state) => state.lobbyReducer.currentGamesSortOrder === GAMES_SORT_ORDER.DESCENDING,
  );
  const isPlayAlwaysOffered = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.isUpdatedGameitemsPlayButtonEnabled,
  );
  const tellShortfall = useShortfall(gameType);
  const stakes = stakesOf(entry, players);
  if (isDescending) stakes.reverse();
  if (!stakes.length) return null;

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
          mark={markOf(stake, gameType, texts)}
          isPractice={isPractice}
          isAffordable={
            isPractice ||
            stake.needed <= balance ||
            freeGames.some(({ variantId }) => variantId === stake.variantId)
          }
          onPlay={() => onJoin(stake.variantId, !isPractice)}
          isPlayAlwaysOffered={isPlayAlwaysOffered}
          onShortfall={() =>
            isPlayAlwaysOffered ? tellShortfall(stake) : openScreen(ROUTES.Packs)
          }
        />
      ))}
    </View>
  );
}

/** Tells a player what they lack for a stake. */
function useShortfall(gameType: number): (stake: Stake) => void {
  const dispatch = useAppDispatch();
  const balance = useAppSelector((state) => state.userSummaryReducer.userSummary.effectiveBalance);
  return (stake) => {
    const message = shortfallText(stake, gameType, balance);
    const { GameItems } = INSUFFICIENT_BALANCE_MODAL_SOURCE;
    void dispatch(
      setInsufficientBalanceVisibility(true, message, BALANCE_TYPE.cash, stake.value, GameItems),
    );
  };
}

const styles = StyleSheet.create({
  section: { gap: SIZES.s_8, marginBottom: SIZES.s_20 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  subtitle: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
