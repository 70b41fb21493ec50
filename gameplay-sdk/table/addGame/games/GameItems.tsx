import { Image, StyleSheet, View } from 'react-native';
import { gameRowText } from '@/foundation/ui/games/GameRow';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { GAMES_SORT_ORDER, PRACTICE_AND_LEARN } from '../../../foundation/constants/display';
import { EXPRESS_TABS } from '../../../foundation/constants/gameTypes';
import { SIZES } from '../../../foundation/constants/style';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { roundFee } from '../../../foundation/utils/formats';
import type { GameListEntry } from '../../../lobby/gameLists';
import { factsOf, gameCashFor, isPoints, keyOf, type Stake, stakesOf } from '../../../lobby/stakes';
import { isFreeNow, useFreeGames } from '../../../lobby/useFreeGames';
import { useStakeFilter } from '../../../lobby/useStakeFilter';
import { useSdkSelector } from '../../../store/hooks';
import { RenderBadge, RenderBadgePractice } from '../rows/RenderBadge';
import { isInRupees, SheetRow } from '../rows/SheetRow';
import { useWaysIn } from './useWaysIn';

interface GameItemsProps {
  currentGame: GameListEntry;
  /** Of `GAME_TYPES_IDENTIFIER`. */
  gameType: number;
  players: string;
  isPractice: boolean;
  /** Leaves out what the player would have to pay for. */
  isFreeOnly?: boolean;
}

/** The tables of one kind of rummy, for chips or for money. */
export function GameItems({
  currentGame,
  gameType,
  players,
  isPractice,
  isFreeOnly = false,
}: GameItemsProps) {
  const freeGameOf = useFreeGames();
  const wayIn = useWaysIn(gameType, isPractice);
  const { currentGamesSortOrder, currentMaxDeals } = useSdkSelector(
    (state) => state.gameRoomLobbyReducer,
  );
  const isCashApp = !!ConfigController.isCashApp();
  const isShown = useStakeFilter({ gameType, players, maxDeals: currentMaxDeals, isCashApp });
  const hasGameCash = !isPractice && !!getSDKCallbacks()?.getIsTestUserFlag?.();

  const stakes = stakesOf(currentGame, players).filter(
    (stake) => isShown(stake) && (!isFreeOnly || isFreeNow(freeGameOf(stake.variantId))),
  );
  if (currentGamesSortOrder === GAMES_SORT_ORDER.DESCENDING) stakes.reverse();

  const words = {
    players: sdkLocale.get('Global.Text.Players'),
    buyIn: sdkLocale.get('GameRoomLobbyScreen.Text.BuyIn'),
    deals: sdkLocale.get('Global.Text.Deals'),
  };
  const caption = isPoints(gameType)
    ? sdkLocale.get('GameRoomLobbyScreen.Text.PointValue')
    : words.buyIn;
  return stakes.map((stake) => {
    const isFree = isFreeNow(freeGameOf(stake.variantId));
    return (
      <SheetRow
        key={keyOf(stake)}
        game={currentGame.displayName}
        caption={caption}
        sign={<Sign stake={stake} />}
        value={stake.value}
        isWaived={isFree && !isPoints(gameType)}
        isPractice={isPractice}
        facts={factsOf(
          { stake, gameType, players, isInRupees: isInRupees(isPractice), isFree },
          words,
        )}
        online={stake.online}
        badge={badgeOf(stake, currentGame.displayName, isFree, isPractice)}
        wayIn={wayIn(stake, isFree)}
        underButton={hasGameCash ? <GameCash stake={stake} /> : null}
      />
    );
  });
}

/** The most important of what there is to say about a stake. */
function badgeOf(stake: Stake, game: string, isFree: boolean, isPractice: boolean) {
  if (!ConfigController.isCashApp()) return <RenderBadgePractice badge={game} />;
  if (isFree) return <RenderBadge badgeId="unlimited" />;
  const { badge, priorityBadge, label } = stake;
  if (badge || priorityBadge || label) {
    return <RenderBadge badgeId={badge} priorityBadgeId={priorityBadge} label={label} />;
  }
  return isPractice ? <RenderBadgePractice badge={PRACTICE_AND_LEARN} /> : null;
}

/** Rapid games and those of a single deal are told by a sign. */
function Sign({ stake: { isRapid, deals } }: { stake: Stake }) {
  const { VorozEzaraIcon, ExpressIcon } = GameRoomLobbyIcons;
  if (!isRapid && deals !== EXPRESS_TABS.deal1) return null;
  return <Image source={isRapid ? VorozEzaraIcon : ExpressIcon} style={styles.sign} />;
}

/** How much of the price game cash may pay. */
const GameCash = ({ stake }: { stake: Stake }) => (
  <View style={styles.gameCash}>
    <Image source={GameRoomLobbyIcons.RuvaRozo} style={styles.sign} />
    <Text style={gameRowText.caption}>
      {UNICODE_SYMBOLS.rupee}
      {roundFee(gameCashFor(stake))}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  sign: { width: SIZES.s_12, height: SIZES.s_12 },
  gameCash: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_4,
  },
});
