import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { parseTournamentDisplayName } from '@/foundation/gameNames';
import { PictureBackground } from '@/foundation/ui/PictureBackground';
import { Gradient } from '@/platform/gradient';
import { GameRoomLobbyIcons } from '../../foundation/assets';
import { Text } from '../../foundation/components/Text';
import { ConfigController } from '../../foundation/config/ConfigController';
import { COLORS, GAME_CARD_GRADIENT, readable, SIZES } from '../../foundation/constants/style';
import { TOURNAMENT_STATUS_MAP } from '../../foundation/constants/tournaments';
import type { TournamentRecord } from '../../store/records/tournaments';
import { hasFreeTicket } from '../tournamentRules';
import { PrizeHeader } from './PrizeHeader';
import { TournamentCardTag } from './TournamentCardTag';
import { TournamentInfo } from './TournamentInfo';
import { useTournamentTexts } from './useTournamentTexts';

interface CardFrameProps {
  tournament: TournamentRecord;
  /** Congratulates a player who has won something. */
  win: ReactNode;
  /** What the player can do. */
  footer: ReactNode;
}

/** A tournament in a list: what it pays, when it begins, and what the player can do about it. */
export function CardFrame({ tournament, win, footer }: CardFrameProps) {
  const textOf = useTournamentTexts();
  const { displayName, status, tagDetails, userWinnerDetails } = tournament;
  const isTagged =
    ConfigController.isCashApp() && status < TOURNAMENT_STATUS_MAP.CLOSED && !userWinnerDetails;
  return (
    <View>
      <Gradient {...GAME_CARD_GRADIENT} style={styles.card}>
        {win}
        {isTagged && tagDetails && <TournamentCardTag tagDetails={tagDetails} />}
        <View style={styles.content}>
          <PrizeHeader tournament={tournament}>
            <Text numberOfLines={1} style={styles.name}>
              {parseTournamentDisplayName(displayName)}
            </Text>
          </PrizeHeader>
          <TournamentInfo tournament={tournament} />
          <View style={styles.footer}>{footer}</View>
        </View>
      </Gradient>
      {hasFreeTicket(tournament) && (
        <PictureBackground
          source={GameRoomLobbyIcons.FreeTicketTag}
          resizeMode="stretch"
          style={styles.ticket}
        >
          <Text weight="bold" style={styles.ticketText}>
            {textOf('FreeTicket').toUpperCase()}
          </Text>
        </PictureBackground>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: SIZES.s_8, overflow: 'hidden' },
  content: { gap: SIZES.s_8, padding: SIZES.s_12 },
  name: { color: '#646B7D', fontSize: SIZES.s_12, lineHeight: SIZES.s_16 },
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
