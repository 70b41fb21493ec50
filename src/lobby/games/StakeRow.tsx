import {
  type FreeGame,
  factsOf,
  gameCashFor,
  isFreeNow,
  isPoints,
  type Stake,
} from '@gameplay-sdk';
import { Image, StyleSheet, View } from 'react-native';
import { EXPRESS_TABS } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { gameRowText } from '@/foundation/ui/games/GameRow';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { SIZES } from '@/ui/theme';
import { isInRupees } from '@/utils/currency';
import { roundFee } from '@/utils/money';
import { badgeOf } from './badges/badgeOf';
import { GameRow } from './GameRow';
import type { WayIn } from './useWaysIn';

const textKeys = {
  pointValue: 'LobbyScreen.Text.PointValue',
  buyIn: 'LobbyScreen.Text.BuyIn',
  players: 'Global.Players',
  deals: 'Global.Deals',
  rapid: 'LobbyScreen.Text.Rapid',
} as const;

interface StakeRowProps {
  stake: Stake;
  /** The name of the game. */
  game: string;
  gameType: number;
  players: string;
  isPractice: boolean;
  /** Why a seat costs nothing now, or soon. */
  free?: FreeGame;
  /** Rows of several games stand together, and each says which it is. */
  isRecommended: boolean;
  wayIn: WayIn;
  /** Shows how much of the price game cash may pay. */
  hasGameCash?: boolean;
}

/** One stake of a game: what it costs, who plays it, and the way to a seat. */
export function StakeRow({
  stake,
  game,
  gameType,
  players,
  isPractice,
  free,
  isRecommended,
  wayIn,
  hasGameCash,
}: StakeRowProps) {
  const texts = useResourceController(textKeys);
  const badge = badgeOf({ stake, game, isPractice, free, isRecommended });
  const isFree = isFreeNow(free);
  return (
    <GameRow
      game={game}
      caption={isPoints(gameType) ? texts.pointValue : texts.buyIn}
      sign={<Sign stake={stake} label={texts.rapid} />}
      value={stake.value}
      isWaived={isFree && !isPoints(gameType)}
      isPractice={isPractice}
      badge={badge}
      wayIn={wayIn}
      facts={factsOf(
        { stake, gameType, players, isInRupees: isInRupees(isPractice), isFree },
        texts,
      )}
      online={stake.online}
      underButton={
        hasGameCash ? (
          <View style={styles.gameCash}>
            <Image source={appImages.LobbyImages.ruvaRozo} style={styles.coin} />
            <Text style={gameRowText.caption}>₹{roundFee(gameCashFor(stake))}</Text>
          </View>
        ) : null
      }
    />
  );
}

/** Rapid games and those of a single deal are told by a sign. */
function Sign({ stake: { isRapid, deals }, label }: { stake: Stake; label: string }) {
  if (isRapid) {
    const { VorozEzaraIndicatorClick } = ANALYTIC_EVENTS.CleverTap;
    return (
      <TouchableView
        accessibilityRole="image"
        accessibilityLabel={label}
        focusable={false}
        onPress={() => tellCleverTap(VorozEzaraIndicatorClick)}
      >
        <Image source={LobbyIcons.VorozEzaraIcon} style={styles.sign} />
      </TouchableView>
    );
  }
  return deals === EXPRESS_TABS.deal1 ? (
    <Image source={LobbyIcons.ExpressIcon} style={styles.sign} />
  ) : null;
}

const styles = StyleSheet.create({
  sign: { width: SIZES.s_12, height: SIZES.s_12 },
  gameCash: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
  },
  coin: { width: SIZES.s_12, height: SIZES.s_12 },
});
