/*
 * Draws a coloured strip about the ticket of a tournament, or nothing. ticketUseOf decides whether
 * there is a strip and which text and colours it has, and the cash price from entryOf decides
 * whether the text names a worth.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Text } from '../../foundation/components/Text';
import {
  COLORS,
  readable,
  SIZES,
  TOURNAMENT_CTA_TAG_GRADIENT,
} from '../../foundation/constants/style';
import { UNICODE_SYMBOLS } from '../../foundation/locale/symbols';
import { getFormattedMessage } from '../../foundation/utils/formats';
import type { TournamentRecord } from '../../store/records/tournaments';
import { entryOf, ticketUseOf } from '../tournamentRules';
import { useTournamentTexts } from './useTournamentTexts';

/**
 * The keys are the two results ticketUseOf can give besides undefined; a third result would need
 * its own entry here.
 */
const USES = {
  possible: { text: 'AvailFreeTicket', colors: TOURNAMENT_CTA_TAG_GRADIENT.info },
  done: { text: 'FreeTicketAvailed', colors: TOURNAMENT_CTA_TAG_GRADIENT.success },
} as const;

/** Tells that a ticket pays for the player, or has paid. */
export function TicketStrip({ tournament }: { tournament: TournamentRecord }) {
  const textOf = useTournamentTexts();
  const use = ticketUseOf(tournament);
  if (!use) return null;
  const { text, colors } = USES[use];
  // No strip is drawn for a cash-only entry, so a cash value here belongs to a tournament that
  // takes money or a ticket.
  const { cash } = entryOf(tournament);
  // With a price of 50 and a ticket still to be used this gives "AvailFreeTicketWorthAmount",
  // filled with ₹50; for a ticket-only entry it stays "AvailFreeTicket".
  const name = `${text}${cash === undefined ? '' : 'WorthAmount'}`;
  return (
    <Gradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.strip}>
      <Text style={styles.text}>
        {getFormattedMessage(textOf(name), [`${UNICODE_SYMBOLS.rupee}${cash}`])}
      </Text>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', alignItems: 'center', paddingVertical: SIZES.s_4 },
  text: { color: COLORS.support3, fontSize: readable(SIZES.s_10), lineHeight: SIZES.s_14 },
});
