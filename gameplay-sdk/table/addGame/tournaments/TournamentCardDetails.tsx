import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { GamesController } from '../../../engine/GamesController';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SIZES } from '../../../foundation/constants/style';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { DetailsBody } from '../../../lobby/tournament/DetailsBody';
import { TournamentConfettiCard } from '../../../lobby/tournament/TournamentConfettiCard';
import { commissionText, faqKindOf } from '../../../lobby/tournamentRules';
import { useSdkSelector } from '../../../store/hooks';
import type { TournamentRecord } from '../../../store/records/tournaments';
import { recordMixpanelEvent } from '../../analytics/gameplayAnalytics';
import { uiBus } from '../../events';
import { PageFrame } from './PageFrame';
import { PrizePoolNotice } from './PrizePoolNotice';
import { TournamentCTA } from './TournamentCTA';
import { useTournament } from './useTournament';

const FAQ_HEADERS = {
  cashTournament: 'Tournament.Text.CashTournamentFAQHeader',
  freeTournament: 'Tournament.Text.FreeTournamentFAQHeader',
  satelliteTournament: 'Tournament.Text.SatelliteTournamentFAQHeader',
} as const;

function openFaqs(tournamentId: number, tournament: TournamentRecord) {
  const { groupId, tournamentGroupTypeId: groupType } = tournament;
  recordMixpanelEvent('TournamentFAQsClicked', {
    tournamentId,
    groupId,
    groupType,
    from: 'miniLobby',
  });
  const tournamentType = faqKindOf(tournament);
  uiBus.emit('showTournamentFAQs', {
    header: sdkLocale.get(FAQ_HEADERS[tournamentType]),
    commission: commissionText(tournament),
    tournamentType,
    tournamentId,
  });
}

/** A tournament at full length, down to what each place pays. */
export function TournamentCardDetails({ id }: { id: number }) {
  const tournament = useTournament(id);
  const details = useSdkSelector((state) => state.tournamentDetailsReducer.tournamentDetails?.[id]);
  useEffect(() => {
    void GamesController.getTournamentDetails(id);
  }, [id]);
  if (!tournament) return null;
  const { userWinnerDetails: win, groupId, tournamentGroupTypeId: groupType } = tournament;
  return (
    <PageFrame
      title={parseTournamentDisplayName(tournament.displayName)}
      onBack={() => uiBus.emit('closeTournamentCardDetails', undefined)}
    >
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        {win && <TournamentConfettiCard winnerDetails={win} style={styles.win} />}
        <DetailsBody
          id={id}
          tournament={tournament}
          details={details}
          isCompliant={!!ConfigController.getIstournamentComplianceDetailsEnabled()}
          prizeNotice={
            !!tournament.isPrizePoolUpdated && (
              <PrizePoolNotice report={{ tournamentId: id, groupId, groupType }} />
            )
          }
          onOpenQuestions={
            getSDKCallbacks()?.getFAQsComponent ? () => openFaqs(id, tournament) : undefined
          }
        />
      </ScrollView>
      <View style={styles.footer}>
        <TournamentCTA id={id} isCardDetailsVisible />
      </View>
    </PageFrame>
  );
}

const styles = StyleSheet.create({
  body: {
    flex: 1,
    borderTopLeftRadius: SIZES.s_12,
    borderTopRightRadius: SIZES.s_12,
    backgroundColor: '#ffffff',
  },
  content: { gap: SIZES.s_12, padding: SIZES.s_16 },
  win: { borderRadius: SIZES.s_8 },
  footer: {
    backgroundColor: 'rgb(241, 244, 250)',
    boxShadow: '0 -2px 8px rgba(34, 43, 69, 0.16)',
  },
});
