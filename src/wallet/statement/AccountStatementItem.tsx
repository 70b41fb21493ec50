/*
 * Draws one row of the statement: title and date on the left, the result with up to two notes on
 * the right. The wording of the result comes from `getRowText` and `inWords`, which are given the
 * running games so that an unfinished game is told as such and not by an amount. Which notes
 * appear depends on whether the entry is cancelled, in progress or locked, tested in that order. A
 * press hands the whole entry back to the parent.
 */
import { Image, StyleSheet, View } from 'react-native';
import { fillTokens, useResourceController } from '@/locale';
import { useIsTestUser } from '@/store/useIsTestUser';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { GameRoomLobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { roundFee } from '@/utils/money';
import { orZero } from '../amounts';
import type { AccountStatementEntry } from '../walletRecords';
import { formatEntryDate } from './details';
import {
  getRowText,
  getRuvaRozoNet,
  getTxnProgress,
  inWords,
  isCancelledTxn,
  type Running,
  statusTexts,
} from './results';

/**
 * The status texts are spread in so that a single `texts` object serves both the notes below and
 * `inWords`, which looks up the row's status in it.
 */
const textKeys = {
  ...statusTexts,
  bonusReleased: 'StatementLabels.BonusReleased',
  ruvaRozoUsed: 'StatementLabels.RuvaRozoUsed',
  penalised: 'StatementLabels.WinningPenalisedText',
  refunded: 'StatementLabels.EntryFeeRefundText',
} as const;

/**
 * `running` comes from the parent, so a row holds no state about games and is told anew when they
 * change.
 */
interface AccountStatementItemProps {
  statement: AccountStatementEntry;
  running: Running;
  handleItemClick: (entry: AccountStatementEntry) => void;
}

/** One entry of the statement; the server may lock one that it looks into. */
export function AccountStatementItem({
  statement,
  running,
  handleItemClick,
}: AccountStatementItemProps) {
  const texts = useResourceController(textKeys);
  const isTestUser = useIsTestUser();
  // An entry without the flag counts as not locked.
  const { title, date, isRapidVariant, isFraud = false } = statement;
  // Undefined means that the entry is settled; any other progress counts as under way.
  const isInProgress = getTxnProgress(statement, running) !== undefined;

  // An amount of 0 gives an empty string, which the filter in the markup removes, so no row says
  // that ₹0 was released.
  const amountNote = (text: string, amount: number) =>
    amount ? `₹${fillTokens(text, { AMOUNT: roundFee(amount) })}` : '';
  const notes = () => {
    // Comes first, so a cancelled entry names its penalty or refund even if it is locked. With a
    // penalty of 0 and a refund of 50 the list is an empty string and the refund text, and one
    // note remains.
    if (isCancelledTxn(statement)) {
      return [
        orZero(statement.penaltyAmount) ? texts.penalised : '',
        orZero(statement.refundAmount) ? texts.refunded : '',
      ];
    }
    // While a game runs or the entry is locked, the row gives no bonus or other side amounts.
    if (isInProgress || isFraud) return [];
    return [
      amountNote(texts.bonusReleased, orZero(statement.bonusAmount)),
      isTestUser ? amountNote(texts.ruvaRozoUsed, getRuvaRozoNet(statement)) : '',
    ];
  };
  // A locked entry cannot be pressed and loses its arrow, but the arrow's box stays. Notes use
  // their own text as key, so two notes of one row must never read the same.
  return (
    <TouchableView
      accessibilityRole="button"
      disabled={isFraud}
      onPress={() => handleItemClick(statement)}
      style={styles.row}
      testID="statement-entry"
    >
      <View style={styles.what}>
        <View style={styles.titles}>
          {isRapidVariant ? (
            <Image source={GameRoomLobbyIcons.VorozEzaraIcon} style={styles.rapid} />
          ) : null}
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        </View>
        <Text style={styles.date}>{formatEntryDate(date)}</Text>
      </View>
      <View style={styles.result}>
        <Text weight="bold" style={[styles.amount, isInProgress && styles.inProgress]}>
          {inWords(getRowText(statement, running), texts)}
        </Text>
        {notes()
          .filter(Boolean)
          .map((note) => (
            <Text key={note} style={styles.note}>
              {note}
            </Text>
          ))}
      </View>
      <View style={styles.arrow}>
        {isFraud ? null : <SvgIcons.ForwardGrey width={SIZES.s_16} />}
      </View>
    </TouchableView>
  );
}

/**
 * The fixed width of `arrow` keeps the amounts of locked and open rows in one line. On the left,
 * `title` may shrink, so a long one is cut to a single line beside the icon.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: SIZES.s_60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SIZES.s_8,
    paddingVertical: SIZES.s_8,
    borderBottomWidth: SIZES.s_1,
    borderBottomColor: COLORS.whiteAccentWithOpacity08,
  },
  what: { flex: 1, gap: SIZES.s_4 },
  titles: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4 },
  rapid: { width: SIZES.s_14, height: SIZES.s_14 },
  title: { flexShrink: 1, color: COLORS.white, fontSize: SIZES.s_14 },
  date: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  result: { alignItems: 'flex-end', gap: SIZES.s_2 },
  amount: { color: COLORS.white, fontSize: SIZES.s_14 },
  inProgress: { color: COLORS.warning2, textTransform: 'capitalize' },
  note: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_11 },
  arrow: { width: SIZES.s_16 },
});
