/*
 * Draws a tournament prize as one row that may wrap. The prize type is turned into two flags, and
 * each flag switches on its own part, so a double prize is simply both parts with a plus between
 * them. The app's configuration decides how money is marked: a rupee sign in the text for a cash
 * app, an image before it otherwise.
 */
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { GamePlayImages, GameRoomLobbyIcons } from '../foundation/assets';
import { Text, type TextProps } from '../foundation/components/Text';
import { ConfigController } from '../foundation/config/ConfigController';
import { SIZES } from '../foundation/constants/style';
import { TOURNAMENT_PRIZE_TYPE } from '../foundation/constants/tournaments';
import { UNICODE_SYMBOLS } from '../foundation/locale/symbols';
import { roundFee } from '../foundation/utils/formats';

interface TournamentDenominationProps {
  /** One of `TOURNAMENT_PRIZE_TYPE`; anything else is no prize. */
  prizeType: number;
  /**
   * Shown only when the type includes cash; for a ticket alone it is ignored.
   */
  prize: number;
  /** What the ticket is for. */
  prizeString: string;
  weight?: TextProps['weight'];
  prizeTextStyle?: StyleProp<TextStyle>;
  prizeImageStyle?: StyleProp<ImageStyle>;
}

const { cashOnly, ticketOnly, cashAndTicket } = TOURNAMENT_PRIZE_TYPE;

/** A prize: money, a ticket or both. */
export function TournamentDenomination({
  prizeType,
  prize,
  prizeString,
  weight,
  prizeTextStyle,
  prizeImageStyle,
}: TournamentDenominationProps) {
  // For `cashAndTicket` both flags hold: a prize of 500 with the string "Final" shows the amount,
  // " + ", the ticket icon and "Final".
  const hasCash = prizeType === cashOnly || prizeType === cashAndTicket;
  const hasTicket = prizeType === ticketOnly || prizeType === cashAndTicket;
  if (!hasCash && !hasTicket) return null;
  const isCashApp = ConfigController.isCashApp();
  // The caller's style comes last, so it overrides the default size and margin.
  const icon = [styles.icon, prizeImageStyle];
  return (
    <View style={styles.prize}>
      {hasCash && !isCashApp && <Image source={GamePlayImages.DezuvOved} style={icon} />}
      {hasCash && (
        <Text weight={weight} style={prizeTextStyle}>
          {isCashApp && UNICODE_SYMBOLS.rupee}
          {roundFee(prize)}
          {hasTicket && ' + '}
        </Text>
      )}
      {hasTicket && (
        <View style={styles.ticket}>
          <Image source={GameRoomLobbyIcons.TournamentTicketIcon} style={icon} />
          <Text weight={weight} style={prizeTextStyle}>
            {prizeString}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The ticket has a row of its own, so its icon and name wrap to the next line together.
 */
const styles = StyleSheet.create({
  prize: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  ticket: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: SIZES.s_14, height: SIZES.s_14, marginRight: SIZES.s_4 },
});
