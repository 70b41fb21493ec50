/*
 * Explains a benefit of a pack as a heading followed by an optional text and an optional drawn
 * part. TicketHelp can serve as such a part: it turns a ticket into an introduction and a list of
 * the facts that are known.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import { useResourceController } from '@/locale';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import type { PackTicket } from '../depositRecords';

export interface HelpDetails {
  title: string;
  content?: string;
  /**
   * Called as a plain function, not mounted as an element, so hooks used directly in it would
   * count as hooks of AddCashContextualHelp. Return an element such as TicketHelp instead, which
   * then has its own.
   */
  component?: () => ReactNode;
}

/** Explains one benefit of a deposit pack. */
export const AddCashContextualHelp = ({ details }: { details: HelpDetails }) => (
  <View style={styles.help}>
    <Text accessibilityRole="header" style={styles.title}>
      {details.title}
    </Text>
    {details.content ? <Text style={styles.text}>{details.content}</Text> : null}
    {details.component?.()}
  </View>
);

const textKeys = { prize: 'AddCash.PackSelection.TournamentPrize' } as const;

/** What a ticket is good for; a line whose fact nobody knows is left out. */
export function TicketHelp({ ticket }: { ticket: PackTicket }) {
  const texts = useResourceController(textKeys);
  const { tournamentName, tournamentPrize, tournamentStartTimeDesc, validityInDays } = ticket;
  // Each pair is a label and a fact, and an empty fact drops its line. A validity of 5 reads 5
  // days, whereas 0 or undefined stays falsy and is left out.
  const facts = [
    ['Tournament Name: ', tournamentName],
    [`${texts.prize}: `, tournamentPrize && `₹${tournamentPrize}`],
    ['Tournament starts: ', tournamentStartTimeDesc],
    ['Validity: expires in ', validityInDays && `${validityInDays} days`],
  ] as const;
  return (
    <>
      <Text style={styles.text}>
        {`These are tournament tickets. ${ticket.description ?? ''}`.trim()}
      </Text>
      {facts.map(([label, fact]) =>
        fact ? (
          <Text key={label} style={styles.text}>
            {`${UNICODE_SYMBOLS.bullet} ${label}`}
            <Text weight="bold">{fact}</Text>
          </Text>
        ) : null,
      )}
    </>
  );
}

const styles = StyleSheet.create({
  help: { gap: SIZES.s_8, paddingTop: SIZES.s_8 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  text: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12, lineHeight: SIZES.s_18 },
});
