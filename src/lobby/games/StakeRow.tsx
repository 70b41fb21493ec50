import { Image, StyleSheet, View } from 'react-native';
import { EXPRESS_TABS } from '@/constants/lobby';
import { GAME_ITEM_ASPECT_RATIO } from '@/constants/visual';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { ButtonPrimary, ButtonSuccess } from '@/ui/Button';
import { appImages } from '@/ui/images/appImages';
import { LobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import { badgeOf } from './badges/badgeOf';
import { gameCashFor, isDeals, isPoints, type Stake } from './stakes';
import { type FreeGame, isFreeNow } from './useFreeGames';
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
  gameType: number;
  players: string;
  isPractice: boolean;
  /** Why a seat costs nothing now, or soon. */
  free?: FreeGame;
  /** The name of the game, where rows of several stand together. */
  recommendedAs?: string;
  wayIn: WayIn;
  /** Shows how much of the price game cash may pay. */
  hasGameCash?: boolean;
}

/** One stake of a game: what it costs, who plays it, and the way to a seat. */
export function StakeRow({
  stake,
  gameType,
  players,
  isPractice,
  free,
  recommendedAs,
  wayIn,
  hasGameCash,
}: StakeRowProps) {
  const texts = useResourceController(textKeys);
  const currency = isPractice ? '' : '₹';
  const badge = badgeOf({ stake, gameType, isPractice, free, recommendedAs });
  const isFree = isFreeNow(free);
  const Button = wayIn.isOpen ? ButtonSuccess : ButtonPrimary;
  return (
    <View style={styles.row} testID="stake">
      <View style={styles.stake}>
        <View style={styles.line}>
          <Mark stake={stake} label={texts.rapid} />
          <Text numberOfLines={1} style={styles.caption}>
            {isPoints(gameType) ? texts.pointValue : texts.buyIn}
          </Text>
        </View>
        <View style={styles.line}>
          {isPractice ? <Image source={appImages.chips} style={styles.chips} /> : null}
          <Text
            weight="bold"
            numberOfLines={1}
            style={[styles.value, isFree && !isPoints(gameType) && styles.waived]}
          >
            {currency}
            {roundFee(stake.value)}
          </Text>
        </View>
      </View>
      <View style={[styles.facts, badge && styles.underBadge]}>
        <Fact caption={texts.players} value={players} />
        {isPoints(gameType) ? (
          <Fact
            caption={texts.buyIn}
            value={`${currency}${roundFee(stake.needed)}`}
            isWaived={isFree}
          />
        ) : null}
        {isDeals(gameType) ? <Fact caption={texts.deals} value={`${stake.deals}`} /> : null}
        <View style={styles.fact}>
          <Image source={LobbyIcons.OnlineUser} style={styles.person} />
          <Text style={styles.factValue}>{stake.online}</Text>
        </View>
      </View>
      <View pointerEvents="none" style={styles.badge}>
        {badge}
      </View>
      <View style={styles.action}>
        <View style={styles.line}>
          <Button
            title={wayIn.title}
            size="xlg"
            fullWidth
            removeHorizontalPadding
            onPress={wayIn.onPress}
          />
        </View>
        {hasGameCash ? (
          <View style={[styles.line, styles.gameCash]}>
            <Image source={appImages.LobbyImages.ruvaRozo} style={styles.coin} />
            <Text style={styles.caption}>₹{roundFee(gameCashFor(stake))}</Text>
          </View>
        ) : null}
      </View>
    </View>
  );
}

interface FactProps {
  caption: string;
  value: string;
  /** For a price that nobody has to pay. */
  isWaived?: boolean;
}

const Fact = ({ caption, value, isWaived }: FactProps) => (
  <View style={styles.fact}>
    <Text numberOfLines={1} style={styles.caption}>
      {caption}
    </Text>
    <Text numberOfLines={1} style={[styles.factValue, isWaived && styles.waived]}>
      {value}
    </Text>
  </View>
);

/** Rapid games and those of a single deal are told by a sign. */
function Mark({ stake: { isRapid, deals }, label }: { stake: Stake; label: string }) {
  if (isRapid) {
    const { VorozEzaraIndicatorClick } = ANALYTIC_EVENTS.CleverTap;
    return (
      <TouchableView
        accessibilityLabel={label}
        onPress={() => analyticManager.CleverTapEvents.recordEvent(VorozEzaraIndicatorClick)}
      >
        <Image source={LobbyIcons.VorozEzaraIcon} style={styles.mark} />
      </TouchableView>
    );
  }
  return deals === EXPRESS_TABS.deal1 ? (
    <Image source={LobbyIcons.ExpressIcon} style={styles.mark} />
  ) : null;
}

const styles = StyleSheet.create({
  row: {
    aspectRatio: GAME_ITEM_ASPECT_RATIO,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_12,
    borderRadius: SIZES.s_12,
    backgroundColor: COLORS.whiteAccentWithOpacity08,
  },
  stake: { flex: 2, maxWidth: SIZES.s_80 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  mark: { width: SIZES.s_12, height: SIZES.s_12 },
  caption: {
    flexShrink: 1,
    color: COLORS.whiteAccentWithOpacity80,
    fontSize: readable(SIZES.s_10),
    lineHeight: SIZES.s_14,
  },
  chips: { width: SIZES.s_14, height: SIZES.s_14 },
  value: { color: COLORS.white, fontSize: SIZES.s_18, lineHeight: SIZES.s_22 },
  facts: { flex: 4, flexDirection: 'row' },
  underBadge: { paddingTop: SIZES.s_12 },
  fact: { flex: 1, alignItems: 'center' },
  factValue: { color: COLORS.white, fontSize: SIZES.s_13, lineHeight: SIZES.s_16 },
  waived: { textDecorationLine: 'line-through', opacity: 0.7 },
  person: { width: SIZES.s_12, height: SIZES.s_14 },
  badge: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center' },
  action: { flex: 2, minWidth: SIZES.s_82, maxWidth: SIZES.s_90 },
  gameCash: { justifyContent: 'center' },
  coin: { width: SIZES.s_12, height: SIZES.s_12 },
});
