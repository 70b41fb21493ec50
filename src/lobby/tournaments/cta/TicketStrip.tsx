/*
 * Draws a coloured strip about a ticket as payment, or nothing when ticketUseOf finds no use for
 * one. The use it returns is a key shared by the texts and the colours, so both follow from one
 * value.
 */
import { entryOf, type TournamentRecord, ticketUseOf } from '@gameplay-sdk';
import { StyleSheet } from 'react-native';
import { formatText, useResourceController } from '@/locale';
import { Gradient } from '@/platform/gradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES, TOURNAMENT_CTA_TAG_GRADIENT } from '@/ui/theme';

/**
 * The names matter: a use plus "Worth" must also be a key here. A new use needs both texts and a
 * colour.
 */
const textKeys = {
  possible: 'Tournament.Text.AvailFreeTicket',
  possibleWorth: 'Tournament.Text.AvailFreeTicketWorthAmount',
  done: 'Tournament.Text.FreeTicketAvailed',
  doneWorth: 'Tournament.Text.FreeTicketAvailedWorthAmount',
} as const;

const colors = {
  possible: TOURNAMENT_CTA_TAG_GRADIENT.info,
  done: TOURNAMENT_CTA_TAG_GRADIENT.success,
};

/** Tells that a ticket pays for the player, or has paid. */
export function TicketStrip({ tournament }: { tournament: TournamentRecord }) {
  const texts = useResourceController(textKeys);
  const use = ticketUseOf(tournament);
  if (!use) return null;
  // Without a cash price there is no worth to tell and the plain text is used. With cash 50 and
  // use 'done', the doneWorth text is filled with "₹50"; a price of 0 would still count as a
  // price.
  const { cash } = entryOf(tournament);
  return (
    <Gradient colors={colors[use]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.strip}>
      <Text style={styles.text}>
        {cash === undefined ? texts[use] : formatText(texts[`${use}Worth`], `₹${cash}`)}
      </Text>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  strip: { width: '100%', alignItems: 'center', paddingVertical: SIZES.s_4 },
  text: { color: COLORS.support3, fontSize: SIZES.s_10, lineHeight: SIZES.s_14 },
});
