/*
 * Gathers what the SDK's `DetailsBody` needs and adds the app's own parts: the player's win on
 * top, the prize pool notice and the way to the FAQs. The tournament and its details are separate
 * store entries, and the details are requested whenever the id changes.
 */
import { DetailsBody } from '@gameplay-sdk';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppSelector } from '@/store';
import { SIZES } from '@/ui/theme';
import { useTournament } from '../useTournament';
import { TournamentWinnerView } from '../winnings/TournamentWinnerView';
import { PrizePoolNotice } from './PrizePoolNotice';
import { useOpenFaqs } from './useOpenFaqs';

/** A tournament at full length, down to what each place pays. */
export function TournamentCardDetails({ id }: { id: number }) {
  const tournament = useTournament(id);
  // Undefined as long as the store has no details for this id; the body is rendered all the same
  // and gets them once they are there.
  const details = useAppSelector((state) => state.tournamentDetailsReducer.tournamentDetails?.[id]);
  const isCompliant = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.tournamentComplianceDetailsEnabled,
  );
  const openFaqs = useOpenFaqs(id);
  // The call's result isn't used here, as the component reads the details from the store. Without
  // an SDK instance the request is skipped.
  useEffect(() => {
    void getRummyGameSDKInstance().then((sdk) => sdk?.getTournamentDetails(id));
  }, [id]);
  // Stands below the hooks, so the details are requested even while the tournament itself is not
  // yet known.
  if (!tournament) return null;
  return (
    <View style={styles.details}>
      {tournament.userWinnerDetails ? (
        <TournamentWinnerView
          tournamentId={id}
          winnerDetails={tournament.userWinnerDetails}
          isCardDetailsVisible
          style={styles.win}
        />
      ) : null}
      <DetailsBody
        id={id}
        tournament={tournament}
        details={details}
        isCompliant={isCompliant}
        prizeNotice={<PrizePoolNotice id={id} tournament={tournament} />}
        onOpenQuestions={() => openFaqs(tournament)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  details: { gap: SIZES.s_12, paddingBottom: SIZES.s_16 },
  win: { borderRadius: SIZES.s_8 },
});
