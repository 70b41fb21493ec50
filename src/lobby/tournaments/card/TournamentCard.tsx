/*
 * Fills the SDK's card frame with the app's own parts: the winnings, if the player has any winner
 * details, and the action button as footer.
 */
import { CardFrame } from '@gameplay-sdk';
import { TournamentCTA } from '../cta/TournamentCTA';
import { useTournament } from '../useTournament';
import { TournamentWinnerView } from '../winnings/TournamentWinnerView';

/** A tournament in the lobby's list. */
export function TournamentCard({ id }: { id: number }) {
  const tournament = useTournament(id);
  // An id may be listed without a record in the store; such a card draws nothing.
  if (!tournament) return null;
  const { userWinnerDetails } = tournament;
  return (
    <CardFrame
      tournament={tournament}
      win={
        userWinnerDetails ? (
          <TournamentWinnerView
            tournamentId={id}
            winnerDetails={userWinnerDetails}
            isCardDetailsVisible={false}
          />
        ) : null
      }
      footer={<TournamentCTA id={id} />}
    />
  );
}
