import { CardFrame } from '../../../lobby/tournament/CardFrame';
import { TournamentConfettiCard } from '../../../lobby/tournament/TournamentConfettiCard';
import { TournamentCTA } from './TournamentCTA';
import { useTournament } from './useTournament';

/** A tournament in the sheet's list, as it stands in the lobby. */
export function TournamentCard({ id }: { id: number }) {
  const tournament = useTournament(id);
  if (!tournament) return null;
  const { userWinnerDetails: win } = tournament;
  return (
    <CardFrame
      tournament={tournament}
      win={win && <TournamentConfettiCard winnerDetails={win} />}
      footer={<TournamentCTA id={id} />}
    />
  );
}
