import { DetailsBody } from '@gameplay-sdk';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { appEventEmitter } from '@/core/appEventEmitter';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { getRummyGameSDKInstance } from '@/sdk-host/SdkInitializer';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { useTournament } from '../useTournament';
import { TournamentWinnerView } from '../winnings/TournamentWinnerView';
import { PrizePoolNotice } from './PrizePoolNotice';
import { useOpenFaqs } from './useOpenFaqs';

/** A tournament at full length, down to what each place pays. */
export function TournamentCardDetails({ id }: { id: number }) {
  const tournament = useTournament(id);
  const details = useAppSelector((state) => state.tournamentDetailsReducer.tournamentDetails?.[id]);
  const isCompliant = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.tournamentComplianceDetailsEnabled,
  );
  const openFaqs = useOpenFaqs(id);
  useEffect(() => {
    void getRummyGameSDKInstance().then((sdk) => sdk?.getTournamentDetails(id));
  }, [id]);
  if (!tournament) return null;
  return (
    <View style={styles.details}>
      <View style={styles.heading}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {parseTournamentDisplayName(tournament.displayName)}
        </Text>
        <TouchableView
          accessibilityLabel="Close"
          accessibilityRole="button"
          hitSlop={SIZES.s_14}
          onPress={() => appEventEmitter.emit('closeTournamentCardDetails')}
        >
          <Image source={appImages.closeCircle} style={styles.close} />
        </TouchableView>
      </View>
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
  details: { gap: SIZES.s_12, paddingVertical: SIZES.s_16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  title: { flex: 1, color: COLORS.support3, fontSize: SIZES.s_16, lineHeight: SIZES.s_20 },
  close: { width: SIZES.s_24, height: SIZES.s_24 },
  win: { borderRadius: SIZES.s_8 },
});
