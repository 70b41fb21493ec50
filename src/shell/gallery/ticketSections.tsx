/*
 * Draws one sample ticket three times, once for each status, in a row that wraps. The dates are
 * worked out when the module loads, so the ticket starts with three days left.
 */
import { StyleSheet, View } from 'react-native';
import { TICKET_STATUS } from '@/constants/serverCodes';
import { MILLISEC_IN_A_DAY } from '@/constants/timing';
import { TicketCard } from '@/rewards/TicketCard';
import { SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { Section } from './Section';

const { Active, Used, Missed } = TICKET_STATUS;

/**
 * Its own status stays Active in all three cards; what varies is the status prop passed beside it.
 */
const ticket = {
  id: 1,
  ticketCode: 'T4735515',
  type: 2,
  status: Active,
  expiryDate: new Date(Date.now() + 3 * MILLISEC_IN_A_DAY).toISOString(),
  usedDate: new Date().toISOString(),
  tournamentName: 'Evening Cup',
  tournamentPrize: '299',
  tournamentStartTimeDesc: 'Starts Thu, 6:40 pm',
  ticketDescription: 'Pays the entry to Evening Cup',
  ticketWorth: 10,
  filterType: '',
};

/**
 * The status serves as the key, so the three codes must differ. The cell fixes the width of a
 * card, and as many as fit share a line.
 */
const Tickets = () => (
  <Section title="Tickets: active, used, missed">
    <View style={styles.row}>
      {[Active, Used, Missed].map((status) => (
        <View key={status} style={styles.cell}>
          <TicketCard item={ticket} status={status} openModal={noop} />
        </View>
      ))}
    </View>
  </Section>
);

export const ticketSections = [Tickets];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SIZES.s_8 },
  cell: { width: SIZES.s_160 },
});
