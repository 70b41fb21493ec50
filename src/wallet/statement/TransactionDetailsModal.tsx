/*
 * Lays out one statement entry in full: a headline with its icon, the title, a card for each row
 * of details and, where enabled, a way to the help center. First getTxnProgress decides whether
 * the entry is still running, and that answer shapes much of the rest: the headline turns into a
 * status word, dots replace the icon and the amount out, and the colours change. The rows come
 * from getTxnModalContent, and their ids choose the heading, the tag and the notes.
 */
import { Image, StyleSheet, View } from 'react-native';
import { HELP_CENTER_ENTRY_FLOW, HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { TRANSACTION_TYPES } from '@/constants/payments';
import { fillTokens, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Ellipses } from '@/ui/Ellipses';
import { SvgIcons } from '@/ui/icons/svgIcons';
import { GameRoomLobbyIcons } from '@/ui/images/gameImages';
import { Text } from '@/ui/Text';
import { COLORS, readable, SIZES } from '@/ui/theme';
import { isHelpCenterEnabled } from '@/utils/isHelpCenterEnabled';
import { roundFee } from '@/utils/money';
import { orZero } from '../amounts';
import { EntryPointSupport } from '../EntryPointSupport';
import type { AccountStatementEntry } from '../walletRecords';
import { type DetailValue, getTxnModalContent, type RowId, rowHeadings } from './details';
import {
  getTxnDirection,
  getTxnModalAmount,
  getTxnProgress,
  inWords,
  type Running,
  statusTexts,
} from './results';

/**
 * Row headings and status texts are merged into one record, so texts can be read by the id of a
 * row as well as by the progress of an entry. A name used in both would be overwritten by the
 * later one.
 */
const textKeys = {
  ...rowHeadings,
  ...statusTexts,
  autoMove: 'StatementLabels.AutoMove',
  autoLeave: 'StatementLabels.AutoLeave',
  bonusReleased: 'StatementLabels.BonusReleased',
  ruvaRozoReturned: 'StatementLabels.RuvaRozoReturned',
  ruvaRozoUsed: 'StatementLabels.RuvaRozoUsed',
} as const;

type Texts = Record<keyof typeof textKeys, string>;

const { addCash, withdrawal, buyIn, autoBuyIn } = TRANSACTION_TYPES;

/**
 * Maps the types of an entry to a help topic. The order counts when there are several: a list with
 * both addCash and buyIn ends as addCash. Without types the entry falls under other issues.
 */
function issueOf({ transactionType = [] }: AccountStatementEntry) {
  if (transactionType.includes(addCash)) return HELP_CENTER_ISSUE_TYPES.addCash;
  if (transactionType.includes(withdrawal)) return HELP_CENTER_ISSUE_TYPES.withdrawals;
  const isGame = transactionType.includes(buyIn) || transactionType.includes(autoBuyIn);
  return isGame ? HELP_CENTER_ISSUE_TYPES.recentGames : HELP_CENTER_ISSUE_TYPES.otherIssues;
}

/** What stands under a value: game cash and bonus that belong to it. */
function notesOf(entry: AccountStatementEntry, id: RowId, isRunning: boolean, texts: Texts) {
  const { bonusAmount, ruvaRozoAmountIn, ruvaRozoAmountOut, ruvaRozoAmountReBuy } = entry;
  // Rows that are not named here get no notes. The amount out has none while the game runs, when
  // its row shows dots instead of a figure.
  const notes: Partial<Record<RowId, [string, typeof bonusAmount][]>> = {
    amountIn: [[texts.ruvaRozoUsed, ruvaRozoAmountIn]],
    reBuy: [[texts.ruvaRozoUsed, ruvaRozoAmountReBuy]],
    amountOut: isRunning
      ? []
      : [
          [texts.bonusReleased, bonusAmount],
          [texts.ruvaRozoReturned, ruvaRozoAmountOut],
        ],
  };
  // Missing and zero amounts drop out, so no note ever speaks of ₹0 for want of a value. The ₹
  // goes before the whole text, so the AMOUNT token has to open the text for the sign to stand
  // next to the number.
  return (notes[id] ?? [])
    .filter(([, amount]) => orZero(amount) > 0)
    .map(([text, amount]) => `₹${fillTokens(text, { AMOUNT: roundFee(orZero(amount)) })}`);
}

interface TransactionDetailsModalProps {
  entry: AccountStatementEntry;
  running: Running;
  /**
   * Passed to the help center entry as its click handler.
   */
  handleClose: () => void;
}

/** All that there is to know about one entry of the statement. */
export function TransactionDetailsModal({
  entry,
  running,
  handleClose,
}: TransactionDetailsModalProps) {
  const texts = useResourceController(textKeys);
  const hasHelpCenter = useAppSelector(isHelpCenterEnabled);
  // Undefined means that the entry is no longer running; other values serve as keys into texts for
  // the headline.
  const progress = getTxnProgress(entry, running);
  const isRunning = progress !== undefined;
  // A flag that is false or missing carries through the && and leaves the row without a tag.
  const tags: Partial<Record<RowId, string | false | undefined>> = {
    amountIn: entry.showAutoMoveFlag && texts.autoMove,
    amountOut: entry.showAutoLeaveFlag && texts.autoLeave,
  };
  // A cancelled entry has no icon, whatever its progress. A row with two values becomes a card
  // with two blocks, which take neither tags nor notes; a single value becomes a DetailLine. The
  // id of the first value is the React key, so it must not occur twice among the rows.
  return (
    <View style={styles.details}>
      <View style={styles.summary}>
        {entry.isCancelled ? null : <DirectionIcon entry={entry} isRunning={isRunning} />}
        <Text weight="bold" style={[styles.amount, isRunning && styles.running]}>
          {progress ? texts[progress] : inWords(getTxnModalAmount(entry, running).shown, texts)}
        </Text>
      </View>
      <View style={[styles.card, styles.titleCard]}>
        <EntryTitle entry={entry} isRunning={isRunning} />
      </View>
      {getTxnModalContent(entry).map(([first, second]) =>
        second ? (
          <View key={first.id} style={styles.card}>
            <Block value={first} heading={texts[first.id]} />
            <Block value={second} heading={texts[second.id]} isAtEnd />
          </View>
        ) : (
          <DetailLine
            key={first.id}
            detail={first}
            heading={texts[first.id]}
            tag={tags[first.id]}
            notes={notesOf(entry, first.id, isRunning, texts)}
            isOpen={first.id === 'amountOut' && isRunning}
          />
        ),
      )}
      {hasHelpCenter ? (
        <EntryPointSupport
          issue={issueOf(entry)}
          source={HELP_CENTER_ENTRY_FLOW.accountStatement}
          onClick={handleClose}
        />
      ) : null}
    </View>
  );
}

/**
 * Running comes first: the direction is not even asked for until the entry has settled.
 */
function DirectionIcon({ entry, isRunning }: { entry: AccountStatementEntry; isRunning: boolean }) {
  if (isRunning) {
    return (
      <View style={styles.badge}>
        <Ellipses size="xs" />
      </View>
    );
  }
  const direction = getTxnDirection(entry);
  // Without a direction there is no arrow, and the amount stands alone.
  if (!direction) return null;
  const Arrow = direction === 'up' ? SvgIcons.UpArrowCircled : SvgIcons.DownArrowCircled;
  return <Arrow width={SIZES.s_32} />;
}

/** A rapid table has its mark between the game and the rest of the title. */
function EntryTitle({ entry, isRunning }: { entry: AccountStatementEntry; isRunning: boolean }) {
  const { modalTitle, isRapidVariant } = entry;
  // A title such as 'Pool - Table 101' gives 'Pool' and 'Table 101'. For an entry that is not
  // rapid the empty array leaves both undefined.
  const [game, rest] = isRapidVariant ? modalTitle.split(' - ') : [];
  // The later style wins, so a running entry changes not just its colour but also from uppercase
  // to capitalized words.
  const style = [styles.title, isRunning && styles.running];
  // Catches ordinary entries and also a rapid one whose title has no ' - ' in it, so the title is
  // shown whole in both cases.
  if (!game || !rest) {
    return (
      <Text weight="bold" style={style}>
        {modalTitle}
      </Text>
    );
  }
  // The explicit space after the dash is needed, since JSX drops a plain one at the end of a line.
  return (
    <>
      <Text weight="bold" style={style}>
        {game} -{' '}
      </Text>
      <Image source={GameRoomLobbyIcons.VorozEzaraIcon} style={styles.rapid} />
      <Text weight="bold" style={style}>
        {rest}
      </Text>
    </>
  );
}

interface DetailLineProps {
  detail: DetailValue;
  heading: string;
  /**
   * False and undefined both mean no tag, which lets the caller pass the result of an && straight
   * in.
   */
  tag?: string | false;
  /**
   * Each text is also the React key of its note, so the notes of one row have to differ.
   */
  notes: readonly string[];
  /** The amount is not known yet. */
  isOpen: boolean;
}

/** An amount, or the kind of the entry, with what belongs to it. */
const DetailLine = ({ detail, heading, tag, notes, isOpen }: DetailLineProps) => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <Text style={styles.label}>{heading}</Text>
      {tag ? <Text style={styles.tag}>{tag}</Text> : null}
    </View>
    <View style={styles.values}>
      {isOpen ? (
        <View style={styles.heading}>
          <Text style={styles.value}>₹</Text>
          <Ellipses size="xs" />
        </View>
      ) : (
        <Text style={styles.value}>
          {detail.isMoney ? '₹' : ''}
          {detail.value}
        </Text>
      )}
      {notes.map((note) => (
        <Text key={note} style={styles.note}>
          {note}
        </Text>
      ))}
    </View>
  </View>
);

