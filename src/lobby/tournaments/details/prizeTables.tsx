/*
 * Builds the tables of what a tournament pays, in two forms: one table per round before the end,
 * and one table of winners afterwards. Both have three columns with the prize last, and both pass
 * their prizes through `prizeCell`, which draws an amount or puts text in its place. The SDK's
 * helpers sort the records into rounds and positions, so the components here just map them to
 * rows.
 */
import {
  getTrnPrizeTypeFromAmtAndAmtString,
  inOrder,
  positionText,
  prizeRoundsOf,
  type TournamentDetailsRecord,
} from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { Table, type TableCell, type TableColumn } from '@/ui/Table';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { TournamentDenomination } from '../info/TournamentDenomination';

const textKeys = {
  position: 'Tournament.Text.Position',
  name: 'Tournament.Text.Name',
  prize: 'Tournament.Text.Prize',
  players: 'Global.Players',
  round: 'Tournament.Text.Round',
} as const;

/**
 * The tuple type holds callers to exactly three headings. The columns weigh 3, 3 and 4, as the
 * prize at index 2 needs the most room for its image and text.
 */
const columnsOf = (...headings: [string, string, string]): TableColumn[] =>
  headings.map((heading, place) => ({
    colName: heading.toUpperCase(),
    flexValue: place === 2 ? 4 : 3,
  }));

/**
 * The part that a round's prize and a winner have in common, so that one `prizeCell` serves both
 * tables.
 */
interface Prize {
  amount: number;
  amountString: string;
}

/** A prize, or what stands in its place where there is none. */
function prizeCell({ amount, amountString }: Prize, otherwise = ''): TableCell {
  const prizeType = getTrnPrizeTypeFromAmtAndAmtString(amount, amountString);
  // -1 means that amount and text describe no prize, so the cell holds plain text instead of a
  // render function.
  if (prizeType === -1) return { textDisplay: otherwise };
  return {
    textDisplay: () => (
      <View style={styles.prize}>
        <TournamentDenomination
          prizeType={prizeType}
          prize={amount}
          prizeString={amountString}
          prizeTextStyle={styles.text}
          prizeImageStyle={styles.image}
        />
      </View>
    ),
  };
}

interface DetailsProps {
  details: TournamentDetailsRecord;
}

/** A table for each round, the final first. */
export function PrizeTables({ details }: DetailsProps) {
  const texts = useResourceController(textKeys);
  // The headings aren't shown here because of `hideHeader`, but the columns still set the widths,
  // which keeps the tables of all rounds aligned.
  const columns = columnsOf(texts.position, texts.players, texts.prize);
  // Each round is keyed by its number. A place that pays nothing reads "Qualifies", since in a
  // round its reward is going on to the next one. A row might read position, "6 Players", prize.
  return prizeRoundsOf(details, texts.round).map(({ number, name, prizes }) => (
    <View key={number}>
      <Text weight="bold" style={[styles.text, styles.round]}>
        {name}
      </Text>
      <Table
        hideHeader
        tableTheme="light"
        columns={columns}
        listItems={prizes.map(([position, prize]) => [
          { textDisplay: positionText(position) },
          { textDisplay: `${prize.totalPlayers} ${texts.players}` },
          prizeCell(prize, 'Qualifies'),
        ])}
      />
    </View>
  ));
}

/**
 * Unlike the rounds, this table shows its header and has a name where the others count players. A
 * winner without a prize gets a blank cell, as no substitute text is passed.
 */
export function WinnersTable({ details }: DetailsProps) {
  const texts = useResourceController(textKeys);
  return (
    <Table
      tableTheme="light"
      columns={columnsOf(texts.position, texts.name, texts.prize)}
      listItems={inOrder(details.winners).map(([position, winner]) => [
        { textDisplay: positionText(position) },
        { textDisplay: winner.displayName },
        prizeCell(winner),
      ])}
    />
  );
}

const styles = StyleSheet.create({
  prize: { alignItems: 'center' },
  text: { color: COLORS.support3, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  image: { width: SIZES.s_12, height: SIZES.s_12 },
  round: { paddingVertical: SIZES.s_4, textAlign: 'center', textTransform: 'uppercase' },
});
