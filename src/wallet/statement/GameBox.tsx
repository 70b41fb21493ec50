/*
 * Shows the result of one game, the game cash spent on it and a button that unfolds its invoice.
 * Whether the box is open is not kept here: a press hands the game's id, or 0, to the parent, and
 * the answer returns as isExpanded. The result is measured against the buy-in, except at Points
 * tables, where the game cash is taken off instead.
 */
import { addRupees } from '@money';
import { Image, StyleSheet, View } from 'react-native';
import { TOUCHABLE_HIT_SLOP } from '@/constants/visual';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { useResourceController } from '@/locale';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { LobbyImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { orZero, rupees } from '../amounts';
import type { StatementGameDetail } from '../walletRecords';
import { GameInvoice } from './GameInvoice';

const textKeys = {
  gameId: 'StatementLabels.gameId',
  used: 'StatementLabels.used',
} as const;

interface GameBoxProps {
  game: StatementGameDetail;
  /** What it cost to play; nothing at Points tables. */
  buyin: number;
  tableId?: number;
  gameType: string;
  isPointsGame: boolean;
  isExpanded: boolean;
  /** Told which game to open, and 0 to close this one. */
  setIsExpanded: (gameId: number) => void;
}

/** One game of a table: what it brought, and its invoice behind the arrow. */
export function GameBox({
  game,
  buyin,
  tableId,
  gameType,
  isPointsGame,
  isExpanded,
  setIsExpanded,
}: GameBoxProps) {
  const texts = useResourceController(textKeys);
  const { gameId } = game;
  const total = orZero(game.totalAmount);
  // The sign is dropped, so a discount of -10 and one of 10 both count as 10 of game cash.
  const gameCash = Math.abs(orZero(game.discountAmount));
  // A total of zero counts as lost whatever the buy-in. Otherwise the total has to reach the
  // buy-in: 60 against 100 is lost, 100 against 100 is not.
  const isLost = total === 0 || total < buyin;
  // Gives the size of the result without its sign. Points: a total of -80 with 10 of game cash
  // leaves 70, and 0 with 10 would be -10 and is held at 0. Other tables: 150 against 100 gives
  // 50, and 60 against 100 gives 40.
  const amount = isPointsGame
    ? Math.max(addRupees(Math.abs(total), -gameCash), 0)
    : Math.abs(addRupees(Math.abs(total), -buyin));
  // Shared by the chevron event and the invoice, so that the events of both name the game in the
  // same way.
  const subject = { gameType, tableId: tableId ?? '-', gameId };

  // The id 0 stands for no open game. The event is sent on opening and on closing alike.
  const toggle = () => {
    setIsExpanded(isExpanded ? 0 : gameId);
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.AccountStatementGameCardChevronIconClicked, subject);
  };
  const Arrow = isLost ? SvgIcons.DownArrowCircled : SvgIcons.UpArrowCircled;
  const Chevron = isExpanded ? SvgIcons.UpArrowWithBG : SvgIcons.DownArrowWithBG;
  // The minus sign needs an amount above zero, so a lost game that comes to nothing reads ₹0
  // beside a downward arrow. GameInvoice is mounted on unfolding, so its hook does not run for a
  // closed box.
  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Arrow width={SIZES.s_24} />
        <View style={styles.result}>
          <View style={styles.amounts}>
            <Text weight="bold" style={styles.amount}>
              {isLost && amount > 0 ? '-' : ''}
              {rupees(amount)}
            </Text>
            {gameCash > 0 ? (
              <>
                <Image source={LobbyImages.ruvaRozo} style={styles.gameCash} />
                <Text style={styles.label}>{`₹${gameCash} ${texts.used}`}</Text>
              </>
            ) : null}
          </View>
          <Text style={styles.label}>{`${texts.gameId} ${gameId}`}</Text>
        </View>
        <TouchableView
          accessibilityLabel={`${texts.gameId} ${gameId}`}
          accessibilityRole="button"
          aria-expanded={isExpanded}
          hitSlop={TOUCHABLE_HIT_SLOP}
          onPress={toggle}
        >
          <Chevron width={SIZES.s_28} />
        </TouchableView>
      </View>
      {isExpanded ? <GameInvoice subject={subject} buyin={buyin} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: SIZES.s_12,
    padding: SIZES.s_12,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity06,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  result: { flex: 1, gap: SIZES.s_2 },
  amounts: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_6 },
  amount: { color: COLORS.white, fontSize: SIZES.s_16 },
  gameCash: { width: SIZES.s_16, height: SIZES.s_16 },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