interface BlockProps {
  /**
   * Shown as it stands: unlike DetailLine, Block does not look at isMoney and adds no ₹.
   */
  value: DetailValue;
  heading: string;
  /**
   * Aligns the block to the right, for the second value of a pair.
   */
  isAtEnd?: boolean;
}

const Block = ({ value, heading, isAtEnd = false }: BlockProps) => (
  <View style={[styles.block, isAtEnd && styles.atEnd]}>
    <Text style={styles.label}>{heading}</Text>
    <Text style={styles.value}>{value.value}</Text>
  </View>
);

const styles = StyleSheet.create({
  details: { gap: SIZES.s_8 },
  summary: { alignItems: 'center', gap: SIZES.s_8, marginVertical: SIZES.s_8 },
  badge: {
    width: SIZES.s_32,
    height: SIZES.s_32,
    borderRadius: SIZES.s_16,
    backgroundColor: COLORS.blackWithOpacity40,
  },
  amount: { color: COLORS.white, fontSize: SIZES.s_24 },
  running: { color: COLORS.warning2, textTransform: 'capitalize' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_12,
    minHeight: SIZES.s_48,
    paddingHorizontal: SIZES.s_12,
    paddingVertical: SIZES.s_8,
    borderRadius: SIZES.s_8,
    backgroundColor: COLORS.whiteAccentWithOpacity06,
  },
  titleCard: { justifyContent: 'center', gap: SIZES.s_4 },
  title: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
  rapid: { width: SIZES.s_16, height: SIZES.s_16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  tag: {
    paddingHorizontal: SIZES.s_6,
    paddingVertical: SIZES.s_2,
    borderRadius: SIZES.s_4,
    backgroundColor: COLORS.whiteAccentWithOpacity15,
    color: COLORS.white,
    fontSize: readable(SIZES.s_10),
  },
  label: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
  values: { flexShrink: 1, alignItems: 'flex-end', gap: SIZES.s_2 },
  value: { color: COLORS.white, fontSize: SIZES.s_14 },
  note: { color: COLORS.success3, fontSize: SIZES.s_11 },
  block: { flexShrink: 1, gap: SIZES.s_2 },
  atEnd: { alignItems: 'flex-end' },
});
