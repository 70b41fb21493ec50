import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GamesController } from '../../../engine/GamesController';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { getOrdinalIndicator } from '../../../foundation/constants/display';
import { SIZES } from '../../../foundation/constants/style';
import { TOURNAMENT_ROUND_NAME } from '../../../foundation/constants/tournaments';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { UNICODE_SYMBOLS } from '../../../foundation/locale/symbols';
import { TournamentDenomination } from '../../../lobby/TournamentDenomination';
import { getTrnPrizeTypeFromAmtAndAmtString } from '../../../lobby/tournaments';
import { useCurrentTable, useSdkSelector } from '../../../store/hooks';
import type { TournamentDetailsRecord } from '../../../store/records/tournaments';
import { Block, SheetContent, sheetStyles } from '../../components/SheetContent';

type Positions = NonNullable<TournamentDetailsRecord['prizes']>[string];

const byNumber = ([a]: [string, unknown], [b]: [string, unknown]) => Number(a) - Number(b);

/** The prizes of each round, the final first. */
export function TournamentPrizeStructure() {
  const tournamentId = useCurrentTable((table) => table.common.tournamentId);
  const currentRound = useCurrentTable((table) => table.common.round);
  const details = useSdkSelector(
    (state) => state.tournamentDetailsReducer.tournamentDetails?.[tournamentId],
  );
  useEffect(() => {
    void GamesController.getTournamentDetails(tournamentId);
  }, [tournamentId]);

  const rounds = Object.entries(details?.prizes ?? {}).sort(byNumber);
  if (rounds.length === 0) return null;
  return (
    <SheetContent title={sdkLocale.get('Tournament.Text.prizeStructure')}>
      {details?.metadata?.addWinningsToDeposit && <DepositNote />}
      {rounds
        .map(([key, positions], i) => {
          const round = i + 1;
          const name = nameOfRound(round, rounds.length);
          const isOn = round === currentRound;
          const title = isOn ? `${name} ${UNICODE_SYMBOLS.middleDot} In Progress` : name;
          return <Round key={key} title={title} positions={positions} />;
        })
        .reverse()}
    </SheetContent>
  );
}

function nameOfRound(round: number, count: number): string {
  if (round === count) return TOURNAMENT_ROUND_NAME.FINAL;
  if (round === count - 1) return TOURNAMENT_ROUND_NAME.SEMIFINAL;
  return `${sdkLocale.get('Tournament.Text.Round')} ${round}`;
}

const DepositNote = () => (
  <View style={styles.note}>
    <Image source={GameRoomLobbyIcons.InformationButton} style={styles.noteIcon} />
    <Text style={sheetStyles.label}>
      {sdkLocale.get('Tournament.Text.WinningsToDepositBalance')}
    </Text>
  </View>
);

const Round = ({ title, positions }: { title: string; positions: Positions }) => (
  <Block title={title}>
    {Object.entries(positions)
      .sort(byNumber)
      .map(([position, prize]) => (
        <View key={position} style={sheetStyles.row}>
          <Text style={[sheetStyles.label, styles.cell]}>
            {position}
            {getOrdinalIndicator(Number(position))} Position
          </Text>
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
function Prize({ amount, amountString }: Positions[string]) {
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

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8, marginTop: SIZES.s_8 },
  noteIcon: { width: SIZES.s_14, height: SIZES.s_14 },
  cell: { flex: 3 },
  prize: { flex: 4, alignItems: 'flex-end' },
});
