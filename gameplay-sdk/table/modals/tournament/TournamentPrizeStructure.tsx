/*
 * Loads a tournament's details and draws one block for each round that the store holds. The
 * request and the data travel apart: `useReading` runs the load and gives back its state, while
 * the rounds are read from `tournamentDetailsReducer`, so a change there redraws the list. As long
 * as the store yields no rounds, the state of the load decides between the spinner and the failure
 * with its reload.
 */
import { useCallback } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GamesController } from '../../../engine/GamesController';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { TournamentDenomination } from '../../../lobby/TournamentDenomination';
import { type PrizeRound, positionText, prizeRoundsOf } from '../../../lobby/tournamentPrizes';
import { getTrnPrizeTypeFromAmtAndAmtString } from '../../../lobby/tournaments';
import { useCurrentTable, useSdkSelector } from '../../../store/hooks';
import { ListFailure } from '../../components/ListFailure';
import { Block, SheetContent, sheetStyles } from '../../components/SheetContent';
import { Spinner } from '../../components/Spinner';
import { useReading } from '../../components/useReading';

/** The prizes of each round, the final first. */
export function TournamentPrizeStructure() {
  const tournamentId = useCurrentTable((table) => table.common.tournamentId);
  const currentRound = useCurrentTable((table) => table.common.round);
  const details = useSdkSelector(
    (state) => state.tournamentDetailsReducer.tournamentDetails?.[tournamentId],
  );
  // The callback keeps its identity until `tournamentId` changes, so a new render alone doesn't
  // hand the hook a new loader.
  const { state, load } = useReading(
    useCallback(() => GamesController.getTournamentDetails(tournamentId), [tournamentId]),
  );

  // The empty object stands in while the store has nothing for this tournament, which leaves the
  // length check below as the one test for missing data.
  const rounds = prizeRoundsOf(details ?? {}, sdkLocale.get('Tournament.Text.Round'));
  // Rounds in the store win over the state of the load, so a list that is there stays on screen
  // during a reload or after a failed one. A load that ends without bringing any rounds counts as
  // a failure too.
  if (rounds.length === 0) {
    return state === 'loading' ? <Spinner /> : <ListFailure what="others" onReload={load} />;
  }
  return (
    <SheetContent title={sdkLocale.get('Tournament.Text.prizeStructure')}>
      {!!details?.metadata?.addWinningsToDeposit && <DepositNote />}
      {rounds.map(({ number, name, prizes }) => {
        const isOn = number === currentRound;
        const title = isOn ? `${name} ${UNICODE_SYMBOLS.middleDot} In Progress` : name;
        return <Round key={number} title={title} prizes={prizes} />;
      })}
    </SheetContent>
  );
}

const DepositNote = () => (
  <View style={styles.note}>
    <Image source={GameRoomLobbyIcons.InformationButton} style={styles.noteIcon} />
    <Text style={sheetStyles.label}>
      {sdkLocale.get('Tournament.Text.WinningsToDepositBalance')}
    </Text>
  </View>
);

/**
 * The position serves as key, so it has to be unique within a round.
 */
const Round = ({ title, prizes }: { title: string; prizes: PrizeRound['prizes'] }) => (
  <Block title={title}>
    {prizes.map(([position, prize]) => (
      <View key={position} style={sheetStyles.row}>
        <Text style={[sheetStyles.label, styles.cell]}>{positionText(position)}</Text>
        <Text style={[sheetStyles.label, styles.cell]}>
          {prize.totalPlayers} {sdkLocale.get('Tournament.Text.players')}
        </Text>
        <View style={styles.prize}>
          <Prize {...prize} />
        </View>
      </View>
    ))}
  </Block>
);

/** Without a prize the player goes on to the next round. */
function Prize({ amount, amountString }: PrizeRound['prizes'][number][1]) {
  // A type of -1 means that there is no prize. In the tests an amount of -1 with an empty string
  // ends here as "Qualifies", while an amount of 0 with "Sunday ticket" is still a prize and goes
  // to `TournamentDenomination`.
  const prizeType = getTrnPrizeTypeFromAmtAndAmtString(amount, amountString);
  if (prizeType === -1) return <Text style={sheetStyles.label}>Qualifies</Text>;
  return (
    <TournamentDenomination
      prizeType={prizeType}
      prize={amount}
      prizeString={amountString}
      prizeTextStyle={sheetStyles.label}
    />
  );
}

/**
 * The two cells and the prize share a row as 3 : 3 : 4, whatever their texts, so the columns line
 * up from row to row.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8, marginTop: SIZES.s_8 },
  noteIcon: { width: SIZES.s_14, height: SIZES.s_14 },
  cell: { flex: 3 },
  prize: { flex: 4, alignItems: 'flex-end' },
});
