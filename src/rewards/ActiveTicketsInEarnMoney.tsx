/*
 * Shows the active tickets as a row of cards that scrolls sideways, and the details of a pressed
 * one in a sheet. Opening the tab asks for the tickets; they are then read from the store and
 * filtered by `getActiveTickets`. Which ticket was pressed and whether the sheet is open are kept
 * here, and both pressing a card and going on from the sheet are reported to CleverTap.
 */
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { TICKET_STATUS } from '@/constants/serverCodes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getActiveTickets } from './rewardHistory';
import { getUserTickets } from './rewardsApi';
import type { UserTicket } from './rewardsRecords';
import { TicketCard } from './TicketCard';
import { TicketDetailsSheet } from './tickets/TicketDetailsSheet';

const textKeys = { title: 'WalletScreen.Text.Tickets' } as const;

const { ClickedTicketEarnMoney, TournamentFromTicketDetails } = ANALYTIC_EVENTS_ACTIONS.CleverTap;

const report = (action: string) =>
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.earnMoneyScreen, {
    action,
  });

/** The tickets that can be used now, side by side. */
export function ActiveTicketsInEarnMoney() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  // Runs again each time the tab is opened, not just on the first showing. A failed request is
  // passed over in silence, and the row goes on showing what the store holds.
  useEffect(() => {
    if (isOpen) dispatch(getUserTickets()).catch(noop);
  }, [isOpen, dispatch]);
  const { tickets } = useAppSelector((state) => state.userTicketsReducer.userTicketsData);
  // The summary's count goes before the length of the list: with 12 in the summary and 10 tickets
  // in the list the title says (12). Without a summary it says (10).
  const count = useAppSelector((state) => state.userSummaryReducer.userSummary.tickets?.active);
  const active = useMemo(() => getActiveTickets(tickets), [tickets]);
  // Kept apart from the visibility: closing changes only the flag, so the sheet does not lose its
  // ticket while it goes away.
  const [opened, setOpened] = useState<UserTicket>();
  const [areDetailsOpen, setAreDetailsOpen] = useState(false);
  // Has to stay below the hooks, which React needs in the same order on every render. Without
  // active tickets the title and the sheet are left out as well.
  if (active.length === 0) return null;

  const open = (ticket: UserTicket) => {
    setOpened(ticket);
    setAreDetailsOpen(true);
    report(ClickedTicketEarnMoney);
  };
  return (
    <View style={styles.tickets}>
      <Text weight="semi-bold" accessibilityRole="header" style={styles.title}>
        {`${texts.title} (${count ?? active.length})`}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.rowContent}
      >
        {active.map((ticket) => (
          <View key={ticket.id} style={styles.cell}>
            <TicketCard
              item={ticket}
              status={TICKET_STATUS.Active}
              openModal={() => open(ticket)}
            />
          </View>
        ))}
      </ScrollView>
      <TicketDetailsSheet
        ticket={opened}
        status={TICKET_STATUS.Active}
        isVisible={areDetailsOpen}
        handleClose={() => setAreDetailsOpen(false)}
        onView={() => report(TournamentFromTicketDetails)}
      />
    </View>
  );
}

/**
 * The negative margin of `row` and the padding of `rowContent` cancel each other out: the first
 * card starts in line with the title, yet the row itself is wider by `SIZES.s_16` on both sides.
 * Change them together.
 */
const styles = StyleSheet.create({
  tickets: { gap: SIZES.s_8 },
  title: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
  // Cards slide out at the edges of the screen.
  row: { marginHorizontal: -SIZES.s_16 },
  rowContent: { gap: SIZES.s_8, paddingHorizontal: SIZES.s_16 },
  cell: { width: SIZES.s_160 },
});
