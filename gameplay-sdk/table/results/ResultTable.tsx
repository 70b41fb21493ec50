/*
 * Lays the settlement's score list out as a table with a heading and one ResultRow per player. The
 * rows are put in order for the player first, and whatever depends on place or number is worked
 * out from that ordered list. Whether amounts may be shown is decided once for the whole table,
 * and the variant decides what the last column is called.
 */
import { StyleSheet, View } from 'react-native';
import type { ScoreRow } from '../../engine/connection/messages';
import { USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { readable, SIZES } from '../../foundation/constants/style';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable } from '../../store/hooks';
import { Card } from '../cards/Card';
import { ResultRow } from './ResultRow';
import { resultTableStyles as columns, manyRows } from './resultTableStyles';
import { useOrderedByMeData } from './useOrderedByMeData';

/** Whether the deal has been paid: until then a row's amount means nothing. */
const checkAllPlayersCompletedGame = (
  rows: readonly Pick<ScoreRow, 'result' | 'amount'>[],
): boolean =>
  rows.every(({ result }) => result !== USER_STATUS.Waiting) &&
  rows.some(({ amount }) => amount !== 0);

/** At pool tables the last column holds the scores of the game so far. */
function amountHeading({ variantType, isPracticeGame }: TableStateData['common']): string {
  // Gives a locale key, not a text; the table looks it up when drawing the heading.
  switch (variantType) {
    case VARIANT_TYPE.Deals:
    case VARIANT_TYPE.Tournament:
      return 'Gameplay.ScoreWindow.ChipsWon';
    case VARIANT_TYPE.Points:
      // Asked before the kind of app, so practice games speak of chips in a cash app too.
      if (isPracticeGame) return 'Gameplay.ScoreWindow.ChipsWon';
      return ConfigController.isCashApp()
        ? 'Gameplay.ScoreWindow.WinAmount'
        : 'Gameplay.ScoreWindow.DuverareduWon';
    default:
      return 'Gameplay.ScoreWindow.TotalScore';
  }
}

/** How everybody's hand ended. */
export function ResultTable() {
  const joker = useCurrentTable((table) => table.settlement.gameJoker);
  const amount = useCurrentTable((table) => amountHeading(table.common));
  const scores = useCurrentTable((table) => table.settlement.orderedScoreList);
  const rows = useOrderedByMeData(scores, UserInfo.getInstance().userId);
  // Amounts of 80 and -80 with nobody waiting count as paid. If one player is still waiting, or
  // all amounts are 0, every row shows a dash. An empty list is not paid either, as some finds
  // nothing in it.
  const isPaid = checkAllPlayersCompletedGame(rows);
  // The joker stands in the heading only once it is known. Rows are keyed by player, so a new
  // order moves them rather than building them anew, and the rounded corners go to whoever is last
  // in the shown order.
  return (
    <View role="table" style={styles.table}>
      <View role="row" style={styles.heading}>
        <View role="columnheader" style={columns.player}>
          {heading('Player')}
        </View>
        <View role="columnheader" style={columns.cards}>
          {heading('Cards')}
          {joker !== '' && (
            <View style={styles.joker}>
              <Card value={joker} size="xxxs" />
              <Text style={[styles.text, styles.jokerText]}>Joker</Text>
            </View>
          )}
        </View>
        <View role="columnheader" style={columns.score}>
          {heading('Score')}
        </View>
        <View role="columnheader" style={columns.amount}>
          {heading(sdkLocale.get(amount))}
        </View>
      </View>
      {rows.map((row, place) => (
        <ResultRow
          key={row.userId}
          row={row}
          joker={joker}
          isPaid={isPaid}
          isLast={place === rows.length - 1}
          isCompact={rows.length >= manyRows}
        />
      ))}
    </View>
  );
}

/**
 * A plain function that returns an element, called rather than used as a component. One line at
 * most, so a long translated heading is cut off instead of growing out of the fixed height.
 */
const heading = (text: string) => (
  <Text weight="bold" numberOfLines={1} style={styles.text}>
    {text}
  </Text>
);

/**
 * The side margin equals that of the result details above, which keeps both in line.
 */
const styles = StyleSheet.create({
  table: { marginHorizontal: SIZES.s_42 },
  heading: {
    flexDirection: 'row',
    height: SIZES.s_24,
    borderTopLeftRadius: SIZES.s_8,
    borderTopRightRadius: SIZES.s_8,
    backgroundColor: '#00000080',
  },
  text: { color: '#ffffffCC', fontSize: readable(SIZES.s_10), textTransform: 'uppercase' },
  joker: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  jokerText: { color: '#78D621' },
});
