/*
 * Builds the two tables of a tournament's details: prizes by round, and winners with what they
 * won. Both take their records through the sorting helpers of tournamentPrizes, which turn them
 * into pairs of position and value, and draw each pair with the shared Row. Prize fills the last
 * column and decides between a prize and a substitute text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../foundation/components/Text';
import { COLORS, SIZES } from '../../foundation/constants/style';
import type { TournamentDetailsRecord } from '../../store/records/tournaments';
import { TournamentDenomination } from '../TournamentDenomination';
import { inOrder, positionText, prizeRoundsOf } from '../tournamentPrizes';
import { getTrnPrizeTypeFromAmtAndAmtString } from '../tournaments';
import { useTournamentTexts } from './useTournamentTexts';

interface DetailsProps {
  details: TournamentDetailsRecord;
}

/** A table for each round, the final first. */
export function PrizeTables({ details }: DetailsProps) {
  // The translated word for a round is handed in, because prizeRoundsOf builds names such as
  // "Round 1" from it. The names of the last two rounds come from constants instead.
  const textOf = useTournamentTexts();
  // The round's number serves as the key, so it stays with its round although the list is
  // reversed.
  return prizeRoundsOf(details, textOf('Round')).map(({ number, name, prizes }) => (
    <View key={number} style={styles.table}>
      <View style={styles.heading}>
        <Text weight="bold" style={[styles.text, styles.title]}>
          {name}
        </Text>
      </View>
      {prizes.map(([position, prize]) => (
        <Row
          key={position}
          position={position}
          who={`${prize.totalPlayers} ${textOf('players')}`}
          prize={<Prize {...prize} otherwise="Qualifies" />}
        />
      ))}
    </View>
  ));
}

/**
 * The heading cells have the same flex values as those in Row, 3, 3 and 4, which keeps the columns
 * in line: 30, 30 and 40 percent of the inner width. A change to one place has to be made in the
 * other. With no winners record the heading stands alone.
 */
export function WinnersTable({ details }: DetailsProps) {
  const textOf = useTournamentTexts();
  return (
    <View style={styles.table}>
      <View style={[styles.row, styles.heading]}>
        {(['Position', 'Name', 'Prize'] as const).map((name) => (
          <View key={name} style={[styles.cell, name === 'Prize' && styles.wide]}>
            <Text weight="bold" style={[styles.text, styles.title]}>
              {textOf(name)}
            </Text>
          </View>
        ))}
      </View>
      {inOrder(details.winners).map(([position, winner]) => (
        <Row
          key={position}
          position={position}
          who={winner.displayName}
          prize={<Prize {...winner} />}
        />
      ))}
    </View>
  );
}

/**
 * The position is the bare key of the record, such as "11"; Row itself turns it into "11th
 * Position".
 */
interface RowProps {
  position: string;
  who: string;
  prize: ReactNode;
}

/**
 * The prize comes as a finished node, so the row needs to know nothing of amounts or of what
 * stands in for a missing prize.
 */
const Row = ({ position, who, prize }: RowProps) => (
  <View style={[styles.row, styles.line]}>
    <View style={styles.cell}>
      <Text weight="regular" style={styles.text}>
        {positionText(position)}
      </Text>
    </View>
    <View style={styles.cell}>
      <Text weight="regular" style={styles.text}>
        {who}
      </Text>
    </View>
    <View style={[styles.cell, styles.wide]}>{prize}</View>
  </View>
);

/**
 * Callers spread a whole prize or winner into these props, so the names here must match the fields
 * of both records.
 */
interface PrizeProps {
  amount: number;
  amountString: string;
  /** Stands where there is no prize. */
  otherwise?: string;
}

/**
 * The records are not asked for a kind of prize; it is derived from the two amounts each time.
 */
function Prize({ amount, amountString, otherwise }: PrizeProps) {
  const prizeType = getTrnPrizeTypeFromAmtAndAmtString(amount, amountString);
  // -1 stands for no prize. A round then says "Qualifies", for players who go on without winning
  // anything, while the winners' table passes no substitute and leaves the cell blank.
  if (prizeType === -1) return <Text style={styles.text}>{otherwise}</Text>;
  return (
    <TournamentDenomination
      prizeType={prizeType}
      prize={amount}
      prizeString={amountString}
      prizeTextStyle={styles.text}
      prizeImageStyle={styles.image}
    />
  );
}

/**
 * The table clips its content, as the heading's own background would otherwise cover the rounded
 * corners. In a wide cell the later style overrides the flex of 3 with 4.
 */
const styles = StyleSheet.create({
  table: { overflow: 'hidden', borderRadius: SIZES.s_8, backgroundColor: '#EBEBEB' },
  heading: { backgroundColor: '#D8D8D8' },
  title: { paddingVertical: SIZES.s_6, textTransform: 'uppercase' },
  row: { flexDirection: 'row', paddingHorizontal: SIZES.s_8 },
  line: {
    minHeight: SIZES.s_32,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#C8C8C8',
  },
  cell: { flex: 3, alignItems: 'center', justifyContent: 'center' },
  wide: { flex: 4 },
  text: {
    color: COLORS.support3,
    fontSize: SIZES.s_12,
    lineHeight: SIZES.s_16,
    textAlign: 'center',
  },
  image: { width: SIZES.s_12, height: SIZES.s_12 },
});
