/*
 * Loads the player's tickets when mounted and shows them in the reward grid, with a sheet for
 * details. Tickets, loading and failure are read from the store, so the request's own result is
 * not used here. A tap stores the ticket with the status of its section and then shows the sheet.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { TICKET_STATUS } from '@/constants/serverCodes';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { rewardImages } from '@/ui/images/rewardImages';
import { noop } from '@/utils/callbacks';
import { getOldestTicketRewardDate, sortedTicketsArray } from '../rewardHistory';
import { getUserTickets } from '../rewardsApi';
import type { UserTicket } from '../rewardsRecords';
import { TicketCard } from '../TicketCard';
import { TicketDetailsSheet, type TicketState } from '../tickets/TicketDetailsSheet';
import { RewardGrid } from './RewardGrid';

const textKeys = {
  noneTitle: 'Rewards.Text.OopsNoTickets',
  none: 'Rewards.Text.ZeroTicketstext',
} as const;

interface OpenedTicket {
  /**
   * Missing until the first tap, since the sheet is mounted from the start.
   */
  ticket?: UserTicket;
  status: TicketState;
}

/** Every tournament ticket of the player. */
export function AllTickets() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { userTicketsData, userTicketsLoading, userTicketsErrors } = useAppSelector(
    (state) => state.userTicketsReducer,
  );
  const { tickets } = userTicketsData;
  // The sheet needs a status even before a ticket has been tapped, so it begins with a valid one.
  const [opened, setOpened] = useState<OpenedTicket>({ status: TICKET_STATUS.Active });
  const [isOpen, setIsOpen] = useState(false);
  // A failure shows through `userTicketsErrors`; the catch only keeps the rejected promise from
  // going unhandled.
  const load = useCallback(() => void dispatch(getUserTickets()).catch(noop), [dispatch]);
  useEffect(load, [load]);
  // Keeps the same cells while the tickets stay the same, so opening the sheet does not sort them
  // again.
  const cells = useMemo(() => sortedTicketsArray(tickets), [tickets]);
  return (
    <>
      <RewardGrid
        cells={cells}
        isLoading={userTicketsLoading}
        hasFailed={userTicketsErrors !== null}
        onRetry={load}
        since={getOldestTicketRewardDate(tickets)}
        none={{ picture: rewardImages.zeroTickets, title: texts.noneTitle, text: texts.none }}
        drawTile={(ticket, status) => (
          <TicketCard
            item={ticket}
            status={status}
            openModal={() => {
              // Both change together, so the sheet never pairs a ticket with the status of
              // another. Closing resets only `isOpen`, which leaves the content in place
              // meanwhile.
              setOpened({ ticket, status: status as TicketState });
              setIsOpen(true);
            }}
          />
        )}
      />
      <TicketDetailsSheet {...opened} isVisible={isOpen} handleClose={() => setIsOpen(false)} />
    </>
  );
}
