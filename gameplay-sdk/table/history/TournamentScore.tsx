import { ScrollView } from 'react-native';
import { sdkLocale } from '../../foundation/locale/sdkLocale';
import { UserInfo } from '../../foundation/UserInfo';
import { useCurrentTable } from '../../store/hooks';
import { Grid } from '../components/Grid';

/** How everybody at the table stands in the tournament, in the server's order. */
export function TournamentScore() {
  const standings = useCurrentTable(
    (table) => table.common.previousDealsHistory.tournamentScoreBoard,
  );
  const { userId } = UserInfo.getInstance();
  const title = (name: string) => sdkLocale.get(`Gameplay.Tournament.${name}`);
  return (
    <ScrollView>
      <Grid
        columns={[
          { title: title('UserName'), isLeft: true },
          { title: title('TotalRank') },
          { title: title('Chips') },
        ]}
        rows={standings.map((standing) => ({
          key: standing.userId,
          cells: [standing.displayName, standing.rank, standing.totalScore],
          // The server writes the id as a text here.
          isMine: Number(standing.userId) === userId,
        }))}
      />
    </ScrollView>
  );
}
