import { hasFreeTicket, TOURNAMENT_STATUS_MAP } from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { Gradient } from '@/platform/gradient';
import { LobbyIcons } from '@/ui/images/gameImages';
import { PictureBackground } from '@/ui/PictureBackground';
import { Text } from '@/ui/Text';
import { COLORS, GAME_CARD_GRADIENT, readable, SIZES } from '@/ui/theme';
import { parseTournamentDisplayName } from '@/utils/gameNames';
import { TournamentCTA } from '../cta/TournamentCTA';
import { TournamentInfo } from '../info/TournamentInfo';
import { useTournament } from '../useTournament';
import { TournamentWinnerView } from '../winnings/TournamentWinnerView';
import { PrizeHeader } from './PrizeHeader';
import { TournamentCardTag } from './TournamentCardTag';

const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;

/** A tournament in the list: what it pays, when it begins, and what the player can do about it. */
export function TournamentCard({ id }: { id: number }) {
  const tournament = useTournament(id);
  if (!tournament) return null;
  const { displayName, status, tagDetails, userWinnerDetails } = tournament;
  const isTagged = isCashApp && status < TOURNAMENT_STATUS_MAP.CLOSED && !userWinnerDetails;
  return (
    <View>
      <Gradient {...GAME_CARD_GRADIENT} style={styles.card}>
        {userWinnerDetails ? (
          <TournamentWinnerView
            tournamentId={id}
            winnerDetails={userWinnerDetails}
            isCardDetailsVisible={false}
          />
        ) : null}
        {isTagged && tagDetails ? <TournamentCardTag tagDetails={tagDetails} /> : null}
        <View style={styles.content}>
          <PrizeHeader id={id} tournament={tournament}>
            <Text numberOfLines={1} style={styles.name}>
              {parseTournamentDisplayName(displayName)}
            </Text>
          </PrizeHeader>
          <TournamentInfo id={id} />
          <View style={styles.footer}>
            <TournamentCTA id={id} />
          </View>
        </View>
      </Gradient>
      {hasFreeTicket(tournament) ? <FreeTicketTag /> : null}
    </View>
  );
}

const ticketTextKeys = { freeTicket: 'Tournament.Text.FreeTicket' } as const;

function FreeTicketTag() {
  const { freeTicket } = useResourceController(ticketTextKeys);
  return (
    <PictureBackground source={LobbyIcons.FreeTicketTag} resizeMode="stretch" style={styles.ticket}>
      <Text weight="bold" style={styles.ticketText}>
        {freeTicket.toUpperCase()}
      </Text>
    </PictureBackground>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: SIZES.s_8, overflow: 'hidden' },
  content: { gap: SIZES.s_8, padding: SIZES.s_12 },
  name: { color: COLORS.blackAccent2, fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
  footer: {
    alignItems: 'center',
    borderRadius: SIZES.s_4,
    backgroundColor: 'rgb(241, 244, 250)',
  },
  ticket: {
    position: 'absolute',
    top: -SIZES.s_8,
    right: SIZES.s_12,
    paddingHorizontal: SIZES.s_8,
  },
  ticketText: {
    color: COLORS.support3,
    fontSize: readable(SIZES.s_8),
    lineHeight: SIZES.s_16,
  },
});
